/*
 * Places orders that need no payments screen and shows how they ended. Each way sends its request,
 * closes the cart only once the order has gone through, and then opens the result from the order
 * it was handed. Three of them go through `ask` and end silently when it gives no answer. The free
 * SIM calls the payment client directly, so it checks for itself whether the customer is still the
 * same.
 */
import { FREEBOLTON, PAYMENT_UNSUCCESSFUL, RENEWABLE_BOLTON } from '@/common/constants/orderResults';
import { freeSimBody } from '@/common/purchase/freeSimOrder';
import { isPaid, orderIdOf } from '@/common/purchase/paymentOutcome';
import { noteCustomer } from '@/common/user/userState';
import { PaymentAPIClient } from '@/gateway/rest/PaymentAPIClient';
import { userAgent } from '@/platform/device/device';
import { payWithInvoiceRequest } from '@/state/apiPurchase';
import { submitFreeOrderRequest, submitRenewableBoltonOrderRequest } from '@/state/apiUser';
import { doubtBasket } from '@/state/cart/basket';
import { ask } from '@/state/requests/ask';
import { reportPaymentError, reportPurchase } from '../checkoutEvents';
import type { Checkout } from '../checkoutModel';
import { contractNumberOf, payerOf } from '../order/buyer';
import type { Order } from '../order/order';
import { closeCart, forgetEntries } from './afterPaying';
import { openFailure } from './openPayment';
import { failureOf, openOrderResult, resultOf } from './orderResult';
import { freeSimBuyer } from './paymentParams';
import type { WayToPay } from './payOnce';

/* Orders that are free, or that go on the bill of a contract. One that fails keeps its cart. */

export const submitFreeOrder: WayToPay = async (checkout, order) => {
  const answer = await ask(submitFreeOrderRequest);
  if (!answer) return;
  const { phone: msisdn } = payerOf(order);
  const { successPayment, failedPayment } = order.config.redirects?.flowType?.unlimitedOnDemand ?? {};
  if (answer.status === 'success') {
    closeCart(checkout);
    openOrderResult(checkout, {
      orderId: FREEBOLTON,
      successCtaLink: successPayment,
      msisdn,
      boughtFor: msisdn,
    });
    return;
  }
  // Only its page tells this failure from a success.
  const orderId = failedPayment ? FREEBOLTON : PAYMENT_UNSUCCESSFUL;
  // On this path `successCtaLink` carries the failure page. With none configured it is undefined,
  // and the order id alone tells of the failure.
  openOrderResult(checkout, { orderId, successCtaLink: failedPayment });
};

export const submitRenewableBoltonOrder: WayToPay = async (checkout, order) => {
  // The request goes out for the contract number, while the result screen names the payer's phone.
  const answer = await ask(submitRenewableBoltonOrderRequest, contractNumberOf(order));
  if (!answer) return;
  const isPlaced = answer.status === 'success';
  if (isPlaced) closeCart(checkout);
  const orderId = isPlaced ? RENEWABLE_BOLTON : PAYMENT_UNSUCCESSFUL;
  openOrderResult(checkout, { orderId, boughtFor: payerOf(order).phone });
};

export const payWithNextInvoice: WayToPay = async (checkout, order) => {
  const answer = await ask(payWithInvoiceRequest, contractNumberOf(order));
  if (!answer) return;
  // A success without an order id counts as a failure: the cart stays open and the result gets
  // `PAYMENT_UNSUCCESSFUL`.
  const orderId = answer.status === 'success' && answer.data?.orderId;
  if (orderId) closeCart(checkout);
  openOrderResult(checkout, resultOf(order, orderId || PAYMENT_UNSUCCESSFUL));
};

function failureFreeSimPurchase(checkout: Checkout, order: Order, error: string) {
  openFailure(checkout, failureOf(order));
  reportPaymentError(order, error);
}

export const onClickFreeSim: WayToPay = async (checkout, order) => {
  // Has to be noted before the first `await`; taken later, it would note whoever is there by then.
  const isStillHere = noteCustomer();
  const buyer = { ...freeSimBuyer(order), portIn: order.portIn };
  // A user agent that can't be read doesn't keep the order from being sent.
  const body = freeSimBody(buyer, await userAgent().catch(() => ''));
  // A rejection becomes a value, so that the customer check below comes first for failures as well
  // as answers.
  const result = await PaymentAPIClient.getInstance()
    .fetchPayments(body)
    .catch((error: Error) => error);
  // A guest who has logged in meanwhile has brought along the basket that was ordered.
  if (!isStillHere()) return doubtBasket();
  if (result instanceof Error) return failureFreeSimPurchase(checkout, order, result.message);
  // An answer that arrived is not yet an order; `isPaid` has to confirm it before anything is
  // reported or closed.
  if (!isPaid(result, { direct: true })) return failureFreeSimPurchase(checkout, order, 'error');
  reportPurchase(checkout, order, result, orderIdOf(result));
  closeCart(checkout);
  // Unlike the other ways here, this one also forgets the entries, and only after success, so a
  // failed order keeps them for another try.
  forgetEntries(checkout);
  openOrderResult(checkout, resultOf(order, orderIdOf(result)));
};
