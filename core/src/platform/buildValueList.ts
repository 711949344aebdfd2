/**
 * The settings that an app package is built with: one flat list of texts. Each can be set by an
 * environment variable, its name behind `TUVORA_`; without one the app talks to the sandbox that `npm start` serves.
 * `{sandbox}` stands for the sandbox's address.
 */
export const defaultBuildValues = {
  ENV: 'SANDBOX',
  environment: 'SANDBOX',
  ENVIRONMENT: 'test',
  BUNDLE_ID_IOS: 'example.tuvora.app',
  BUNDLE_ID_ANDROID: 'example.tuvora.app',
  sandboxUrl: 'http://localhost:4400',

  epcUrl: '{sandbox}/gateway',
  epcEndPoint: '/graphql',
  aemUrl: '{sandbox}/gb',
  aemUrlUK: '{sandbox}/gb',
  aemUrlDE: '{sandbox}/de',
  aemUrlNL: '{sandbox}/nl',
  aemUrlFR: '{sandbox}/fr',
  aemUrlDK: '{sandbox}/dk',
  remoteConfigUrl: '{sandbox}/services/remote-config',
  telemetryUrl: '{sandbox}/services/telemetry',
  consentUrl: '{sandbox}/services/consent',
  reviewServiceUrl: '{sandbox}/services/reviews',
  reviewServiceShopId: 'tuvora',
  mapsUrl: '{sandbox}/services/maps',
  googleReverseGeoCodeBaseUrl: '{sandbox}/services/maps/geocode/json?latlng=',
  GOOGLE_BASE_URL: '{sandbox}/services/captcha',
  ADOBE_TARGET_MBOX_URL: '{sandbox}/services/targeting',
  rewardsUrl: '{sandbox}/services/rewards/',
  rewardsTestUrl: '{sandbox}/services/rewards-test/',
  communityUrl: '{sandbox}/services/community',
  dutchHelpUrl: '{sandbox}/nl/',

  countryCode: 'GB',
  countryCurrencySymbol: '£',
  countryCurrency: 'GBP',
  msisdnCount: '5',
  countryWithPostpaid: 'true',
  autoRenewToggleShow: 'true',
  forceLogin: 'false',
  disableRecaptcha: 'false',
  GA4_BUILD: 'false',

  newRelicAndroid: '',
  newRelicIOS: '',
  onetrust_storageLocation: 'sandbox',
  onetrust_domainIdentifier_ios: 'sandbox-ios',
  onetrust_domainIdentifier_android: 'sandbox-android',
  client_key: 'sandbox-client-key',
  CF_SITE_KEY: 'sandbox-site-key',
  captchaKeyName: 'captchaKey',
  enterpriseCaptchaKeyName: 'enterpriseCaptchaKey',
  googlePlacesAPIKey: 'sandbox-maps-key',
  googlePlacesAPIKeyDE: 'sandbox-maps-key-de',
  googlePlacesAPIKeyFR: 'sandbox-maps-key-fr',
  googlePlacesAPIKeyNL: 'sandbox-maps-key-nl',
  googlePlacesAPIKeyDK: 'sandbox-maps-key-dk',
  googlePlacesAPIKeyGB: 'sandbox-maps-key-gb',
  clarityProjectIdGB: 'sandbox-gb',
  clarityProjectIdDE: 'sandbox-de',
  clarityProjectIdFR: 'sandbox-fr',
  clarityProjectIdNL: 'sandbox-nl',
  clarityProjectIdDK: 'sandbox-dk',
  androidPlayIntegrityProjectNumber: '0',
};

export type BuildValues = typeof defaultBuildValues;

/** The list with what the environment sets in place of the defaults. */
export function readBuildValues(environment: Record<string, string | undefined>): BuildValues {
  const values = { ...defaultBuildValues };
  for (const name of Object.keys(values) as (keyof BuildValues)[]) {
    values[name] = environment[`TUVORA_${name}`] ?? values[name];
  }
  return values;
}
