import { inCountry, withConfigJs } from '@/common/config/fixtures';
import {
  formatRestrictedDates,
  getDisabledWeekends,
  getFirstAvailableDate,
  isWeekend,
  markDays,
} from './calendars';
import { formatMonthYear, isDateExpired } from './cardExpiry';
import { calculateStartDate, getMinimumCancellationDate, isPreferredDateValid } from './contractDates';
import { dayjs } from './dayjs';
import {
  calculateDurationValues,
  getDateDifferenceInDays,
  getDateDifferenceInMins,
  isWithinExpiryWarningPeriod,
  isWithinTwoDaysBefore,
} from './differences';
import { convertSecondsToDuration, formatSecondsTimer, getFormattedHoursAndMinutes } from './durations';
import { formatDateBill, getDateFormat, normalizedFormat } from './formatDates';

// A Thursday.
const now = dayjs('2025-05-15T12:00:00');

beforeEach(() => {
  withConfigJs({});
  jest.useFakeTimers({ now: now.valueOf() });
});
afterEach(() => jest.useRealTimers());

test('dates are written as the format says', () => {
  expect(formatDateBill('2025-05-31', 'D MMMM yyyy', 1)).toBe('1 June 2025');
  expect(formatDateBill('2025-05-01T09:05:00', 'DD MMM, YYYY HH:mma')).toBe('01 May, 2025 09:05am');
  expect([formatDateBill('', 'D'), formatDateBill(undefined, 'D')]).toEqual(['', undefined]);
  expect(['dd MMM yyyy', 'DD/MM/YYYY', 'dd-mmm-YYYY', null].map(normalizedFormat)).toEqual([
    'DD MMM YYYY',
    'DD/MM/YYYY',
    'DD-MMM-YYYY',
    '',
  ]);
  expect(getDateFormat()).toBe('DD/MM/YYYY');
});

test('times are measured', () => {
  expect(getDateDifferenceInMins(now, now.subtract(75.5, 'minute'))).toBe(75);
  expect(getDateDifferenceInDays(now, '2025-05-18T08:00:00')).toBe(2);
  expect([getDateDifferenceInMins, getDateDifferenceInDays].map((until) => until(now, 'soon'))).toEqual([
    0, 0,
  ]);
  expect(
    [now.subtract(36, 'hour'), now.add(90, 'minute'), now.subtract(40, 'second'), '', 'soon'].map(
      calculateDurationValues,
    ),
  ).toEqual(['1d', '1h', '40s', '0s', '0s']);
  const later = now.add(48, 'hour');
  expect(
    [later, later.add(1, 'ms'), now.subtract(1, 'ms')].map((date) => isWithinTwoDaysBefore(now, date)),
  ).toEqual([true, false, false]);
});

test('a warning shows on the days before something expires', () => {
  const warnsFor = (expiry: string, days: number) => isWithinExpiryWarningPeriod(expiry, days);
  expect([
    warnsFor('2025-05-16', 1),
    warnsFor('2025-05-15', 1),
    warnsFor('2025-05-22', 7),
    warnsFor('2025-05-23', 7),
    warnsFor('soon', 7),
  ]).toEqual([true, false, true, false, false]);
});

test('durations', () => {
  expect([59, 3725.9, 86400, 90000].map(convertSecondsToDuration)).toEqual([
    '00:00:59',
    '01:02:05',
    '00:00:00',
    '01:00:00',
  ]);
  expect([9, 65, 3600].map(formatSecondsTimer)).toEqual(['0:09', '1:05', '60:00']);
  inCountry('GB');
  const labels = { hourValue: 'hour', hoursValue: 'hours' };
  expect([125, 45, 60, 90.5].map((minutes) => getFormattedHoursAndMinutes(minutes))).toEqual([
    '2 h 05 Min',
    '45 Min',
    '1 h ',
    '1 h 30.50 Min',
  ]);
  expect([120, 61].map((minutes) => getFormattedHoursAndMinutes(minutes, labels))).toEqual([
    '2 hours ',
    '1 hour 01 Min',
  ]);
  inCountry('DK');
  expect(getFormattedHoursAndMinutes(5.5)).toBe('5,50 Min');
});

test('calendars close weekends and the days that the content names', () => {
  expect(['2025-05-17', '2025-05-17T00:00:00Z', '2025-05-16', '', 'soon'].map(isWeekend)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
  const weekend = getDisabledWeekends('2025-05-16', '2025-05-19');
  expect(Object.keys(weekend)).toEqual(['2025-05-17', '2025-05-18']);
  expect(Object.keys(getDisabledWeekends('2025-01-01', '2028-01-01')).at(-1)).toBe('2027-01-02');
  expect(Object.keys(formatRestrictedDates(['12/25/2025', '25/12/2025', '2025-12-25', ' ']))).toEqual([
    '2025-12-25',
  ]);
  const marks = { ...weekend, ...markDays(['2025-05-19']) };
  expect(getFirstAvailableDate('2025-05-17', '2025-05-31', marks)).toEqual(new Date('2025-05-20T00:00:00'));
  expect(getFirstAvailableDate('2025-05-17', '2025-05-18', marks)).toEqual(new Date('2025-05-17T00:00:00'));
  const midnightInLondon = dayjs.tz('2025-05-19', 'Europe/London');
  expect(getFirstAvailableDate(midnightInLondon, '2025-05-31', marks)).toEqual(
    new Date('2025-05-20T00:00:00'),
  );
});

test('a contract ends on the first possible day or later, and starts on a first', () => {
  expect(getMinimumCancellationDate()).toEqual(new Date('2025-05-16T00:00:00'));
  expect(getMinimumCancellationDate('31/12/2025')).toEqual(new Date('2025-05-16T00:00:00'));
  expect(getMinimumCancellationDate('2024-01-31')).toEqual(new Date('2024-01-31T00:00:00'));
  expect(
    ['2025-06-30T09:00:00', '2025-06-29', undefined].map((day) => isPreferredDateValid(day, '2025-06-30')),
  ).toEqual([true, false, false]);
  expect(
    ['15/01/2025', '31/01/2025', '28/02/2025', '30/12/2025', '31/12/2025', 'a/b/c'].map((day) =>
      calculateStartDate(day, '/'),
    ),
  ).toEqual(['01/02/2025', '01/03/2025', '01/04/2025', '01/01/2026', '01/02/2026', '']);
});

test('cards expire after their month', () => {
  expect(['01/20', '04/2025', '05/25', '13/30', '05', 525].map(isDateExpired)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
  expect(['3/2027', '03/27', '0/2027'].map(formatMonthYear)).toEqual(['03/2027', '03/27', '0/2027']);
});
