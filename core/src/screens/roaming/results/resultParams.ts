import type { MessageCounts } from '@/analytics/journeyFields';

/** A country to travel to, as the rate finder lists it. */
export interface RoamingDestination {
  /** Its name in the customer's language, by which the content knows its rates. */
  country?: string;
  country_code?: string;
  /** Its part in the addresses of travel eSIMs. */
  slug?: string;
}

export interface ResultParams {
  selectedCountry?: RoamingDestination;
  /** The address of the results page. */
  offerUrl?: string;
  /** Where a message led here: what it counts. */
  analyticsData?: MessageCounts;
  startJourneyTouchPoint?: string;
  relevantJourneyType?: string;
  /** The customer comes back from comparing travel eSIMs. */
  fromTravelComparisonScreen?: boolean;
}

declare module '@/navigation/moveTo' {
  interface RouteParams {
    RoamingRateFinderResultScreen: ResultParams;
  }
}
