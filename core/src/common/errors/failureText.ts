import { i18n } from '@/common/locales/i18n';

/* Our clients, phones and browsers speak English, and to developers. */

const lostCall = /^(network request failed|failed to fetch|fetch failed|load failed|networkerror)|\(499\)$/i;
const endedSession = /^(user not authorized|unauthorized)\.?$/i;

/** A failure's message as customers can read it. The back end's own words stay. */
export function failureText(message: string | undefined): string | undefined {
  if (lostCall.test(message ?? '')) return i18n.t('unableToConnectToTheServerPleaseTryAgain');
  return endedSession.test(message ?? '') ? i18n.t('sessionEnded') : message;
}
