/** Pages and files of the content host, below `Config.aemUrl`, and pieces of their addresses. */

export const RoamingCountriesJsonURL = 'roamingcountries.json';
export const RoamingCountriesCountryDataURL = 'roamingcountries.countrydata.json?country=';
export const OFFERTYPE_POSTPAID = '&offerType=postpaid';
export const withSim = '/with-sim/';
export const withoutSim = '/without-sim/';
export const paymentHistoryUrl = '/roveriri/payment-history.html';
export const planNotEligibleURL = '/en/help/top-up-balance/trouble-buying-plan-addon-up.html';
export const recommendTuvoraUrl = 'tuvora-empfehlen.html';
export const JourneyPages = { PERSONAL_DETAILS: '/personal-details' } as const;
export const sessionIdQueryString = 'sessionId=';
