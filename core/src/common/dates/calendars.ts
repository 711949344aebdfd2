import { MDY_DATE_FORMAT, YEAR_HOLIDAY_DATE_FORMAT } from '@/common/constants/dateFormats';
import { isStringNotEmpty } from '@/common/format/values';
import { Theme } from '@/theme/palette';
import { type Dayjs, dayjs } from './dayjs';
import type { DateLike } from './formatDates';

/** What the calendar widget needs to know of a day that can't be chosen. */
const disabledDay = {
  disabled: true,
  disableTouchEvent: true,
  textColor: Theme.monochromeColors.grey3,
};

/** Days that can't be chosen, by their "YYYY-MM-DD". */
export type DayMarks = Record<string, typeof disabledDay>;

const nameOf = (day: Dayjs) => day.format(YEAR_HOLIDAY_DATE_FORMAT);

export const markDays = (days: readonly (Dayjs | string)[]): DayMarks =>
  Object.fromEntries(days.map((day) => [typeof day === 'string' ? day : nameOf(day), { ...disabledDay }]));

/** Of a text, the written day counts, wherever the phone is. */
export function isWeekend(date: DateLike): boolean {
  if (!date) return false;
  const weekday = dayjs(typeof date === 'string' ? date.slice(0, 10) : date).day();
  return weekday === 0 || weekday === 6;
}

/** Two years and a day: more than any calendar of the app shows. */
const longestRange = 732;

function daysBetween(start: DateLike, end: DateLike): Dayjs[] {
  const [first, last] = [dayjs(start), dayjs(end)];
  if (!start || !end || !first.isValid() || !last.isValid()) return [];
  const days: Dayjs[] = [];
  for (let day = first; !day.isAfter(last) && days.length < longestRange; day = day.add(1, 'day')) {
    days.push(day);
  }
  return days;
}

export const getDisabledWeekends = (start: DateLike, end: DateLike): DayMarks =>
  markDays(daysBetween(start, end).filter((day) => isWeekend(nameOf(day))));

/** Marks the days that the content lists as "MM/DD/YYYY". */
export const formatRestrictedDates = (dates: unknown): DayMarks =>
  markDays(
    (Array.isArray(dates) ? dates : [])
      .filter(isStringNotEmpty)
      .map((date) => dayjs(date, MDY_DATE_FORMAT, true))
      .filter((day) => day.isValid()),
  );

/**
 * The first day without a mark, else the start. A time with a zone of its own, such as the earliest day of a number
 * transfer, counts as the day it is there.
 */
export function getFirstAvailableDate(
  start: NonNullable<DateLike>,
  end: DateLike,
  marks?: DayMarks | null,
): Date {
  const free = daysBetween(start, end).find((day) => !marks?.[nameOf(day)]);
  return free ? dayjs(nameOf(free)).toDate() : dayjs(start).toDate();
}
