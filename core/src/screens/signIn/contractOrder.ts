import { LoginFlowIdentifier, ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { dashboardSnapshot } from '@/common/store/dashboard';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { changePlanInstead } from '@/components/purchase/changePlanInstead';
import { goHome, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { startLocationAfterLogin } from '@/screens/signIn/locationAfterLogin';
import { isOf, plansInCart } from '@/state/cart/cartRules';
import { selectIsContractCustomer } from '@/state/purchase/prepaidCustomer';
import { ask } from '@/state/requests/ask';
import { numberDataRequest } from '@/state/user/selectedNumber';
import { selectCustomer } from '@/state/user/useCustomer';

export const contractInBasket = () => plansInCart().find((line) => isOf(line, PlanType.POST_PAID));

/** Whether the customer came to sign in from the order of a contract, which is still in their basket. */
export const isOrderingContract = (): boolean =>
  getState().oldReducer.currentFlow === LoginFlowIdentifier.POSTPAID && Boolean(contractInBasket());

/** Finds out whether the number of who has just signed in has a contract already: the way on goes by that. */
export async function askForRunningContract(): Promise<boolean> {
  const { number } = selectCustomer(getState());
  if (number) await ask(numberDataRequest, number, false);
  return selectIsContractCustomer(getState());
}

/**
 * Goes on with a contract, once `askForRunningContract` has ended. The way back must lead to no page of the sign-in.
 *
 * @param isForNewNumber The customer has said so. Whoever has one prepaid number signs in to upgrade that.
 */
export function openContractOrder(
  navigation: Navigation,
  selectedProduct?: Dynamic,
  isForNewNumber = false,
): void {
  const state = getState();
  const { number, numbers } = selectCustomer(state);
  const contract = contractInBasket();
  const params = { screenIdentifier: ScreenIdentifierEnum.PERSONAL_DETAILS_FORM, selectedProduct };
  if (contract && selectIsContractCustomer(state)) {
    changePlanInstead(navigation, contract);
  } else if (number && !dashboardSnapshot(state)) {
    // The checkout waits until it knows.
    goHome(navigation, { name: ScreenMap.OrderDetailScreen });
  } else if (number && !(isForNewNumber && numbers.length > 1)) {
    goHome(navigation, { name: ScreenMap.FilledPersonalDetailsScreen, params });
  } else goHome(navigation, { name: ScreenMap.PostPaidPersonalDetailsScreen, params });
}

/** The same from the main login, which leaves the location service to the next page. */
export function continueContractOrder(navigation: Navigation, selectedProduct?: Dynamic): void {
  startLocationAfterLogin();
  openContractOrder(navigation, selectedProduct);
}
