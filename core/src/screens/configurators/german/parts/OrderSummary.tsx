import { StyleSheet } from 'react-native';
import { FormPanel } from '@/components/layout/FormPanel';
import { PurchaseSummary, type PurchaseSummaryProps } from '@/components/order/PurchaseSummary';
import { Divider, SummaryRow } from '@/components/order/summary/SummaryRow';
import { GrandTotalRow } from '@/components/order/summary/TotalRows';
import { TEST_IDS } from '@/components/testIds';

interface OrderSummaryProps
  extends Pick<
    PurchaseSummaryProps,
    | 'productList'
    | 'showProduct'
    | 'voucherDiscountAmount'
    | 'creditPaymentAmount'
    | 'grandTotalText'
    | 'grandTotalAmount'
    | 'accessibilityID'
  > {
  planLabel?: string;
  plan?: string;
  /** The label of the activation fee; without it there is no such row. */
  oneTimeActivationPrice?: string;
  /** Its amount. */
  oneTimeActivationText?: string;
}

/** The plan that is ordered, what it holds and what it costs. */
export function OrderSummary({
  planLabel,
  plan,
  productList = [],
  accessibilityID = '',
  ...order
}: OrderSummaryProps) {
  const { oneTimeActivationPrice, oneTimeActivationText, grandTotalText, grandTotalAmount, ...table } = order;
  const summary = { accessibilityID: accessibilityID + TEST_IDS.ORDERSUMMARY };
  return (
    <FormPanel style={styles.box}>
      <SummaryRow
        summary={summary}
        id={TEST_IDS.TEXT_PLAN_LABEL}
        container={styles.row}
        boldLabel
        boldAmount
        leftText={planLabel}
        rightText={plan}
      />
      <Divider />
      <PurchaseSummary {...summary} {...table} productList={productList} container={styles.table} />
      {productList.length > 1 && <Divider />}
      <GrandTotalRow summary={{ ...summary, grandTotalText, grandTotalAmount }} content={{}} />
      {oneTimeActivationPrice ? (
        <SummaryRow
          summary={summary}
          container={styles.row}
          leftText={oneTimeActivationPrice}
          rightText={oneTimeActivationText}
        />
      ) : null}
    </FormPanel>
  );
}

const styles = StyleSheet.create({
  box: { gap: 0, paddingVertical: 8 },
  table: { paddingHorizontal: 0, paddingVertical: 0 },
  row: { paddingVertical: 5 },
});
