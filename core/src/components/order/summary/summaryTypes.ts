import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Amount } from '@/common/format/prices';
import type { OfferDetail } from '@/content/offerDetails';
import type { AEMComponentMap } from '@/content/pageReaders';

/** One line of an order's price table. */
export interface PurchaseSummaryRow {
  title?: string | null;
  /** A number is in minor units, unless `isTopUp`. With `orderTotal` it is any text: a plan, a duration, a price. */
  amount?: Amount;
  isTopUp?: boolean;
  /** A `PostPaidNLKey`. */
  key?: string;
  testID?: string;
  itemBold?: boolean;
  amountBold?: boolean;
  /** Shows a badge beside the title. */
  promoText?: boolean;
  /** A divider below it on the contract summaries, where `hideSeparator` leaves out the others. */
  showRetentionDivider?: boolean;

  /* A discounted row. */
  discount?: boolean | number | null;
  priceAfterDiscount?: Amount;
  showFullPriceOnly?: boolean;
  /** A bonus, which has no price. */
  isEuroCreditPromotion?: boolean;
  subTitle?: string;
  showDividerAbove?: boolean;
  /** On the Dutch configurator only. */
  showDividerBelow?: boolean;

  /* An undiscounted row. */
  marginTop?: boolean;
  /** Shows `extraDesc`. */
  onlyInternationalMinutes?: boolean;
  extraDesc?: string;
  unlimitedNationalMinutesText?: string;

  /* The monthly prices during and after a promotion. The first row gives them. */
  appPromotionPrice?: Amount;
  cost?: Amount;

  /* Read only where the summary has `orderTotal`. */
  promotion?: boolean | string;
  /** The first number of its text grows by the offer's extra data. */
  checkExtras?: boolean;
}

export interface PurchaseSummaryProps {
  productList?: readonly PurchaseSummaryRow[];
  /** Always lists the products, and leaves the upper corners square for the caller's header row. */
  showProduct?: boolean;
  /** Reads `productList` as the labels and values of a German contract, and shows no grand total. */
  orderTotal?: boolean;
  /** `ScreenIdentifierEnum.ORDER_DETAILS`, or the route of a contract screen. */
  screenIdentifier?: string;

  /** In major units. Only a number above 0 counts. */
  voucherDiscountAmount?: Amount;
  /** A voucher is applied. */
  voucherDiscount?: boolean;
  /** Its message names the discount where the content has no label. */
  isPromotionid?: OfferDetail;
  isExpiredBundlePromotion?: boolean;
  expiredBundleLabel?: string;
  specialOfferMonthlyText?: string;
  regularPriceMonthlyText?: string;

  /* Ready prices, and their labels. */
  creditPaymentAmount?: string;
  grandTotalAmount?: string;
  grandTotalText?: string;
  oneTimeActivationPrice?: string;
  oneTimeActivationText?: string;
  isActivationDiscount?: boolean;

  /** The record of the caller's contract page. */
  postPaidPageDetails?: { data?: AEMComponentMap };
  postpaidOfferDetails?: OfferDetail;
  /** The badge of discounted rows. */
  discountLabel?: string;
  /** The badge of a promotion's first months, and of undiscounted rows. */
  promoDiscountLabel?: string;
  perMonthLabel?: string;
  hideSeparator?: boolean;
  /** No divider below the last row. */
  lastItemSeparator?: boolean;

  container?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  discountStyle?: StyleProp<TextStyle>;
  promoTextStyle?: StyleProp<TextStyle>;
  /** Begins every name for tests. */
  accessibilityID?: string;
}

/** What the summary reads of the checkout's page, and of the German contract's last page. */
export interface SummaryContent {
  checkout?: {
    voucherCodeDiscountLabel?: string;
    discountLabel?: string;
    yourOrderOneTimeActivationFeeValue?: string;
  };
  prefilled?: { yourOrderOneTimeActivationFeeValue?: string; yourOrderPromotionFeeLabel?: string };
}

/** What each part of the summary is given. */
export interface SummaryPartProps {
  summary: PurchaseSummaryProps;
  content: SummaryContent;
}
