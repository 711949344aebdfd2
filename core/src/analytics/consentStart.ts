import { APP_CONFIG } from '@/common/config/config';
import {
  type CookieGroup,
  declineCookiesConsent,
  getConsentStatusForCategory,
} from '@/common/consent/consentFlags';
import { OT_SDK_THEME_CONSTANT } from '@/common/constants/consentValues';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { getDeviceLanguageWithCountryCode } from '@/common/locales/language';
import { isAndroid, isIOS } from '@/common/screen/platform';
import { inKeyValueStore, parseValueFromStorage } from '@/common/storage/stored';
import { requestTrackingPermission, type TrackingAnswer } from '@/platform/device/trackingPermission';
import { consentManager } from '@/platform/vendors/consentManager';

/** How the phone's user answered the question whether the app may follow them across other apps. */
export const TrackingStatus = {
  UNAVAILABLE: 'unavailable',
  DENIED: 'denied',
  AUTHORIZED: 'authorized',
  RESTRICTED: 'restricted',
  NOT_DETERMINED: 'not-determined',
} as const satisfies Record<string, TrackingAnswer>;

/** What the app keeps of the consent manager's groups. */
const extractFields = ({ OptanonGroupId, GroupName }: CookieGroup): CookieGroup => ({
  OptanonGroupId,
  GroupName,
});

/**
 * Starts the consent manager in the phone's language and keeps its groups. With `showBanner` it may ask the customer.
 * Fails when the consent manager does, or answers without groups.
 */
export async function initializeOneTrustSDK(showBanner = false): Promise<{ responseString: string }> {
  const answer = await consentManager.start(
    APP_CONFIG.onetrust_storageLocation ?? '',
    (isIOS() ? APP_CONFIG.onetrust_domainIdentifier_ios : APP_CONFIG.onetrust_domainIdentifier_android) ?? '',
    getDeviceLanguageWithCountryCode(),
    { androidUXParams: JSON.stringify({ OTSDKTheme: OT_SDK_THEME_CONSTANT }) },
    showBanner,
  );
  const groups: CookieGroup[] = JSON.parse(answer.responseString).culture.DomainData.Groups;
  inKeyValueStore.write(STORAGE_KEYS.COOKIES, JSON.stringify(groups.map(extractFields)));
  return answer;
}

/**
 * Settles what the app may know of its customer: asks for the tracking permission, then for consent. An iPhone's user
 * who doesn't want to be tracked is not asked again but taken at their word. Fails when the consent manager does.
 */
export async function startConsent(): Promise<void> {
  const answer = await requestTrackingPermission();
  const earlier = await inKeyValueStore.read(STORAGE_KEYS.TRACKING_STATUS);
  const isAuthorized = answer === TrackingStatus.AUTHORIZED;

  await initializeOneTrustSDK(isAuthorized || (isAndroid() && answer !== TrackingStatus.DENIED));
  if (isIOS() && !earlier && !isAuthorized) declineCookiesConsent(answer);
  if (isAuthorized || answer === TrackingStatus.RESTRICTED) {
    inKeyValueStore.write(STORAGE_KEYS.TRACKING_STATUS, answer);
  }
}

/** Brings the customer's answers into force, group by group. Never fails. */
export async function applyStoredConsent(): Promise<void> {
  const groups = parseValueFromStorage((await inKeyValueStore.read(STORAGE_KEYS.COOKIES)) ?? '');
  if (Array.isArray(groups)) await getConsentStatusForCategory(groups);
}
