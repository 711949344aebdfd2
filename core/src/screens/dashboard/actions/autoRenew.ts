import type { Dynamic } from '@/common/types/dynamic';
import type { DashboardModel } from '../model/DashboardModel';

/** A plan's switch was pressed: switching it off is asked once more. */
export function switchAutoRenew({ set }: DashboardModel, isOn: boolean, plan: Dynamic) {
  if (!isOn) set({ autoRenewConfirmPlan: plan, autoRenewConfirmVisible: true });
}
