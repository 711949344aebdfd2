import Holidays from 'date-holidays';
import { Config } from '@/common/config/config';
import { timeZoneEuropeLondon } from '@/common/constants/countries';
import { MaxDateForPortinVerify } from '@/common/constants/limits';
import { type DayMarks, markDays } from '@/common/dates/calendars';
import { type Dayjs, dayjs } from '@/common/dates/dayjs';

/* The calculator knows the whole world and is large, so only the page of the transfer day may load this file. */

export const getYearHolidays = (year: number) =>
  new Holidays(Config.countryCode ?? '', 'ENG').getHolidays(year).filter(({ type }) => type === 'public');

/** Midnight in London on the holidays of this year, and of the next once its first days can be chosen. */
export function getAllYearHolidays(now: Dayjs = dayjs()): Dayjs[] {
  const years = new Set([now.year(), now.add(MaxDateForPortinVerify, 'day').year()]);
  return [...years]
    .flatMap((year) => getYearHolidays(year))
    .map(({ date }) => dayjs.tz(date.slice(0, 10), timeZoneEuropeLondon));
}

/** The same for a calendar. Without them it still closes the weekends. */
export function getFormattedHolidays(): DayMarks {
  try {
    return markDays(getAllYearHolidays());
  } catch {
    return {};
  }
}
