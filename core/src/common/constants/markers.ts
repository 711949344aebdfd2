/* Screens, lists and fields that are told apart by name. */
export const Help = 'HelpScreen';
export const QUICKTOOL = 'QUICKTOOL';
export const PLANS_STRING = 'plans';
export const home_search = 'home_search';
export const FloatingMenuType = { Shop: 'shop' } as const;
export const new_email = 'new_email';
export const confirm_email = 'confirm_email';
export const submenu = 'Submenue';
export const POPUP = 'popup';
export const OLD_PRICE = 'old-price';
export const NEW_PRICE = 'new-price';
export const PRICE_DURATION = 'price-duration';

/* Kinds and markers. */
export const PDFType = {
  ProductInformation: 'ProductInformation',
  OrderHistory: 'OrderHistory',
  ProofOfOwnership: 'ProofOfOwnership',
  UsageHistory: 'UsageHistory',
  ContractSummary: 'ContractSummary',
  ContractDownload: 'ContractDownload',
} as const;
export const USAGE_HISTORY_VIEW_MODES = { list: 'list', chart: 'chart' } as const;
export const SIM_CONVERSION = {
  esim_esim: 'esim_esim',
  psim_esim: 'psim_esim',
  psim_psim: 'psim_psim',
} as const;
export const TOKEN_SOURCE = { FIREBASE: 'FIREBASE', UUID: 'UUID' } as const;
export const NO_NUMBER = 'NO NUMBER';
export const OutOfBundle = 'OutOfBundle';
export const UNLIMITED_DE_RETETNION_MIN = 'Unlimited';
