import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import { Config } from '@/common/config/config';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { formatAmount } from '@/common/format/prices';
import { dispatch } from '@/common/store/stateAccess';
import { isGuestUser, isUserHasMultipleSims, isUserLoggedIn } from '@/common/user/userState';
import { putInBasket } from '@/components/purchase/putInBasket';
import { LENGTH_LONG, SnackBar } from '@/components/toasts/SnackBar';
import { getDynamicValues } from '@/content/contentTexts';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { generateTopUpPlanObject } from '@/state/cart/cartPlans';
import { COLORS } from '@/theme/palette';

const { SHOPNOW_TOPUP } = ExcommerceEntryPointsNames;
const simoPlanDataEntryPoints = { firstEntryPoint: SHOPNOW_TOPUP, entryPoint: SHOPNOW_TOPUP };

/** What the top-up block says of an amount that is in the cart. */
interface TopUpBlock {
  popUpCartMessage?: string;
  popUpCtaLabel?: string;
}

/**
 * Buys credit, or only puts it into the cart while the customer goes on shopping. Whoever has several numbers chooses
 * one first, and whoever isn't known yet signs in.
 */
export function addTopUp(
  { amount }: { amount: number },
  { popUpCartMessage, popUpCtaLabel }: TopUpBlock,
  staysInShop: boolean,
  navigation: Navigation,
  setLoading: (isLoading: boolean) => void,
): void {
  const isKnown = () => isUserLoggedIn() || isGuestUser();
  const openCart = () => moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen);
  const plan = generateTopUpPlanObject(amount, false, 0);

  setLoading(false);
  if (!staysInShop && Config.msisdnCount > 1 && isUserHasMultipleSims()) {
    if (isKnown()) {
      moveTo(navigation, 'navigate', ScreenMap.SimListScreen, { plan, simoPlanDataEntryPoints });
    }
    return;
  }
  void putInBasket(plan, {
    navigation,
    simoPlanDataEntryPoints,
    setLoading,
    goOn() {
      if (staysInShop) {
        const text = getDynamicValues(popUpCartMessage, [formatAmount(amount)]);
        SnackBar(text, openCart, popUpCtaLabel, COLORS.tuvoraSuccessGreen, LENGTH_LONG);
      } else if (isKnown()) {
        moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen, { simoPlanDataEntryPoints });
      } else {
        dispatch(updateCurrentFlow(LoginFlowIdentifier.TOP_UP));
        moveTo(navigation, 'navigate', ScreenMap.LoginScreen);
      }
    },
  });
}
