import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { startSessionCapture, stopSessionCapture } from '@/common/slots';
import { inKeyValueStore } from '@/common/storage/stored';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { consentManager } from '@/platform/vendors/consentManager';

/** A group of cookies and services that customers agree to or refuse together. */
export interface CookieGroup {
  OptanonGroupId?: string;
  GroupName?: string;
  /** 1 given, 0 refused; anything else is no answer. */
  status?: number | null;
}

const PERFORMANCE = 'C0002';
const FUNCTIONAL = 'C0003';
const TARGETING = 'C0004';
const everyGroup = ['C0001', PERFORMANCE, FUNCTIONAL, TARGETING];

/** Kept on the phone, so that features can tell without asking the consent manager. */
const flags = {
  [PERFORMANCE]: STORAGE_KEYS.Performance,
  [FUNCTIONAL]: STORAGE_KEYS.Functional,
  [TARGETING]: STORAGE_KEYS.Targeting,
};

const withdraw = (flag: string) => inKeyValueStore.write(flag, 'false');

/** Applies the customer's answers: sets the flags, starts or stops session capture, stops analytics. */
export function checkCookieConsent(groups: CookieGroup[]): void {
  const statusOf = (id: string) => groups.find((group) => group.OptanonGroupId === id)?.status;
  const isGiven = (id: string) => statusOf(id) === 1;

  for (const [id, flag] of Object.entries(flags)) {
    if (statusOf(id) === 0) withdraw(flag);
    if (!isGiven(id)) continue;
    const written = inKeyValueStore.write(flag, 'true');
    if (id === PERFORMANCE) written.then(startSessionCapture);
  }
  if (statusOf(PERFORMANCE) === 0) stopSessionCapture();
  if (!isGiven(PERFORMANCE) && !isGiven(TARGETING)) analyticsSink.setCollectionEnabled(false);
}

/** Asks the consent manager for each group's answer and applies them all. Never fails. */
export async function getConsentStatusForCategory(groups: CookieGroup[]): Promise<void> {
  try {
    const answered = await Promise.all(
      groups.map(async (group) =>
        group.OptanonGroupId
          ? {
              ...group,
              status: await consentManager
                .getConsentStatusForCategory(group.OptanonGroupId)
                .catch(() => null),
            }
          : group,
      ),
    );
    checkCookieConsent(answered);
  } catch (error) {
    console.error('Error fetching consent statuses:', error);
  }
}

/** Refuses every group, and notes how the phone's user answered the question about tracking. */
export function declineCookiesConsent(trackingStatus = 'denied'): void {
  for (const id of everyGroup) consentManager.updatePurposeConsent(id, false);
  consentManager.saveConsent('bannerRejectAll');
  inKeyValueStore.write(STORAGE_KEYS.TRACKING_STATUS, trackingStatus);
  for (const flag of Object.values(flags)) withdraw(flag);
  stopSessionCapture();
}

/** Whether the customer lets us ask for opinions. What they answered last counts, and is kept for later starts. */
export async function isTargetingCookiesAccepted(): Promise<boolean> {
  const status = await consentManager.getConsentStatusForCategory(TARGETING).catch(() => null);
  if (status === 1 || status === 0) {
    await inKeyValueStore.write(STORAGE_KEYS.Targeting, String(status === 1));
  }
  return (await inKeyValueStore.read(STORAGE_KEYS.Targeting)) === 'true';
}
