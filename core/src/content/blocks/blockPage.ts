import type { Dynamic } from '@/common/types/dynamic';
import type { OfferDetail } from '@/content/offerDetails';
import type { Navigation } from '@/navigation/moveTo';

/** A request record that holds a content page. */
export interface ContentRecord {
  status: string;
  /** The page's blocks, in their order or by type; some records have the list in `array`. */
  data?: Dynamic;
}

/** What a screen was opened with, as far as its blocks ask for it. */
export interface BlockParams {
  /** The tab of the shop that the customer came from: 0 for plans of 30 days. */
  planState?: number;
  offerUrl?: string;
  analyticsData?: Dynamic;
  floatingMenuType?: string;
  startJourneyTouchPoint?: string;
  relevantJourneyType?: string;
  /** The blocks stand around or in tabs. */
  tabs?: boolean;
  selectedTabIdentifier?: string | null;
  isNotification?: boolean;
  /** What is bought there is for the free SIM in the basket. */
  isOrderFreeSimFlow?: boolean;
}

/** Takes over a free add-on, for which the screen has checks of its own. */
export type OnBuyPress = (bought: { plan: OfferDetail; plansObject?: Dynamic }) => void;

/** A content page, and the screen that shows it. */
export interface BlockPage {
  aemContent: ContentRecord;
  navigation: Navigation;
  /** The name of the screen. */
  identifier: string;
  params: BlockParams;
  /** The record of the session, for accounts without a number. */
  userSessionResponse?: Dynamic;
  /** The tabs in which an offer's details are looked up. */
  planDetailDataObject?: Dynamic;
  isPrepaid: boolean;
  planType?: string;
  onBuyPress?: OnBuyPress;
  setLoading(isLoading: boolean): void;
  /** The page shows its tabs and questions alone. */
  isTabsPage: boolean;
}

/** Where an offer was pressed. */
export interface OfferContext
  extends Pick<BlockPage, 'navigation' | 'identifier' | 'params' | 'userSessionResponse'> {
  /** The block that sells it, where the customer is meant to see it. */
  plansObject?: Dynamic;
  aemContent?: ContentRecord;
}
