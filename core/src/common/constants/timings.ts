/* Delays, in milliseconds. */
export const HALF_SECOND_DELAY = 500;
export const ONE_SECOND_DELAY = 1000;
export const FOUR_HUNDRED = 400;
export const SERVER_CONNECTIVITY_WAIT = 1250;
export const TIME_INTERVAL_15 = 15000;
export const TWO_DAYS_MS = 172800000;
