import { NL } from '@/common/constants/countries';
import { ActiveRetentionBanner } from '@/screens/contracts/ActiveRetentionBanner';
import { NewPlanDetail } from '@/screens/contracts/NewPlanDetail';
import { useDashboard } from '../model/DashboardModel';

/** What a renewed contract brings: until its promotion begins what is to come, then that it runs. */
export function RenewalNote() {
  const { isDutch, isPending, text, plans, hasCredit } = useDashboard((view) => ({
    isDutch: view.country === NL,
    isPending: view.retentionPromoPending,
    text: view.pendingRetentionText,
    plans: view.blocks.plans,
    hasCredit: view.euroCreditPromoActive,
  }));
  if (isPending) {
    return text ? (
      <NewPlanDetail aemDashboardPlans={plans} pendingRetentionText={text} showBrfAlert={isDutch} />
    ) : null;
  }
  if (!isDutch && hasCredit) return null;
  return <ActiveRetentionBanner text={plans?.activeRetentionBanner} showBrfAlert={isDutch} />;
}
