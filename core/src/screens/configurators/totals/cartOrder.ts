import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { getCombinedProductGroup } from '@/analytics/products';
import { Config } from '@/common/config/config';
import { offerPrice } from '@/common/purchase/offerPrice';
import { orderIdOf } from '@/common/purchase/paymentOutcome';
import { dispatch, type RootState } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import { couponRemoved, portInDetails } from '@/gateway/store/oldActions';
import { CartActions } from '@/state/cart/CartActions';
import type { CartData } from '@/state/cart/cartRecords';
import { contractIn, selectCart } from './purchaseSummary';

/* What both forms of a German contract do around its payment. */

/** In euros, before any promotion. */
export const monthlyPriceOf = (cart: CartData) => offerPrice(contractIn(cart)?.cost);

/** What the footer shows, and so what is charged where there is no fee. */
export const firstMonthOf = (cart: CartData) =>
  offerPrice(contractIn(cart)?.appPromotionPrice || contractIn(cart)?.cost);

/** Not while a voucher may still change the price, and not once the contract has left the cart. */
export const selectIsPayable = (state: RootState) =>
  state.apiPurchase.cart.status !== 'loading' && contractIn(selectCart(state)) !== undefined;

export function reportPaymentStart(cart: CartData) {
  LogsManager.getInstance().log(cart.items, LogType.CHECKOUT_PAYMENT, { value: monthlyPriceOf(cart) });
}

/** The money has come for this cart. Its voucher and its number to port must not come back with the next order. */
export function closeOrder(cart: CartData, result: PaymentResult) {
  const kind = result.additionalData?.analyticsData ?? result.additionalData?.analyticData;
  LogsManager.getInstance().log(cart.items, LogType.PURCHASE, {
    transaction_id: orderIdOf(result),
    affiliation: '',
    value: monthlyPriceOf(cart),
    currency: Config.countryCurrency,
    tax: 0,
    shipping: 0,
    transaction_type: kind?.transaction_type,
    payment_type: kind?.payment_type,
    product_group: getCombinedProductGroup(cart.items),
    discount: 0,
  });
  CartActions.cartOrdered();
  dispatch(couponRemoved());
  dispatch(portInDetails());
}
