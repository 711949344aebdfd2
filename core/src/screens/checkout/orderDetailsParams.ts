import type { EntryPoints } from '@/analytics/cartData';
import type { MessageCounts } from '@/analytics/journeyFields';
import type { UserDetails } from '@/gateway/store/oldState';

interface OrderDetailsParams {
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

/** Whom the order of a buyer without an account is for. */
interface GuestContact {
  msisdn: string;
  emailId: string;
}

/** Whoever makes the checkout part of a new history may put the buyer on its route, beside the parameters. */
export interface CheckoutRoute {
  params?: OrderDetailsParams;
  guestLogin?: GuestContact;
  /** A new customer, with the password that they chose: never log or store it. */
  userDetail?: UserDetails;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    OrderDetailScreen: OrderDetailsParams;
  }
}
