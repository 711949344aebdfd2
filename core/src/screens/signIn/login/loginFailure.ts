import { saysTooMany } from '@/common/errors/rateLimit';
import { i18n } from '@/common/locales/i18n';
import type { Dynamic } from '@/common/types/dynamic';

/** Texts of the login page by the back end's code, in capitals. */
type ErrorTexts = Partial<Record<string, string>>;

/** After so long without an answer customers are told, in milliseconds. One that comes later still lets them in. */
export const LOGIN_PATIENCE = 15_000;

/** The back end wants to see a solved captcha first. */
export const isCaptchaMissing = (failure: Dynamic) => failure?.message === 'Empty captcha';

/** Whether the back end itself is down, as its status tells. */
export const isServerError = (failure: Dynamic) => {
  const status = Number(failure?.code);
  return status >= 500 && status < 600;
};

/** No answer came. */
export const isNetworkError = (failure: Dynamic) =>
  String(failure?.message ?? '')
    .toLowerCase()
    .includes('network request failed');

/** Whether the back end has something against what was entered. After any other failure the same form may go again. */
export const isAboutTheForm = (failure: Dynamic): boolean =>
  Boolean(failure?.message) &&
  !saysTooMany(failure.message) &&
  ![isCaptchaMissing, isNetworkError, isServerError].some((isSo) => isSo(failure));

/** What a customer is told of a sign-in that failed. */
export function getErrorMessageFromResponse(failure: Dynamic, texts: ErrorTexts = {}): string {
  if (isNetworkError(failure))
    return texts.NETWORK_ERROR || i18n.t('unableToConnectToTheServerPleaseTryAgain');
  const own = texts[String(failure?.code ?? '').toUpperCase()];
  return own ?? (texts.DEFAULT_ERROR || i18n.t('somethingWentWrongPleaseTryAgain'));
}
