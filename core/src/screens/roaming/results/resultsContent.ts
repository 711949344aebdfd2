import type { PlanCountry } from '@/components/popups/CountriesDisplayPopup';
import type { TravelEsimContent } from '../travelSim/travelSimContent';

/** What something costs abroad without a bundle. */
export interface PaygRate {
  /** "DATA", "CALLS" or "TEXT". Others don't show. */
  PAYG_type?: string;
  /** Names the service that the rate is for. */
  sku?: string;
  /** Its place among all rates. */
  rank?: number;
  title?: string;
  /** In pounds, euros or kroner, or the word "free". */
  price?: number | string;
  price_unit?: string;
}

/** Data for a trip: the offer, and the page that sells it. */
interface RoamingBundle {
  offerId?: string | number;
  BasketURL?: string;
}

/** Services that a country may bar: "yes" or "no", in any case. */
export interface BlockedServices {
  Data_Blocked_Countries?: string;
  IC_Voice_Blocked_Countries?: string;
  OG_Voice_Blocked_Countries?: string;
  OG_SMS_Blocked_Countries?: string;
}

/** What the content knows of one destination. */
export interface RoamingCountryData extends BlockedServices {
  bundle_8days?: RoamingBundle;
  bundle_15days?: RoamingBundle;
  bundle_30days?: RoamingBundle;
  paygRates?: PaygRate[];
  /** A note, such as that a plan works there as at home. */
  RLH?: string;
  /** The note about services that are barred. */
  Allowances_Blocked_Countries_Banner_Content?: string;
}

/** Descriptions are HTML. */
export interface AccordionEntry {
  heading?: string;
  description?: string;
  /** For the secondary layout. "{0}" stands for the country. */
  descriptionSecondary?: string;
  /** A picture's path on the content host. */
  icon?: string;
  /** Countries that it isn't true for. */
  hideFor?: string[];
}

/** The block that words the results, and says what belongs to them. */
export interface ResultsContent {
  /** "{0}" stands for the country. */
  travellingToCountryText?: string;
  editCtaLabel?: string;
  variant?: string;
  showPostpaidBundles?: boolean;
  countryList?: PlanCountry[];
  travelEsim?: TravelEsimContent;

  accordionTitle?: string;
  accordionData?: AccordionEntry[];
  /** In milliseconds. */
  collapseAccordionIn?: number;
  /** Titles of the secondary layout, in HTML. "{0}" stands for the customer's plan. */
  secondary?: { accordionTitleLoggedin?: string; accordionTitleNonLoggedin?: string };

  roamingAddOnsTitle?: string;
  roamingAddOnsSubTitle?: string;
  roamingAddOnsCtaLabel?: string;
  buyPlanButtonBackgroundColor?: string;
  showButtonTextColor?: string;
  costTextColor?: string;
  allowanceTextColor?: string;
  promotionBgColor?: string;

  payGRatesTitle?: string;
  /** HTML. */
  payGRatesDescription?: string;
  payGRatesDataHeading?: string;
  payGRatesCallsHeading?: string;
  payGRatesTextsHeading?: string;
  /** Stands in place of the price of what is barred. */
  payGRatesBlockedLabel?: string;
}
