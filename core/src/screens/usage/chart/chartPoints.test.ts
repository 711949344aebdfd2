import { inCountry } from '@/common/config/fixtures';
import { changeLanguage } from '@/common/locales/language';
import { getFormatedDate } from '../details/usageRows';
import { chartPoints, isLogarithmic, type UsageHistoryTab } from './chartPoints';

const months = (...values: (number | undefined)[]) =>
  values.map((value, index) => ({ month: `M${index}`, year: 2025, value }));

describe('the bars of a year', () => {
  it.each<[UsageHistoryTab, (number | undefined)[], boolean, unknown[]]>([
    // They are as high as what they say, not as what was used.
    [
      'Data',
      [1500, 1024, undefined],
      false,
      [
        ['1 GB', 254],
        ['1024 MB', 260],
        ['0 MB', 34],
      ],
    ],
    [
      'Data',
      [100, 900_000],
      true,
      [
        ['100 MB', 88],
        ['900 GB', 260],
      ],
    ],
    ['Data', [2_000_000], false, [['2 TB', 260]]],
    [
      'Text',
      [0, 6000],
      true,
      [
        ['0 ', 34],
        ['6000 ', 260],
      ],
    ],
    [
      'Minutes',
      [0, 6000],
      false,
      [
        ['0 ', 34],
        ['6000 ', 260],
      ],
    ],
  ])('%s of %p', (tab, values, isLog, expected) => {
    const series = months(...values);
    expect(isLogarithmic(series, tab)).toBe(isLog);
    const points = chartPoints(series, tab, isLog);
    expect(
      points.map(({ displayValue, displayMeasure, barHeight }) => [
        `${displayValue} ${displayMeasure ?? ''}`,
        barHeight,
      ]),
    ).toEqual(expected);
    expect(points.map(({ isActive }) => isActive).lastIndexOf(true)).toBe(series.length - 1);
  });
});

test('when something was used', async () => {
  inCountry('GB');
  await changeLanguage('en');
  jest.useFakeTimers({ now: new Date(2025, 2, 5, 12, 0) });
  const date = (day: number, hour: number) => new Date(2025, 2, day, hour, 30).toISOString();
  expect([
    getFormatedDate(date(5, 9)),
    getFormatedDate(date(4, 9)),
    getFormatedDate(date(4, 9), false, 'Gestern'),
    getFormatedDate(date(1, 9)),
    getFormatedDate(date(4, 9), true),
    getFormatedDate(date(4, 9), true, '', 'DD MMM'),
    getFormatedDate(undefined, true),
  ]).toEqual([
    '3 hours ago',
    'Yesterday at 09:30',
    'Gestern 09:30',
    '4 days ago',
    '04/03/2025 at 09:30',
    '04 Mar',
    '',
  ]);
  jest.useRealTimers();
});
