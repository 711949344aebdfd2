import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { useCartUpkeep } from './basket/useCartUpkeep';
import { reportCheckout } from './checkoutEvents';
import { type Checkout, createCheckoutModel } from './checkoutModel';
import type { CheckoutState } from './checkoutState';
import { type Order, readOrder } from './order/order';
import { selectOrderFacts } from './order/orderFacts';
import type { CheckoutRoute } from './orderDetailsParams';
import { reopenPayment } from './paying/openPayment';
import { payOnce } from './paying/payOnce';
import { useBuyerProfile } from './useBuyerProfile';
import { useCheckoutPages } from './useCheckoutPages';
import { useNumberOfLines } from './useNumberOfLines';

/** What the parts of the screen are given: what to draw, and what their presses act on. */
export interface CheckoutView {
  order: Order;
  state: CheckoutState;
  checkout: Checkout;
}

/** The result screen leaves word when the customer wants to try again. */
function payAgainIfAsked(checkout: Checkout) {
  const memory = TemporaryMemory.getInstance();
  const { _value: isAsked, _retryPayment: isRetry = false } = memory.getPaymentOpeningState();
  if (!isAsked) return;
  memory.setPaymentOpeningState(false);
  checkout.tell({ type: 'paymentReopened', isRetry });
  void payOnce(checkout, reopenPayment);
}

/** The checkout's data, and what it does by itself. */
export function useCheckout(route: CheckoutRoute) {
  const store = useStore<RootState>();
  const navigation = useNavigation<Checkout['navigation']>();
  const isFocused = useIsFocused();
  const facts = useSelector(selectOrderFacts, shallowEqual);
  // Brings the names that the customer has given to their numbers.
  usePostpaidMultiMsisdn();

  const current = readOrder(facts, route);
  const [model] = useState(() => createCheckoutModel(current));
  const state = useSyncExternalStore(model.subscribe, model.state);
  const order = state.cartBefore ? readOrder({ ...facts, cart: state.cartBefore }, route) : current;
  const checkout: Checkout = { ...model, store, navigation, route };

  const numberData = useNumberOfLines(current, isFocused && !state.isPaying);
  const { page, needed } = useCheckoutPages(checkout, order, state);
  useBuyerProfile(checkout, order);
  useCartUpkeep(checkout, order, state, isFocused);

  useEffect(() => {
    if (isFocused) payAgainIfAsked(checkout);
  }, [isFocused]);

  useEffect(() => {
    if (isFocused && order.grandTotal > 0) reportCheckout(checkout, order);
  }, [isFocused, order.grandTotal]);

  const view: CheckoutView = { order, state, checkout };
  // The payment sheet lets the checkout shine through, and has a loader of its own.
  const isBusy = Boolean(state.cartBefore) || (state.isPaying && isFocused);
  return { view, page, needed: [...needed, numberData], isBusy };
}
