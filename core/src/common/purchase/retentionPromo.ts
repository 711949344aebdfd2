import { POSTPAID_RETETNION_1_MONTH, POSTPAID_RETETNION_24_MONTHS } from '@/common/constants/contentValues';
import { dayjs } from '@/common/dates/dayjs';
import { RewardType } from '@/common/enums/plans';

/** Whether the promotion of a renewed contract runs now. Times are in milliseconds. */
export const getIsRetentionPromoActive = (
  active: boolean,
  start: number,
  end: number,
  now: number,
): boolean => active && start <= now && now <= end;

const ofBills: unknown[] = [RewardType.PPBillsDiscount, RewardType.PPEuroDiscount];

/** Whether it runs, and takes its money off the bills. */
export const getIsRetentionPromoBillOnlyActive = (
  active: boolean,
  start: number,
  end: number,
  now: number,
  promotion: { rewardType?: number | null } | null | undefined,
): boolean => getIsRetentionPromoActive(active, start, end, now) && ofBills.includes(promotion?.rewardType);

/** Whether it starts within a month. */
export function getIsLastMonthBeforeRetentionPromo(active: boolean, start: number, now: number): boolean {
  if (!active || !(now < start)) return false;
  const later = dayjs(now).add(1, 'month');
  const isLastDay = later.date() === later.daysInMonth();
  return !(isLastDay ? later.add(1, 'day') : later).isBefore(start);
}

const segmentOfLength = new Map<number | undefined, string>([
  [1, POSTPAID_RETETNION_1_MONTH],
  [24, POSTPAID_RETETNION_24_MONTHS],
]);

/** The segment whose customers see the renewal banner of a contract length. */
export const getRetentionShowForValue = (months: number | undefined): string | undefined =>
  segmentOfLength.get(months);

export const isRetentionAllowedForDuration = (months: number | undefined): boolean =>
  Boolean(getRetentionShowForValue(months));

/** What the renewal page calls each length, under keys such as "24_months". */
export type RetentionDurations = Record<string, { label?: string; description?: string } | undefined>;

export const getRetentionDurationLabel = (durations: RetentionDurations | undefined, months?: number) =>
  months ? durations?.[`${months}_months`] : undefined;

export const isRetentionDurationsConfigEnabled = (durations: RetentionDurations | undefined): boolean =>
  Object.keys(durations ?? {}).length > 0;
