import { TWO_DAYS_MS } from '@/common/constants/timings';
import { dayjs } from './dayjs';
import type { DateLike } from './formatDates';

/** Whole minutes from an earlier time to a later one; 0 where one of them can't be read. */
export const getDateDifferenceInMins = (later: DateLike, earlier: DateLike): number =>
  (later && earlier && dayjs(later).diff(earlier, 'minute')) || 0;

/** Of a text, only the day counts. */
const dayOf = (date: NonNullable<DateLike>) => dayjs(typeof date === 'string' ? date.slice(0, 10) : date);

/** Whole days from one date to another; 0 where one of them can't be read. */
export const getDateDifferenceInDays = (first: DateLike, second: DateLike): number =>
  (first && second && dayOf(second).diff(dayOf(first), 'day')) || 0;

export function isWithinTwoDaysBefore(date: DateLike, later: DateLike): boolean {
  if (!date || !later) return false;
  const distance = dayjs(later).diff(date);
  return distance >= 0 && distance <= TWO_DAYS_MS;
}

/** Whether something expires within some days, but not today. */
export function isWithinExpiryWarningPeriod(expiry: DateLike, warningDays = 0): boolean {
  const end = dayjs(expiry);
  if (!expiry || !end.isValid()) return false;
  const now = dayjs();
  return !now.isBefore(end.subtract(warningDays, 'day'), 'day') && now.isBefore(end, 'day');
}

const units = [
  ['d', 24 * 60 * 60],
  ['h', 60 * 60],
  ['min', 60],
  ['s', 1],
] as const;

/** How long ago or ahead a time is, in its largest unit: "3d", "5h", "12min", "40s". */
export function calculateDurationValues(date: DateLike): string {
  const seconds = date ? Math.abs(dayjs().diff(date, 'second')) : 0;
  const [unit, length] = units.find(([, length]) => seconds >= length) ?? ['s', 1];
  return `${Math.trunc(seconds / length) || 0}${unit}`;
}
