import { OutOfBundle } from '@/common/constants/markers';

interface Measured {
  value?: number | null;
  total?: number | null;
  isUnlimited?: boolean | null;
}

/** How far a bar is filled, in per cent of its length. What is barely there can still be seen. */
export function calculatePercentage({ value, total, isUnlimited }: Measured): number {
  if (isUnlimited) return 100;
  if (!value || !total || value < 0) return 0;
  const percentage = (value * 100) / total;
  return Math.min(100, Math.max(1, percentage));
}

export interface ColorRange {
  /** Lowest and highest share in per cent. */
  progressBarRange?: unknown;
  progressBarColor?: string;
}

/** What the content says of a bar's colours. */
export interface BarColors {
  progressBarColors?: ColorRange[];
  progressBarColorsForOOB?: ColorRange[];
  unlimitedProgressBarColor?: string;
}

interface BarState {
  percentage: number;
  isUnlimited?: boolean | null;
  dataType?: string | null;
  isRoamingDataDisabled?: boolean;
  /** A bar that grows takes its colour from the ranges, so that it can change on the way. */
  isAnimated?: boolean;
}

/** Colours that hold where the content has none. */
type Defaults = Record<'blocked' | 'success' | 'warning' | 'error', string>;

/** From here on, money spent outside the plan is a lot. */
const MUCH_SPENT = 60;

/** Only the first range that holds the share counts, also when it has no colour. */
const colorIn = (ranges: ColorRange[], share: number) =>
  ranges.find(({ progressBarRange: range }) => {
    if (!Array.isArray(range) || range.length !== 2) return false;
    return Number(range[0]) <= share && share <= Number(range[1]);
  })?.progressBarColor;

export function getColorFromAEM(bar: BarState, content: BarColors | null | undefined, defaults: Defaults) {
  const { progressBarColors, progressBarColorsForOOB, unlimitedProgressBarColor } = content ?? {};
  if (bar.isRoamingDataDisabled) return defaults.blocked;
  if (bar.isUnlimited && unlimitedProgressBarColor && !bar.isAnimated) return unlimitedProgressBarColor;
  const share = Math.round(bar.percentage);
  if (bar.dataType !== OutOfBundle || !Array.isArray(progressBarColorsForOOB)) {
    const ranges = Array.isArray(progressBarColors) ? progressBarColors : [];
    return colorIn(ranges, share) || defaults.success;
  }
  return colorIn(progressBarColorsForOOB, share) || defaults[share <= MUCH_SPENT ? 'warning' : 'error'];
}
