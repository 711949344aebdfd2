import { DEFAULT_DATE_FORMAT } from '@/common/constants/dateFormats';
import { getConfigJs } from '@/common/store/configJs';
import { type Dayjs, dayjs } from './dayjs';

/** A text is read as ISO 8601, a number as milliseconds since 1970. */
export type DateLike = string | number | Date | Dayjs | null | undefined;

/** A date in a format, some days later if wanted. Nothing stays nothing. */
export const formatDateBill = <Value extends DateLike>(
  date: Value,
  format: string | undefined,
  daysLater = 0,
): Value extends NonNullable<DateLike> ? string : Value =>
  (date ? dayjs(date).add(daysLater, 'day').format(format) : date) as Value extends NonNullable<DateLike>
    ? string
    : Value;

/**
 * A day that is known as its midnight UTC, such as one from a calendar or of a bill. It stays the same day wherever the
 * phone is.
 */
export const formatUtcDay = (day: DateLike, format: string): string =>
  day ? dayjs.utc(day).format(format) : '';

/** A format that the content writes as "dd MMM yyyy", in the letters of the date library. */
export const normalizedFormat = (format: string | null | undefined): string =>
  (format ?? '')
    .replace(/\bdd\b/g, 'DD')
    .replace(/\bmmm\b/gi, 'MMM')
    .replace(/\byyyy\b/gi, 'YYYY');

/** How the country writes a date. */
export const getDateFormat = (): string => getConfigJs().dateFormats?.BASIC_FORMAT || DEFAULT_DATE_FORMAT;

/** How the country shows a date in a field, if it has a form for it. */
export const getAEMDisplayDateFormat = (): string | undefined =>
  getConfigJs().dateFormats?.UK_FULL_DATE_FORMAT;
