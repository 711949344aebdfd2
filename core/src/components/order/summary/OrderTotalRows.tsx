/*
 * Turns the products of a contract into rows of label and value. For each row it first finds the
 * value and any value that a promotion has replaced, then lets a reduced activation fee override
 * what is struck through. Rows are recognised by comparing their titles with labels from the
 * content, so a label that differs from its row's title switches that treatment off.
 */
import { Config } from '@/common/config/config';
import { GET_AUTOFILLED_PERSONAL_LABEL } from '@/common/constants/contentTypes';
import { DE } from '@/common/constants/countries';
import { updateNumberInString } from '@/common/format/numbers';
import { formatAmount } from '@/common/format/prices';
import { scale } from '@/common/screen/scale';
import { TEST_IDS } from '@/components/testIds';
import { Struck, SummaryRow } from './SummaryRow';
import { feePrice, type RowPrices } from './summaryPrices';
import type { PurchaseSummaryRow, SummaryPartProps } from './summaryTypes';

/** The rows have no kinds: the content's labels tell them apart. */
interface RowLabels {
  yourOrderOneTimeActivationFeeLabel?: string;
  yourOrderDataLabel?: string;
}

/**
 * Without the check on the label, a row with no title would match a label that is missing.
 */
const isLabelled = (row: PurchaseSummaryRow, label?: string) => Boolean(label) && row.title === label;

/** A row's value, and the one that a promotion has replaced. */
function valuesOf(
  row: PurchaseSummaryRow,
  labels: RowLabels,
  { summary, content }: SummaryPartProps,
): RowPrices {
  // A promotion needs three things: the row's flag, the offer's value and the matching label.
  // Otherwise the row keeps its amount.
  const { appPromotionData, appPromotionPrice, extraData } = summary.postpaidOfferDetails ?? {};
  const withExtras = (text: string) => updateNumberInString(text, extraData?.extraDataInGb);
  const amount = String(row.amount ?? '');
  if (row.promotion && appPromotionData && isLabelled(row, labels.yourOrderDataLabel)) {
    return { old: amount, price: withExtras(appPromotionData) };
  }
  if (row.promotion && appPromotionPrice && isLabelled(row, content.prefilled?.yourOrderPromotionFeeLabel)) {
    return { old: amount, price: formatAmount(appPromotionPrice) };
  }
  // Nothing is struck here; extra data changes the amount only on rows that ask for it.
  return { price: row.checkExtras ? withExtras(amount) : amount };
}

/** A German contract as labels and values: plan, duration, data, and what it costs. */
export function OrderTotalRows({ summary, content }: SummaryPartProps) {
  const { productList = [], isActivationDiscount, postPaidPageDetails } = summary;
  const labels: RowLabels = postPaidPageDetails?.data?.[GET_AUTOFILLED_PERSONAL_LABEL] ?? {};
  const fullFee = content.prefilled?.yourOrderOneTimeActivationFeeValue;

  return productList.map((row, index) => {
    const { old, price } = valuesOf(row, labels, { summary, content });
    // Holds in any country, and also adds space below the fee when it is the last row.
    const isLowerFee = isActivationDiscount && isLabelled(row, labels.yourOrderOneTimeActivationFeeLabel);
    // Only Germany gets the badge and the struck full fee.
    const showsDiscount = isLowerFee && Config.countryCode === DE;
    // The full fee goes before a promotion's old value; without one, the old value, if any, is
    // struck.
    const struck = showsDiscount && fullFee ? feePrice(fullFee) : old;
    return (
      <SummaryRow
        key={index}
        summary={summary}
        id={TEST_IDS.ORDERTOTAL_LABEL_TOTALTEXT}
        container={isLowerFee && index === productList.length - 1 && { marginBottom: scale(26) }}
        leftText={row.title}
        promoText={showsDiscount ? content.checkout?.discountLabel : undefined}
        boldAmount={showsDiscount || Boolean(old)}
        rightText={
          <>
            {struck ? <Struck>{struck}</Struck> : null}
            {price}
          </>
        }
      />
    );
  });
}
