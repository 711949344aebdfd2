import { dayjs } from '@/common/dates/dayjs';

export const LEAST_AGE = 18;

/** The time at which the app was loaded. */
export const fulldate = new Date();

/** The latest day of birth of an adult, at midnight UTC. Whoever was born on 29 February counts from the 28th. */
export const maxDate = new Date(dayjs(fulldate).subtract(LEAST_AGE, 'year').format('YYYY-MM-DD'));
