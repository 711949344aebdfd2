import { useEffect, useRef, useState } from 'react';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { isUserLoggedIn } from '@/common/user/userState';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { type Checkout, orderOf } from '../checkoutModel';
import type { CheckoutState } from '../checkoutState';
import { lineToDrop, type Order } from '../order/order';
import { dropLine } from './removal';
import { syncCart } from './syncCart';

/** Keeps the cart up to date and fit to be ordered while the checkout shows, and leaves once it is empty. */
export function useCartUpkeep(checkout: Checkout, order: Order, state: CheckoutState, isFocused: boolean) {
  const { cart, isEmpty, isUndecided, isUnsure } = order;
  const isAtRest = isFocused && !state.cartBefore && !state.isPaying;

  useEffect(() => {
    checkout.tell({ type: 'cartChanged', order });
  }, [cart, isEmpty]);

  // Once for each time that the checkout comes to the front, and never under a payment that is still on its way.
  const hasSynced = useRef(false);
  const [isAsked, setAsked] = useState(false);
  useEffect(() => {
    if (!isFocused) hasSynced.current = false;
    if (!isFocused || hasSynced.current || checkout.state().isPaying) return;
    hasSynced.current = true;
    void checkout.inTurn(() => syncCart(checkout)).then(() => setAsked(true));
  }, [isFocused, state.isPaying]);

  const unwanted = isFocused ? lineToDrop(order) : undefined;
  useEffect(() => {
    if (unwanted) void dropLine(checkout, unwanted);
  }, [unwanted?.id]);

  useEffect(() => {
    if (!isUndecided || !isFocused) return;
    void checkout.inTurn(async () => {
      if (orderOf(checkout).isUndecided) await syncCart(checkout);
    });
  }, [isUndecided, isFocused]);

  // A cart that nobody has asked for may hold something.
  const isKnown = state.hasHadLines || (isAsked && !isUnsure);
  const hasNothing = isAtRest && isEmpty && isKnown;
  const hasSaidSo = useRef(false);
  useEffect(() => {
    const { navigation, store } = checkout;
    if (!isEmpty) hasSaidSo.current = false;
    if (!hasNothing || !navigation.isFocused()) return;
    if (!hasSaidSo.current) {
      hasSaidSo.current = true;
      moveTo(navigation, 'navigate', ScreenMap.EmptyBasketScreen);
      return;
    }
    // Whoever swipes back from the empty basket goes where its back button leads.
    if (isUserLoggedIn()) store.dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
    goHome(navigation);
  }, [hasNothing, isEmpty]);
}
