import { goHome, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { removeFromBasket } from '@/state/cart/basket';
import type { CartPlan } from '@/state/cart/cartPlans';

/**
 * For a new contract in the basket of a number that has one: it would end the running one. So the customer is offered
 * to change the plan of that, to what they have chosen.
 */
export function changePlanInstead(navigation: Navigation, contract: CartPlan): void {
  goHome(navigation, { name: ScreenMap.PostPaidScreen, params: { wantedOfferId: contract.id } });
  // One that can't leave stays in sight, and leads here again.
  removeFromBasket(contract).catch(() => undefined);
}
