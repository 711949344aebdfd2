import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { NO_ANSWER } from '@/gateway/graphql/API';
import type { Cart } from '@/gateway/graphql/documents/cart';
import { couponAdded, couponRemoved } from '@/gateway/store/oldActions';
import { addSimSwapProductIdle } from '@/state/apiMinor';
import { CartActions } from '@/state/cart/CartActions';
import { findVoucherName } from '@/state/cart/voucherName';
import { type Checkout, changeCart, orderOf, untilCartRests } from '../checkoutModel';
import type { Voucher } from '../checkoutState';

type VoucherAnswer = Cart & { promotionId?: string | null };

function toVoucher(code: string, { promotionId, items: [first] }: VoucherAnswer): Voucher {
  const name = findVoucherName(promotionId, code);
  const promotionName = name === code ? (first?.promotionName ?? '') : name;
  return { code, name, promotionName, discount: first?.product.discount ?? 0 };
}

const show = ({ tell }: Checkout, voucher: Voucher | undefined) => tell({ type: 'voucherChanged', voucher });

/** Answers whether the gateway took the code. */
async function addVoucherCode(
  checkout: Checkout,
  code: string,
  onRefused?: (reason?: string) => void,
): Promise<boolean> {
  let isTaken = false;
  CartActions.applyCouponToCart(
    code,
    (_, { evaluateVoucherCoupon }) => {
      isTaken = true;
      show(checkout, toVoucher(code, evaluateVoucherCoupon));
      checkout.store.dispatch(couponAdded({ code, amount: null }));
    },
    (reason) => {
      show(checkout, undefined);
      onRefused?.(reason);
    },
  );
  await untilCartRests(checkout);
  return isTaken;
}

export async function fetchCart(checkout: Checkout) {
  await CartActions.fetchCartItems(orderOf(checkout).user.phone);
  await untilCartRests(checkout);
  // A replacement SIM has a record of its own, which would outlive the cart that it was in.
  const { isSimSwap, hasNumber } = orderOf(checkout);
  const isEmptied = hasNumber && checkout.store.getState().apiPurchase.cart.status === 'idle';
  if (isSimSwap && isEmptied) checkout.store.dispatch(addSimSwapProductIdle());
}

/** Brings the cart up to date, with the code that a link brought or that was applied before. */
export async function syncCart(checkout: Checkout) {
  const { keptCode, cart, hasContract, isEmpty } = orderOf(checkout);
  const code = isEmpty ? undefined : keptCode || cart.cartData?.couponCode;
  // A code that doesn't fit a contract is not tried again.
  if (code && hasContract) checkout.store.dispatch(couponRemoved());
  const isApplied = code && (await addVoucherCode(checkout, code));
  await fetchCart(checkout);
  if (isApplied) return;
  // The gateway's cart may carry one that this phone hasn't heard of.
  const order = orderOf(checkout);
  const other = order.isEmpty ? undefined : order.cart.cartData?.couponCode || order.keptCode;
  if (other && other !== code && (await addVoucherCode(checkout, other))) return;
  // One that couldn't be checked shows for as long as it lowers the total.
  const { cartData } = order.cart;
  const held = order.discount > 0 && cartData?.couponCode;
  show(checkout, held ? toVoucher(held, cartData) : undefined);
}

/** The word about a wrong code must not stand over the right one that follows. */
const UNTIL_RETYPED = 5000;

export const onVoucherApplied = (checkout: Checkout, code: string) =>
  changeCart(checkout, async () => {
    await addVoucherCode(checkout, code, (reason) => {
      const isWrong = reason && reason !== NO_ANSWER;
      const text = isWrong
        ? orderOf(checkout).texts.voucherCodeInvalidMessage || 'invalid code'
        : i18n.t('somethingWentWrongPleaseTryAgain');
      showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, 'Invalid Code', UNTIL_RETYPED);
    });
    // Left to the screen, this would take the lines out of sight for a moment.
    if (orderOf(checkout).isUndecided) await fetchCart(checkout);
  });

export const onRemoveVoucher = (checkout: Checkout) =>
  changeCart(checkout, async () => {
    const { voucher } = checkout.state();
    let isRemoved = false;
    show(checkout, undefined);
    await CartActions.removeCouponToCart(
      orderOf(checkout).user.phone ?? '',
      () => {
        isRemoved = true;
        checkout.store.dispatch(couponRemoved());
      },
      // It still lowers the total, so it has to show.
      () => show(checkout, voucher),
    );
    await untilCartRests(checkout);
    if (isRemoved) await fetchCart(checkout);
  });
