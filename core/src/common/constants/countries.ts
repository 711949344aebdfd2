/** The five markets, as `Config.countryCode` names them. */
export const GB = 'GB';
export const DE = 'DE';
export const NL = 'NL';
export const FR = 'FR';
export const DK = 'DK';

export type Country = typeof GB | typeof DE | typeof NL | typeof FR | typeof DK;

/* Calling codes. */
export const GB_CALL_CODE = 44;
export const DE_CALL_CODE = 49;
export const NL_CALL_CODE = 31;
export const FR_CALL_CODE = 33;
export const DK_CALL_CODE = 45;

/* Who asks: the channel that the back end knows the app by, and the word for every channel. */
export const CHANNEL = 'App';
export const ALL = 'All';

/* Currency texts that differ from the country’s own. */
export const DK_DECIMAL_CURRENCY = 'kr.';
export const BLIK_CURRENCY = 'PLN';
export const freeCreditUnit = '€';

/* The auto-renewal entry of the More menu: English, and every other language. */
export const enAutorenewal = 'Bundle autorenewal';
export const frAutorenewal = 'Renouvellement automatique';

export const timeZoneEuropeLondon = 'Europe/London';
