/*
 * The settings that an app package is built with: one flat list of texts. Each can be set by an
 * environment variable, its name behind `TUVORA_`; without one the app talks to the sandbox that `npm start` serves.
 * `{sandbox}` stands for the sandbox's address.
 */

/** Those whose defaults suit every build. */
const generalValues = {
  sandboxUrl: 'http://localhost:4400',
  epcEndPoint: '/graphql',
  reviewServiceShopId: 'tuvora',
  captchaKeyName: 'captchaKey',
  enterpriseCaptchaKeyName: 'enterpriseCaptchaKey',

  /** Whom to call about an order, where its page names nobody. */
  defaultHelplineNumber: '333',

  countryCode: 'GB',
  countryCurrencySymbol: '£',
  countryCurrency: 'GBP',
  msisdnCount: '5',
  countryWithPostpaid: 'true',
  autoRenewToggleShow: 'true',
  forceLogin: 'false',
  disableRecaptcha: 'false',
  GA4_BUILD: 'false',
};

/** Those whose defaults suit the sandbox alone: a build for customers has to set each. */
const deploymentValues = {
  ENV: 'SANDBOX',
  environment: 'SANDBOX',
  ENVIRONMENT: 'test',
  BUNDLE_ID_IOS: 'example.tuvora.app',
  BUNDLE_ID_ANDROID: 'example.tuvora.app',

  epcUrl: '{sandbox}/gateway',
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
  mapsUrl: '{sandbox}/services',
  googleReverseGeoCodeBaseUrl: '{sandbox}/services/maps/geocode/json?latlng=',
  GOOGLE_BASE_URL: '{sandbox}/services/captcha',
  challengeUrl: '{sandbox}/services/challenges',
  ADOBE_TARGET_MBOX_URL: '{sandbox}/services/targeting',
  rewardsUrl: '{sandbox}/services/rewards/',
  rewardsTestUrl: '{sandbox}/services/rewards-test/',
  communityUrl: '{sandbox}/services/community',
  simActivationUrl: '{sandbox}/services/activate-sim',
  dutchHelpUrl: '{sandbox}/nl/',

  /** How to reach customer service: by mail, from an own SIM, and from any other. */
  supportEmailAddress: 'support@tuvora.example',
  supportNumberForOwnSim: '322',
  supportNumberForOtherNetworks: '+33199003220',

  newRelicAndroid: '',
  newRelicIOS: '',
  onetrust_storageLocation: 'sandbox',
  onetrust_domainIdentifier_ios: 'sandbox-ios',
  onetrust_domainIdentifier_android: 'sandbox-android',
  applePayManagementUrl: '{sandbox}/gb/en/roveriri/payment-method.html',
  client_key: 'sandbox-client-key',
  CF_SITE_KEY: 'sandbox-site-key',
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
  /** Where the "google-services.json" lies, without which Android gets no push messages. */
  androidPushConfigFile: '',
};

export const defaultBuildValues = { ...generalValues, ...deploymentValues };

export type BuildValues = typeof defaultBuildValues;

/** What would keep a build for customers tied to the sandbox, or let it speak in the clear. */
const unfitForCustomers = (values: BuildValues): string[] =>
  Object.entries(deploymentValues).flatMap(([name, sandboxes]) => {
    const value = values[name as keyof BuildValues].trim();
    if (!value || value === sandboxes) return `TUVORA_${name} is missing`;
    const isAddress = sandboxes.startsWith('{sandbox}');
    return isAddress && !/^https:\/\/[^/]/.test(value) ? `TUVORA_${name} is not https` : [];
  });

/** The list with what the environment sets in place of the defaults. Ends a "PROD" build that lacks something. */
export function readBuildValues(environment: Record<string, string | undefined>): BuildValues {
  const values = { ...defaultBuildValues };
  for (const name of Object.keys(values) as (keyof BuildValues)[]) {
    values[name] = environment[`TUVORA_${name}`] ?? values[name];
  }
  const faults = [values.ENV, values.environment].includes('PROD') ? unfitForCustomers(values) : [];
  if (faults.length) throw new Error(['A "PROD" build needs values of its own:', ...faults].join('\n  '));
  return values;
}

/** The websites whose links open the app. Phones allow that for https alone, so the sandbox's are none. */
export function websitesOf(values: BuildValues): { host: string; path: string }[] {
  const { aemUrlUK, aemUrlDE, aemUrlNL, aemUrlFR, aemUrlDK } = values;
  return [...new Set([aemUrlUK, aemUrlDE, aemUrlNL, aemUrlFR, aemUrlDK])]
    .filter((address) => address.startsWith('https://'))
    .map((address) => new URL(address))
    .map(({ hostname, pathname }) => ({ host: hostname, path: pathname.replace(/\/$/, '') }));
}
