import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

export type BillingType = 'PREPAID' | 'POSTPAID';

/** What an offer holds of one thing. Which fields are asked for differs between the lists. */
export interface OfferAllowance {
  /** MB of data, minutes, or number of texts. */
  allowanceValue: number;
  isUnlimited?: boolean | null;
  account: {
    accountId?: string | null;
    /** Such as "DE_Postpaid_Data". */
    name: string;
    /** The value from which the allowance counts as unlimited. */
    unlimitedValue?: number | null;
    group?: { name: string } | null;
    /** "MB", "GB", or a unit of minutes or texts. */
    unit: { abbreviation: string };
  } | null;
}

/** An offer as the gateway sells it. Prices are in hundredths. */
export interface ProductOffer {
  offerId: string;
  name: string;
  cost: number;
  type?: string;
  billingType?: BillingType;
  /** Days. */
  validity?: number | null;
  /** Markers such as "ChangePlan", "National" or "Data speed". */
  categories: { name: string | null }[] | null;
  contractDurationInMonths?: number | null;
  isOfflinePlan?: boolean | null;
  isHelloAddOn?: boolean | null;
  allowances: OfferAllowance[];
}

export interface Review {
  creationDate: string;
  title: string | null;
  description: string | null;
  stars: number;
  reviewer: { displayName: string | null; firstName: string | null; lastName: string | null } | null;
}

export interface ReviewSummary {
  businessUnitId: string;
  totalReviewsStartsScore: { trustScore: number; stars: number } | null;
  totalReviewsCount: number;
  reviews: Review[];
}

export const GET_SIM_ONLY_OFFERS: TypedDocumentNode<
  { getSimOnlyOffers: ProductOffer[] },
  { channelName: string; countryCode: string }
> = gql`
  query SimOnlyOffers($channelName: String!, $countryCode: String!) {
    getSimOnlyOffers(channel: $channelName, country: $countryCode) {
      offerId
      name
      validity
      type
      billingType
      categories {
        name
      }
      contractDurationInMonths
      cost
      isOfflinePlan
      allowances {
        allowanceValue
        account {
          name
          unlimitedValue
          group {
            name
          }
          unit {
            abbreviation
          }
        }
      }
    }
  }
`;

/** The amounts that can be topped up, as texts. */
export const GET_TOPUPS_QUERY: TypedDocumentNode<
  { getTopUps: string[] },
  { channelName: string; countryCode: string }
> = gql`
  query getCurrentOffers($channelName: String!, $countryCode: String!) {
    getTopUps(channel: $channelName, country: $countryCode)
  }
`;

export const NL_TOPUP_PLAN: TypedDocumentNode<{ getPrepaidOffers: ProductOffer[] }, { country: string }> =
  gql`
  query getPrepaidOffers($country: String!) {
    getPrepaidOffers(country: $country, channel: "App") {
      offerId
      name
      cost
      type
      categories {
        name
        __typename
      }
      allowances {
        allowanceValue
        account {
          name
          unit {
            abbreviation
            __typename
          }
          __typename
        }
        __typename
      }
      __typename
    }
  }
`;

export const NL_GET_PAY_AS_GO_OFFERS: TypedDocumentNode<
  { getPayAsYouGoOffers: ProductOffer[] },
  { country: string }
> = gql`
  query getPayAsYouGoOffers($country: String!) {
    getPayAsYouGoOffers(country: $country, channel: "App") {
      offerId
      name
      cost
      type
      billingType
      categories {
        name
        __typename
      }
      allowances {
        allowanceValue
        account {
          name
          unit {
            abbreviation
            __typename
          }
          __typename
        }
        __typename
      }
      __typename
    }
  }
`;

export const GET_ADD_ONS: TypedDocumentNode<
  { getAddOns: ProductOffer[] },
  { country: string; billingType?: BillingType }
> = gql`
  query getAddOns($country: String!, $billingType: BillingType) {
    getAddOns(country: $country, billingType: $billingType, channel: "App") {
      offerId
      name
      validity
      cost
      isHelloAddOn
      categories {
        name
      }
      allowances {
        allowanceValue
        account {
          name
          group {
            name
          }
          unit {
            abbreviation
          }
        }
      }
    }
  }
`;

export const CHECK_USER_ELIGIBILITY: TypedDocumentNode<
  { checkUserEligibility: { eligible: boolean; failureReason: string | null } },
  { msisdn?: string; productId?: string }
> = gql`
  query checkUserEligibility($msisdn: String, $productId: String) {
    checkUserEligibility(msisdn: $msisdn, productId: $productId, country: "GB", channel: "App") {
      eligible
      failureReason
    }
  }
`;

export const CHECK_POSTPAID_ELIGIBILITY_MSISDN: TypedDocumentNode<
  { checkPostPaidEligibility: { eligible: boolean } },
  { msisdn?: string }
> = gql`
  query checkPostPaidEligibility($msisdn: String) {
    checkPostPaidEligibility(msisdn: $msisdn) {
      eligible
    }
  }
`;

export const getTrustedReviews: TypedDocumentNode<
  { getTrustPilotReviews: ReviewSummary },
  { page?: number; betterThan?: number; language?: string }
> = gql`
  query getTrustPilotReviews($page: Int, $betterThan: Int, $language: String) {
    getTrustPilotReviews(page: $page, betterThan: $betterThan, language: $language) {
      businessUnitId
      totalReviewsStartsScore {
        trustScore
        stars
        __typename
      }
      totalReviewsCount
      reviews {
        creationDate
        title
        description
        stars
        reviewer {
          displayName
          firstName
          lastName
          __typename
        }
        __typename
      }
      __typename
    }
  }
`;
