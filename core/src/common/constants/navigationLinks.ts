/** What menus, tabs, banners and buttons of the content call the places they lead to. */

export const ADD_ON_LINK = 'add_on';
export const ROAMING_ADD_ONS_LINK = 'roaming_add_ons';
export const AemNavigationType = {
  community: 'community',
  ORDER_NEW_SIM: 'order_new_sim',
  ROAMING_ADD_ONS: ROAMING_ADD_ONS_LINK,
  SIM_TYPE_SELECTION: 'sim-type-selection',
  REWARDS_PAGE: 'rewards_page',
} as const;
export const REWARDS_PAGE = 'rewards_page';
export const PHONES_PAGE = 'phones_page';
export const POSTPAID_BILLS = 'postpaid-bills';
export const moreLabel = 'more';
export const shopLabel = 'shop';
export const language = 'language';
export const logout = 'logout';
export const contractsInformation = 'contracts_information';
export const retention = 'retention';
export const postpaid_configurator = 'postpaid_configurator';
export const prepaid_configurator = 'products';
export const prePaidWithPromo = 'prepaidWithPromo';
export const autorenewaltext = 'bundleAutoRenewal';
export const rates = 'rates';
export const fmvnoNavPersonalDetails = 'fmvno_personal_details';
export const WEB_VIEW_IN_APP = 'webViewInApp';
export const SIM_SWAP_CUSTOMER_SERVICES = 'web_view';
