import type { EntryPoints } from '@/analytics/cartData';
import type { MessageCounts } from '@/analytics/journeyFields';
import type { Dynamic } from '@/common/types/dynamic';
import type { OfferDetail } from '@/content/offerDetails';

/** How the customer came to choose a plan, for analytics. */
interface SimoPlanData extends EntryPoints {
  floatingMenuType?: string;
  /** The tab that the calling page was opened with: 0 for plans of 30 days. */
  planState?: number;
  /** The tab that sells the chosen plan. */
  selectedPlanIndexEntry?: number;
  selectedPlanId?: string;
  startJourneyTouchPoint?: string;
}

interface OfferList {
  offers?: OfferDetail[];
  hideValidity?: boolean;
}

interface OfferTabs {
  ':itemsOrder'?: string[];
  ':items'?: Record<string, { ':items'?: { detailedviewplans?: OfferList } }>;
}

export interface DetailParams {
  /* A bundle for abroad, in its three lengths. */
  isRoaming?: boolean;
  day8RoamingUrl?: string;
  day15RoamingUrl?: string;
  day30RoamingUrl?: string;

  /** The page was opened by its address, from a push message or any other link. */
  isNotification?: boolean;
  OfferUrl?: string;

  /* The tabs or the list that the offer was chosen from, and its place there. */
  planDetailDataObject?: OfferTabs;
  detailedViewPlans?: OfferList;
  index?: number;
  /** The variant that shows first. */
  selectedIndex?: number;

  /** The record of the session, for accounts without a number. */
  userSessionResponse?: Dynamic;
  isInboxNotification?: boolean;

  /* Handed on to the cart. */
  screenName?: string;
  analyticsData?: MessageCounts;
  isOrderFreeSimFlow?: boolean;
  analyticsJourneyName?: string;
  simoPlanData?: SimoPlanData;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    BestSimOnlyDealsDetail: DetailParams;
  }
}
