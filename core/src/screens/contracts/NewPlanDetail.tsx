import type { Dynamic } from '@/common/types/dynamic';

export interface NewPlanDetailProps {
  /** The plans block of the dashboard's page. */
  aemDashboardPlans?: Dynamic;
  /** HTML. Values of the gateway in it have to be escaped. */
  pendingRetentionText?: string;
  /** Draws an alert where the content has chosen the refreshed look. */
  showBrfAlert?: boolean;
}

/** Says which plan starts when the contract's renewal does. */
export function NewPlanDetail(_: NewPlanDetailProps) {
  return null;
}
