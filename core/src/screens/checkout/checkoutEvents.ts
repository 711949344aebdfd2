import { logsBuildCartData } from '@/analytics/cartData';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { getCombinedProductGroup } from '@/analytics/products';
import { Config } from '@/common/config/config';
import type { PaymentResult } from '@/common/types/paymentResult';
import { ScreenMap } from '@/navigation/routes';
import { crashReports } from '@/platform/vendors/crashReports';
import type { Checkout } from './checkoutModel';
import type { Order } from './order/order';

/* What analytics hears of the checkout. Nothing waits for it, and its failures cost no order. */

function report(send: (logs: ReturnType<typeof LogsManager.getInstance>) => Promise<unknown>) {
  const sent = async () => send(LogsManager.getInstance());
  sent().catch(crashReports.recordError);
}

const SCREEN = ScreenMap.OrderDetailScreen;

const cartDataOf = ({ route }: Checkout, { cart, grandTotal }: Order) =>
  logsBuildCartData(cart, grandTotal, route.params?.simoPlanDataEntryPoints, Config.countryCurrency);

const reportCart = (event: string) => (checkout: Checkout, order: Order) =>
  report((logs) => {
    const { enrichedItems, updatedPlan } = cartDataOf(checkout, order);
    return logs.log(enrichedItems, event, updatedPlan ?? { value: order.grandTotal });
  });

export const reportCheckout = reportCart(LogType.CHECKOUT);
export const reportPaymentInfo = reportCart(LogType.CHECKOUT_PAYMENT);

const kindOf = ({ additionalData }: PaymentResult) =>
  additionalData?.analyticsData ?? additionalData?.analyticData;

export function reportPurchase(checkout: Checkout, order: Order, result: PaymentResult, orderId: string) {
  const { voucher, isRetry } = checkout.state();
  const { transaction_type, payment_type } = kindOf(result) ?? {};
  const boughtBefore = order.dashboard?.purchaseHistory?.bundles ?? [];
  report((logs) => {
    const { enrichedItems, updatedPlan } = cartDataOf(checkout, order);
    return logs.log(enrichedItems, LogType.PURCHASE, {
      ...updatedPlan,
      transaction_id: orderId,
      affiliation: '',
      value: order.grandTotal,
      tax: 0,
      shipping: 0,
      coupon: voucher?.code,
      transaction_type,
      payment_type,
      product_group: getCombinedProductGroup(order.items),
      discount: order.discount,
      is_repeat_purchase: order.offers.some(({ id }) =>
        boughtBefore.some(({ productId }) => productId === id),
      ),
    });
  });
  if (isRetry)
    report((logs) => logs.logBankDeclinedPaymentRetryPayment(true, result.resultCode, SCREEN, payment_type));
}

export const reportPaymentError = ({ items }: Order, error_type: string, methodType?: string) =>
  report((logs) =>
    logs.log(items, LogType.PAYMENT_ERROR, { error_type, payment_type: methodType || 'payment type' }),
  );

export function reportBankDecline(result: PaymentResult, methodType?: string, isRetry = false) {
  const { resultCode, refusalReasonCode: code, refusalReason: reason } = result;
  const type = methodType ?? kindOf(result)?.payment_type;
  report((logs) =>
    isRetry
      ? logs.logBankDeclinedPaymentRetryPayment(false, resultCode, SCREEN, type, code, reason)
      : logs.logBankDeclinedPaymentError(resultCode, code, reason, SCREEN, type),
  );
}

/** For a purchase that began with a message: that it went on to the payment, or with an order number that it ended. */
export function reportInboxStep({ route }: Checkout, { cart }: Order, orderId?: string) {
  const { isNotification, analyticsData } = route.params ?? {};
  if (!isNotification && !analyticsData) return;
  const names = cart.offerDetails.map(({ planName }) => planName).join(',');
  report((logs) =>
    orderId === undefined
      ? logs.logInboxRetentionProgress(isNotification, analyticsData, names)
      : logs.logInboxRetentionCompleted(isNotification, analyticsData, names, orderId),
  );
}

export const reportDuplicateAnswer = (answer: 'proceedpayment' | 'reviewmycart' | 'close') =>
  report((logs) => logs.logDuplicatePurchaseWarningPopup(answer));

export const reportNewCustomer = (crmId?: string) => report((logs) => logs.logUserCRMID(crmId));

export function reportBack({ route }: Checkout) {
  if (route.params?.analyticsData) report((logs) => logs.logBackButtonPress('BestSimOnlyDealsDetail'));
}
