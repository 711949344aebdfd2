import { GET_IT_NOW } from '@/common/constants/contentTypes';
import { ERROR_TYPES } from '@/common/enums/errors';
import { FMVNO_FREE_SIM, PlanType } from '@/common/enums/plans';
import { showToast } from '@/common/errors/toasts';
import { getState } from '@/common/store/stateAccess';
import { isUserLoggedIn, userHasAttachedMsisd } from '@/common/user/userState';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { generateFreeSimPlanObject, generateFreeSimTopUpPlanObject } from '@/state/cart/cartPlans';
import { plansInCart } from '@/state/cart/cartRules';
import { cartOperation } from './cartOperation';

/** The shop's menu, whose fifth entry is the free SIM. */
interface ShopNavigation {
  shopNavigationItems?: { label?: string }[];
}

/** Puts a free SIM into the cart: alone, or with credit whose amount the checkout asks for. */
export function addFreeSim(navigation: Navigation, shop?: ShopNavigation, withTopUp = false): void {
  const label = shop?.shopNavigationItems?.[4]?.label?.trim() || FMVNO_FREE_SIM.FREE_SIM;
  const plan = withTopUp ? generateFreeSimTopUpPlanObject(0, false, 0) : generateFreeSimPlanObject(label);
  void cartOperation(plan, navigation);
}

/** By then the page before is back in sight. */
const UNTIL_BACK = 500;

function refuse(navigation: Navigation) {
  const { data } = getState().aemOffers.freeSim;
  const message =
    data.array?.find((block) => block[':type'] === GET_IT_NOW)?.getItNowErrorMessage ||
    'You cannot order a free SIM card with your current plan. Please log out and try again.';
  moveTo(navigation, 'back');
  setTimeout(
    () => showToast(message, undefined, ERROR_TYPES.USER_ERROR, 'Get it Now Free Sim Buy Error'),
    UNTIL_BACK,
  );
}

const freeSimTypes: unknown[] = [PlanType.FREE_SIM, PlanType.FREE_SIM_TOP_UP];

/** Adds a free SIM for those who have no number yet, and only one. False tells that nothing was added. */
export async function tryAddingFreeSim(
  navigation: Navigation,
  shop?: ShopNavigation,
  withTopUp = false,
): Promise<false | undefined> {
  if (isUserLoggedIn() && userHasAttachedMsisd()) {
    refuse(navigation);
    return false;
  }
  if (plansInCart().some(({ offerType }) => freeSimTypes.includes(offerType))) {
    moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen);
    return false;
  }
  addFreeSim(navigation, shop, withTopUp);
}
