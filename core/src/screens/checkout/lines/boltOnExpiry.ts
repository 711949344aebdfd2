import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';
import { isMainPlan } from '@/state/purchase/mainPlan';

const startOf = ({ effectiveDate }: DashboardPlan) => new Date(effectiveDate ?? 0).getTime();

/** The plan that a bolt-on ends with: the one that renews, else the latest, and of two such the dearer. */
export function planBehindBoltOn(plans: readonly DashboardPlan[]): DashboardPlan | undefined {
  const bundles = plans.filter(isMainPlan);
  return (
    bundles.find(({ recurring }) => recurring?.isAutoRenew && recurring.isRecurringAllowed) ??
    bundles.sort((one, other) => startOf(other) - startOf(one) || (other.cost ?? 0) - (one.cost ?? 0))[0]
  );
}
