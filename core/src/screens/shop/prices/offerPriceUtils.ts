import { Config } from '@/common/config/config';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { DE, NL } from '@/common/constants/countries';
import { UNLIMITED_DE_RETETNION_MIN } from '@/common/constants/markers';
import { getOfferDataValue } from '@/common/content/offers';
import { dayjs } from '@/common/dates/dayjs';
import { cleanNumber, roundNumber } from '@/common/format/numbers';
import { formatAmount } from '@/common/format/prices';
import { getDiscountByCalculationType } from '@/common/purchase/discounts';
import { getConfigJs } from '@/common/store/configJs';
import type { ContractDiscount } from '@/gateway/graphql/documents/dashboard';
import type { OfferAllowance } from '@/gateway/graphql/documents/offers';
import { getBundlePriceDiscount, isPlanOnlyDiscount } from './offerRewardUtils';
import type { CostSummary, PricedOffer, SummaryRow } from './priceRecords';

/* Prices, descriptions and lists made of the gateway's offers. Money stays in cents until it becomes a text. */

export { getOfferDataValue };

const { FREE } = APP_CONSTANTS;

type Maybe<Value> = Value | null | undefined;

// Money as text

/** Cents as a text in pounds, euros or kroner: 550 → "5.5", 500 → "5". */
export const costOptimize = (cents: number): string => String(roundNumber(cents / 100));

const formatCents = (cents: number) => formatAmount(costOptimize(cents));

/** A price with a decimal comma, for the German screens. */
export const getFormattedAmount = (cents: number): string => formatCents(cents).replace('.', ',');

export const getBundleCosts = (finalPrice: number, oldCost?: Maybe<number>): CostSummary<number> => ({
  oldCost,
  showOldPrice: Boolean(oldCost) && oldCost !== finalPrice,
  finalPrice,
  cost: finalPrice,
});

/** A price and the one before it as texts; what costs nothing is "free". */
export function calculateCost(cost: number, oldCost?: Maybe<number>): CostSummary {
  const formatOld = Config.countryCode === NL ? getFormattedAmount : formatCents;
  return {
    ...getBundleCosts(cost, oldCost),
    finalPrice: cost === 0 ? FREE : formatCents(cost),
    oldCost: oldCost ? formatOld(oldCost) : '',
  };
}

const asPrice = (text: string) => (text === FREE ? formatCents(0) : text);

/** The price at the right of an add-on's row: its list price. */
export const showRightTextAddOns = ({ oldCost, showOldPrice, finalPrice }: CostSummary, showOld?: boolean) =>
  asPrice(showOldPrice && showOld ? oldCost : oldCost || finalPrice);

/** The reduced price beside it, if there is one. */
export const showRightTextDiscountAddOns = ({ showOldPrice, finalPrice }: CostSummary): string =>
  showOldPrice ? asPrice(finalPrice) : '';

// Rows of a summary

/** Writes a discount into the row, where the two prices differ. */
export function addAdditionalParamInData(
  row: SummaryRow,
  listPrice: number,
  finalPrice: number | typeof FREE,
  isRetention?: boolean,
  discount = true,
): void {
  if (listPrice === finalPrice) return;
  row.discount = discount;
  row.amount = listPrice;
  row.priceAfterDiscount = costOptimize(typeof finalPrice === 'number' ? finalPrice : 0);
  if (isRetention && finalPrice === FREE) row.showFullPriceOnly = true;
}

interface ItemCost {
  title?: string;
  item: Pick<PricedOffer, 'cost' | 'oldCost'>;
  /** The monthly total once promotions have ended, in cents. */
  promoTotalAmount: number;
  /** The monthly total while they last, in major units. */
  grandTotalAmount: number;
  isRetentionConfigurator?: boolean;
  isPlanOnlyBundle?: boolean;
}

/** An add-on's row in the summary of a contract, and the totals with it. */
export function handleItemCost({ title, item, isPlanOnlyBundle, ...given }: ItemCost) {
  const listPrice = isPlanOnlyBundle ? item.cost : item.oldCost || item.cost;
  const data: SummaryRow = { title, amount: formatCents(listPrice) };
  addAdditionalParamInData(data, listPrice, item.cost, given.isRetentionConfigurator);
  return {
    data,
    promoTotalAmountItem: given.promoTotalAmount + listPrice,
    grandTotalAmountItem: cleanNumber(given.grandTotalAmount + Number(costOptimize(item.cost))),
  };
}

// Descriptions

const INTERNATIONAL = 'International Allowances';
const MINUTE_GROUPS = ['National Allowances', INTERNATIONAL];
const SMS_GROUPS = ['National SMS', 'Flexi SMS'];
const UNDESCRIBED_GROUPS = ['Data Allowance', 'On Net For Voice'];

const isOf = (groups: string[], { account }: OfferAllowance) => groups.includes(account?.group?.name ?? '');

const reachesUnlimited = ({ account, allowanceValue }: OfferAllowance) =>
  allowanceValue >= (account?.unlimitedValue ?? Number.POSITIVE_INFINITY);

function unitOf(allowance: OfferAllowance): string {
  const { smsLabel, minLabel } = getConfigJs().generalLabels ?? {};
  const label = isOf(SMS_GROUPS, allowance) ? smsLabel : isOf(MINUTE_GROUPS, allowance) && minLabel;
  return label || (allowance.account?.unit.abbreviation ?? '');
}

function describe(allowances: readonly OfferAllowance[], unlimitedText?: string, isInternational?: boolean) {
  const hasUnlimited = (groups: string[]) =>
    allowances.some((one) => isOf(groups, one) && reachesUnlimited(one));
  if (unlimitedText && hasUnlimited(MINUTE_GROUPS) && hasUnlimited(SMS_GROUPS)) return unlimitedText;
  if (isInternational) {
    const abroad = allowances.filter((one) => isOf([INTERNATIONAL], one)).pop();
    if (!abroad) return '';
    return abroad.isUnlimited ? UNLIMITED_DE_RETETNION_MIN : `${abroad.allowanceValue} `;
  }
  return allowances
    .filter((one) => one.account && !isOf(UNDESCRIBED_GROUPS, one))
    .map((one) => ` + ${one.allowanceValue} ${unitOf(one)} `)
    .join('');
}

/** The offer with its minutes and texts in words, to stand behind its data: " + 100 Min  + 50 SMS ". */
export const addDescriptionByAllowance = <Offer extends PricedOffer>(
  offer: Offer,
  unlimitedText?: string,
  isInternationalOnly?: boolean,
) => ({ ...offer, description: describe(offer.allowances ?? [], unlimitedText, isInternationalOnly) });

export const mapWithDescription = <Offer extends PricedOffer>(
  offers: Maybe<readonly Offer[]>,
  unlimitedText?: string,
  isInternationalOnly?: boolean,
) => (offers ?? []).map((offer) => addDescriptionByAllowance(offer, unlimitedText, isInternationalOnly));

// Offers for the configurators

/** The prices of an offer while its promotion lasts. One that names no promotional price keeps its own. */
function promotedPrices(offer: PricedOffer): Partial<PricedOffer> {
  const { cost, oldCost } = offer;
  const reward = getBundlePriceDiscount(offer.rewardsList);
  const price = reward?.amount ?? offer.discountedAmount;
  const promoDuration = reward?.duration || offer.promoDuration;
  if (promoDuration && (reward || offer.promotionDiscount) && typeof price === 'number' && price !== cost) {
    const promotionDiscount = cost ? Math.round(cleanNumber(((cost - price) / cost) * 100)) : 0;
    return { cost: price, oldCost: cost, discountedAmount: price, promoDuration, promotionDiscount };
  }
  const isReduced = oldCost && oldCost !== cost;
  return { cost: isReduced ? cost : price || cost, oldCost: oldCost || cost };
}

/** Offers with their descriptions and, outside Germany, their promotional prices. */
export const prepareOffersForConfigurator = <Offer extends PricedOffer>(
  offers: Maybe<readonly Offer[]>,
  isInternationalOnly = false,
): (Offer & PricedOffer)[] =>
  mapWithDescription(offers, undefined, isInternationalOnly).map((offer) =>
    Config.countryCode === DE ? offer : { ...offer, ...promotedPrices(offer) },
  );

/** An add-on, reduced in the proportion in which the plan is. */
export function addDiscountByPlan<Offer extends PricedOffer>(
  addOn: Offer,
  plan?: Maybe<PricedOffer>,
): Offer & PricedOffer {
  if (isPlanOnlyDiscount(plan?.rewardsList)) return addOn;
  const ratio = plan?.discountedAmount && plan.oldCost ? plan.cost / plan.oldCost : 1;
  const oldCost = addOn.oldCost || addOn.cost;
  const cost = oldCost * ratio;
  return { ...addOn, cost, oldCost, discountedAmount: cost === addOn.oldCost ? 0 : cost };
}

const isListedFor = (offer: PricedOffer, months: Maybe<number>) =>
  offer.contractDurationInMonths === months && !offer.hiddenFromPostPayConfigurator;

/** The plans of one length, and one that is listed under every length. */
export const filterBundlesByDuration = <Offer extends PricedOffer>(
  offers: Maybe<readonly Offer[]>,
  months: number,
  keptId?: string,
): Offer[] =>
  (offers ?? []).filter((offer) => isListedFor(offer, months) || (keptId && offer.offerId === keptId));

const hasCategory = ({ categories }: PricedOffer, text: string) =>
  categories?.some(({ name }) => name?.includes(text));

/** Such as "V5". */
export const getPlanVersion = (offer: Maybe<Pick<PricedOffer, 'categories'>>) =>
  offer?.categories?.find(({ name }) => /^V\d+$/.test(name ?? ''))?.name;

type Discount = Maybe<Partial<ContractDiscount>>;

/** A discount with less than a month to go doesn't move to the new plan. */
function priceWithDiscount(cost: number, discount: Discount): number {
  const isLasting =
    discount?.isDiscountExist && discount.endsOn && dayjs(discount.endsOn).diff(dayjs(), 'month') >= 1;
  return isLasting ? getDiscountByCalculationType(cost, discount.amount, discount.calculationType) : cost;
}

/** The plans that a contract may change to, the cheapest first. */
export function getOffersForPlanChange<Offer extends PricedOffer>(
  offers: Maybe<readonly Offer[]>,
  discount: Discount,
  current: Maybe<Omit<PricedOffer, 'cost'>>,
  unlimitedText?: string,
) {
  const candidates = offers?.filter(
    (offer) =>
      offer.offerId &&
      offer.offerId !== current?.offerId &&
      (hasCategory(offer, 'ChangePlan') || hasCategory(offer, 'V5')) &&
      getPlanVersion(offer) === getPlanVersion(current) &&
      isListedFor(offer, current?.contractDurationInMonths),
  );
  return mapWithDescription(candidates, unlimitedText)
    .map((offer) => ({ ...offer, oldCost: offer.cost, cost: priceWithDiscount(offer.cost, discount) }))
    .sort((one, other) => one.cost - other.cost);
}

// Look-ups

/** The first offer of a category, as a list of one. */
export function getOfferByCategory<Offer extends PricedOffer>(offers: Maybe<readonly Offer[]>, text: string) {
  const offer = offers?.find((one) => hasCategory(one, text));
  return offer && [offer];
}

export const findAllowanceInBundle = (offer: Maybe<Pick<PricedOffer, 'allowances'>>, name: string) =>
  offer?.allowances?.find(({ account }) => account?.name === name);

export const checkIsFiveHundredMbPLan = (offer: Maybe<PricedOffer>): boolean =>
  offer?.type === 'BUNDLE' && offer.billingType === 'POSTPAID' && getOfferDataValue(offer) === 512;

type Promotion = Maybe<Pick<PricedOffer, 'promotionDiscount' | 'promoDuration'>>;

/** Whether an offer has a promotion, and another one than was last announced. */
export const isBundlePromoChange = (previous: Promotion, offer: Promotion): boolean =>
  Boolean(offer?.promotionDiscount && offer.promoDuration) &&
  (offer?.promotionDiscount !== previous?.promotionDiscount ||
    offer?.promoDuration !== previous?.promoDuration);

/** Whether the discount outlasts this calendar month. */
export const getIsPromoEndingNextMonth = (discount: Discount): boolean =>
  Boolean(discount?.endsOn && dayjs(discount.endsOn).isAfter(dayjs().endOf('month')));

export interface GiftPromo {
  enable?: boolean;
  promoList?: Partial<
    Record<
      string,
      {
        label?: string;
        discountLabel?: string;
        price?: { original?: string; discounted?: string };
        orderSubmittedLink?: string;
      }
    >
  >;
}

export const getGiftPromoById = (id: Maybe<string>, giftPromo: Maybe<GiftPromo>) =>
  (id && giftPromo?.promoList?.[id]) || null;
