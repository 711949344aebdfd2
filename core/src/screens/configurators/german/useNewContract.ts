import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { PlanType } from '@/common/enums/plans';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import { explainOutage } from '@/components/purchase/cartOperation';
import { fetchOfferDetails } from '@/content/offerDetails';
import type { ProductOffer } from '@/gateway/graphql/documents/offers';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import { getAllOfferData, plansInCart } from '@/state/cart/cartRules';
import { tellOfFailure } from '../common/answers';
import type { Selection } from './choices';
import type { GermanProps } from './configuratorParams';

const isInCart = ({ offerId }: ProductOffer) =>
  plansInCart().find(({ offerType }) => offerType === PlanType.POST_PAID)?.id === offerId;

/** Puts a contract into the cart, once, and opens the checkout that fits the customer. */
export function useNewContract({ navigation }: GermanProps, hasNumber: boolean) {
  const dispatch = useDispatch();
  // A second press can come before the first is drawn.
  const isRunning = useRef(false);
  const [isOrdering, setOrdering] = useState(false);
  const setRunning = (running: boolean) => {
    isRunning.current = running;
    setOrdering(running);
  };

  async function order(selectedSearchedOffer: ProductOffer, selectedProduct: Selection) {
    const goOn = () => {
      if (!navigation.isFocused()) return;
      const choice = { selectedProduct, selectedSearchedOffer };
      if (hasNumber) moveTo(navigation, 'navigate', ScreenMap.FilledPersonalDetailsScreen, choice);
      else moveTo(navigation, 'navigate', ScreenMap.SimPortChoiceScreen);
    };
    const onAdded = () => {
      setRunning(false);
      void getAllOfferData();
      goOn();
    };
    const onRefused = (message?: string, code?: string) => {
      setRunning(false);
      const isExplained = isPurchaseBlockedError(message) || explainOutage(message, code);
      if (!isExplained) dispatch(updateGlobalModal(true));
    };

    if (isRunning.current) return;
    if (isInCart(selectedSearchedOffer)) return goOn();
    setRunning(true);
    const plan = (await fetchOfferDetails(selectedSearchedOffer.offerId))?.[0];
    if (plan)
      return CartActions.addProductToCart(
        { ...plan, id: selectedSearchedOffer.offerId },
        onAdded,
        onRefused,
        false,
        ScreenMap.PostPaidScreen,
      );
    setRunning(false);
    tellOfFailure({ message: '' });
  }

  return { order, isOrdering };
}
