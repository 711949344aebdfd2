/** How dates and times are written. Those with "yyyy" are for the calendar widget. */

export const DATE_FORMAT = 'DD-MM-YYYY HH:mm:ss';
export const DATE_FORMAT_QUEUE = 'DD.MM.YYYY';
export const DEFAULT_DATE_FORMAT = 'DD/MM/YYYY';
export const MDY_DATE_FORMAT = 'MM/DD/YYYY';
export const LONG_DATE_FORMAT = 'DD MMMM YYYY';
export const PORT_IN_DATE_FORMAT = 'DD MMM YYYY';
export const YEAR_HOLIDAY_DATE_FORMAT = 'YYYY-MM-DD';
export const CANCELLATION_DATE_DISPLAY_FORMAT = 'DD/MM/YY';
export const CANCELLATION_PREFERRED_DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ss';
export const CANCELLATION_CONFIRMATION_DATE_FORMAT = 'D MMMM YYYY';
export const CANCELLATION_CONFIRMATION_TIME_FORMAT = 'HH:mm';
export const RETENTION_DATE_FORMAT = 'D MMMM yyyy';
export const ESIM_MIGRATION_CALENDAR_MONTH_FORMAT = 'MMMM yyyy';
export const DEFAULT_CALENDAR_MONTH_FORMAT = 'yyyy MMMM';
export const fallBackEndofWorkingDayPortIn = '17:00';
export const defaultTimePortIn: readonly string[] = ['17', '00'];
export const fallbackMonthNames: readonly string[] = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
