import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { GET_TUVORA_SIM_CHOICE_CONTENT } from '@/common/constants/contentTypes';
import { LoginFlowIdentifier, ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { isUserLoggedIn, userHasAttachedMsisd } from '@/common/user/userState';
import { tryAddingFreeSim } from '@/components/purchase/freeSim';
import { fetchTuvoraSimChoiceRequest } from '@/content/aemPurchase';
import { useContentPage } from '@/content/useContentPage';
import { updateCurrentFlow, updateGlobalModal } from '@/gateway/store/oldActions';
import { urlConstants } from '@/gateway/urls';
import { moveTo, type Navigation, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { filterPrePaidPlan, plansInCart } from '@/state/cart/cartRules';
import { inTurn } from '@/state/cart/cartTurns';
import { goHome } from '../goHome';
import { ChoiceButtons, type QuestionTexts } from './ChoiceButtons';
import { OrderStep } from './OrderStep';
import { SelectedPlanBanner } from './SelectedPlanBanner';

const simLines: unknown[] = [PlanType.FREE_SIM, PlanType.FREE_SIM_TOP_UP];

/** Answers whether the cart has a SIM for the plan. Where it was refused, the buyer has been told why. */
async function addSim(navigation: Navigation): Promise<boolean> {
  const hasNumber = isUserLoggedIn() && userHasAttachedMsisd();
  await tryAddingFreeSim(navigation);
  return (
    !hasNumber && inTurn(async () => plansInCart().some(({ offerType }) => simLines.includes(offerType)))
  );
}

/** Asks a buyer without a number whether their plan is for one of ours, or for a new SIM. */
export function SimPortChoice({ navigation, route }: ScreenProps<'SimPortChoiceScreen'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const page = useContentPage(
    ({ aemPurchase }) => aemPurchase.tuvoraSimChoice,
    urlConstants.FETCH_TUVORA_SIM_CHOICE_URL,
    fetchTuvoraSimChoiceRequest,
  );
  const texts: QuestionTexts = page.data?.[GET_TUVORA_SIM_CHOICE_CONTENT] ?? {};
  const [isAdding, setAdding] = useState(false);

  // Only a button of the content brings parameters: one whose plan is not for this buyer.
  useEffect(() => {
    if (Object.keys(route.params ?? {}).length) dispatch(updateGlobalModal(true));
  }, []);

  const chooseOwnNumber = () => {
    if (isUserLoggedIn() && !userHasAttachedMsisd()) {
      dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
      goHome(navigation);
    } else moveTo(navigation, 'navigate', ScreenMap.LoginScreen, { ctaLink: texts.ctaOneLink });
  };
  const chooseNewNumber = async () => {
    if (!filterPrePaidPlan()) {
      moveTo(navigation, 'navigate', ScreenMap.PostPaidPersonalDetailsScreen, {
        screenIdentifier: ScreenIdentifierEnum.PERSONAL_DETAILS_FORM,
      });
      return;
    }
    setAdding(true);
    const hasSim = await addSim(navigation);
    setAdding(false);
    const isLeft = !navigation.getState()?.routes.some(({ name }) => name === ScreenMap.SimPortChoiceScreen);
    if (hasSim && !isLeft) moveTo(navigation, 'navigate', ScreenMap.SimPortKeepExistingSimChoiceScreen);
  };

  return (
    <OrderStep
      title={page.data?.header?.title?.trim() || t('confirmation')}
      page={page}
      banner={<SelectedPlanBanner blocks={page.data} />}
      isBusy={isAdding}
    >
      <ChoiceButtons
        setDefaultPositiveSelected
        titleText={texts.description?.trim() || t('confirmationDesc')}
        positiveButtonText={texts.ctaOneLable?.trim() || t('existingMobile')}
        negativeButtonText={texts.ctaTwoLable?.trim() || t('newNumber')}
        onPositiveButtonPress={chooseOwnNumber}
        onNegativeButtonPress={chooseNewNumber}
      />
    </OrderStep>
  );
}
