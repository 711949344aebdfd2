/** Texts that show only where the content gives none. */

export const FALLBACK_UPDATE_TITLE = 'New update available!';
export const FALLBACK_UPDATE_DESCRIPTION =
  "We've made some improvements to boost your app's stability and efficiency, giving you a smoother experience.";
export const FALLBACK_UPDATE_CTA_TITLE = 'Update Now';
export const FALLBACK_SKIP_CTA_TITLE = 'Skip for now';
export const FREE_SIM_ERROR_MSG =
  'You cannot order a free SIM card with your current plan. Please log out and try again.';
export const NickName_Error = 'Oops! An error occurred. Please retry.';
export const noResultFound = 'No results found';
export const NotApplicable = 'N/A';
export const fallbackPartialPromo = '{0} months {1}% off';
export const fallbackFullPromo = '{0} months free';
export const DROPDOWN_OPTIONS_LABEL = 'Dropdown options';
export const PASSWORD_MASK = '*';

/** The label of an iDEAL payment method. */
export const iDEAL_Wero = 'iDEAL | Wero';

/** Where the country's configuration has no words for too many requests. */
export const RATE_LIMIT = 'Rate limit exceeded. Please return in 15 minutes.';
