import { createSelector } from '@reduxjs/toolkit';
import { FR } from '@/common/constants/countries';
import { getOfferDataValue } from '@/common/content/offers';
import { EExtraBoltonsStatusId } from '@/common/enums/plans';
import { getFilteredDashboardPlans, getFreeDashboardPlans } from '@/common/purchase/planLists';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { ConfigJs } from '@/common/types/configJs';
import type { DashboardPlan, ExtraBolton } from '@/gateway/graphql/documents/dashboard';
import { contractMonthsOf } from '@/screens/contracts/contractMonths';
import { SMALL_BUNDLE_MB } from '@/screens/plans/extras/smallPlan';
import { country } from './account';
import { blocksOf, pageMap } from './contentBlocks';

const configJs = ({ aemOffers }: RootState): ConfigJs => aemOffers.configJs.data ?? {};
const graceSettings = (root: RootState) => configJs(root).applicationConfigs?.graceProductConfigs;
const plansBlock = (root: RootState) => blocksOf(pageMap(root)).plans;

const NO_PLANS: DashboardPlan[] = [];
const NO_EXTRAS: ExtraBolton[] = [];

const allPlans = (root: RootState) => dashboardSnapshot(root)?.plans ?? NO_PLANS;
const bundles = (root: RootState) => dashboardSnapshot(root)?.purchaseHistory?.bundles;

const same = (value: string | null | undefined, other: string) => value?.toLowerCase() === other;

/** The plans without the free ones that tide a customer over. */
export const visiblePlans = createSelector(
  [allPlans, graceSettings, bundles],
  (plans, grace, bought): DashboardPlan[] => getFilteredDashboardPlans(plans, grace?.productIds, bought),
);

/** Whether the content page failed, or came without the block that the number's plans are drawn from. */
export function contentMissing(root: RootState): boolean {
  const { status } = root.aemOffers.roVeririDashboard;
  if (plansBlock(root)) return false;
  return status === 'failure' || (status === 'success' && visiblePlans(root).length > 0);
}

/** The free plans that tide a customer over after a plan has run out. */
export const freePlans = createSelector([allPlans, graceSettings], (plans, grace): DashboardPlan[] =>
  getFreeDashboardPlans(plans, grace),
);

export const nonBundlePlans = createSelector([allPlans], (plans) => plans.filter((plan) => plan.isNonBundle));

/** Whether plans that are no bundles have a section of their own. */
export const nonBundlesApart = (root: RootState) => Boolean(plansBlock(root)?.showNonBundlesSeparately);

export const mainPlans = createSelector([allPlans, nonBundlesApart], (plans, apart) =>
  apart ? plans.filter((plan) => !plan.isNonBundle) : plans,
);

export const showExpiredBundles = (root: RootState): boolean =>
  !allPlans(root).length || country() === FR || Boolean(graceSettings(root)?.enabled);

export const contractMonths = (root: RootState) => contractMonthsOf(dashboardSnapshot(root));

export function fiveHundredMbPlanHeld(root: RootState): boolean {
  const smallBundle = configJs(root).fiveHundredMbBundle?.fiveHundredMbBundleId;
  const offers = dashboardSnapshot(root)?.userOffers ?? [];
  return (
    offers.some(
      (offer) =>
        same(offer.type, 'bundle') &&
        same(offer.billingType, 'postpaid') &&
        getOfferDataValue(offer) === SMALL_BUNDLE_MB,
    ) || allPlans(root).some(({ offerId }) => offerId === smallBundle)
  );
}

export const extraBoltons = (root: RootState) => dashboardSnapshot(root)?.extraBoltons ?? NO_EXTRAS;
export const dataCapBoltons = (root: RootState) => dashboardSnapshot(root)?.dataCapBoltons ?? NO_EXTRAS;

const activeStates: unknown[] = [EExtraBoltonsStatusId.ACTIVE, EExtraBoltonsStatusId.PENDING_END];
export const isBoltonActive = ({ statusId }: Pick<ExtraBolton, 'statusId'>) =>
  activeStates.includes(statusId);

/** The amounts that credit can be topped up by. */
export const topUpAmounts = createSelector(
  [({ apiMinor }: RootState) => apiMinor.topupData.data?.getTopUps],
  (amounts) => {
    const items = (amounts ?? []).map((text, id) => ({
      id,
      key: String(id),
      text,
      value: text,
      amount: Number(text),
    }));
    return items[0] && items[0].amount < 1 ? items.filter(({ amount }) => amount !== 0) : items;
  },
);
