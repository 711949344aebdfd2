/*
 * Lays out the price rows of an order in a fixed order from top to bottom. The caller's summary
 * goes to the row components, and the rows other than the products also get two sets of page texts
 * read from the store. Products are listed only if there are at least two and the caller asks for
 * them or a voucher discount applies. The order total rows and the grand total row exclude each
 * other.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GET_AUTOFILLED_PERSONAL_LABEL, GET_ORDER_DETAILS_CONTENT } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import { Theme } from '@/theme/palette';
import { OrderTotalRows } from './summary/OrderTotalRows';
import { ProductRows } from './summary/ProductRows';
import { hasDiscount } from './summary/summaryPrices';
import type { PurchaseSummaryProps, PurchaseSummaryRow, SummaryContent } from './summary/summaryTypes';
import { ActivationFeeRow, CreditRow, GrandTotalRow, MonthlyRows, VoucherRow } from './summary/TotalRows';

export type { PurchaseSummaryProps, PurchaseSummaryRow };

/** The price table of an order. It adds nothing up: totals and fees are its caller's. */
export function PurchaseSummary(summary: PurchaseSummaryProps) {
  const { productList = [], showProduct, orderTotal, voucherDiscountAmount } = summary;
  // Both entries are undefined until their page content is in the store, so the rows must cope
  // without labels.
  const content: SummaryContent = {
    checkout: useSelector(
      (state: RootState) => state.aemPurchase.orderDetails.data?.[GET_ORDER_DETAILS_CONTENT],
    ),
    prefilled: useSelector(
      (state: RootState) => state.aemOffers.filledDataK.data?.[GET_AUTOFILLED_PERSONAL_LABEL],
    ),
  };
  const parts = { summary, content };
  // A single product would only say the total once more.
  const listsProducts = (showProduct || hasDiscount(voucherDiscountAmount)) && productList.length > 1;

  // With showProduct the top corners are square. The caller's container style comes last and can
  // override both.
  return (
    <View style={[styles.box, showProduct && styles.belowHeader, summary.container]}>
      {listsProducts && <ProductRows summary={summary} />}
      <MonthlyRows {...parts} />
      <VoucherRow {...parts} />
      <CreditRow {...parts} />
      {orderTotal && <OrderTotalRows {...parts} />}
      <ActivationFeeRow {...parts} />
      {!orderTotal && <GrandTotalRow {...parts} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Theme.monochromeColors.white,
  },
  belowHeader: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
