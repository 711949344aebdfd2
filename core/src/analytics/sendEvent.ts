import { Config } from '@/common/config/config';
import { ANALYTICS_NO, ANALYTICS_YES } from '@/common/constants/analyticsValues';
import { i18n } from '@/common/locales/i18n';
import { getState } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { networkState } from '@/platform/device/network';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { GA4ToastManager } from './GA4ToastManager';

/** What an event carries. A value that is missing goes out as none. */
export type Fields = Record<string, unknown>;

/** How events say whether something is so. */
export const yesNo = (value: unknown): string => (value ? ANALYTICS_YES : ANALYTICS_NO);

/** Who, where and over which connection: what the events of shop, screens and offers carry besides their own. */
export interface GeneralLogParams {
  crmId: string;
  portIn: string;
  languageChoice: string;
  region: string;
  loggedIn: string;
  hitTimestamp: string;
  connectionSpeed: string;
  currency: string;
}

async function connectionSpeed(): Promise<string> {
  const connection = await networkState().catch(() => undefined);
  if (connection?.type === 'wifi') return 'wifi';
  return (connection?.type === 'cellular' && connection.cellularGeneration) || 'other';
}

export async function getGeneralLogParams(): Promise<GeneralLogParams> {
  const speed = await connectionSpeed();
  const { userDetails, portIn } = getState().oldReducer ?? {};
  const isLoggedIn = isUserLoggedIn();
  return {
    crmId: userDetails?.crmId ?? '',
    portIn: yesNo(portIn?.msisdn),
    languageChoice: i18n.language,
    region: (isLoggedIn && Config.countryCode) || '',
    loggedIn: yesNo(isLoggedIn),
    hitTimestamp: new Date().toISOString(),
    connectionSpeed: speed,
    currency: Config.countryCurrency ?? '',
  };
}

/** What analytics calls the tokens that tell which variant of the content this visitor sees. */
const targetingFields = {
  at_activity_id: 'activity.id',
  at_activity_name: 'activity.name',
  at_experience_id: 'experience.id',
  at_experience_name: 'experience.name',
  at_option_id: 'option.id',
  at_option_name: 'option.name',
  at_url_personalisation: 'profile.aturlPersScript',
};

/** The variant of the content that this visitor sees, or nothing where there is none. */
export function getAdobeTargetPayload(): Fields | undefined {
  const tokens = getState().oldReducer?.adobeTargetExperience;
  if (!tokens) return undefined;
  return Object.fromEntries(
    Object.entries(targetingFields).map(([field, token]) => [field, tokens[token] ?? '']),
  );
}

const TOAST_DELAY = 50;

/** The road of most events: with the visitor's variant of the content, and with a toast in test builds. */
export async function logEventWrapper(name: string, parameters: Fields = {}): Promise<void> {
  if (Config.GA4Build) {
    const text = JSON.stringify(parameters, null, 2);
    setTimeout(() => GA4ToastManager.add(`GA4 Event: ${name}`, text), TOAST_DELAY);
  }
  const sent = { ...parameters, ...getAdobeTargetPayload() };
  await analyticsSink.logEvent(name, Object.keys(sent).length ? sent : undefined);
}

/** The road of shop events: the general fields below the event's own. Never fails. */
export async function logToAnalytics(name: string, general: Fields, parameters: Fields): Promise<void> {
  await logEventWrapper(name, { ...general, ...parameters }).catch(() => undefined);
}
