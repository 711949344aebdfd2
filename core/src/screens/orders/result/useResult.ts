import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NO_NUMBER } from '@/common/constants/markers';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { DESimSwapProductName } from '@/common/constants/requestValues';
import { PaymentMethodType } from '@/common/enums/payments';
import { UserTypeIdentifier } from '@/common/enums/users';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { useConfigJs } from '@/content/configJs';
import { updateDisableBottomTabHighlight } from '@/gateway/store/oldActions';
import { CartActions } from '@/state/cart/CartActions';
import type { PaymentConfirmationParams } from '../confirmationParams';
import { type ResultNavigation, resultActions } from './resultActions';
import { cardKindOf, caseOf } from './resultCases';
import type { ResultFacts } from './resultContent';
import { useResultPages } from './useResultPages';

/** Whether the order replaced a SIM. */
const replacesSim = ({ cartDetails }: PaymentConfirmationParams) =>
  Boolean(
    cartDetails &&
      'items' in cartDetails &&
      cartDetails.items?.some(({ product }) => product.name === DESimSwapProductName),
  );

function useTabHighlightOff(isAsked: boolean | undefined) {
  const dispatch = useDispatch();
  const isOff = useIsFocused() && isAsked;
  useEffect(() => {
    if (!isOff) return;
    dispatch(updateDisableBottomTabHighlight(true));
    return () => void dispatch(updateDisableBottomTabHighlight(false));
  }, [isOff]);
}

/** How an order or a request has ended, what the screen says about it, and where it leads. */
export function useResult(navigation: ResultNavigation, params: PaymentConfirmationParams) {
  const result = caseOf(params);
  const { main, pages, isLoading } = useResultPages(params, result);
  const user = useSelector((state: RootState) => state.oldReducer.userDetails);
  const plans = useSelector(dashboardSnapshot)?.plans;
  const facts: ResultFacts = {
    ...pages,
    params,
    messages: useConfigJs((config) => config.paymentMessages),
    phone: params.msisdn ?? (user?.phone === NO_NUMBER ? '' : (user?.phone ?? '')),
    currentPlan: plans?.[0]?.name ?? undefined,
    isSimReplacement: replacesSim(params),
  };
  useEffect(() => {
    if (params.paymentMethodIdentifier === PaymentMethodType.FREESIM) CartActions.clearCart();
  }, []);
  useTabHighlightOff(pages.page.message.disableAppBottomTabHighlight);

  return {
    result,
    facts,
    record: main,
    isLoading,
    texts: result.texts(facts),
    cardKind: cardKindOf(result, facts),
    actions: resultActions(navigation, result, facts),
    user,
    isLoggedIn: user?.type === UserTypeIdentifier.REGISTERED_USER,
    isFailure: params.orderId === PAYMENT_UNSUCCESSFUL,
    hasPlan: Boolean(plans?.length),
  };
}

export type Result = ReturnType<typeof useResult>;
