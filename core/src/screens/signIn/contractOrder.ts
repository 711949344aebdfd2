import { LoginFlowIdentifier, ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { userHasAttachedMsisd } from '@/common/user/userState';
import { goHome, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { startLocationAfterLogin } from '@/screens/signIn/locationAfterLogin';

/** Whether the customer came to sign in from the order of a contract, which is still in their basket. */
export function isOrderingContract(): boolean {
  const { oldReducer, apiPurchase } = getState();
  const offers = apiPurchase.cart.data?.offerDetails ?? [];
  return (
    oldReducer.currentFlow === LoginFlowIdentifier.POSTPAID &&
    offers.some(({ offerType }) => offerType === PlanType.POST_PAID)
  );
}

/** Goes on with that order. The way back must lead to no page of the sign-in. */
export function continueContractOrder(navigation: Navigation, selectedProduct?: Dynamic): void {
  startLocationAfterLogin();
  const details = userHasAttachedMsisd()
    ? ScreenMap.FilledPersonalDetailsScreen
    : ScreenMap.PostPaidPersonalDetailsScreen;
  const params = { screenIdentifier: ScreenIdentifierEnum.PERSONAL_DETAILS_FORM, selectedProduct };
  goHome(navigation, { name: details, params });
}
