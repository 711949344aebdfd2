/*
 * Offers the ways to pay for the cart and leads on to the card or the PayPal steps. The cart is
 * read from the store once, and its total and products feed the summary at the top. Taking the
 * credit flips `usesCredit`, which changes the summary, the notice and the list of methods
 * together. The list itself holds no state: it reports presses to the screen, which navigates.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { formatAmount } from '@/common/format/prices';
import { getState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { InfoBox } from '@/components/cards/InfoBox';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import type { LegacyCart } from '@/gateway/store/oldState';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { COLORS } from '@/theme/palette';
import { Section } from '../methods/MethodSections';
import { OnwardArrow, type PaymentChoice, PaymentsButtonCard } from '../methods/PaymentsButtonCard';
import { paymentCardStyles as styles, usePaymentCard } from '../methods/paymentCardStyles';
import { ExpandablePurchaseSummary, SAMPLE_NUMBER } from './ExpandablePurchaseSummary';
import { SampleScreen } from './SampleScreen';

/**
 * Used for both the balance on the credit card and the credit line in the summary, so the two
 * agree.
 */
const BALANCE = 5;
const METHODS: PaymentChoice[] = ['PayPal', 'iDEAL', 'SEPA', 'ApplePay', 'GooglePay', 'Card'];

/**
 * Adds up the plans and takes off the coupon, but not below zero: plans of "10" and 5.5 make 15.5,
 * a coupon of 3 leaves 12.5, and one of 20 leaves 0. An empty cart gives 0.
 */
function totalOf({ products, coupon }: LegacyCart): number {
  // The amount goes through `String` because `parseFloat` is typed to take text; "10" and 10 come
  // out the same.
  const sum = products.reduce((total, { planObj }) => total + Number.parseFloat(String(planObj?.amount)), 0);
  // A coupon counts when it has a code, and one without an amount takes off nothing. `Math.max`
  // passes NaN on, so the `|| 0` turns that into 0 here.
  return coupon?.code ? Math.max(sum - (coupon.amount ?? 0), 0) || 0 : sum;
}

/** The choice of a way to pay for the cart as it was when the screen opened. */
export function PaymentMethod({ navigation }: ScreenProps<'PaymentMethodScreen'>) {
  // The initialiser runs on the first render alone and nothing here subscribes to the store, so
  // later changes to the cart do not alter the sums on screen.
  const [cart] = useState(() => getState().oldReducer.cartNew);
  // Goes from false to true and not back: once it is set, `creditsPress` is withheld and the card
  // that sets it disappears.
  const [usesCredit, setUsesCredit] = useState(false);
  // A card goes by way of the saved cards, while PayPal goes straight to its own first step.
  const choose = (method: PaymentChoice) => {
    if (method === 'Card') moveTo(navigation, 'navigate', ScreenMap.SavedCardScreen);
    if (method === 'PayPal') moveTo(navigation, 'navigate', ScreenMap.PaymentWithPayPalScreen);
  };
  // A coupon amount of 0 is handed on as undefined, the same as having no coupon. `expended`
  // follows the credit, so taking it opens the summary just as the credit line is added.
  return (
    <SampleScreen>
      <ExpandablePurchaseSummary
        onMobileNo={SAMPLE_NUMBER}
        productList={cart.products.map(({ planObj }) => ({
          title: planObj?.name,
          amount: planObj?.amount,
          isTopUp: true,
        }))}
        grandTotalAmount={formatAmount(totalOf(cart))}
        voucherDiscountAmount={cart.coupon?.amount || undefined}
        creditPaymentAmount={usesCredit ? `- ${formatAmount(BALANCE)}` : undefined}
        expended={usesCredit}
      />
      {usesCredit && (
        <InfoBox textStyle={{ color: COLORS.tuvoraFuschiaDark }}>
          {'Your Credit Balance is low. Your Credit Balance has been added as Credit Payment.\n\n'}
          Kindly choose the below payment method to complete the payment.
        </InfoBox>
      )}
      <PaymentsMethodList
        showPaymentMethodList={METHODS}
        onPress={choose}
        currentBalance={formatAmount(BALANCE)}
        creditsPress={usesCredit ? undefined : () => setUsesCredit(true)}
      />
    </SampleScreen>
  );
}

interface PaymentsMethodListProps {
  /**
   * Drawn in this order. The method is also the React key, so it must not occur twice.
   */
  showPaymentMethodList: PaymentChoice[];
  onPress(method: PaymentChoice): void;
  /** Shows the card of the call credit. */
  creditsPress?(): void;
  /**
   * Already formatted: the card puts it into its text as it is.
   */
  currentBalance: string;
  container?: StyleProp<ViewStyle>;
}

/**
 * Without `creditsPress` the credit card is left out, and the other methods stay as they are.
 */
function PaymentsMethodList({ creditsPress, currentBalance, ...list }: PaymentsMethodListProps) {
  return (
    <View style={list.container}>
      <Section title="Select payment Method">
        {creditsPress && <CreditButtonCard currentBalance={currentBalance} onPress={creditsPress} />}
        {list.showPaymentMethodList.map((method) => (
          <PaymentsButtonCard key={method} paymentType={method} onPress={list.onPress} />
        ))}
      </Section>
    </View>
  );
}

/**
 * The press is wrapped so that the touch event is not handed to `onPress`, which takes no
 * arguments.
 */
function CreditButtonCard({ currentBalance, onPress }: { currentBalance: string; onPress(): void }) {
  return (
    <Touchable onPress={() => onPress()} style={[usePaymentCard(), styles.button]}>
      <View style={styles.wide}>
        <Body bold tone="brand" testID={TEST_IDS.CREDITBUTTONCARD_LABEL_TITLE}>
          Credits
        </Body>
        <Body size="small" testID={TEST_IDS.CREDITBUTTONCARD_LABEL_CURRENTBALANCE}>
          {`Current balance: ${currentBalance}`}
        </Body>
      </View>
      <OnwardArrow />
    </Touchable>
  );
}
