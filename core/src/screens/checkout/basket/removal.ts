import { goHome, moveTo } from '@/navigation/moveTo';
import { CartActions } from '@/state/cart/CartActions';
import type { CartPlan } from '@/state/cart/cartPlans';
import { reportBack } from '../checkoutEvents';
import type { Checkout } from '../checkoutModel';
import { isCredit, type Order } from '../order/order';
import { changeCart, syncCart } from './syncCart';

/** Answers whether the line has gone. One that hasn't stays in view, which tells enough. */
const takeOut = (line: CartPlan) =>
  CartActions.removeProduct(line).then(
    () => true,
    () => false,
  );

/** What the question before a removal calls a line; without one it is about the replacement SIM. */
export const nameOfLine = (line: CartPlan | undefined, { texts }: Order) =>
  line && isCredit(line) ? texts.topUpCreditLabel : line?.planName || texts.simSwapLabel;

export const removeLine = (checkout: Checkout, line: CartPlan) =>
  changeCart(checkout, async () => {
    if (!(await takeOut(line))) return;
    checkout.tell({ type: 'lineRemoved' });
    await syncCart(checkout);
  });

/** Takes out, unasked, a line that this order may not hold. */
export const dropLine = (checkout: Checkout, line: CartPlan) =>
  changeCart(checkout, async () => {
    await takeOut(line);
  });

export function handleBackButtonClick(checkout: Checkout) {
  const { navigation } = checkout;
  if (navigation.canGoBack()) moveTo(navigation, 'back');
  else goHome(navigation);
  reportBack(checkout);
}

export const removeReplacementSim = (checkout: Checkout) =>
  changeCart(checkout, async () => {
    await CartActions.removeSimReplacement();
    if (checkout.navigation.isFocused()) handleBackButtonClick(checkout);
  });
