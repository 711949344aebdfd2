/* Sizes on the screen, in points, and times of the usage chart, in milliseconds. */
export const CHART_CONFIG = {
  barAreaHeight: 260,
  minBarHeight: 34,
  barWidth: 86,
  barGap: 15,
  barRadius: 12,
  chipInset: 3,
  chipRadius: 8,
  barStaggerMs: 90,
  barDurationMsInitial: 4000,
} as const;
export const EXTRA_HEIGHT_ON_SCROLL = 270;
export const DEFAULT_IMAGE_ASPECT_RATIO = 1.8;
export const FIXED_HEIGHT_BANNER_CAROUSEL = 300;
export const DASHBOARD_BANNER_DEFAULT_HEIGHT = 150;
