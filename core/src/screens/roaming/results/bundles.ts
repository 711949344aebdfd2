import { getExcomEntryPoint } from '@/analytics/productLists';
import type { DetailParams } from '@/screens/shop/detail/detailParams';
import type { ResultParams } from './resultParams';
import type { RoamingCountryData } from './resultsContent';

type Id = string | number | undefined;

/** By their length: 8, 15 and 30 days. */
const bundlesOf = ({ bundle_8days, bundle_15days, bundle_30days }: RoamingCountryData) => [
  bundle_8days,
  bundle_15days,
  bundle_30days,
];

/** The offers that are sold for a country. */
export const bundleIds = (countryData: RoamingCountryData): Id[] =>
  bundlesOf(countryData).flatMap((bundle) => bundle?.offerId || []);

/** How the customer came to the prices abroad, for analytics. */
export const entryPointOf = ({ startJourneyTouchPoint, relevantJourneyType }: ResultParams) =>
  getExcomEntryPoint(startJourneyTouchPoint, relevantJourneyType);

/** What the offer's own page is opened with. It sells the bundle in its three lengths. */
export function bundlePage(offerId: Id, countryData: RoamingCountryData, params: ResultParams): DetailParams {
  const bundles = bundlesOf(countryData);
  const place = bundles.findIndex((bundle) => String(bundle?.offerId) === String(offerId));
  const [day8RoamingUrl, day15RoamingUrl, day30RoamingUrl] = bundles.map((bundle) => bundle?.BasketURL);
  const entryPoint = entryPointOf(params);
  return {
    OfferUrl: bundles[place]?.BasketURL,
    isRoaming: true,
    day8RoamingUrl,
    day15RoamingUrl,
    day30RoamingUrl,
    selectedIndex: Math.max(place, 0),
    analyticsData: params.analyticsData,
    simoPlanData: {
      startJourneyTouchPoint: params.startJourneyTouchPoint,
      selectedPlanId: String(offerId),
      firstEntryPoint: entryPoint,
      entryPoint,
    },
  };
}
