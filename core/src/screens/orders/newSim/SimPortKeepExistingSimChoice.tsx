import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { GET_TUVORA_SIM_CHOICE_CONTENT } from '@/common/constants/contentTypes';
import { LoginFlowIdentifier, ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { plansInCart } from '@/state/cart/cartRules';
import { selectIsCartBusy } from '@/state/cart/selectIsCartBusy';
import { ChoiceButtons, type QuestionTexts } from './ChoiceButtons';
import { OrderStep } from './OrderStep';
import { SelectedPlanBanner } from './SelectedPlanBanner';
import { useKeepNumberPage } from './stepPages';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    /** `grandTotal` is the checkout's, in major units. */
    SimPortKeepExistingSimChoiceScreen: { grandTotal?: number };
  }
}

const cartHolds = (type: string) => plansInCart().some(({ offerType }) => offerType === type);

/** Asks whether the new SIM is to take over a number of another operator. */
export function SimPortKeepExistingSimChoice({
  navigation,
  route,
}: ScreenProps<'SimPortKeepExistingSimChoiceScreen'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const page = useKeepNumberPage();
  const texts: QuestionTexts = page.data?.[GET_TUVORA_SIM_CHOICE_CONTENT] ?? {};
  // The way on depends on the cart, which the SIM may still be on its way into.
  const isCartLoading = useSelector(selectIsCartBusy);

  const answer = (keepsNumber: boolean) => {
    if (cartHolds(PlanType.PRE_PAID) && cartHolds(PlanType.FREE_SIM)) {
      moveTo(navigation, 'navigate', ScreenMap.PersonalDetailsScreen, {
        screenIdentifier: ScreenIdentifierEnum.PERSONAL_DETAILS_FORM,
        ...(keepsNumber && { onPositiveButtonPress: true }),
      });
      return;
    }
    dispatch(updateCurrentFlow(LoginFlowIdentifier.FREE_SIM));
    moveTo(navigation, 'push', ScreenMap.FreeSimDetailsScreen, {
      onPositiveButtonPress: keepsNumber,
      amt: route.params?.grandTotal ?? 0,
    });
  };

  return (
    <OrderStep
      title={page.data?.header?.title?.trim() || t('confirmation')}
      page={isCartLoading ? { ...page, status: 'loading' } : page}
      banner={<SelectedPlanBanner blocks={page.data} orFreeSim />}
    >
      <ChoiceButtons
        setDefaultPositiveSelected
        titleText={texts.description?.trim() || t('choiceButtonDesc')}
        positiveButtonText={texts.ctaOneLable?.trim() || t('positiveButtonText')}
        negativeButtonText={texts.ctaTwoLable?.trim() || t('negativeButtonText')}
        onPositiveButtonPress={() => answer(true)}
        onNegativeButtonPress={() => answer(false)}
      />
    </OrderStep>
  );
}
