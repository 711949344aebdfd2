import { UserPlanType } from '@/common/enums/users';
import { extractLinkFromurl } from '@/common/links/contentAddress';
import { followLink } from '@/common/slots';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

/** In what the two Dutch top-up pages differ. */
export interface TopUpVariant {
  /** The customers for whom an offer of the category "bolton" is one. */
  boltOnsFor: unknown[];
  /** Draws the blocks of the refreshed shop as well. */
  hasBrandBlocks: boolean;
  /** Which refusals the page explains itself; the app's own pop-up tells of the others. */
  explains: 'all' | 'boltOns';
  /** Asks a customer with several contracts for the number. */
  asksForNumber: boolean;
  /** The loader stays until the prices are there. */
  waitsForPrices: boolean;
  /** What a button block does. */
  openLink(link: string, navigation: Navigation): void;
}

const openPage = (url: string, navigation: Navigation) =>
  moveTo(navigation, 'navigate', ScreenMap.TopUpScreenNl, { url });

export const dashboardVariant: TopUpVariant = {
  boltOnsFor: [UserPlanType.POSTPAID],
  hasBrandBlocks: false,
  explains: 'all',
  asksForNumber: false,
  waitsForPrices: false,
  openLink: openPage,
};

/** A link value without a page of its own: the add-ons take the place of the top-ups. */
const ADD_ON_PAGE = 'aanvullende-bundels';

export const shopVariant: TopUpVariant = {
  boltOnsFor: [UserPlanType.POSTPAID, UserPlanType.PREPAID],
  hasBrandBlocks: true,
  explains: 'boltOns',
  asksForNumber: true,
  waitsForPrices: true,
  openLink(link, navigation) {
    const appNavigationLink = extractLinkFromurl(link);
    if (appNavigationLink === ADD_ON_PAGE) openPage(link, navigation);
    else followLink(link, { appNavigationLink, navigation });
  },
};
