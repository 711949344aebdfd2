import { FMVNO_FREE_SIM } from '@/common/enums/plans';
import { couponRemoved } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import type { CartPlan } from '@/state/cart/cartPlans';
import { reportBack } from '../checkoutEvents';
import { type Checkout, changeCart, orderOf } from '../checkoutModel';
import { isCredit, type Order } from '../order/order';
import { syncCart } from './vouchers';

/** Answers whether the line has gone. One that hasn't stays in view, which tells enough. */
const takeOut = (line: CartPlan) =>
  CartActions.removeProduct(line).then(
    () => true,
    () => false,
  );

/** What the question before a removal calls a line; without one it is about the replacement SIM. */
export function nameOfLine(line: CartPlan | undefined, { texts, isESIMSelected }: Order) {
  if (line && isCredit(line)) return texts.topUpCreditLabel;
  if (line?.planName !== FMVNO_FREE_SIM.FREE_SIM_CAPS) return line?.planName || texts.simSwapLabel;
  return isESIMSelected ? texts.freeESIMLabel : texts.overriddenPlanNameForFreeSim;
}

export const removeLine = (checkout: Checkout, line: CartPlan) =>
  changeCart(checkout, async () => {
    if (!(await takeOut(line))) return;
    checkout.tell({ type: 'lineRemoved' });
    const { items, keptCode, isUndecided } = orderOf(checkout);
    if (!items.length) {
      checkout.store.dispatch(couponRemoved());
      checkout.tell({ type: 'voucherChanged', voucher: undefined });
    } else if (!keptCode || isUndecided) await syncCart(checkout);
  });

/** Takes out, unasked, a line that this order may not hold. */
export const dropLine = (checkout: Checkout, line: CartPlan) =>
  changeCart(checkout, async () => {
    await takeOut(line);
  });

export function handleBackButtonClick(checkout: Checkout) {
  const { navigation } = checkout;
  if (navigation.canGoBack()) moveTo(navigation, 'back');
  else moveTo(navigation, 'reset', ScreenMap.HomeScreen);
  reportBack(checkout);
}

export const removeReplacementSim = (checkout: Checkout) =>
  changeCart(checkout, async () => {
    await CartActions.removeSimReplacement();
    if (checkout.navigation.isFocused()) handleBackButtonClick(checkout);
  });
