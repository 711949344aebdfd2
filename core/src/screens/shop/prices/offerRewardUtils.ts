import { AFTER_DISCOUNT_LABEL } from '@/common/constants/labelKeys';
import { TWENTY_FOUR } from '@/common/constants/limits';
import { CREDIT } from '@/common/constants/products';
import { BundleRewardType } from '@/common/enums/plans';
import { cleanNumber } from '@/common/format/numbers';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import type { OfferAllowance } from '@/gateway/graphql/documents/offers';
import type { Reward, Rewards, SummaryRow } from './priceRecords';

/* The rewards that a promotion attaches to a contract. */

const { PlanDiscount, BillsDiscount, OneTimeOffer, RecurringOfferReward } = BundleRewardType;

/** Whether the promotion leaves the add-ons at their own prices. */
export const isPlanOnlyDiscount = (rewards: Rewards): boolean =>
  Boolean(rewards?.some(({ type }) => type === PlanDiscount));

const isPriceReward = ({ type, value }: Reward) =>
  (type === PlanDiscount || type === BillsDiscount) &&
  String(value ?? '').trim() !== '' &&
  Number.isFinite(Number(value));

/** The promotional price in cents, and for how many months it holds. */
export function getBundlePriceDiscount(rewards: Rewards) {
  const reward = rewards?.find(isPriceReward);
  return reward && { amount: Math.round(cleanNumber(Number(reward.value) * 100)), duration: reward.cycle };
}

interface RewardText {
  /** With "{nationalData}" and "{cycle}". */
  label?: string;
  description?: string;
}

/** What the content of an order summary says of rewards. */
export interface RewardTexts {
  /** With "{0}" for the credit. */
  euroCreditBonusHeading?: string;
  euroCreditBonusLabel?: string;
  recurringRewardPromotion?: { limitedOffer?: RewardText; unlimitedOffer?: RewardText; badgeLabel?: string };
}

const bonusRow = (title: string, subTitle?: string): SummaryRow => ({
  title,
  subTitle,
  itemBold: true,
  key: AFTER_DISCOUNT_LABEL,
  testID: TEST_IDS.DISCOUNTED_AMOUNT,
  promoText: true,
  isEuroCreditPromotion: true,
  showRetentionDivider: true,
  discount: true,
});

const isCredit = ({ type, value }: Reward) => type?.toLowerCase() === CREDIT && Boolean(value);
const isRecurring = ({ type, offer }: Reward) => type === RecurringOfferReward && Boolean(offer);
const extraDataOf = ({ offer }: Reward) => offer?.allowances?.nationalData;

/** A reward of more than two years counts as one without an end. */
function recurringRow(reward: Reward, texts: NonNullable<RewardTexts['recurringRewardPromotion']>) {
  const text = (reward.cycle ?? 0) > TWENTY_FOUR ? texts.unlimitedOffer : texts.limitedOffer;
  const values = [extraDataOf(reward)?.value ?? '', reward.cycle ?? ''];
  return bonusRow(getDynamicValues(text?.label, values, ['nationalData', 'cycle']), text?.description);
}

/** The bonus rows of an order summary. A credit, where the content can word it, stands for the one-time offers. */
export function getRetentionRewardRows(given: { rewardsList?: Rewards; orderSummary?: RewardTexts }) {
  const rewards = given.rewardsList ?? [];
  const { euroCreditBonusHeading, euroCreditBonusLabel, recurringRewardPromotion } = given.orderSummary ?? {};
  const isCreditForm = Boolean(euroCreditBonusHeading) && rewards.some(isCredit);
  const isBonus = (reward: Reward) =>
    isCreditForm ? isCredit(reward) : reward.type === OneTimeOffer && Boolean(reward.offer?.name);
  const titleOf = ({ value, offer }: Reward) =>
    isCreditForm ? getDynamicValues(euroCreditBonusHeading, [value]) : (offer?.name ?? '');

  const rows = rewards.flatMap((reward) => {
    if (isBonus(reward)) return bonusRow(titleOf(reward), euroCreditBonusLabel);
    return isRecurring(reward) && recurringRewardPromotion
      ? recurringRow(reward, recurringRewardPromotion)
      : [];
  });
  return { rows, hasPriceReward: rewards.some(isBonus), priceDiscount: getBundlePriceDiscount(rewards) };
}

/** The badges for extra data every month: "+5GB", unless the content words them. */
export function getExtraDataRewardLabels(given: { rewardsList?: Rewards; badgeLabel?: string }): string[] {
  const label = given.badgeLabel || '+{nationalData}';
  return (given.rewardsList ?? [])
    .filter(isRecurring)
    .map(extraDataOf)
    .flatMap((data) =>
      data?.value ? getDynamicValues(label, [`${data.value}${data.unit ?? ''}`], ['nationalData']) : [],
    );
}

interface AllowanceQuery {
  allowances?: readonly OfferAllowance[] | null;
  /** Of the account. */
  name?: string;
  divisor?: number;
  /** The word for it. */
  unlimitedValue?: string;
}

/** How much an offer holds of one thing. Only what lies above the threshold is unlimited here. */
export function getAllowanceValueUtil(query: AllowanceQuery): number | string {
  const { allowances, name, divisor = 1, unlimitedValue = 'Unlimited' } = query;
  const allowance = allowances?.find(({ account }) => account?.name === name);
  if (!allowance) return 0;
  const value = Number(allowance.allowanceValue);
  const threshold = Number(allowance.account?.unlimitedValue);
  return threshold && value > threshold ? unlimitedValue : value / divisor;
}
