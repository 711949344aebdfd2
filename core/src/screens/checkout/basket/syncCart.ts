import { couponRemoved } from '@/gateway/store/oldActions';
import { addSimSwapProductIdle } from '@/state/apiMinor';
import { askForCart } from '@/state/cart/basket';
import { type Checkout, orderOf, untilCartRests } from '../checkoutModel';
import { heldCodeOf, missingCodeOf, takesKeptCode } from '../order/voucherRules';
import { applyCode, forgetVoucher, showHeldVoucher, takeOffVoucher } from './vouchers';

/* The checkout sells what the gateway holds. So it looks there whenever it may know less. */

async function ask(checkout: Checkout) {
  await askForCart();
  await untilCartRests(checkout);
  const { isSimSwap, hasNumber } = orderOf(checkout);
  const isEmptied = hasNumber && checkout.store.getState().apiPurchase.cart.status === 'idle';
  // A replacement SIM has a record of its own, which would outlive the cart that it was in.
  if (isSimSwap && isEmptied) checkout.store.dispatch(addSimSwapProductIdle());
}

/** Has the basket carry the voucher that goes with its lines: of a link, applied before, or none. */
async function settleVoucher(checkout: Checkout) {
  const before = orderOf(checkout);
  const mayCarryOne = heldCodeOf(before) || before.keptCode;
  if (mayCarryOne && !takesKeptCode(before)) await takeOffVoucher(checkout);
  const order = orderOf(checkout);
  const code = missingCodeOf(order);
  if (!code) return showHeldVoucher(checkout);

  // One that doesn't fit a contract is not tried again.
  if (order.hasContract) checkout.store.dispatch(couponRemoved());
  const isTaken = (await applyCode(checkout, code)) === undefined;
  if (!isTaken || orderOf(checkout).isUnsure) await ask(checkout);
  if (!isTaken) showHeldVoucher(checkout);
}

/** Brings the basket up to date, and its voucher. */
export async function syncCart(checkout: Checkout) {
  await untilCartRests(checkout);
  const { hasNumber, isEmpty, isUnsure } = orderOf(checkout);
  // Whoever has no number is told their basket without its voucher, so they ask only when they have to.
  if (hasNumber || isEmpty || isUnsure) await ask(checkout);
  const order = orderOf(checkout);
  if (order.isUnsure) return;
  if (order.isEmpty) forgetVoucher(checkout);
  else await settleVoucher(checkout);
}

/** Changes the basket behind the loader, which stays until the checkout knows what has become of it. */
export const changeCart = (checkout: Checkout, change: () => Promise<void>) =>
  checkout.inTurn(async () => {
    checkout.tell({ type: 'changeBegan', cart: orderOf(checkout).cart });
    try {
      await change();
      if (orderOf(checkout).isUnsure) await syncCart(checkout);
    } finally {
      checkout.tell({ type: 'changeEnded' });
    }
  });
