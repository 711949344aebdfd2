import { StyleSheet } from 'react-native';
import { Config } from '@/common/config/config';
import { DE, GB } from '@/common/constants/countries';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { formatAmount } from '@/common/format/prices';
import { TEST_IDS } from '@/components/testIds';
import { Divider, Struck, SummaryRow } from './SummaryRow';
import { feePrice, hasDiscount, voucherPrice } from './summaryPrices';
import type { PurchaseSummaryProps, SummaryPartProps } from './summaryTypes';

/* The rows between the products and the grand total. Each knows when it shows. */

const isCheckout = (summary: PurchaseSummaryProps) =>
  summary.screenIdentifier === ScreenIdentifierEnum.ORDER_DETAILS;

/** What a month costs during a promotion, and after it. */
export function MonthlyRows({ summary }: SummaryPartProps) {
  const { specialOfferMonthlyText, regularPriceMonthlyText, voucherDiscount, voucherDiscountAmount } =
    summary;
  const { appPromotionPrice, cost } = summary.productList?.[0] ?? {};
  if (!appPromotionPrice) return null;
  const takesNothingOff = voucherDiscount && voucherDiscountAmount === 0;
  return (
    <>
      {specialOfferMonthlyText && !takesNothingOff ? (
        <SummaryRow
          summary={summary}
          id={TEST_IDS.SPECIAL_OFFER_MONTHLY_TEXT}
          container={styles.row}
          leftText={specialOfferMonthlyText}
          rightText={
            <>
              <Struck>{formatAmount(cost)}</Struck>
              {voucherDiscount ? voucherPrice(voucherDiscountAmount) : formatAmount(appPromotionPrice)}
            </>
          }
        />
      ) : null}
      {regularPriceMonthlyText && cost ? (
        <SummaryRow
          summary={summary}
          id={TEST_IDS.REGULAR_PRICE_MONTHLY_TEXT}
          container={styles.row}
          leftText={regularPriceMonthlyText}
          rightText={formatAmount(cost)}
        />
      ) : null}
    </>
  );
}

export function VoucherRow({ summary, content: { checkout } }: SummaryPartProps) {
  if (!hasDiscount(summary.voucherDiscountAmount)) return null;
  const ofPage = Config.countryCode === GB ? checkout?.voucherCodeDiscountLabel : checkout?.discountLabel;
  const label = summary.isExpiredBundlePromotion ? summary.expiredBundleLabel : ofPage;
  return (
    <>
      <SummaryRow
        summary={summary}
        id={TEST_IDS.VOUCHER_DISCOUNT_AMOUNT}
        container={styles.row}
        leftText={label || summary.isPromotionid?.promotionMessage}
        rightText={voucherPrice(summary.voucherDiscountAmount)}
      />
      <Divider />
    </>
  );
}

export function CreditRow({ summary }: SummaryPartProps) {
  if (!summary.creditPaymentAmount) return null;
  return (
    <>
      <SummaryRow
        summary={summary}
        id={TEST_IDS.CREDIT_PAYMENT_AMOUNT}
        container={styles.row}
        leftText="Credit Payment"
        rightText={summary.creditPaymentAmount}
      />
      <Divider />
    </>
  );
}

/** The checkout shows the fee above its total; all other screens below. */
export function ActivationFeeRow({ summary, content: { checkout } }: SummaryPartProps) {
  const { oneTimeActivationText, oneTimeActivationPrice, isActivationDiscount } = summary;
  if (!oneTimeActivationPrice || !oneTimeActivationText || !isCheckout(summary)) return null;
  const isLower = isActivationDiscount && Config.countryCode === DE;
  const fullFee = isLower && checkout?.yourOrderOneTimeActivationFeeValue;
  return (
    <>
      <SummaryRow
        summary={summary}
        id={TEST_IDS.ORDERTOTAL_LABEL_ONETIMEACTIVATIONFEELABEL}
        container={styles.row}
        leftText={oneTimeActivationText}
        promoText={isLower ? checkout?.discountLabel : undefined}
        rightText={
          <>
            {fullFee ? <Struck>{feePrice(fullFee)}</Struck> : null}
            {oneTimeActivationPrice}
          </>
        }
      />
      <Divider />
    </>
  );
}

export function GrandTotalRow({ summary }: SummaryPartProps) {
  const { grandTotalAmount, grandTotalText, oneTimeActivationText, oneTimeActivationPrice } = summary;
  if (!grandTotalAmount) return null;
  return (
    <SummaryRow
      summary={summary}
      id={TEST_IDS.GRAND_TOTAL_AMOUNT}
      container={styles.row}
      boldLabel
      boldAmount
      leftText={grandTotalText || 'Grand Total'}
      leftTextStyle={styles.total}
      rightText={grandTotalAmount}
      rightTextStyle={styles.total}
      {...(oneTimeActivationPrice &&
        !isCheckout(summary) && { oneTimeActivationText, oneTimeActivationPrice })}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 5 },
  total: { fontSize: 16, lineHeight: 22 },
});
