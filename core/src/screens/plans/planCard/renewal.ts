import { Config } from '@/common/config/config';
import { GB, NL } from '@/common/constants/countries';
import { dayjs } from '@/common/dates/dayjs';
import type { Dynamic } from '@/common/types/dynamic';
import { isPrepaidType } from '@/common/user/planType';
import { getDynamicValues } from '@/content/contentTexts';
import type { PlanRow } from './planRow';
import type { AddonState } from './useRenewableAddonCancellation';

/** "Renews on 08 Mar 2026": a plan renews on the day after its last. */
export function getRenewalLine(
  { expiration, recurring, offer }: PlanRow,
  content: Dynamic,
  userBillingType: string | undefined,
  addon: AddonState | undefined,
): string {
  const { renewalLabel, validLabel, expiredRenewalLabel, expiresLabel } = content ?? {};
  const ends = expiration ? dayjs.utc(expiration) : undefined;
  const lastDay = ends?.format('DD MMM YYYY');
  const nextDay = ends?.add(1, 'day').format('DD MMM YYYY');
  const isRenewable = Boolean(offer?.boltonSetting?.renewablePurchaseAllowed);

  let [label, date] = recurring?.isAutoRenew
    ? [renewalLabel, nextDay]
    : [expiresLabel || 'Expire in', lastDay];
  if (!recurring?.isRecurringAllowed) label = validLabel;
  if (userBillingType?.toLowerCase() === 'postpaid') {
    const isExtra = offer?.billingType !== userBillingType || offer.type === 'BOLTON';
    [label, date] =
      isExtra && !isRenewable ? [expiredRenewalLabel || expiresLabel, lastDay] : [renewalLabel, nextDay];
  }
  if (addon?.isPendingCancellation) [label, date] = [expiresLabel, addon.formattedEndDate];
  else if (addon?.canCancel) label = renewalLabel;
  if (!addon && !recurring?.isRecurringAllowed && !isRenewable) date = lastDay;
  return date ? [label, date].filter(Boolean).join(' ') : '';
}

/** The renewal's own day may be missing. */
const endOf = ({ recurring, expiration }: Pick<PlanRow, 'recurring' | 'expiration'>) =>
  recurring?.expiryDate ?? expiration;

/** British customers are asked near the end of their plan. */
function isNearEnd(expiryDate: string | null | undefined): boolean {
  const now = dayjs();
  const start = dayjs(expiryDate).subtract(1, 'month');
  // February is too short for a whole month before the end.
  return now.isAfter(start) || (now.month() === 1 && start.diff(now, 'day') < 1);
}

interface Place {
  userBillingType: string | undefined;
  fromDashboard?: boolean;
  /** Plans can wait behind one another. */
  isQueuing: boolean;
}

/** Whether a card offers to renew its plan: by a switch, by a note on who can switch it off, or not at all. */
export function getAutoRenewControl(
  plan: PlanRow,
  { userBillingType, fromDashboard, isQueuing }: Place,
): 'switch' | 'note' | 'none' {
  const { recurring, offer, isOffline, queuedPlan } = plan;
  const country = Config.countryCode;
  if (country === NL) return 'none';
  if (isOffline) return 'note';
  if (!recurring?.isRecurringAllowed || offer?.type === 'BOLTON') return 'none';
  if (country === GB && recurring.isForbiddenTurnOff) return 'none';
  if (country !== GB && isQueuing && queuedPlan) return 'none';
  const isDue = fromDashboard
    ? !recurring.isAutoRenew
    : isPrepaidType(userBillingType) && (country !== GB || isNearEnd(endOf(plan)));
  return isDue ? 'switch' : 'none';
}

interface DayLabels {
  dayLabel?: string;
  daysLabel?: string;
}

/** "Runs for 12 more days, until 08 Mar": the date is the plan's last day. Of a plan without one it says nothing. */
export function getAutoRenewText(
  plan: PlanRow,
  content: Dynamic,
  { dayLabel, daysLabel }: DayLabels = {},
): string {
  const expiry = dayjs(endOf(plan) ?? null);
  if (!expiry.isValid()) return '';
  const days = expiry.diff(dayjs(), 'day');
  const unit = Config.countryCode === GB ? [days > 1 ? daysLabel : dayLabel] : [];
  return getDynamicValues(content?.autoRenewDesc, [days, ...unit, expiry.format('DD MMM')]);
}
