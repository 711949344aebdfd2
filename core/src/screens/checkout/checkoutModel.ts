import type { AppStore } from '@/common/store/stateAccess';
import type { ScreenProps } from '@/navigation/moveTo';
import { untilTurnsEnd } from '@/state/cart/cartTurns';
import { type CheckoutEvent, checkoutReducer, stateAtOpening } from './checkoutState';
import { type Order, readOrder } from './order/order';
import { selectOrderFacts } from './order/orderFacts';
import type { CheckoutRoute } from './orderDetailsParams';

/**
 * The state of one open checkout. It lives beside React, since its steps wait for answers: each has to see what the
 * one before it left, and a payment has to be seen through when the screen has gone.
 */
export function createCheckoutModel(order: Order) {
  let state = stateAtOpening(order);
  let lastTurn: Promise<unknown> = Promise.resolve();
  const listeners = new Set<() => void>();
  return {
    state: () => state,
    tell(event: CheckoutEvent) {
      state = checkoutReducer(state, event);
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Work on the cart takes turns, so that a late answer never undoes what the customer did since. */
    inTurn(work: () => Promise<void>): Promise<void> {
      const turn = lastTurn.then(work);
      lastTurn = turn.catch(() => undefined);
      return turn;
    },
  };
}

/** What every step of the checkout acts on. */
export interface Checkout extends ReturnType<typeof createCheckoutModel> {
  store: AppStore;
  navigation: ScreenProps<'OrderDetailScreen'>['navigation'] & { canGoBack(): boolean };
  route: CheckoutRoute;
}

/** The order as it is now, not as it was drawn. */
export const orderOf = ({ store, route }: Pick<Checkout, 'store' | 'route'>): Order =>
  readOrder(selectOrderFacts(store.getState()), route);

const nextChange = ({ store }: Checkout) =>
  new Promise<void>((done) => {
    const stop = store.subscribe(() => {
      stop();
      done();
    });
  });

/** Ends when nothing changes or asks for the cart any more, nor waits for its turn, whoever began it. */
export async function untilCartRests(checkout: Checkout): Promise<void> {
  const isLoading = () => checkout.store.getState().apiPurchase.cart.status === 'loading';
  for (await untilTurnsEnd(); isLoading(); await untilTurnsEnd()) await nextChange(checkout);
}
