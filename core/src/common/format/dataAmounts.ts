import { ONE_GB_IN_MB } from '@/common/constants/limits';
import { getOfferDataValue } from '@/common/content/offers';
import { BundleRewardType, ChartMeasureType, DataValuesType, PlanType } from '@/common/enums/plans';
import type { Dynamic } from '@/common/types/dynamic';
import { roundNumber, showUpToOneDecimal } from './numbers';

export const getDataValueInMB = (value: unknown, unit: unknown): number =>
  (Number(value) || 0) * (unit === DataValuesType.GB ? ONE_GB_IN_MB : 1);

const megabytesOf = (plan: Dynamic): number | undefined =>
  plan?.allowances?.find((allowance: Dynamic) => allowance?.account?.unit?.abbreviation === DataValuesType.MB)
    ?.allowanceValue;

const rewardsOf = (plan: Dynamic, type: string): Dynamic[] =>
  (plan?.rewardsList ?? []).filter((reward: Dynamic) => reward?.type === type);

/**
 * How much data a bundle has, such as "512 MB" or "10 GB", if it has any.
 * @param withPromotion Add the data of a promotion.
 * @param withDecimal Show "1.5 GB" instead of "1 GB".
 * @param withRewards Add the data that comes anew each month.
 */
export function getTitleForBundle(
  plan: Dynamic,
  withPromotion = false,
  withDecimal = false,
  withRewards = false,
): string | undefined {
  const megabytes = megabytesOf(plan);
  if (!megabytes) return undefined;
  const promotions = withPromotion ? rewardsOf(plan, PlanType.PROMOTIONAL_DATA).slice(0, 1) : [];
  const rewards = withRewards
    ? rewardsOf(plan, BundleRewardType.RecurringOfferReward).map(
        ({ offer }) => offer?.allowances?.nationalData ?? {},
      )
    : [];
  const extra = [...promotions, ...rewards].map(({ value, unit }) => getDataValueInMB(value, unit));
  const total = extra.reduce((sum, added) => sum + added, megabytes);
  const gigabytes = total / ONE_GB_IN_MB;
  if (gigabytes < 1) return `${roundNumber(total, 0)} MB`;
  return `${withDecimal ? showUpToOneDecimal(gigabytes) : Math.trunc(gigabytes)} GB`;
}

/** The whole gigabytes of a plan. */
export function getDataBundle(plan: Dynamic): string | undefined {
  const megabytes = megabytesOf(plan);
  return megabytes ? String(Math.trunc(megabytes / ONE_GB_IN_MB)) : undefined;
}

/** "1.5GB", "512MB", "20SMS". */
export const getDataText = (amount: number, unit: string): string =>
  unit === DataValuesType.MB && amount >= ONE_GB_IN_MB
    ? `${roundNumber(amount / ONE_GB_IN_MB)}${DataValuesType.GB}`
    : `${roundNumber(amount)}${unit}`;

export interface ChartValue {
  value: number;
  measure: (typeof ChartMeasureType)[keyof typeof ChartMeasureType];
}

/** Megabytes as the usage chart labels them. It counts in thousands, and places its bars by that. */
export function mapDataUsage(megabytes: number): ChartValue {
  if (megabytes >= 1_000_000) {
    return { value: Math.trunc(megabytes / 1_000_000), measure: ChartMeasureType.TB };
  }
  if (megabytes > ONE_GB_IN_MB) {
    return { value: Math.trunc(megabytes / 1000), measure: ChartMeasureType.GB };
  }
  return { value: Math.round(megabytes), measure: ChartMeasureType.MB };
}

/** Whether the values of a chart lie so far apart that the small ones would vanish. */
export function shouldUseLogScale(
  records: readonly { value: number }[] | null | undefined,
  threshold: number,
): boolean {
  if (!records || records.length < 2) return false;
  const values = records.map(({ value }) => value);
  return Math.max(...values) - Math.min(...values) > threshold;
}

/** Whether a plan is the small contract that caps its data at 512 MB. */
export const checkIsFiveHundredMbPLan = (plan: Dynamic): boolean =>
  plan?.type === PlanType.BUNDLE &&
  plan.billingType === PlanType.POST_PAID &&
  getOfferDataValue(plan) === 512;
