/* Who a block is for: entries of its `showUserType` and `hideUserType`, and of the customer’s `showfor`. */
export const APP_USER = 'app_user';
export const eSIM_IN_CART = 'esim_in_cart';
export const pSIM_IN_CART = 'psim_in_cart';
export const POSTPAID_1MONTH = 'postpaid_1month';
export const POSTPAID_RETETNION_1_MONTH = 'postpaid_retention_1_month';
export const POSTPAID_RETETNION_24_MONTHS = 'postpaid_retention_24_months';

/* Values of a block’s fields that switch a layout or a behaviour. */
export const BANNER_TYPE_IMAGE_LINK = 'imageLink';
export const RAF_LINK_GEN_TYPE = 'rafLinkGen';
export const FILTER_AND_SORT = 'filterAndSort';
export const NEW_CARD_DESIGN = 'new';
export const EXPAND = 'expand';
export const TOP_RIGHT_ALIGNMENT = 'top-right';
export const TEXT_ALIGHNMENT = { CENTER: 'center' } as const;
export const ROAMING_PLAN_OFFERS = 'planoffers';
export const ROAMING_RATE_FINDER = 'roamingratefinder';
export const eSIM_FOR_SIMO_FLOW = 'AppSimOnlyFlow';
export const CaptchaIntegration = { CLOUDFLARE: 'Cloudflare' } as const;
export const generalErrorMessageKeys = { SOMETHING_WENT_WRONG: 'SOMETHING_WENT_WRONG' } as const;
