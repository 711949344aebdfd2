import { timeZoneEuropeLondon } from '@/common/constants/countries';
import {
  defaultTimePortIn,
  fallBackEndofWorkingDayPortIn,
  MDY_DATE_FORMAT,
  YEAR_HOLIDAY_DATE_FORMAT,
} from '@/common/constants/dateFormats';
import { isWeekend } from '@/common/dates/calendars';
import { type Dayjs, dayjs } from '@/common/dates/dayjs';
import { getAllYearHolidays } from './holidays';

const nameOf = (day: Dayjs) => day.format(YEAR_HOLIDAY_DATE_FORMAT);

/**
 * The same moment by London's clock. `time.tz()` has the engine read a written date, which Hermes can't. Remove when
 * dayjs does without.
 */
const inLondon = (time: Dayjs) =>
  time.utc().utcOffset(dayjs.tz(time.utc().format('YYYY-MM-DD HH:mm'), timeZoneEuropeLondon).utcOffset());

function isAfterWorkingHour(now: Dayjs, endOfWorkDay: string | null) {
  const [hour, minute = 0] = endOfWorkDay?.split(':') ?? defaultTimePortIn;
  return now.hour() * 60 + now.minute() >= Number(hour) * 60 + Number(minute);
}

/** Days as the content lists them, "MM/DD/YYYY", by their names. */
const normalizeHolidayDates = (days: readonly (string | Dayjs)[]) =>
  days.map((day) => nameOf(typeof day === 'string' ? dayjs(day, MDY_DATE_FORMAT, true) : inLondon(day)));

const isBankHoliday = (day: Dayjs, closed: readonly string[]) => closed.includes(nameOf(day));
const isWorkingDay = (day: Dayjs, closed: readonly string[]) =>
  !isWeekend(nameOf(day)) && !isBankHoliday(day, closed);

function getNextWorkingDate(day: Dayjs, closed: readonly string[]): Dayjs {
  const next = day.add(1, 'day');
  return isWorkingDay(next, closed) ? next : getNextWorkingDate(next, closed);
}

/**
 * The first day on which a number can come from another network: the next working day in London, or the one after it
 * when today's work is over or there is none. `restrictedDays` are closed besides the public holidays.
 */
export function createGetEarliestPortInDay(
  endOfWorkDay: string | null = fallBackEndofWorkingDayPortIn,
  now: Dayjs = dayjs(),
  restrictedDays: readonly (string | Dayjs)[] = [],
): Dayjs {
  const time = inLondon(now);
  // Counted in UTC, where no day is longer than another.
  const today = dayjs.utc(nameOf(time));
  const midnightOf = (day: Dayjs) => dayjs.tz(nameOf(day), timeZoneEuropeLondon);
  try {
    const closed = [...getAllYearHolidays(time).map(nameOf), ...normalizeHolidayDates(restrictedDays)];
    const next = getNextWorkingDate(today, closed);
    const isTodayOver = isAfterWorkingHour(time, endOfWorkDay) || !isWorkingDay(today, closed);
    return midnightOf(isTodayOver ? getNextWorkingDate(next, closed) : next);
  } catch {
    return midnightOf(today.add(1, 'day'));
  }
}
