import { GB } from '@/common/constants/countries';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { PaymentError, PaymentMethodType } from '@/common/enums/payments';
import type { PaymentResult } from '@/common/types/paymentResult';
import type { Navigation, ParamsOf } from '@/navigation/moveTo';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { payerOf } from '../order/buyer';
import type { Order } from '../order/order';

export type OrderResult = NonNullable<ParamsOf<typeof ScreenMap.PaymentConfirmationScreen>[0]>;

export const openOrderResult = ({ navigation }: { navigation: Navigation }, result: OrderResult) =>
  moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, result);

/** What the result screen is told of an order, as that was when it was sent. */
export const resultOf = (order: Order, orderId: string): OrderResult => ({
  orderId,
  paymentMethodIdentifier: PaymentMethodType.CARD,
  guestLogin: Boolean(order.guestLogin),
  boughtFor: order.hasNumber && !order.isFreeSimFlow ? payerOf(order).phone : undefined,
  isFreeSimFlow: order.isFreeSimFlow,
  // The choice outlives a free SIM that was taken out of the cart again.
  isESIMSelected: order.isFreeSimFlow && order.isESIMSelected,
  cartDetails: { ...order.cart, items: order.items, offerDetails: order.offers },
});

export const failureOf = ({ guestLogin }: Order): OrderResult => ({
  orderId: PAYMENT_UNSUCCESSFUL,
  paymentMethodIdentifier: PaymentMethodType.CARD,
  guestLogin: Boolean(guestLogin),
});

/** What the payment host says when it ends without money. */
export interface PaymentFailure {
  errorText?: string;
  methodType?: string;
  /** Off when the buyer only gave up. */
  showFailure?: boolean;
  result?: PaymentResult;
}

export const isBankDecline = ({ config }: Order, result?: PaymentResult) =>
  Boolean(result?.bankDecline && config.paymentMessages?.paymentFail?.bankDecline);

/** Indian banks refuse British top-ups with the reason 93. The result screen then asks for a British card. */
const isForeignCard = ({ country }: Order, { resultCode, additionalData }: PaymentResult = {}) =>
  country === GB &&
  resultCode === 'Refused' &&
  additionalData?.cardIssuingCountry === 'IN' &&
  Boolean(additionalData.refusalReasonRaw?.includes('93'));

/** The result that a failure shows; none where the buyer stays on the checkout. */
export function resultOfFailure(order: Order, failure: PaymentFailure): OrderResult | undefined {
  const { errorText = '', methodType, showFailure, result } = failure;
  const error = Object.values(PaymentError).find((known) => errorText.includes(known));
  if (isBankDecline(order, result)) {
    return { ...failureOf(order), paymentMethodIdentifier: methodType, bankDeclinedPayment: true, result };
  }
  if (isForeignCard(order, result)) return { ...resultOf(order, PAYMENT_UNSUCCESSFUL), refused: true };
  if (error) return { ...failureOf(order), error };
  return showFailure ? failureOf(order) : undefined;
}
