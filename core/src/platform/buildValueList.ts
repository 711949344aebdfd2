/*
 * The settings that an app package is built with: one flat list of texts. Each can be set by an
 * environment variable, its name behind `TUVORA_`; without one the app talks to the sandbox that `npm start` serves.
 * `{sandbox}` stands for the sandbox's address. Whoever has the app can read all of them: no secrets.
 */

/** Those whose defaults suit every build. */
const generalValues = {
  /** Where phones find the sandbox. Empty in a build that uses nothing of it. */
  sandboxUrl: 'http://localhost:4400',
  /** The stores want a higher one with each upload. */
  buildNumber: '1',
  /** Apple's id of the team that signs. Without it Xcode asks. */
  appleTeamId: '',

  /** The path of GraphQL, behind `epcUrl`. */
  epcEndPoint: '/graphql',

  /** These four hold until the customer's country is known. */
  countryCode: 'GB',
  countryCurrencySymbol: '£',
  countryCurrency: 'GBP',
  msisdnCount: '5',

  countryWithPostpaid: 'true',
  autoRenewToggleShow: 'true',
  /** "true" leaves guests no way but to sign in. */
  forceLogin: 'false',
  /** "true" asks buyers who sign in for no captcha. */
  disableRecaptcha: 'false',
  /** "true" shows testers what is measured. */
  GA4_BUILD: 'false',
};

/** What it is in the sandbox, what it says, and an example of a customers' one. */
type Row = readonly [sandboxes: string, purpose: string, example: string];

/** Those whose defaults suit the sandbox alone, by who gives them. A build for customers has to set each. */
const deploymentValues = {
  'the app stores': {
    BUNDLE_ID_IOS: ['example.tuvora.app', 'what Apple knows the app by', 'com.example.tuvora'],
    BUNDLE_ID_ANDROID: ['example.tuvora.app', 'what Google knows the app by', 'com.example.tuvora'],
  },
  'the back end': {
    ENV: ['SANDBOX', 'which environment answers, also in the remote settings', 'PROD'],
    environment: ['SANDBOX', 'the stage, one of PROD, STAGE, SIT and others', 'PROD'],
    epcUrl: ['{sandbox}/gateway', 'the gateway, for GraphQL and REST', 'https://gateway.example.com'],
    remoteConfigUrl: [
      '{sandbox}/services/remote-config',
      'remote settings',
      'https://config.example.com/app',
    ],
    telemetryUrl: ['{sandbox}/services/telemetry', 'takes the app’s reports', 'https://reports.example.com'],
  },
  'the websites': {
    aemUrl: ['{sandbox}/gb', 'content until the country is known', 'https://www.example.com/gb'],
    aemUrlUK: ['{sandbox}/gb', 'British content', 'https://www.example.com/gb'],
    aemUrlDE: ['{sandbox}/de', 'German content', 'https://www.example.com/de'],
    aemUrlNL: ['{sandbox}/nl', 'Dutch content', 'https://www.example.com/nl'],
    aemUrlFR: ['{sandbox}/fr', 'French content', 'https://www.example.com/fr'],
    aemUrlDK: ['{sandbox}/dk', 'Danish content', 'https://www.example.com/dk'],
    rewardsUrl: ['{sandbox}/services/rewards/', 'British rewards', 'https://rewards.example.com/'],
    rewardsTestUrl: [
      '{sandbox}/services/rewards-test/',
      'their test site',
      'https://rewards-test.example.com/',
    ],
    communityUrl: ['{sandbox}/services/community', 'the customers’ forum', 'https://community.example.com'],
    simActivationUrl: [
      '{sandbox}/services/activate-sim',
      'activates a SIM',
      'https://www.example.com/activate',
    ],
    dutchHelpUrl: ['{sandbox}/nl/', 'Dutch help; a language follows', 'https://help.example.com/'],
    applePayManagementUrl: [
      '{sandbox}/gb/en/roveriri/payment-method.html',
      'where customers end what Apple Pay pays',
      'https://www.example.com/gb/en/payment-method.html',
    ],
    captchaKeyName: ['captchaKey', 'where the content has the captcha’s key', 'captchaKey'],
    enterpriseCaptchaKeyName: [
      'enterpriseCaptchaKey',
      'where it has the enterprise captcha’s key',
      'enterpriseCaptchaKey',
    ],
  },
  'customer service': {
    supportEmailAddress: ['support@tuvora.example', 'its mailbox', 'help@example.com'],
    supportNumberForOwnSim: ['322', 'its number, from an own SIM', '322'],
    supportNumberForOtherNetworks: ['+33199003220', 'its number, from any other', '+33123456789'],
    defaultHelplineNumber: ['333', 'its number for Dutch orders whose page names none', '0201234567'],
  },
  'the referral partner': {
    referralPartnerName: ['Passalong', 'what customers know it by', 'Example Referrals'],
    referralPartnerTermsUrl: [
      '{sandbox}/services/pages/gb/en/ueber-tuvora/agb.html',
      'its terms',
      'https://referrals.example.com/terms',
    ],
    referralPartnerPrivacyUrl: [
      '{sandbox}/services/pages/gb/en/ueber-tuvora/datenschutz.html',
      'its privacy policy',
      'https://referrals.example.com/privacy',
    ],
  },
  'the payment provider': {
    ENVIRONMENT: ['test', 'its environment', 'live'],
    client_key: ['sandbox-client-key', 'the public key of its form', 'live_ABCDEFGHIJKLMNOP'],
  },
  'the review service': {
    reviewServiceUrl: [
      '{sandbox}/services/reviews',
      'its address',
      'https://reviews.example.com/rest/public/v2',
    ],
    reviewServiceShopId: ['tuvora', 'what it calls our shop', 'X0123456789ABCDEF'],
  },
  OneTrust: {
    consentUrl: ['{sandbox}/services/consent', 'the groups of cookies', 'https://consent.example.com'],
    onetrust_storageLocation: ['sandbox', 'where they are stored', 'cdn.cookielaw.org'],
    onetrust_domainIdentifier_ios: ['sandbox-ios', 'the id of the iPhone app', '0190a1b2-…'],
    onetrust_domainIdentifier_android: ['sandbox-android', 'the id of the Android app', '0190a1b2-…'],
  },
  'New Relic': {
    newRelicAndroid: ['', 'the token of the Android app', 'AA0123456789abcdef-NRMA'],
    newRelicIOS: ['', 'the token of the iPhone app', 'AA0123456789abcdef-NRMA'],
  },
  'Microsoft Clarity': {
    clarityProjectIdGB: ['sandbox-gb', 'the British project', 'k3x9q2m1ab'],
    clarityProjectIdDE: ['sandbox-de', 'the German project', 'k3x9q2m1ab'],
    clarityProjectIdFR: ['sandbox-fr', 'the French project', 'k3x9q2m1ab'],
    clarityProjectIdNL: ['sandbox-nl', 'the Dutch project', 'k3x9q2m1ab'],
    clarityProjectIdDK: ['sandbox-dk', 'the Danish project', 'k3x9q2m1ab'],
  },
  'Adobe Target': {
    ADOBE_TARGET_MBOX_URL: [
      '{sandbox}/services/targeting',
      'its delivery address; the session’s id goes to its end',
      'https://tuvora.tt.omtrdc.net/rest/v1/delivery?client=tuvora&sessionId=',
    ],
  },
  'Cloudflare Turnstile': {
    challengeUrl: ['{sandbox}/services/challenges', 'its address', 'https://challenges.cloudflare.com'],
    CF_SITE_KEY: ['sandbox-site-key', 'the site’s key', '0x4AAAAAAA…'],
  },
  Google: {
    GOOGLE_BASE_URL: [
      '{sandbox}/services/captcha',
      'the page with the captcha',
      'https://captcha.example.com',
    ],
    mapsUrl: ['{sandbox}/services', 'address search', 'https://maps.googleapis.com'],
    googleReverseGeoCodeBaseUrl: [
      '{sandbox}/services/maps/geocode/json?latlng=',
      'tells the country of a position, which follows',
      'https://maps.googleapis.com/maps/api/geocode/json?latlng=',
    ],
    googlePlacesAPIKey: ['sandbox-maps-key', 'the maps key until the country is known', 'AIza…'],
    googlePlacesAPIKeyDE: ['sandbox-maps-key-de', 'the German maps key', 'AIza…'],
    googlePlacesAPIKeyFR: ['sandbox-maps-key-fr', 'the French maps key', 'AIza…'],
    googlePlacesAPIKeyNL: ['sandbox-maps-key-nl', 'the Dutch maps key', 'AIza…'],
    googlePlacesAPIKeyDK: ['sandbox-maps-key-dk', 'the Danish maps key', 'AIza…'],
    googlePlacesAPIKeyGB: ['sandbox-maps-key-gb', 'the British maps key', 'AIza…'],
    androidPlayIntegrityProjectNumber: ['0', 'the Cloud project of Play Integrity', '123456789012'],
    androidPushConfigFile: ['', 'Firebase’s file, for push on Android', './google-services.json'],
  },
} satisfies Record<string, Record<string, Row>>;

type Groups = typeof deploymentValues;
type DeploymentName = { [Giver in keyof Groups]: keyof Groups[Giver] }[keyof Groups];

const deploymentRows = Object.entries<Record<string, Row>>(deploymentValues).flatMap(([giver, rows]) =>
  Object.entries(rows).map(([name, row]) => ({ name: name as DeploymentName, giver, row })),
);

export const defaultBuildValues = {
  ...generalValues,
  ...(Object.fromEntries(deploymentRows.map(({ name, row }) => [name, row[0]])) as Record<
    DeploymentName,
    string
  >),
};

export type BuildValues = typeof defaultBuildValues;

/** Declares a value as not used: a country that isn't served, a vendor that isn't there. */
const NOT_USED = 'none';

/** No app without them. */
const indispensable: DeploymentName[] = [
  'BUNDLE_ID_IOS',
  'BUNDLE_ID_ANDROID',
  'ENV',
  'environment',
  'epcUrl',
  'aemUrl',
  'supportEmailAddress',
  'supportNumberForOwnSim',
  'supportNumberForOtherNetworks',
  'ENVIRONMENT',
  'GOOGLE_BASE_URL',
];

/** The names that the payment provider's kits take. "live" and "live-eu" are the same. */
const paymentEnvironments = ['test', 'live', 'live-eu', 'live-us', 'live-au', 'live-apse', 'live-in'];

type Environment = Record<string, string | undefined>;

/** What would keep a build for customers tied to the sandbox, or let it speak in the clear: lines for `.env`. */
const unfitForCustomers = (environment: Environment): string[] =>
  deploymentRows.flatMap(({ name, giver, row: [sandboxes, purpose, example] }) => {
    const value = environment[`TUVORA_${name}`]?.trim();
    const say = (fault = '') => `TUVORA_${name}=  # ${fault}${giver}: ${purpose}, such as ${example}`;
    if (!value || (value === sandboxes && /sandbox|example|test/i.test(value))) return say();
    if (value === NOT_USED) return indispensable.includes(name) ? say('not "none". ') : [];
    const isAddress = sandboxes.startsWith('{sandbox}');
    return isAddress && !/^https:\/\/[^/]/.test(value) ? say('https only. ') : [];
  });

function faultsOf(values: BuildValues, environment: Environment): string[] {
  if (!paymentEnvironments.includes(values.ENVIRONMENT)) {
    return [`TUVORA_ENVIRONMENT is "${values.ENVIRONMENT}", not one of: ${paymentEnvironments.join(', ')}`];
  }
  if (!/^[1-9]\d*$/.test(values.buildNumber)) return ['TUVORA_buildNumber has to be a whole number.'];
  const isForCustomers = [values.ENV, values.environment].includes('PROD');
  const lacking = isForCustomers ? unfitForCustomers(environment) : [];
  return lacking.length
    ? ['A "PROD" build needs these lines in ".env", with "none" for what isn’t used:', ...lacking]
    : [];
}

/** The list with what the environment sets in place of the defaults. Fails when the app can't be built with it. */
export function readBuildValues(environment: Environment): BuildValues {
  const values = { ...defaultBuildValues };
  for (const name of Object.keys(values) as (keyof BuildValues)[]) {
    const value = environment[`TUVORA_${name}`]?.trim() ?? values[name];
    values[name] = value === NOT_USED ? '' : value;
  }
  const faults = faultsOf(values, environment);
  if (faults.length) throw new Error(faults.join('\n'));
  // Else the app would go on trusting whatever runs at that address.
  if (!Object.values(values).some((value) => value.startsWith('{sandbox}'))) values.sandboxUrl = '';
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
