/*
 * Folds a purchase summary under a header that shows the amount to pay. The figures come in as
 * props: the header reads the total, and the same set is then passed whole to the summary in the
 * body. `SampleSummary` fills it with fixed figures for screens that work out no total of their
 * own.
 */
import { View } from 'react-native';
import { formatAmount } from '@/common/format/prices';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { PurchaseSummary } from '@/components/order/PurchaseSummary';
import type { PurchaseSummaryProps } from '@/components/order/summary/summaryTypes';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { paymentCardStyles as styles, usePaymentCard } from '../methods/paymentCardStyles';

export const SAMPLE_NUMBER = 'On 07700 900123';

interface SummaryProps
  extends Pick<
    PurchaseSummaryProps,
    'productList' | 'grandTotalAmount' | 'voucherDiscountAmount' | 'creditPaymentAmount'
  > {
  /**
   * A whole line of text, not a bare number: the sample already begins with "On", and the header
   * adds no words to it.
   */
  onMobileNo: string;
  /** Whether it is open at first, and again whenever this changes. */
  expended?: boolean;
}

/** The amount to pay, which opens to show what it is made of. */
export function ExpandablePurchaseSummary({ onMobileNo, expended, ...summary }: SummaryProps) {
  // The total is read from `summary` and not taken out of it, because the spread into
  // `PurchaseSummary` below must still carry it.
  const header = () => (
    <View style={[styles.line, styles.wide, { marginRight: 10 }]}>
      <View style={styles.wide}>
        <Body size="small" testID={TEST_IDS.EXPANDABLEPURCHASE_LABEL_MOBILENO}>
          {onMobileNo}
        </Body>
        <Body bold testID={TEST_IDS.EXPANDABLEPURCHASE_LABEL_AMOUNT}>
          Amount Payable
        </Body>
      </View>
      <Heading level={1} testID={TEST_IDS.EXPANDABLEPURCHASE_LABEL_GRANDTOTAL}>
        {summary.grandTotalAmount}
      </Heading>
    </View>
  );
  // The zero padding comes after the card style so that it wins over any padding there.
  return (
    <View style={[usePaymentCard(), { padding: 0 }]}>
      <AccordianComponent noSeparator expended={expended} renderHeader={header}>
        <PurchaseSummary showProduct {...summary} />
      </AccordianComponent>
    </View>
  );
}

export function SampleSummary() {
  return (
    <ExpandablePurchaseSummary
      onMobileNo={SAMPLE_NUMBER}
      grandTotalAmount={formatAmount(3)}
      voucherDiscountAmount={2}
    />
  );
}
