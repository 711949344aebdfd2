import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { Config } from '@/common/config/config';
import { DE } from '@/common/constants/countries';
import { LoginFlowIdentifier, ScreenIdentifierEnum } from '@/common/enums/journeys';
import { isUserLoggedIn, userHasAttachedMsisd } from '@/common/user/userState';
import { tryAddingFreeSim } from '@/components/purchase/freeSim';
import { fetchTuvoraSimChoiceRequest } from '@/content/aemPurchase';
import { useContentPage } from '@/content/useContentPage';
import { updateCurrentFlow, updateGlobalModal } from '@/gateway/store/oldActions';
import { goHome, moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import { isFreeSim } from '@/state/cart/cartPlans';
import { filterPrePaidPlan, plansInCart } from '@/state/cart/cartRules';
import { OrderQuestion } from './OrderQuestion';

/** Asks a buyer without a number whether their plan is for one of ours, or for a new SIM. */
export function SimPortChoice({ navigation, route }: ScreenProps<'SimPortChoiceScreen'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const page = useContentPage(fetchTuvoraSimChoiceRequest);
  const [isAdding, setAdding] = useState(false);

  // Only a button of the content brings parameters: one whose plan is not for this buyer.
  useEffect(() => {
    if (Object.keys(route.params ?? {}).length) dispatch(updateGlobalModal(true));
  }, []);

  const chooseOwnNumber = (ctaLink?: string) => {
    // One from an earlier answer would take the plan with it.
    const sim = plansInCart().find(isFreeSim);
    if (sim) CartActions.removeProduct(sim).catch(() => undefined);
    if (isUserLoggedIn() && !userHasAttachedMsisd()) {
      dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
      goHome(navigation);
    } else {
      // An order that was given up may have left another.
      dispatch(updateCurrentFlow(LoginFlowIdentifier.ADD_TO_CART));
      moveTo(navigation, 'navigate', ScreenMap.LoginScreen, { ctaLink });
    }
  };
  const chooseNewNumber = () => {
    // Only in Germany can somebody new order a contract, which brings its own SIM.
    if (Config.countryCode === DE && !filterPrePaidPlan()) {
      moveTo(navigation, 'navigate', ScreenMap.PostPaidPersonalDetailsScreen, {
        screenIdentifier: ScreenIdentifierEnum.PERSONAL_DETAILS_FORM,
      });
      return;
    }
    void tryAddingFreeSim(navigation, undefined, false, {
      setLoading: setAdding,
      // Where the SIM was in the cart already, the checkout has opened, and lies below this page.
      goOn: () => moveTo(navigation, 'navigate', ScreenMap.SimPortKeepExistingSimChoiceScreen),
    });
  };

  return (
    <OrderQuestion
      page={page}
      ownTexts={{ question: t('confirmationDesc'), yes: t('existingMobile'), no: t('newNumber') }}
      isBusy={isAdding}
      onYes={chooseOwnNumber}
      onNo={chooseNewNumber}
    />
  );
}
