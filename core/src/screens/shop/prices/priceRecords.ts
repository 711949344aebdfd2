import type { BundleReward } from '@/gateway/graphql/documents/contracts';
import type { OfferAllowance } from '@/gateway/graphql/documents/offers';

/** A reward as the rules take it: older promotions write their value as a text. */
export type Reward = Partial<Omit<BundleReward, 'value'>> & { value?: number | string | null };

export type Rewards = readonly Reward[] | null | undefined;

/** What the rules read of an offer of the gateway, from whichever list. Prices are cents, and may have a fraction. */
export interface PricedOffer {
  offerId?: string;
  cost: number;
  /** The list price; missing, or the same as `cost`, without a promotion. */
  oldCost?: number | null;
  discountedAmount?: number | null;
  /** Per cent. */
  promotionDiscount?: number | null;
  /** Months. */
  promoDuration?: number | null;
  contractDurationInMonths?: number | null;
  hiddenFromPostPayConfigurator?: boolean | null;
  type?: string;
  billingType?: string;
  categories?: readonly { name: string | null }[] | null;
  allowances?: readonly OfferAllowance[] | null;
  rewardsList?: Rewards;
  description?: string;
}

/** One price: as texts to show, or in cents. */
export interface CostSummary<Price extends string | number = string> {
  oldCost: Price extends string ? string : number | null | undefined;
  showOldPrice: boolean;
  finalPrice: Price;
  cost: number;
}

/** A row of the summary of a purchase. */
export interface SummaryRow {
  title?: string;
  subTitle?: string;
  /** A text to show; with `discount` the list price in cents. */
  amount?: string | number;
  discount?: boolean;
  /** In major units. */
  priceAfterDiscount?: string;
  showFullPriceOnly?: boolean;
  key?: string;
  testID?: string;
  itemBold?: boolean;
  promoText?: boolean;
  /** The row has no price. */
  isEuroCreditPromotion?: boolean;
  showRetentionDivider?: boolean;
}
