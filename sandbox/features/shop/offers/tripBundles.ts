import { boltonSettingOf, type CatalogueOffer, onSale } from '@sandbox/core/catalogue';
import type { PageContext } from '@sandbox/core/feature';

/** An add-on that is for nothing but data abroad. */
export const isForTrips = ({ type, roamingData }: CatalogueOffer) =>
  type === 'BOLTON' && Boolean(roamingData);

/** Whether a country sells data for trips at all. */
export const sellsTrips = ({ country }: Pick<CatalogueOffer, 'country'>) =>
  onSale({ country }).some(isForTrips);

/** Data for one trip: for 8, 15 and 30 days. Contracts have their own. */
export const tripBundles = (choice: Pick<CatalogueOffer, 'country' | 'billing'>): CatalogueOffer[] =>
  onSale({ country: choice.country, billing: choice.billing }).filter(
    (offer) => isForTrips(offer) && !boltonSettingOf(offer)?.renewablePurchaseAllowed,
  );

/** The page that sells a bundle, and its other lengths. */
export const tripPage = ({ id }: CatalogueOffer) => `roaming/bundle/p/${id}`;

export const tripTabs = (offer: CatalogueOffer, { language, say }: PageContext) =>
  tripBundles(offer).map((bundle) => ({
    id: bundle.id,
    ctaLabel: say([`${bundle.validity} days`, `${bundle.validity} Tage`]),
    ctaLink: `/${language}/${tripPage(bundle)}.html`,
  }));
