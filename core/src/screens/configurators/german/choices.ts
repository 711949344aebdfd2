import { ONE_GB_IN_MB } from '@/common/constants/limits';
import { DEPostPaidData, DEPostPaidIntlMins } from '@/common/constants/products';
import { filterRecommendedProducts, type RecommendedProducts } from '@/common/purchase/planLists';
import type { PurchaseSummaryRow } from '@/components/order/PurchaseSummary';
import { TEST_IDS } from '@/components/testIds';
import type { ProductOffer } from '@/gateway/graphql/documents/offers';
import { findAllowanceInBundle } from '@/screens/shop/prices/offerPriceUtils';
import type { PostpaidBlock } from './configuratorContent';

/* What there is to choose from for a German contract, and what a choice comes to. */

export interface DurationOption {
  /** Months. */
  duration: number;
  title?: string;
  description?: string;
}

/** The lengths of a contract, the shorter first. */
export function durationOptions(texts: PostpaidBlock): DurationOption[] {
  const option = (duration: number, title: string | undefined, description: string) => {
    const entry = texts.durationRadioLabelList?.find(({ label2 }) => label2?.includes(`${duration} `));
    return { duration, title: entry?.label1 || title, description: entry?.label2 || description };
  };
  return [
    option(1, texts.yourOrderOneMonthLabel, 'Without Fixed term'),
    option(24, texts.yourOrderTwentyFourMonthsLabel, 'Be flexibel & save 2€ monthly'),
  ];
}

/**
 * The lengths that a customer may take: a contract never gets shorter, and the longest leaves nothing to ask. While
 * the length of a running contract isn't known, none is offered.
 */
export function lengthsToChoose(options: DurationOption[], hasContract: boolean, currentMonths?: number) {
  if (currentMonths === options.at(-1)?.duration) return undefined;
  return options.filter(({ duration }) => !hasContract || duration >= (currentMonths ?? Infinity));
}

export interface DataChoice {
  offerId: string;
  /** GB. */
  data: number;
  intlMins?: number;
  offer: ProductOffer;
}

const isOnSale = ({ categories, isOfflinePlan }: ProductOffer, isOfflineUser: boolean) =>
  Boolean(isOfflinePlan) === isOfflineUser && categories?.some(({ name }) => name?.includes('ChangePlan'));

/** In megabytes. */
export const volumeOf = (offer: ProductOffer) => findAllowanceInBundle(offer, DEPostPaidData)?.allowanceValue;

/** The volumes of one length, the smallest first. Who signed in a shop has offers of their own. */
export function dataChoices(offers: ProductOffer[], months: number, isOfflineUser: boolean): DataChoice[] {
  const durationOffers = offers.filter(
    (offer) => isOnSale(offer, isOfflineUser) && offer.contractDurationInMonths === months,
  );
  return [...new Map(durationOffers.map((offer) => [offer.offerId, offer])).values()]
    .flatMap((offer) => {
      const megabytes = volumeOf(offer);
      const intlMins = findAllowanceInBundle(offer, DEPostPaidIntlMins)?.allowanceValue;
      return megabytes ? { offerId: offer.offerId, data: megabytes / ONE_GB_IN_MB, intlMins, offer } : [];
    })
    .sort((one, other) => one.data - other.data);
}

/** The offers that a list shows, and whether it has the button that switches between the recommended and all. */
export function shortlist<Offer extends { offerId: string }>(
  offers: Offer[],
  recommended: RecommendedProducts | undefined,
  isListExpanded: boolean,
) {
  const recommendedApplied = offers.some(({ offerId }) => recommended?.list?.includes(offerId));
  return {
    listed: filterRecommendedProducts(offers, recommended, isListExpanded),
    canExpand: recommendedApplied || isListExpanded,
  };
}

/** What the customer has put together, as the checkout is given it. */
export function selectionOf({ data, intlMins, offerId }: DataChoice, duration: number, texts: PostpaidBlock) {
  const nationalMins = texts.yourOrderMinutesInGermanyValue;
  return { duration, data, mins: intlMins || '0', nationalMins, testID: offerId };
}

export type Selection = ReturnType<typeof selectionOf>;

export function orderRows(selection: Selection, texts: PostpaidBlock): PurchaseSummaryRow[] {
  const { duration, data, mins, nationalMins = '' } = selection;
  const lengths: Record<number, string | undefined> = {
    1: texts.yourOrderOneMonthLabel,
    24: texts.yourOrderTwentyFourMonthsLabel,
  };
  const row = (title: string | undefined, amount: string, testID: string) => ({ title, amount, testID });
  const length = lengths[duration] ?? 'Months';
  return [
    {
      ...row(texts.yourOrderContractdurationLabel, length, TEST_IDS.TEXT_NEW_PLAN_DURATION),
      itemBold: true,
      amountBold: true,
    },
    row(texts.yourOrderDataLabel, `${data}GB`, TEST_IDS.TEXT_NEW_PLAN_DATA),
    row(texts.yourOrderInternationalMinLabel, `${mins} Min.`, TEST_IDS.TEXT_NEW_PLAN_INTERNATIONAL_MINUTES),
    row(texts.yourOrderMinutesInGermany, nationalMins, TEST_IDS.TEXT_NEW_PLAN_SMS_MINUTES),
  ];
}
