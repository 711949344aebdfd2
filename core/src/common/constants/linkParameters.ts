/** What the app adds to web addresses, so that the website knows where a visitor comes from. */

export const UTM_SOURCE = 'utm_source';
export const UTM_MEDIUM = 'utm_medium';
export const UTM_CAMPAIGN = 'utm_campaign';
export const TUVORA = 'Tuvora';
export const TUVORAUK = 'TuvoraUK';
export const APP = 'App';
export const MOBILE_APP = 'mobile_app';
/* The mark by which the rewards site knows the app. */
export const APP_QUERY_PARAM = '?app';
export const APP_QUERY_PARAM_WITH_LEADING_AMPERSAND = '&app';
export const APP_QUERY_PARAM_WITH_TRAILING_AMPERSAND = '?app&';
