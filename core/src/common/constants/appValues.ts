import { buildValues } from '@/platform/buildValues';

const hostOf = (address = '') => /^https?:\/\/([^/:]+)/i.exec(address)?.[1] ?? '';

/** Values of the web views, the offer prices and the German configurator. */
export const APP_CONSTANTS = {
  FREE: 'free',

  /** Stands for "no token": the web view then drops its cookie. */
  ORTokenPlaceHolder: '_',
  orTokenCookieName: 'one-reach-app-token',
  sogTokenCookieName: 'ukcsession',
  sogDomain: hostOf(buildValues.communityUrl),

  /** How often an update may be put off. */
  DefaultUpdateSkipCount: 1,

  fallbackDEPerMonthLabel: '/ month',
  fallbackDEContractDuration: '(contract duration)',
  fallbackDEUnlimitedMins: 'Unlimited Germany mins & texts',
  fallbackDETotalLabel: 'Per month',
  fallbackDEUnlimitedNational: '+ {internationalMins} minutes + {nationalSms} texts in Germany',
  fallbackDEIntlMins: '+ {internationalMins} International Minutes',
} as const;

/** Under which names the content configuration keeps the site keys of the captcha. */
export const GLOBAL_CONFIG_KEY_CONSTANTS = {
  V2_APP_RECAPTCHA_KEY: buildValues.captchaKeyName ?? '',
  ENTERPRISE_APP_RECAPTCH_KEY: buildValues.enterpriseCaptchaKeyName ?? '',
} as const;
