import { LOG_SCALE_RANGE_THRESHOLD_DATA, LOG_SCALE_RANGE_THRESHOLD_SMS } from '@/common/constants/limits';
import { CHART_CONFIG } from '@/common/constants/measures';
import { mapDataUsage, shouldUseLogScale } from '@/common/format/dataAmounts';

/** A month of one kind of usage, as the back end gives it. */
export interface MonthlyValue {
  month: string;
  year: string | number;
  /** Megabytes, minutes or texts. */
  value?: number | string | null;
}

/** The kinds of usage, by the names that the content's tabs have. */
export const usageHistoryTabs = { DATA: 'Data', TEXT: 'Text', MINUTES: 'Minutes' } as const;
export type UsageHistoryTab = (typeof usageHistoryTabs)[keyof typeof usageHistoryTabs];

/** The last twelve months, the current one last. */
export type MonthlyUsage = Partial<Record<'data' | 'sms' | 'voice', MonthlyValue[]>>;

export const seriesOf = { Data: 'data', Text: 'sms', Minutes: 'voice' } as const satisfies Record<
  UsageHistoryTab,
  keyof MonthlyUsage
>;

export const isUsageHistoryTab = (name: string): name is UsageHistoryTab => name in seriesOf;

export interface ChartPoint extends MonthlyValue {
  value: number;
  /** What the bar says. */
  displayValue: number;
  displayMeasure?: string;
  barHeight: number;
  /** Milliseconds until it grows. */
  barDelay: number;
  isActive: boolean;
}

const thresholds = { Data: LOG_SCALE_RANGE_THRESHOLD_DATA, Text: LOG_SCALE_RANGE_THRESHOLD_SMS };

const numberOf = ({ value }: MonthlyValue) => Number(value) || 0;

/** Whether the months lie so far apart that the small ones would vanish. Minutes never do. */
export const isLogarithmic = (series: MonthlyValue[], tab: UsageHistoryTab): boolean =>
  tab !== usageHistoryTabs.MINUTES &&
  shouldUseLogScale(
    series.map((month) => ({ value: numberOf(month) })),
    thresholds[tab],
  );

const unitSizes: Partial<Record<string, number>> = { TB: 1_000_000, GB: 1000 };

/** Bars stand for what they say: 1500 megabytes read "1 GB" and are as high as that. */
function shownValue(value: number, tab: UsageHistoryTab) {
  if (tab !== usageHistoryTabs.DATA) return { displayValue: value, height: value };
  const shown = mapDataUsage(value);
  return {
    displayValue: shown.value,
    displayMeasure: shown.measure,
    height: shown.value * (unitSizes[shown.measure] ?? 1),
  };
}

/** The bars of a series, with the highest as high as the chart. */
export function chartPoints(
  series: MonthlyValue[],
  tab: UsageHistoryTab,
  isLogarithmicScale = false,
  currentIndex = series.length - 1,
): ChartPoint[] {
  const { barAreaHeight, minBarHeight, barStaggerMs } = CHART_CONFIG;
  const shown = series.map((month) => shownValue(numberOf(month), tab));
  const top = Math.max(1, ...shown.map(({ height }) => height));
  const shareOf = (height: number) =>
    isLogarithmicScale ? Math.log(height + 1) / Math.log(top + 1) : height / top;
  return series.map((month, index) => {
    const { height, ...text } = shown[index]!;
    return {
      ...month,
      ...text,
      value: numberOf(month),
      barHeight: Math.max(minBarHeight, Math.round(shareOf(height) * barAreaHeight)),
      barDelay: index * barStaggerMs,
      isActive: index === currentIndex,
    };
  });
}
