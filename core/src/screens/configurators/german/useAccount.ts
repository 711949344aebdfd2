import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PlanType } from '@/common/enums/plans';
import { showPurchaseBlockedModal } from '@/common/purchase/purchaseBlocked';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { simOnlyOffers } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { getUserCurrentPlanRequest } from '@/state/apiUser';
import { useFetchPurchaseEligibility } from '@/state/purchase/useFetchPurchaseEligibility';
import { usePurchaseBlocked } from '@/state/purchase/usePurchaseBlocked';
import { useAnswer } from '@/state/requests/useAnswer';
import { useCustomer } from '@/state/user/useCustomer';
import { useSimOnlyOffers } from '../common/useSimOnlyOffers';
import type { GermanProps } from './configuratorParams';
import { currentPlanOf } from './currentPlan';

/** Sends a customer back who may buy nothing at the moment. */
function usePurchaseGate(navigation: GermanProps['navigation']) {
  useFetchPurchaseEligibility();
  const isBlocked = usePurchaseBlocked();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isBlocked || !isFocused) return;
    showPurchaseBlockedModal();
    moveTo(navigation, 'back');
  }, [isBlocked, isFocused]);
}

/** Who has come to the configurator, with which contract, and all offers that there are. */
export function useAccount({ navigation, route }: GermanProps, unlimitedText?: string) {
  const dispatch = useDispatch();
  const isLoggedIn = useCustomer(({ isSignedIn }) => isSignedIn);
  const planType = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.planType);
  const onDashboard = useSelector((state: RootState) => dashboardSnapshot(state)?.plans?.[0]?.offerId);
  const msisdn = useCustomer(({ isSignedIn, number }) => (isSignedIn ? number : undefined));
  usePurchaseGate(navigation);

  const offers = useSimOnlyOffers();
  useEffect(() => {
    if (offers.data) dispatch(simOnlyOffers(offers.data));
  }, [offers.data]);

  const held = useAnswer(getUserCurrentPlanRequest, { msisdn: msisdn ?? '' });
  useEffect(() => {
    if (msisdn) held.retry();
  }, [msisdn]);

  const userPlan = held.data?.userPlan;
  const hasContract = isLoggedIn && planType === PlanType.POST_PAID;
  const id = route.params?.offerId || userPlan?.offerId || (hasContract && onDashboard);
  const currentOfferId = id ? String(id) : undefined;
  const isPrepaid = planType === PlanType.PRE_PAID;
  /** Whether the number has a contract, only the back end can say. */
  const isContractOpen = Boolean(msisdn) && !currentOfferId && !isPrepaid;
  const currentOffer = offers.data?.find(({ offerId }) => offerId === currentOfferId);

  return {
    isLoggedIn,
    isPrepaid,
    /** None for a guest, and for an account without a number. */
    msisdn,
    currentOfferId,
    currentPlanDetails: currentOffer && currentPlanOf(currentOffer, userPlan, unlimitedText),
    offers,
    /** Without it nobody knows whether this is a new contract or another plan for the running one. */
    needed: isContractOpen ? [held] : [],
    helpful: msisdn ? [held] : [],
  };
}

export type Account = ReturnType<typeof useAccount>;
