import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { LoginFlowIdentifier, ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { plansInCart } from '@/state/cart/cartRules';
import { OrderQuestion } from './OrderQuestion';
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
    <OrderQuestion
      page={page}
      ownTexts={{
        question: t('choiceButtonDesc'),
        yes: t('positiveButtonText'),
        no: t('negativeButtonText'),
      }}
      orFreeSim
      onYes={() => answer(true)}
      onNo={() => answer(false)}
    />
  );
}
