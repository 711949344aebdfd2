import { buildValues } from '@/platform/buildValues';

/**
 * The settings of the app as it runs. All start as built; the country and what hangs on it change when the
 * customer's country does, and every reader sees the change at its next read.
 */
export const Config = {
  ENV: buildValues.ENV,
  BUNDLE_ID_IOS: buildValues.BUNDLE_ID_IOS,
  BUNDLE_ID_ANDROID: buildValues.BUNDLE_ID_ANDROID,
  epcUrl: buildValues.epcUrl,
  epcEndPoint: buildValues.epcEndPoint,
  newRelicAndroid: buildValues.newRelicAndroid,
  newRelicIOS: buildValues.newRelicIOS,
  aemUrl: buildValues.aemUrl,
  aemUrlUK: buildValues.aemUrlUK,
  aemUrlDK: buildValues.aemUrlDK,
  aemUrlNL: buildValues.aemUrlNL,
  aemUrlDE: buildValues.aemUrlDE,
  aemUrlFR: buildValues.aemUrlFR,
  countryWithPostpaid: buildValues.countryWithPostpaid,
  autoRenewToggleShow: buildValues.autoRenewToggleShow,
  environment: buildValues.environment,
  ENVIRONMENT: buildValues.ENVIRONMENT,
  GOOGLE_BASE_URL: buildValues.GOOGLE_BASE_URL,
  onetrust_storageLocation: buildValues.onetrust_storageLocation,
  onetrust_domainIdentifier_ios: buildValues.onetrust_domainIdentifier_ios,
  onetrust_domainIdentifier_android: buildValues.onetrust_domainIdentifier_android,
  disableRecaptcha: buildValues.disableRecaptcha,
  countryCode: buildValues.countryCode,
  countryCurrencySymbol: buildValues.countryCurrencySymbol,
  countryCurrency: buildValues.countryCurrency,
  forceLogin: buildValues.forceLogin,
  client_key: buildValues.client_key,
  /** How many numbers one account may hold. */
  msisdnCount: Number(buildValues.msisdnCount),
  googleReverseGeoCodeBaseUrl: buildValues.googleReverseGeoCodeBaseUrl,
  googlePlacesAPIKey: buildValues.googlePlacesAPIKey,
  googlePlacesAPIKeyDE: buildValues.googlePlacesAPIKeyDE,
  googlePlacesAPIKeyFR: buildValues.googlePlacesAPIKeyFR,
  googlePlacesAPIKeyNL: buildValues.googlePlacesAPIKeyNL,
  googlePlacesAPIKeyDK: buildValues.googlePlacesAPIKeyDK,
  googlePlacesAPIKeyGB: buildValues.googlePlacesAPIKeyGB,
  /** An analytics test build shows every event as a toast. */
  GA4Build: buildValues.GA4_BUILD?.toLowerCase() === 'true',
  CF_SITE_KEY: buildValues.CF_SITE_KEY,
  ADOBE_TARGET_MBOX_URL: buildValues.ADOBE_TARGET_MBOX_URL,
  clarityProjectIdGB: buildValues.clarityProjectIdGB,
  clarityProjectIdDE: buildValues.clarityProjectIdDE,
  clarityProjectIdFR: buildValues.clarityProjectIdFR,
  clarityProjectIdNL: buildValues.clarityProjectIdNL,
  clarityProjectIdDK: buildValues.clarityProjectIdDK,
  androidPlayIntegrityProjectNumber: buildValues.androidPlayIntegrityProjectNumber,
};

/** The settings that never change while the app runs, with the switches as booleans. */
export const APP_CONFIG = {
  epcUrl: Config.epcUrl,
  epcEndPoint: Config.epcEndPoint,
  countryWithPostpaid: Config.countryWithPostpaid === 'true',
  autoRenewToggleShow: Config.autoRenewToggleShow === 'true',
  forceLogin: Config.forceLogin === 'true',
  onetrust_storageLocation: Config.onetrust_storageLocation,
  onetrust_domainIdentifier_ios: Config.onetrust_domainIdentifier_ios,
  onetrust_domainIdentifier_android: Config.onetrust_domainIdentifier_android,
};
