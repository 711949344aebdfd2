import { INCOMPLETE_USER_DETAILS, PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { isPaid } from '@/common/purchase/paymentOutcome';
import type { PaymentResult } from '@/common/types/paymentResult';
import { noteCustomer } from '@/common/user/userState';
import { PaymentAPIClient } from '@/gateway/rest/PaymentAPIClient';
import { updateCurrentFlow, updateGlobalModal } from '@/gateway/store/oldActions';
import { goHome, moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { PaymentsScreenParams } from '@/screens/payments/paymentsScreenParams';
import { doubtBasket } from '@/state/cart/basket';
import { CartActions } from '@/state/cart/CartActions';
import { syncCart } from '../basket/syncCart';
import { reportBankDecline, reportPaymentError, reportPaymentInfo } from '../checkoutEvents';
import type { Checkout } from '../checkoutModel';
import { payerOf } from '../order/buyer';
import type { Order } from '../order/order';
import { withNewProfile } from '../useBuyerProfile';
import { completeOrder } from './afterPaying';
import { CALL_CREDIT, callCreditBody } from './directBodies';
import {
  failureOf,
  isBankDecline,
  type OrderResult,
  openOrderResult,
  type PaymentFailure,
  resultOf,
  resultOfFailure,
} from './orderResult';
import { contractParams, shopParams } from './paymentParams';
import { payOnce, type WayToPay } from './payOnce';
import { contractRefusal, reachesNumber, type Stop, stopBeforePayment, stopForBuyer } from './ways';

/* An order that costs money: to the payment, what comes back from it, and into it again. */

/** By then the result screen has gone. */
const UNTIL_RESULT_LEFT = 1000;

/** Another try is another payment, which orders that need none must not become. */
const isPayable = (order: Order) => !order.isBoltonOrder && !order.isFreeSimAlone && reachesNumber(order);

/**
 * The result screen calls it on its way back to the checkout. The cart is asked for first: a payment whose reply was
 * lost may have turned it into an order.
 */
const openPaymentMethod = (checkout: Checkout) =>
  payOnce(
    checkout,
    (_, order) => (isPayable(order) ? procceedToPayment(checkout, order) : undefined),
    () =>
      Promise.all([
        checkout.inTurn(() => syncCart(checkout)),
        new Promise((done) => setTimeout(done, UNTIL_RESULT_LEFT)),
      ]),
  );

/** A result after which the customer may try again. */
export function openFailure(checkout: Checkout, result: OrderResult) {
  doubtBasket();
  openOrderResult(checkout, { ...result, openPaymentMethod: () => void openPaymentMethod(checkout) });
}

function onSuccessPayments(checkout: Checkout, order: Order, result: PaymentResult, direct = false) {
  if (isPaid(result, { direct })) completeOrder(checkout, order, result);
  else if (isBankDecline(order, result)) {
    openFailure(checkout, { ...failureOf(order), bankDeclinedPayment: true });
    reportBankDecline(result);
  } else {
    void CartActions.fetchCartItems(order.user.phone);
    openFailure(checkout, resultOf(order, PAYMENT_UNSUCCESSFUL));
  }
}

function onErrorPayments(checkout: Checkout, order: Order, failure: PaymentFailure) {
  const { errorText, methodType } = failure;
  if (errorText) reportPaymentError(order, errorText, methodType);
  if (errorText?.includes('Not eligible')) {
    checkout.store.dispatch(updateGlobalModal(true));
    return;
  }
  const shown = resultOfFailure(order, failure);
  if (shown) openFailure(checkout, shown);
  if (shown?.result) reportBankDecline(shown.result, methodType, checkout.state().isRetry);
}

/** Ends when the host has answered, which for a payment that was sent may be after it has closed. */
const openPaymentHost = (checkout: Checkout, order: Order, params: PaymentsScreenParams) =>
  new Promise<void>((end) => {
    moveTo(checkout.navigation, 'navigate', ScreenMap.PaymentsScreen, {
      ...params,
      onSuccess: (result) => onSuccessPayments(checkout, order, result),
      onError(errorText, methodType, showFailure, detail) {
        const result = typeof detail === 'object' && !(detail instanceof Error) ? detail : undefined;
        onErrorPayments(checkout, order, { errorText, methodType, showFailure, result });
      },
      onEnd: end,
    });
  });

/** Pays from call credit, or orders a replacement SIM that costs next to nothing. */
export const hitPaymentsAPI: WayToPay = async (checkout, order) => {
  const isStillHere = noteCustomer();
  const result = await PaymentAPIClient.getInstance()
    .fetchPayments(callCreditBody(order))
    .catch((error: Error) => error);
  if (!isStillHere()) return;
  if (!(result instanceof Error)) return onSuccessPayments(checkout, order, result, true);
  openOrderResult(checkout, { orderId: PAYMENT_UNSUCCESSFUL, paymentMethodIdentifier: CALL_CREDIT });
  reportPaymentError(order, result.message, CALL_CREDIT);
};

async function payForContract(checkout: Checkout, shown: Order, more: PaymentsScreenParams) {
  // Nothing is known of other buyers here: the back end checks them.
  if (!shown.hasNumber) return openPaymentHost(checkout, shown, { ...contractParams(shown), ...more });
  const refusalOf = (order: Order) => contractRefusal(order, checkout.state().profile?.dateOfBirth);
  const lacksDetails = refusalOf(shown) === INCOMPLETE_USER_DETAILS;
  const order = lacksDetails ? await withNewProfile(checkout, shown) : shown;
  if (!order) return;
  const refusal = refusalOf(order);
  if (refusal) return openFailure(checkout, resultOf(order, refusal));
  const pre2postMsisdn = payerOf(order).phone;
  return openPaymentHost(checkout, order, { ...contractParams(order), ...more, pre2postMsisdn });
}

function onClickPayment(checkout: Checkout, order: Order, more: PaymentsScreenParams = {}) {
  reportPaymentInfo(checkout, order);
  if (order.hasContract) return payForContract(checkout, order, more);
  if (order.isSimSwap && order.grandTotal < 1) return hitPaymentsAPI(checkout, order);
  return openPaymentHost(checkout, order, {
    ...shopParams(order),
    couponCode: checkout.state().voucher?.code,
    xTraceJourneyId: checkout.route.params?.xTraceJourneyId,
    ...more,
  });
}

const stops: Record<Stop, WayToPay> = {
  payment: (checkout, order) => onClickPayment(checkout, order),
  numberChoice: ({ navigation }) => moveTo(navigation, 'navigate', ScreenMap.SimPortChoiceScreen),
  keepNumber: ({ navigation }, { grandTotal }) =>
    moveTo(navigation, 'navigate', ScreenMap.SimPortKeepExistingSimChoiceScreen, { grandTotal }),
  home: ({ navigation }) => goHome(navigation),
  signIn({ navigation, store }) {
    store.dispatch(updateCurrentFlow(LoginFlowIdentifier.ADD_TO_CART));
    moveTo(navigation, 'navigate', ScreenMap.LoginScreen);
  },
};

export const procceedToPayment: WayToPay = (checkout, order) =>
  stops[stopBeforePayment(order, checkout.navigation.canGoBack())](checkout, order);

export const navigateToIncompleteScreen: WayToPay = (checkout, order) =>
  stops[stopForBuyer(order)](checkout, order);

/** After a refused card, with the form for another one open. */
export const reopenPayment: WayToPay = (checkout, order) =>
  isPayable(order) ? onClickPayment(checkout, order, { opensCardForm: true }) : undefined;
