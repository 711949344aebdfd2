import type { EntryPoints } from '@/analytics/cartData';
import type { MessageCounts } from '@/analytics/journeyFields';

export interface OrderDetailsParams {
  /** The purchase began with a push message or in the inbox, which then held `analyticsData`. */
  isNotification?: boolean;
  analyticsData?: MessageCounts;
  simoPlanDataEntryPoints?: EntryPoints;
  xTraceJourneyId?: string;
  /** The number that the buyer chose. */
  msisdn?: string;

  /* Some callers hand them on; the checkout goes by the cart. */
  isOrderFreeSimFlow?: boolean;
  xTraceUrl?: string;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    OrderDetailScreen: OrderDetailsParams;
  }
}
