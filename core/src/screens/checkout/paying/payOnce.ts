import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import type { AppStore } from '@/common/store/stateAccess';
import { isUserLoggedIn, noteCustomer } from '@/common/user/userState';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import { syncCart } from '../basket/syncCart';
import { type Checkout, orderOf, untilCartRests } from '../checkoutModel';
import type { Order } from '../order/order';

/** Ends when the order is placed, has failed, or waits for the customer. */
export type WayToPay = (checkout: Checkout, order: Order) => void | Promise<void>;

interface Payment {
  end: Promise<void>;
  /** Nobody waits for the payment of a customer who has gone. A guest who logs in brings along what they are paying for. */
  holdsUp(): boolean;
}

/** Kept for the app, not for a screen: each tab may hold a checkout, and one that was left may still be paying. */
const inFlight = new WeakMap<AppStore, Payment>();

/** Whether two carts tell the same of a line: what it is, and what it will cost later. */
const isSame = (one: CartItem) => (other: CartItem) =>
  one.product.sku === other.product.sku &&
  Boolean(one.recurring) === Boolean(other.recurring) &&
  (one.topUpCap || 0) === (other.topUpCap || 0);

/** The customer agreed to what they saw. A cart that has got another line or become dearer takes another press. */
const isAgreed = (order: Order, shown: Order) =>
  order.grandTotal <= shown.grandTotal && order.items.every((item) => shown.items.some(isSame(item)));

/** Goes on with the order as it is now, if the customer is still here and has seen it. */
export async function goOn(checkout: Checkout, shown: Order, way: WayToPay) {
  await checkout.inTurn(() => untilCartRests(checkout));
  const order = orderOf(checkout);
  if (!checkout.navigation.isFocused()) return;
  if (order.isUnsure) {
    showToast(i18n.t('somethingWentWrongPleaseTryAgain'), undefined, ERROR_TYPES.SYSTEM_ERROR);
  } else if (isAgreed(order, shown) && !order.isEmpty) await way(checkout, order);
}

async function pay(checkout: Checkout, way: WayToPay, first?: () => Promise<unknown>) {
  const shown = orderOf(checkout);
  await first?.();
  await checkout.inTurn(async () => {
    await untilCartRests(checkout);
    if (orderOf(checkout).isUnsure) await syncCart(checkout);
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
  if (!inFlight.get(store)?.holdsUp()) {
    const payment: Payment = {
      holdsUp: isUserLoggedIn() ? noteCustomer() : () => true,
      end: pay(checkout, way, first).finally(() => {
        if (inFlight.get(store) === payment) inFlight.delete(store);
      }),
    };
    inFlight.set(store, payment);
  }
  tell({ type: 'payingBegan' });
  await inFlight.get(store)?.end.finally(() => tell({ type: 'payingEnded' }));
}
