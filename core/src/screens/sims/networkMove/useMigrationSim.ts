import { useDispatch, useSelector } from 'react-redux';
import { FMVNO_FREE_SIM, PlanIds } from '@/common/enums/plans';
import { getConfigJs } from '@/common/store/configJs';
import type { RootState } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { useFreeSimOrder } from '@/components/purchase/useFreeSimOrder';
import { updateIsESIMSelected } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { checkPersonalDetailsNotAvailable } from '@/state/cart/cartRules';
import { openDeliveryForm } from './deliveryForm';

/** While the cart is in doubt, the SIM may have left it with an earlier order. */
const selectIsInCart = ({ apiPurchase: { cart } }: RootState) =>
  !cart.data.isUnsure &&
  cart.data.items?.filter(
    ({ product: { sku, flow } }) => sku === PlanIds.FREESIM_PLANID && flow === FMVNO_FREE_SIM.FMVNO_FLOW,
  ).length === 1;

/** Puts the SIM that moves a number into the cart, and goes on with its order. */
export function useMigrationSim(navigation: Navigation) {
  const dispatch = useDispatch();
  const isInCart = useSelector(selectIsInCart);
  const { order, isAdding } = useFreeSimOrder();
  const goOn = () => {
    // An eSIM may have been chosen for a further number, in an order that was left.
    dispatch(updateIsESIMSelected(false));
    if (checkPersonalDetailsNotAvailable()) return openDeliveryForm(navigation);
    const pageUrl = getConfigJs().fmvnoSimOrderCta?.orderDetailsCtaLink;
    moveTo(navigation, 'navigate', ScreenMap.FmvnoOrderDetailsPage, { pageUrl });
  };
  return {
    isAdding,
    orderSim() {
      // Only a customer's number can move.
      if (!isUserLoggedIn()) moveTo(navigation, 'navigate', ScreenMap.UserLogin);
      else if (isInCart) goOn();
      else order(goOn, { isMigration: true });
    },
  };
}
