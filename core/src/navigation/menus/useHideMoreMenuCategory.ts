import { useState } from 'react';
import { useSelector } from 'react-redux';
import { GET_DASHBOARD_PLANS } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';
import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';

const isBundle = ({ offer, isRoaming }: DashboardPlan, billingType: string) =>
  offer?.billingType === billingType && offer.type === 'BUNDLE' && !isRoaming;

/** Whether the customer has a plan that could give way to another one. */
function hasChangeablePlan({ apiUser, aemOffers }: RootState, isPrepaid: boolean): boolean {
  const dashboard = apiUser.dashboard.data?.getDashboardData;
  const { showNonBundlesSeparately } = aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_PLANS] ?? {};
  const plans = dashboard?.plans ?? [];
  return plans
    .filter(({ isNonBundle }) => !(isNonBundle && showNonBundlesSeparately))
    .some((plan) =>
      isPrepaid ? isBundle(plan, 'PREPAID') && !plan.queuedPlan?.offerId : isBundle(plan, 'POSTPAID'),
    );
}

const isPrepaidUser = ({ apiUser }: RootState) =>
  isPrepaidType(apiUser.dashboard.data?.getDashboardData?.userBillingType);

function isPrepaidChangeOpen(state: RootState): boolean {
  const { aemOffers } = state;
  const plansBlock = aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_PLANS];
  return Boolean(
    isPrepaidUser(state) &&
      aemOffers.configJs.data?.queuingPrepaidProducts?.isQueuingEnabled &&
      plansBlock?.changePlanButtonLable &&
      hasChangeablePlan(state, true),
  );
}

/** Which of the two entries that change a plan a customer gets. */
export function useHideMoreMenuCategory() {
  const showTarifChangePrePaid = useSelector(isPrepaidChangeOpen);
  const hasContract = useSelector(
    (state: RootState) => !isPrepaidUser(state) && hasChangeablePlan(state, false),
  );
  // The screens that ask return the record to its start, and their last answer holds.
  const answer = useSelector(({ apiUser }: RootState) => {
    const { status, data } = apiUser.checkPostPaidEligibility;
    return status === 'success' ? Boolean(data.checkPostPaidEligibility?.eligible) : undefined;
  });
  const [isEligible, setEligible] = useState(answer ?? false);
  if (answer !== undefined && answer !== isEligible) setEligible(answer);
  return { showTarifChangePrePaid, showTarifChangePostPaid: isEligible && hasContract };
}
