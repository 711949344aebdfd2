/*
 * Holds the consent ticks of the prefilled order and takes it through payment. A press checks
 * focus, cart, personal details and, if asked, age. It then opens the payment screen with two
 * callbacks, or goes straight to the confirmation screen with the reason for stopping. The
 * callbacks close the order or sort the error, and the confirmation screen is handed a function
 * for another try, which leads back to the same press handler. State that may change meanwhile is
 * read from the store at the time of each call.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import {
  INCOMPLETE_USER_DETAILS,
  PAYMENT_UNSUCCESSFUL,
  POSTPAID_AGE_VALIDATION,
} from '@/common/constants/orderResults';
import { EJourneyType } from '@/common/constants/payments';
import { dayjs } from '@/common/dates/dayjs';
import { PaymentError, PaymentMethodType, PaymentType } from '@/common/enums/payments';
import { UserTypeIdentifier } from '@/common/enums/users';
import { useLater } from '@/common/hooks/timers';
import { activationFee } from '@/common/purchase/activationFee';
import { orderIdOf } from '@/common/purchase/paymentOutcome';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch, getState, type RootState } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import { withoutPassword } from '@/common/user/userState';
import { isUserEligibleByAge } from '@/common/validate/birthDates';
import { BIRTH_DATE_FORMAT } from '@/components/dates/BirthDateField';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { closeOrder, reportPaymentStart, selectIsPayable } from '@/screens/configurators/totals/cartOrder';
import { contractIn, type OrderLabels, selectCart } from '@/screens/configurators/totals/purchaseSummary';
import { CartActions } from '@/state/cart/CartActions';
import type { CartData } from '@/state/cart/cartRecords';
import { updatePaymentSuccess } from '@/state/minor';
import { type Tick, untouched } from '../widgets/germanConsents';
import type { PrefilledProps } from './prefilledContent';

/** The result of a failed payment has gone by then, in milliseconds. */
const BEFORE_RETRY = 1000;

/** The activation fee in euros. None for whoever has a contract already: they pay its month. */
export function feeOf(state: RootState, labels: OrderLabels, isPrepaid?: boolean): number | undefined {
  // Both conditions must hold, and an isPrepaid that is still undefined counts as not prepaid, so
  // no fee is given then.
  const isRegistered = state.oldReducer.userDetails?.type === UserTypeIdentifier.REGISTERED_USER;
  if (!isPrepaid || !isRegistered) return undefined;
  return activationFee(selectCart(state).items, labels.yourOrderOneTimeActivationFeeValue);
}

/**
 * Expects the text in the format that usePrefilledDetails writes. Read as UTC, the date is not
 * shifted by the device's time zone.
 */
const isOfAge = (dob: string | null) =>
  isUserEligibleByAge(
    dayjs.utc(dob, BIRTH_DATE_FORMAT).format(),
    getConfigJs().validationConstants?.postpaidUserAgeLimit,
  );

/** The ticks of the prefilled order, and the road from its button through the direct debit to the result. */
export function usePrefilledPayment(props: PrefilledProps, { checksAge = false } = {}) {
  const { navigation, labelContent, personalDetailsInfo, address, selectedProduct, msisdn, isPrepaid } =
    props;
  const [ticks, setTicks] = useState(untouched);
  // Subscribed so that the button follows the cart. onClickPayments asks the store again, because
  // a delayed call belongs to an earlier render.
  const canPay = useSelector(selectIsPayable);
  const { later, cancelLater } = useLater();

  /** Another try waits for the cart, which tells whether the last one has gone through after all. */
  function openPaymentMethod() {
    // Repeats itself for as long as the cart is loading. If loading ends after 2.5 seconds, the
    // checks at 1 and 2 seconds wait again and the one at 3 seconds pays.
    later(BEFORE_RETRY, () =>
      getState().apiPurchase.cart.status === 'loading' ? openPaymentMethod() : onClickPayments(),
    );
  }

  function navigateToPaymentConfirmation(orderId: string, cartDetails: CartData, error?: string) {
    moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
      orderId,
      paymentMethodIdentifier: PaymentMethodType.CARD,
      guestLogin: false,
      openPaymentMethod,
      cartDetails,
      ...(error && { error }),
    });
  }

  // The cart is the one read when payment began, so the confirmation shows what was paid for,
  // whatever the store holds by now.
  function onSuccessPayments(cart: CartData, result: PaymentResult) {
    const { type, password } = getState().oldReducer.userDetails ?? {};
    closeOrder(cart, result);
    LogsManager.getInstance().logPreToPostComplete(true);
    navigateToPaymentConfirmation(orderIdOf(result), cart);
    // Skipped only for a new user whose record holds a password.
    if (type !== UserTypeIdentifier.NEW_USER || !password) dispatch(updatePaymentSuccess(true));
  }

  function onErrorPayments(cart: CartData, message = '', hasFailed?: boolean) {
    // A payment whose reply was lost may have turned the cart into an order.
    void CartActions.fetchCartItems(msisdn);
    // Looks for a known code anywhere within the message. If both occur, the email error wins,
    // being first in the list.
    const error = [PaymentError.email_regex_error, PaymentError.credit_check_error].find((known) =>
      message.includes(known),
    );
    // Ineligibility opens a modal and goes nowhere, even if hasFailed is set. An error with no
    // known code and without hasFailed leaves the customer where they are.
    if (message.includes('Not eligible')) dispatch(updateGlobalModal(true));
    else if (error || hasFailed) navigateToPaymentConfirmation(PAYMENT_UNSUCCESSFUL, cart, error);
    LogsManager.getInstance().logPreToPostComplete(false);
  }

  const hasMissingDetailsForPostPaid = () => !personalDetailsInfo.txtDOB || !personalDetailsInfo.txtAddress;

  function onClickPayments() {
    // A press by hand replaces a try that is still waiting, so the two cannot both start a
    // payment.
    cancelLater();
    const state = getState();
    // A delayed try may come due after the customer has left this screen or the cart has stopped
    // being payable. It then ends here without a message.
    if (!navigation.isFocused() || !selectIsPayable(state)) return;
    const cart = selectCart(state);
    // Must come before the age check, which needs a birth date to read.
    if (hasMissingDetailsForPostPaid()) return navigateToPaymentConfirmation(INCOMPLETE_USER_DETAILS, cart);
    if (checksAge && !isOfAge(personalDetailsInfo.txtDOB))
      return navigateToPaymentConfirmation(POSTPAID_AGE_VALIDATION, cart);

    // The phone is set last, so the contract's number replaces the one in the user record, which
    // may belong to another selection.
    const userDetails = { ...withoutPassword(state.oldReducer.userDetails ?? {}), phone: msisdn };
    const offer = contractIn(cart);
    const addons = selectedProduct?.addOns?.map(({ offerId }) => offerId);
    reportPaymentStart(cart);
    // The activation fee is the amount if there is one. An undefined or zero fee falls through to
    // the grand total, so a total of "19.99" is sent as the number 19.99. Without add-ons
    // orderItems is undefined and not an empty list. A marketing tick that is not set goes out as
    // null, not false.
    moveTo(navigation, 'navigate', ScreenMap.PaymentsScreen, {
      amount: feeOf(state, labelContent, isPrepaid) || Number(props.grandTotal),
      orderItems: addons?.length ? [{ bundleId: offer?.id, addons }] : undefined,
      postpaidProductName: offer?.planName,
      method: PaymentType.SEPA,
      pre2postMsisdn: msisdn,
      journeyType: EJourneyType.NUMBER_TO_KEEP,
      userDetails,
      addresses: address && [address],
      marketingPreferences: {
        isMarketingEnabled: ticks.contact || null,
        isMarketingProfileUsageAccepted: ticks.profileUse || null,
        isPartnersAccepted: ticks.partners || null,
      },
      onSuccess: (result) => onSuccessPayments(cart, result),
      onError: (message, _methodType, hasFailed) => onErrorPayments(cart, message, hasFailed),
    });
  }

  // canContinue is where the terms and summary ticks are required. onClickPayments does not look
  // at them, so its caller has to respect canContinue.
  return {
    ticks,
    setTick(name: Tick, isTicked: boolean) {
      // A try that is still due would go out with the ticks of the last one.
      cancelLater();
      // Builds on the latest ticks, so several changes within one render all survive.
      setTicks((known) => ({ ...known, [name]: isTicked }));
    },
    canContinue: ticks.terms && ticks.summary && canPay,
    onClickPayments,
  };
}

export type PrefilledPayment = ReturnType<typeof usePrefilledPayment>;
