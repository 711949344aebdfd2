/* What gives a link or an address a meaning of its own when it stands anywhere in it. */
export const COUNTRY_LIST = 'countryList';
export const COUNTRIES_DISPLAY_HTML_TARGET = '_popup';
export const FAIR_USAGE_POLICY = 'fair-usage-policy';
export const loginUrl = 'login.html';
export const ABOUT_SCHEME = 'about://';
export const roaming = 'roaming';
export const SURVEY_COMPLETED_THANK_YOU = 'thank-you';
export const APP_REDIRECTION = {
  orderSimReplacement: 'appRedirection=order_sim_replacement',
  esimMigration: 'appRedirection=esimMigration',
  portIn: 'appRedirection=portIn',
} as const;

/** Text blocks that the top-up pages leave out. */
export const checkIdToIngnore: readonly string[] = [
  'text-f6ca7fe288',
  'text-00a8af191b',
  'text-c8e867e3d9',
  'text-68f305fb2b',
  'text-6028cddc88',
  'text-fc94214aaa',
  'text-ca68a5c0c2',
  'text-9bc0f7796e',
  'text-b15dc47c91',
  'text-17f637766a',
  'text-3ff644350b',
  'text-fc0bb14eef',
];

/** Texts that keep a block off the top-up pages. */
export const checkText: readonly string[] = [
  'Snel zelf regelen',
  'Szybko samemu można załatwić',
  'Top%20up%20Icon.svg',
  'RoVeriri%20Icon.svg',
];

/** Text blocks that the top-up pop-up leaves out. */
export const ignorePopupIds: readonly string[] = ['text-1d66143940', 'text-91aff38815', 'text-21a6a01804'];

/** Buttons of the travel eSIM comparison page that the app handles itself. */
export const TravelSimComparisonPageButtonIDs = {
  BUY_TRAVEL_PLAN: 'travel-esim-button',
  ROVERIRI_ADDONS: 'roveriri-addons',
  TRAVEL_LEARN_MORE_BUTTON: 'travel-learn-more-button',
} as const;
