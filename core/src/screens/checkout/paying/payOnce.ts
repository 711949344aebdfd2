import type { AppStore } from '@/common/store/stateAccess';
import { syncCart } from '../basket/vouchers';
import { type Checkout, orderOf, untilCartRests } from '../checkoutModel';
import type { Order } from '../order/order';

/** Ends when the order is placed, has failed, or waits for the customer. */
export type WayToPay = (checkout: Checkout, order: Order) => void | Promise<void>;

/** Kept for the app, not for a screen: each tab may hold a checkout, and one that was left may still be paying. */
const inFlight = new WeakMap<AppStore, Promise<void>>();

/** The customer agreed to what they saw. A cart that has got another line or become dearer takes another press. */
function isAgreed(order: Order, shown: Order): boolean {
  const seen = shown.items.map(({ product }) => product.sku);
  return (
    order.grandTotal <= shown.grandTotal && order.items.every(({ product }) => seen.includes(product.sku))
  );
}

/** Goes on with the order as it is now, if the customer is still here and has seen it. */
export async function goOn(checkout: Checkout, shown: Order, way: WayToPay) {
  await checkout.inTurn(() => untilCartRests(checkout));
  const order = orderOf(checkout);
  if (checkout.navigation.isFocused() && isAgreed(order, shown) && !order.isEmpty && !order.isUndecided) {
    await way(checkout, order);
  }
}

async function pay(checkout: Checkout, way: WayToPay, first?: () => Promise<unknown>) {
  const shown = orderOf(checkout);
  await first?.();
  await checkout.inTurn(async () => {
    await untilCartRests(checkout);
    // The gateway may have made a change whose answer was lost.
    if (checkout.store.getState().apiPurchase.cart.status === 'failure') await syncCart(checkout);
  });
  await goOn(checkout, shown, way);
}

/**
 * Every way to pay goes through here. It begins once `first` is done and the cart has come to rest, and has the
 * loader up until it ends. A press meanwhile begins nothing.
 */
export async function payOnce(
  checkout: Checkout,
  way: WayToPay,
  first?: () => Promise<unknown>,
): Promise<void> {
  const { store, tell } = checkout;
  if (!inFlight.has(store)) {
    inFlight.set(
      store,
      pay(checkout, way, first).finally(() => inFlight.delete(store)),
    );
  }
  tell({ type: 'payingBegan' });
  await inFlight.get(store)?.finally(() => tell({ type: 'payingEnded' }));
}
