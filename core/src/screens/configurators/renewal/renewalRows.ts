import { Config } from '@/common/config/config';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { PostPaidNLKey } from '@/common/constants/labelKeys';
import { getTitleForBundle } from '@/common/format/dataAmounts';
import type { PurchaseSummaryRow } from '@/components/order/PurchaseSummary';
import { pricesOf } from '@/components/order/summary/summaryPrices';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { getFormattedAmount } from '@/screens/shop/prices/offerPriceUtils';
import { getRetentionRewardRows } from '@/screens/shop/prices/offerRewardUtils';
import type { StickyLine } from '../widgets/StickyLines';
import type { RenewalOrderTexts } from './renewalContent';
import { getDescription, type RenewalOffer } from './renewalOffers';

/** A name for tests, which says the country. */
export const renewalID = (...parts: string[]) =>
  TEST_IDS.POSTPAIDSCREEN + Config.countryCode + parts.join('');

const planRow = (offer: RenewalOffer, texts: RenewalOrderTexts): PurchaseSummaryRow => ({
  key: PostPaidNLKey.totalLabel,
  testID: TEST_IDS.DATA_IN_GB,
  title: getTitleForBundle(offer, false, false, true)?.replace(' ', '') ?? offer.name,
  amount: getFormattedAmount(offer.cost),
  onlyInternationalMinutes: true,
  extraDesc: getDescription(offer),
  unlimitedNationalMinutesText: texts.productDescription || APP_CONSTANTS.fallbackDEUnlimitedMins,
  showRetentionDivider: true,
});

const waivedFeeRow = (texts: RenewalOrderTexts): PurchaseSummaryRow => ({
  key: PostPaidNLKey.activationFeeLabel,
  testID: TEST_IDS.TEXT_LABEL_ACTIVATION_FEE,
  title: texts.activationFeeLabel,
  amount: texts.activationFeeValue ?? 0,
  priceAfterDiscount: 0,
  discount: true,
  promoText: true,
});

/** The price table of a renewal: the plan, its gifts, the first months, those after them, and the fee. */
export function renewalRows(offer: RenewalOffer, texts: RenewalOrderTexts): PurchaseSummaryRow[] {
  const { cost, rewardsList } = offer;
  const {
    rows: rewardRows,
    hasPriceReward,
    priceDiscount,
  } = getRetentionRewardRows({ rewardsList, orderSummary: texts });
  const promoMonths = priceDiscount?.duration ?? offer.promoDuration ?? 0;
  const priceAfterDiscount = priceDiscount?.amount ?? offer.discountedAmount;
  const isDiscounted = Boolean(priceDiscount) || ((offer.promotionDiscount ?? 0) > 0 && promoMonths > 0);
  const isPlain = !isDiscounted && rewardRows.length === 0;

  const firstMonths: PurchaseSummaryRow = {
    key: PostPaidNLKey.initialDiscountHeaderLabel,
    testID: TEST_IDS.PROMO_TEXT_ID,
    title: getDynamicValues(texts.initialDiscountHeaderLabel, [promoMonths]),
    amount: cost,
    priceAfterDiscount,
    itemBold: true,
    promoText: true,
    discount: true,
    showRetentionDivider: true,
  };
  const monthly: PurchaseSummaryRow = {
    ...(isDiscounted || hasPriceReward
      ? { key: PostPaidNLKey.afterDiscountLabel, title: texts.afterDiscountLabel || 'After per month' }
      : { key: PostPaidNLKey.initialDiscountHeaderLabel, title: texts.totalLabel }),
    testID: isPlain ? TEST_IDS.PROMO_TEXT_ID : TEST_IDS.DISCOUNTED_AMOUNT,
    amount: cost,
    priceAfterDiscount,
    itemBold: true,
    showRetentionDivider: isPlain,
  };
  return [
    planRow(offer, texts),
    ...rewardRows,
    ...(isDiscounted ? [firstMonths] : []),
    monthly,
    ...(texts.activationFeeLabel ? [waivedFeeRow(texts)] : []),
  ];
}

const barLines = [
  [PostPaidNLKey.afterDiscountLabel, TEST_IDS.RENEW_PACKAGE_NAME, TEST_IDS.RENEW_PACKAGE_PRICE],
  [
    PostPaidNLKey.initialDiscountHeaderLabel,
    TEST_IDS.RENEW_PACKAGE_F_MONTH,
    TEST_IDS.RENEW_PACKAGE_F_MONTH_PRICE,
  ],
  [PostPaidNLKey.activationFeeLabel, TEST_IDS.RENEW_PACKAGE_ONE_TIME_ACTIVATION_FEE_TITLE, undefined],
] as const;

/** The table in short, for the bar that stays in sight. */
export const renewalLines = (rows: PurchaseSummaryRow[]): StickyLine[] =>
  barLines.flatMap(([key, labelID, priceID]) => {
    const row = rows.find((one) => one.key === key && !one.isEuroCreditPromotion);
    if (!row) return [];
    const { old, price = '' } = pricesOf(row);
    const label = row.title?.trim() ?? '';
    return {
      label,
      price,
      oldPrice: old,
      testID: renewalID(labelID),
      priceTestID: priceID && renewalID(priceID),
    };
  });
