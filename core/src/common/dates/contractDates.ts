import { YEAR_HOLIDAY_DATE_FORMAT } from '@/common/constants/dateFormats';
import { dayjs } from './dayjs';
import type { DateLike } from './formatDates';

const isIsoDate = (text: string | null | undefined): text is string =>
  !!text && dayjs(text.slice(0, 10), YEAR_HOLIDAY_DATE_FORMAT, true).isValid() && dayjs(text).isValid();

/** The first day on which a contract can end: what the back end says, else tomorrow. */
export const getMinimumCancellationDate = (possibleEnd?: string | null): Date =>
  (isIsoDate(possibleEnd) ? dayjs(possibleEnd) : dayjs().add(1, 'day')).startOf('day').toDate();

export const getMaximumCancellationDate = (): Date => dayjs().add(10, 'year').endOf('day').toDate();

export const isPreferredDateValid = (preferred: DateLike, possibleEnd?: string | null): boolean =>
  !!preferred && !dayjs(preferred).startOf('day').isBefore(getMinimumCancellationDate(possibleEnd));

/**
 * When a new contract starts: on the first of the next month, or of the one after it for whoever signs on the last
 * day of a month. Date in and date out are day, month and year.
 */
export function calculateStartDate(date?: string | null, separator?: string | null): string {
  if (!date || !separator) return '';
  const [day = Number.NaN, month = Number.NaN, year = Number.NaN] = date.split(separator).map(Number);
  const given = dayjs(new Date(year, month - 1, day));
  if (!given.isValid()) return '';
  const isLastDay = given.date() === given.daysInMonth();
  return given
    .startOf('month')
    .add(isLastDay ? 2 : 1, 'month')
    .format(['DD', 'MM', 'YYYY'].join(separator));
}
