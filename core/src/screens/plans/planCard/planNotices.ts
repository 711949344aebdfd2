/*
 * Chooses and fills the sentences that a plan's card shows about queued plans, promotions,
 * discounted renewals and changes of plan. Each function takes a row and the list's shared data,
 * tests its conditions first and returns undefined when they fail, so a card can leave the notice
 * out. The words come from the content, with English fallbacks for the discount.
 */
import { Config } from '@/common/config/config';
import { DE, NL } from '@/common/constants/countries';
import { LONG_DATE_FORMAT } from '@/common/constants/dateFormats';
import { DashboardPlanPromotionTypes } from '@/common/constants/products';
import { dayjs } from '@/common/dates/dayjs';
import { getDateDifferenceInDays } from '@/common/dates/differences';
import { toDecimals } from '@/common/format/numbers';
import { formatAmount } from '@/common/format/prices';
import { escapeHtml } from '@/common/html/build';
import { getDynamicValues } from '@/content/contentTexts';
import { isPostpaidBundle, type PlanRow } from './planRow';
import type { PlanList } from './usePlanList';

/** Each answers what a card has to say, or nothing. */

/** HTML: which plan begins when this one ends. The underlined words are for its name, `next`. */
export function getQueuedPlanNotice(
  { name, queuedPlan }: PlanRow,
  next: string,
  { aemContent, isQueuing }: PlanList,
): string | undefined {
  if (!isQueuing || !queuedPlan?.offerId || !aemContent?.queuedPlanMessage) return undefined;
  const days = getDateDifferenceInDays(dayjs(), queuedPlan.queuedUntil);
  // The result is read as HTML, so both names are escaped before they go in; the message itself
  // keeps its markup.
  return getDynamicValues(aemContent.queuedPlanMessage, [escapeHtml(name), escapeHtml(next), days]);
}

/** What a German contract gets on top or cheaper for some months. */
export function getPromotionNotice(
  plan: PlanRow,
  { aemContent: texts, dashboardData, isEuroCreditPromotionPlanActive }: PlanList,
): string | undefined {
  const { reccurringMonths, endsOn } = dashboardData?.contractDiscountAmount ?? {};
  const isShown = Config.countryCode === DE && isPostpaidBundle(plan) && reccurringMonths && endsOn;
  if (!isShown || isEuroCreditPromotionPlanActive) return undefined;
  const { DATA_PROMOTION, DISCOUNT_PROMOTION } = DashboardPlanPromotionTypes;
  // `includes` gives undefined when there are no promotion types, which counts as having neither.
  const [hasData, hasDiscount] = [DATA_PROMOTION, DISCOUNT_PROMOTION].map((type) =>
    dashboardData?.promotionTypes?.includes(type),
  );
  // Both together must be tested first, or the text for data alone would win.
  if (hasData && hasDiscount) return texts?.extraDataAndDiscountPromotionMessage;
  if (hasData) return texts?.extraDataPromotionMessage;
  return hasDiscount ? texts?.extraDiscountPromotionMessage : undefined;
}

/**
 * A missing amount is shown as a price of zero.
 */
const price = (amount: number | null | undefined) => formatAmount(toDecimals(amount ?? 0, 2));

/** How long a prepaid plan renews for less, and what it costs then. */
export function getDiscountedRenewalNotice(
  { recurring }: PlanRow,
  { aemContent: texts }: PlanList,
  dateFormat = LONG_DATE_FORMAT,
): string | undefined {
  const { isAutoRenew, isRecurringAllowed, discountExpiryDate } = recurring ?? {};
  if (!isAutoRenew || !isRecurringAllowed || !discountExpiryDate || !texts?.standardPriceRenewMessage)
    return undefined;
  // Whole months, cut down: 1 month and 10 days give 1, and 10 days give 0, which already counts
  // as the end of the promotion.
  const months = dayjs(discountExpiryDate).diff(dayjs(), 'month');
  const now =
    months <= 0
      ? texts.promotionEndWarningMessage || 'Your promotion offer has come to an end.'
      : months === 1
        ? texts.discountedRenewMessage || 'Your plan renews at {0} for the next {1} month.'
        : texts.discountedRenewMessagePlural || 'Your plan renews at {0} for the next {1} months.';
  const later = [dayjs(discountExpiryDate).format(dateFormat), price(recurring?.price)];
  // The first sentence takes the reduced price and the months, the second the date and the full
  // price, so the order of each list must match the placeholders.
  return `${getDynamicValues(now, [price(recurring?.discountedPrice), months])} ${getDynamicValues(texts.standardPriceRenewMessage, later)}`;
}

/** Why the plan can't be changed now. */
export function getBlockedChangeNotice(plan: PlanRow, list: PlanList): string | undefined {
  const { cantChangePlanMessage, cantChangePlanLastMonthRetention, planChange, isEligible } = list;
  const country = Config.countryCode;
  const isContract = isPostpaidBundle(plan) && !plan.isRoaming;
  // In Germany a contract's plan is refused whenever there is a message. In the Netherlands it
  // takes both an empty list of changes and a customer who isn't eligible.
  const isRefused = country === DE || (country === NL && !planChange.changes.length && !isEligible);
  const isShown = (isContract && isRefused) || (cantChangePlanLastMonthRetention && plan.isPrimaryPlan);
  // An empty message ends as undefined, like a notice that doesn't apply.
  return (isShown && cantChangePlanMessage) || undefined;
}

/** Which plan the contract changes to, and when. */
export function getPlanChangeNotice(plan: PlanRow, list: PlanList): string | undefined {
  const { aemContent: texts, planChange, newPlanName } = list;
  if (!isPostpaidBundle(plan) || plan.isRoaming || !planChange.waiting || !texts?.planChangeMessage)
    return undefined;
  const today = dayjs();
  // Days left after today in this month: on the 28th of a month with 30 days it is 2 and takes the
  // plural, on the 29th 1, and on the last day 0, which has a text of its own.
  const days = today.daysInMonth() - today.date();
  const when =
    days > 1
      ? texts.planReflectingCounterMessagePlural
      : days
        ? texts.planReflectingCounterMessage
        : texts.planReflectingLessthanADayMessage;
  // `filter` drops an empty sentence, so no stray space is left at either end.
  return [getDynamicValues(texts.planChangeMessage, [plan.name, newPlanName]), getDynamicValues(when, [days])]
    .filter(Boolean)
    .join(' ');
}
