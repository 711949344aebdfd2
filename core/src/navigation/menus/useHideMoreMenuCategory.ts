import { useState } from 'react';
import { useSelector } from 'react-redux';
import { GET_DASHBOARD_PLANS } from '@/common/constants/contentTypes';
import { dashboardSnapshot, isNumberAwaited } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';
import { selectIsPrepaidCustomer } from '@/state/purchase/prepaidCustomer';

const isBundle = ({ offer, isRoaming }: DashboardPlan, billingType: string) =>
  offer?.billingType === billingType && offer.type === 'BUNDLE' && !isRoaming;

/** Whether the customer has a plan that could give way to another one. */
function hasChangeablePlan(state: RootState, isPrepaid: boolean): boolean {
  const { showNonBundlesSeparately } = state.aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_PLANS] ?? {};
  const plans = dashboardSnapshot(state)?.plans ?? [];
  return plans
    .filter(({ isNonBundle }) => !(isNonBundle && showNonBundlesSeparately))
    .some((plan) =>
      isPrepaid ? isBundle(plan, 'PREPAID') && !plan.queuedPlan?.offerId : isBundle(plan, 'POSTPAID'),
    );
}

function isPrepaidChangeOpen(state: RootState): boolean {
  const { aemOffers } = state;
  const plansBlock = aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_PLANS];
  return Boolean(
    selectIsPrepaidCustomer(state) &&
      aemOffers.configJs.data?.queuingPrepaidProducts?.isQueuingEnabled &&
      plansBlock?.changePlanButtonLable &&
      hasChangeablePlan(state, true),
  );
}

const isContractChangeOpen = (state: RootState) =>
  !selectIsPrepaidCustomer(state) && hasChangeablePlan(state, false);

/** Keeps the last answer while another number's data are on their way: an entry that left would soon be back. */
function useSteady(select: (state: RootState) => boolean) {
  const isAwaited = useSelector(isNumberAwaited);
  const answer = useSelector(select);
  const [shown, setShown] = useState(answer);
  if (!isAwaited && answer !== shown) setShown(answer);
  return shown;
}

/** Which of the two entries that change a plan a customer gets. */
export function useHideMoreMenuCategory() {
  const showTarifChangePrePaid = useSteady(isPrepaidChangeOpen);
  const hasContract = useSteady(isContractChangeOpen);
  // The screens that ask return the record to its start, and their last answer holds.
  const answer = useSelector(({ apiUser }: RootState) => {
    const { status, data } = apiUser.checkPostPaidEligibility;
    return status === 'success' ? Boolean(data.checkPostPaidEligibility?.eligible) : undefined;
  });
  const [isEligible, setEligible] = useState(answer ?? false);
  if (answer !== undefined && answer !== isEligible) setEligible(answer);
  return { showTarifChangePrePaid, showTarifChangePostPaid: isEligible && hasContract };
}
