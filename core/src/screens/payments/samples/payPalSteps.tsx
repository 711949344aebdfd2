/*
 * Walks through a PayPal payment in three screens: the summary with its pay button, the note about
 * being redirected, and the message of success. Each has one button that moves to the next, and
 * the last goes to the confirmation that the card form also leads to. The screens share no state,
 * and the payment method is named in the last move alone.
 */
import { StyleSheet, View } from 'react-native';
import { PaymentMethodType } from '@/common/enums/payments';
import { Button } from '@/components/buttons/Button';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { Section } from '../methods/MethodSections';
import { usePaymentCard } from '../methods/paymentCardStyles';
import { SampleSummary } from './ExpandablePurchaseSummary';
import { RecurringNotice, SampleScreen } from './SampleScreen';

/**
 * Heads the first and the last step, so that they read as one payment; the note in between has a
 * title of its own.
 */
const TITLE = 'Pay with Paypal';

/**
 * `usePaymentCard` is a hook although it is called within the markup. It has to run on every
 * render, so that `View` must not be put behind a condition unless the call is moved up first.
 */
export function PayWithPaypal({ navigation }: ScreenProps<'PaymentWithPayPalScreen'>) {
  return (
    <SampleScreen>
      <SampleSummary />
      <Section title={TITLE}>
        <View style={usePaymentCard()}>
          <RecurringNotice testID={TEST_IDS.PAYWITHPAYPAL_LABEL_INBOXTEXT} />
        </View>
      </Section>
      <Button
        accessibilityID={TEST_IDS.PAYWITHPAYPAL_BUTTON_PAYNOW}
        clickEvent={ScreenMap.PaymentRedirectScreen}
        onPress={() => moveTo(navigation, 'navigate', ScreenMap.PaymentRedirectScreen)}
      >
        PAY NOW
      </Button>
    </SampleScreen>
  );
}

/**
 * Leaves out the order's progress, which the steps before and after it show. Nothing here waits or
 * counts the seconds that the text mentions: the button is what moves on.
 */
export function PaymentRedirectionNote({ navigation }: ScreenProps<'PaymentRedirectScreen'>) {
  return (
    <SampleScreen isStep={false}>
      <View style={[usePaymentCard(), styles.panel]}>
        <View testID={TEST_IDS.ICON_REDIRECT} style={styles.icon}>
          {iconMapping.iconRedirect}
        </View>
        <Heading level={1} testID={TEST_IDS.PAYMENTREDIRECTION_LABEL_TITLE} style={styles.centred}>
          Redirected to Paypal
        </Heading>
        <Body tone="muted" testID={TEST_IDS.PAYMENTREDIRECTION_LABEL_DESC} style={styles.centred}>
          You’re being redirected to another page. This may takes up to 10 seconds
        </Body>
        <Button
          accessibilityID={TEST_IDS.PAYMENT_REDIRECT_BUTTON}
          clickEvent={ScreenMap.PaymentWithPayPalSuccessScreen}
          onPress={() => moveTo(navigation, 'navigate', ScreenMap.PaymentWithPayPalSuccessScreen)}
        >
          TEMP BUTTON TO NAVIGATE
        </Button>
      </View>
    </SampleScreen>
  );
}

export function PayWithPaypalSuccessful({ navigation }: ScreenProps<'PaymentWithPayPalSuccessScreen'>) {
  // The confirmation serves more than one method, so it is told which one was used. The moves
  // between the earlier steps need no such parameter.
  const goOn = () =>
    moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
      paymentMethodIdentifier: PaymentMethodType.PAYPAL,
    });
  return (
    <SampleScreen>
      <Section title={TITLE}>
        <SuccessCard title="Payment using Paypal was successful" />
        <View style={usePaymentCard()}>
          <RecurringNotice testID={TEST_IDS.PAYWITHPAYPALSUCCESS_LABEL_INBOXTEXT} />
        </View>
      </Section>
      <Button
        accessibilityID={TEST_IDS.PAYWITHPAYPALSUCCESS_BUTTON_CONTINUE}
        clickEvent={ScreenMap.PaymentConfirmationScreen}
        onPress={goOn}
      >
        CONTINUE
      </Button>
    </SampleScreen>
  );
}

/**
 * `flex: 1` with centred content puts the note in the middle of the height it is given. The icon's
 * wrapper needs its own `alignSelf`, because `textAlign` moves text and not views.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, justifyContent: 'center', gap: 20 },
  icon: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
});
