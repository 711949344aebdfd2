import { PlanType } from '@/common/enums/plans';
import { tellFailure } from '@/common/errors/toasts';
import { useOnePress } from '@/common/hooks/onePress';
import { putInBasket } from '@/components/purchase/putInBasket';
import { fetchOfferDetails } from '@/content/offerDetails';
import type { ProductOffer } from '@/gateway/graphql/documents/offers';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { getAllOfferData, plansInCart } from '@/state/cart/cartRules';
import type { Selection } from './choices';
import type { GermanProps } from './configuratorParams';

const isInCart = ({ offerId }: ProductOffer, msisdn: string | undefined) => {
  const line = plansInCart().find(({ offerType }) => offerType === PlanType.POST_PAID);
  return line?.id === offerId && line.phone === msisdn;
};

/** Puts a contract for a number, or a new one, into the cart, once, and opens the checkout that fits the customer. */
export function useNewContract({ navigation }: GermanProps, msisdn: string | undefined) {
  const [isOrdering, run] = useOnePress();

  const goOn = (selectedProduct: Selection, selectedSearchedOffer: ProductOffer) => {
    const choice = { selectedProduct, selectedSearchedOffer };
    if (msisdn) moveTo(navigation, 'navigate', ScreenMap.FilledPersonalDetailsScreen, choice);
    else moveTo(navigation, 'navigate', ScreenMap.SimPortChoiceScreen);
  };

  const order = (offer: ProductOffer, selection: Selection) =>
    run(async () => {
      if (isInCart(offer, msisdn)) return goOn(selection, offer);
      const plan = (await fetchOfferDetails(offer.offerId))?.[0];
      if (!plan) return tellFailure();
      await putInBasket(
        { ...plan, id: offer.offerId, phone: msisdn },
        {
          navigation,
          goOn() {
            void getAllOfferData();
            goOn(selection, offer);
          },
        },
      );
    });

  return { order, isOrdering };
}
