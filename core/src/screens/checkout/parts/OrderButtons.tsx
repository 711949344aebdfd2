/*
 * Draws the ways to place the order: a main button, others for the next bill and for call credit
 * where the order allows them, and a link to the contract summary. Each paying button hands
 * `payOnce` the same `checkout` with its own way to pay, and all of them are disabled while
 * `state.isPaying` is set, so no second way can be pressed during a payment. What to show follows
 * from the order at each render, except whether the next bill may be used: that is asked through
 * the store and read back from there.
 */
import { useIsFocused } from '@react-navigation/native';
import type { TFunction } from 'i18next';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DE, NL } from '@/common/constants/countries';
import { toContentUrl } from '@/common/links/url';
import type { RootState } from '@/common/store/stateAccess';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { useCtaColors } from '@/components/buttons/useCtaColors';
import { TEST_IDS } from '@/components/testIds';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { checkPayWithInvoiceIdle, checkPayWithInvoiceRequest } from '@/state/apiPurchase';
import { Theme } from '@/theme/palette';
import { Note } from '../lines/LineCard';
import { contractNumberOf } from '../order/buyer';
import { contractSummaryPath } from '../order/contractSummary';
import type { Order } from '../order/order';
import { canPayFromCallCredit, onPayButtonPress, procceedToPaymentCallCredit } from '../paying/payButton';
import { payOnce } from '../paying/payOnce';
import { lacksPassword } from '../paying/ways';
import { payWithNextInvoice } from '../paying/withoutPayment';
import type { CheckoutView } from '../useCheckout';

/** The ways in which this order can be placed. */
export function OrderButtons(view: CheckoutView) {
  const { t } = useTranslation();
  const { order, state, checkout } = view;
  const isGerman = order.country === DE;
  // A further SIM comes with a plan only; a first one also without.
  const lacksPlan = order.hasNumber && order.isFreeSimFlow && !order.isFreeSimAvailableWithPlan;
  // With `lacksPlan` the main button stays in sight but disabled, whereas the call credit button
  // goes away.
  return (
    <View style={styles.buttons}>
      <Button
        accessibilityID={TEST_IDS.ORDERDETAILS_PAYNOW_BUTTON}
        clickEvent={ScreenMap.PaymentsScreen}
        disabled={lacksPlan || state.isPaying}
        onPress={() => payOnce(checkout, onPayButtonPress)}
      >
        {payButtonLabel(order, t)}
      </Button>
      {order.offersInvoice && <InvoiceButton {...view} />}
      {isGerman && !order.hasTopUp && !order.isInvoiceEnabled && !lacksPlan && <CallCreditButton {...view} />}
      {isGerman && <ContractSummaryLink {...view} />}
    </View>
  );
}

/**
 * The first case that fits wins, so a free or renewing add-on never gets as far as the questions
 * about the buyer.
 */
export function payButtonLabel(order: Order, t: TFunction): string | undefined {
  const { texts, user, guestLogin, isLoggedIn, hasNumber } = order;
  if (order.isFreeBoltonOrder) return texts.freeOrderLabel;
  if (order.isRenewableBoltonOrder) return texts.ctaContinueLabel;
  const isBuyerOpen = !user.firstName || order.hasContract || lacksPassword(order);
  // Example: a guest without a first name leaves `isBuyerOpen` true, but `guestLogin` rules out
  // the first half and not being logged in the second, so the label speaks of payment. Someone
  // logged in without a number and with a contract in the cart gets the one for continuing.
  const asksForDetails = isBuyerOpen && ((!user.phone && !guestLogin) || (isLoggedIn && !hasNumber));
  const label = asksForDetails ? texts.ctaContinueLabel : texts.paymentButtonLabel;
  if (order.country === NL) return label;
  // An empty text is falsy after `toUpperCase` too, so both a missing and an empty one fall back
  // to the translation. The Dutch label above has no such fallback and may be undefined.
  return label?.toUpperCase() || t(asksForDetails ? 'Continue' : 'proceedToPayment');
}

/** Asks the back end whether this cart may go on the next bill. */
function InvoiceButton({ order, state, checkout }: CheckoutView) {
  const { button, alert } = order.texts.payWithNextInvoice ?? {};
  const { store } = checkout;
  const contractNumber = contractNumberOf(order);
  const isFocused = useIsFocused();
  const { status, data } = useSelector(({ apiPurchase }: RootState) => apiPurchase.checkPayWithInvoice);
  // Joined to a string, so that the effect compares contents and not array identity: ids 7 and 9
  // give "7,9", and taking 9 out gives "7", which asks again.
  const lines = order.offers.map(({ id }) => id).join();
  useEffect(() => {
    if (!isFocused) return;
    store.dispatch(checkPayWithInvoiceRequest(contractNumber));
    // Runs before each new question, on loss of focus and on unmount, so the record goes idle
    // before another cart or number is asked about.
    return () => void store.dispatch(checkPayWithInvoiceIdle());
  }, [isFocused, order.user.phone, contractNumber, lines]);

  const isEligible = status === 'success' && data?.eligible === true;
  // While the question is idle or under way, both flags are false: the button is disabled, yet no
  // refusal shows.
  const isRefused = !isEligible && (status === 'success' || status === 'failure');
  return (
    <>
      <Button
        accessibilityID={TEST_IDS.ORDERDETAILS_PAYWITHINVOICE_BUTTON}
        disabled={!isEligible || state.isPaying}
        onPress={() => payOnce(checkout, payWithNextInvoice)}
      >
        {button?.label}
      </Button>
      {isRefused && <Note>{alert?.text}</Note>}
    </>
  );
}

/** Where the credit can't pay, it is pale, and a press tells why. */
function CallCreditButton({ order, state, checkout }: CheckoutView) {
  const { disabledColor } = useCtaColors();
  // Affects the colours only. The button must stay pressable, since the press brings the
  // explanation.
  const isPale = !canPayFromCallCredit(order);
  const pale = { backgroundColor: disabledColor, borderColor: disabledColor };
  return (
    <Button
      accessibilityID={TEST_IDS.ORDERDETAILS_BUTTON_CONTINUE}
      clickEvent={ScreenMap.PaymentConfirmationScreen}
      disabled={state.isPaying}
      reskinViewStyle={isPale && pale}
      reskinTextStyle={isPale && styles.onPale}
      onPress={() => payOnce(checkout, procceedToPaymentCallCredit)}
    >
      {(order.texts.callCreditFields?.CCPaymentButtonLabel || 'Pay from Call Credit').toUpperCase()}
    </Button>
  );
}

function ContractSummaryLink({ order, checkout }: CheckoutView) {
  const { t } = useTranslation();
  const path = contractSummaryPath(order);
  const item = path && toContentUrl(path);
  // Has to come after the hook above, which must run on every render.
  if (!item) return null;
  const header = order.texts.contractSummary;
  const openContractSummary = () =>
    moveTo(checkout.navigation, 'navigate', ScreenMap.PDFViewerScreen, {
      item,
      header,
      isFromOrderDetails: true,
    });
  return (
    <TextIconButton
      capitalizeText
      size={16}
      accessibilityID={TEST_IDS.ORDERDETAILS_TEXTBUTTON_CONTRACT_SUMMARY}
      clickEvent={ScreenMap.PDFViewerScreen}
      onPress={openContractSummary}
      style={styles.centred}
      textStyle={styles.link}
    >
      {header || t('contractSummary')}
    </TextIconButton>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  onPale: { color: Theme.monochromeColors.black },
  centred: { alignSelf: 'center' },
  link: { textDecorationLine: 'underline' },
});
