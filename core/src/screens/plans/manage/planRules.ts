import type { TextGroup } from '@/content/pageReaders';
import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';
import { isMainPlan } from '@/state/purchase/mainPlan';

const renews = ({ recurring }: DashboardPlan) =>
  Boolean(recurring?.isAutoRenew && recurring.isRecurringAllowed);

const startOf = ({ effectiveDate }: DashboardPlan) => Date.parse(effectiveDate ?? '') || 0;

/** The plan that a change replaces: the one that renews, else the newest, and of two as new the first. */
export function currentPlanOf(plans: DashboardPlan[] | null | undefined): DashboardPlan | undefined {
  const candidates = (plans ?? []).filter(isMainPlan);
  const newest = Math.max(...candidates.map(startOf));
  return candidates.find(renews) ?? candidates.find((plan) => startOf(plan) === newest);
}

/** Whether a change costs the customer a discount on coming renewals. */
export const losesDiscount = (plan: DashboardPlan | undefined) =>
  Boolean(plan && renews(plan) && plan.recurring?.discountExpiryDate);

/** The texts for prepaid customers, or for those with a contract. An empty entry stands for everyone. */
export const textsFor = (groups: TextGroup[], planType: string): string[] =>
  groups
    .filter(({ showUserType: types }) => !types?.length || types.includes('') || types.includes(planType))
    .flatMap(({ texts }) => texts);
