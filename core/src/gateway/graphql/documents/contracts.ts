import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';
import type { BillingType, OfferAllowance } from './offers';

interface RewardAmount {
  value: number;
  unit: string;
  type: string | null;
}

interface RewardOffer {
  offerId: string;
  name?: string | null;
  allowances: { nationalData: RewardAmount | null; nationalMins: RewardAmount | null } | null;
}

/** What a promotion gives beside the plan. */
export interface BundleReward {
  type: string;
  value: number | null;
  unit: string | null;
  /** Months. */
  cycle: number | null;
  offer: RewardOffer | null;
}

/** An offer to a customer whose contract is about to end. Prices are in hundredths. */
export interface RetentionOffer {
  offerId: string;
  name: string;
  validity: number | null;
  cost: number;
  type: string;
  billingType: BillingType;
  contractDurationInMonths: number;
  sixMonthDiscount: number | null;
  promotionDiscount: number | null;
  discountedAmount: number | null;
  promotionId: string | null;
  rewardType: number | null;
  /** Months. */
  promoDuration: number | null;
  rewardsList: BundleReward[] | null;
  categories: { name: string }[] | null;
  allowances: OfferAllowance[];
}

interface RetentionPromotion {
  startsOn: string;
  endsOn: string;
  createdAt: string | null;
  canceled: boolean | null;
  retentionPromoId: string | null;
  discountPercentage: number | null;
  rewardType: number | null;
  oneTimeOfferCreditBonus: number | null;
  recurringOfferReward: { cycle: number | null; offer: RewardOffer | null } | null;
}

export interface BestOffer {
  offerId: string;
  contractDurationInMonths: number;
  promotionId: string | null;
  /** Per cent. */
  promotionDiscount: number | null;
  /** Months. */
  promoDuration: number | null;
}

export interface RetentionDetails {
  status: 'eligible' | 'notEligible' | 'active';
  contractId: number | null;
  message: string | null;
  /** The running contract; `boltons` are the offer ids of its add-ons. */
  current: { offerId: string; durationInMonths: number; boltons: string[] | null } | null;
  offers: RetentionOffer[] | null;
  retentionPromo: RetentionPromotion | null;
  retentionOffer:
    | (Pick<
        RetentionOffer,
        'offerId' | 'name' | 'validity' | 'cost' | 'contractDurationInMonths' | 'sixMonthDiscount'
      > & { allowances: OfferAllowance[] })
    | null;
  uniquePromo: { id: string; duration: number | null; discount: number | null } | null;
  bestOffers: BestOffer[] | null;
}

export interface RetentionActivation {
  contractId: number | null;
  startsOn: string;
  endsOn: string;
  createdAt: string;
  canceled: boolean | null;
  retentionPromoId: string | null;
}

export const GET_RETENTION_DETAILS: TypedDocumentNode<
  { getRetentionDetails: RetentionDetails },
  { msisdn?: string }
> = gql`
  query getRetentionDetails($msisdn: String) {
    getRetentionDetails(msisdn: $msisdn) {
      status
      contractId
      message
      current {
        offerId
        durationInMonths
        boltons
      }
      offers {
        offerId
        name
        validity
        cost
        type
        billingType
        contractDurationInMonths
        sixMonthDiscount
        promotionDiscount
        discountedAmount
        promotionId
        rewardType
        promoDuration
        rewardsList {
          type
          value
          unit
          cycle
          offer {
            offerId
            name
            allowances {
              nationalData {
                value
                unit
                type
              }
              nationalMins {
                value
                unit
                type
              }
            }
          }
        }
        categories {
          name
        }
        allowances {
          allowanceValue
          isUnlimited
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
      retentionPromo {
        startsOn
        endsOn
        createdAt
        canceled
        retentionPromoId
        discountPercentage
        rewardType
        oneTimeOfferCreditBonus
        recurringOfferReward {
          cycle
          offer {
            offerId
            allowances {
              nationalData {
                value
                unit
                type
              }
              nationalMins {
                value
                unit
                type
              }
            }
          }
        }
      }
      retentionOffer {
        offerId
        name
        validity
        cost
        contractDurationInMonths
        sixMonthDiscount
        allowances {
          allowanceValue
          account {
            name
            unit {
              abbreviation
            }
          }
        }
      }
      uniquePromo {
        id
        duration
        discount
      }
      bestOffers {
        offerId
        contractDurationInMonths
        promotionId
        promotionDiscount
        promoDuration
      }
    }
  }
`;

export const ACTIVATE_RETENTION: TypedDocumentNode<
  { activateRetention: RetentionActivation },
  { contractId?: number | null; offerId: string; addons?: string[] }
> = gql`
  mutation activateRetention($contractId: Int, $offerId: String!, $addons: [String!]) {
    activateRetention(contractId: $contractId, offerId: $offerId, addons: $addons) {
      contractId
      startsOn
      endsOn
      createdAt
      canceled
      retentionPromoId
    }
  }
`;

export const GET_CONTRACT_ENDING_DATE: TypedDocumentNode<
  { getContractEndingDate: { endingDate: string | null } },
  { msisdn: string }
> = gql`
  query getContractEndingDate($msisdn: String!) {
    getContractEndingDate(msisdn: $msisdn) {
      endingDate
    }
  }
`;

/** Answers the document to show. */
export const GENERATE_CONTRACT_SUMMARY_PDF: TypedDocumentNode<
  { generateContractSummaryPDF: string },
  { bundleId?: number; addons?: number[] }
> = gql`
  query generateContractSummaryPDF($bundleId: Int, $addons: [Int]) {
    generateContractSummaryPDF(bundleId: $bundleId, addons: $addons)
  }
`;

export const UPDATE_BANNER_CLICK: TypedDocumentNode<
  { promotionsDataUpdate: boolean },
  { msisdn?: string; rewardType?: string }
> = gql`
  mutation promotionsDataUpdate($msisdn: String, $rewardType: String) {
    promotionsDataUpdate(msisdn: $msisdn, rewardType: $rewardType)
  }
`;
