import type { EntryPoints } from '@/analytics/cartData';
import type { MessageCounts } from '@/analytics/journeyFields';
import type { CartPlan } from '@/state/cart/cartPlans';

export interface SimListParams {
  /** What is bought for the chosen number; none for a renewal. */
  plan?: CartPlan;
  promoCodeFromLink?: string;
  isOrderFreeSimFlow?: boolean;
  isMultiMsisdnPostpaid?: boolean;

  /* Handed on to the cart and the checkout. */
  isNotification?: boolean;
  analyticsData?: MessageCounts;
  simoPlanDataEntryPoints?: EntryPoints;
  xTraceJourneyId?: string;

  /** The customer chooses whose contract to renew. */
  isRenewalFlow?: boolean;
  /** What analytics is told of the promotion. */
  renewalFlowData?: Record<string, string | undefined>;
  /** The menu entry that leads to the renewal. */
  renewalFlowItem?: { url?: string; appNavigationLink?: string; label?: string };
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    SimListScreen: SimListParams;
  }
}
