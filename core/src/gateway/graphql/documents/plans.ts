import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';
import type { OfferAllowance } from './offers';

/** Changing, queueing and renewing what a number already has. */

export interface PlanChange {
  id: number;
  msisdn: string;
  contractId: number | null;
  oldOcsOfferingId: number;
  newOcsOfferingId: number;
  /** Null while the change still waits. */
  effectiveDate: string | null;
  createdAt: string;
  statusId: number;
}

/** A plan change that waits for its day. */
export interface PendingPlanChange extends PlanChange {
  oldPlan: { name: string } | null;
  newPlan: { name: string; allowances: OfferAllowance[] } | null;
}

export interface BoltonChange {
  isSuccess: boolean;
  httpCode: number | null;
  endDate: string | null;
  newStatusId: number | null;
}

export const CHANGE_PLAN: TypedDocumentNode<
  { changePlan: PlanChange & { eligible: boolean | null } },
  { msisdn: string; existingPlan: number; newPlan: number }
> = gql`
  mutation ($msisdn: String!, $existingPlan: Int!, $newPlan: Int!) {
    changePlan(msisdn: $msisdn, existingPlan: $existingPlan, newPlan: $newPlan, channel: "App") {
      eligible
      id
      msisdn
      contractId
      oldOcsOfferingId
      newOcsOfferingId
      effectiveDate
      createdAt
      statusId
    }
  }
`;

export const GET_CHANGE_PLAN_REQUEST: TypedDocumentNode<
  { getPlanChangeRequest: PendingPlanChange[] },
  { msisdn: string }
> = gql`
  query ($msisdn: String!) {
    getPlanChangeRequest(msisdn: $msisdn) {
      id
      msisdn
      contractId
      oldOcsOfferingId
      newOcsOfferingId
      effectiveDate
      createdAt
      statusId
      oldPlan {
        name
      }
      newPlan {
        name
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
    }
  }
`;

export const CANCEL_CHANGE_REQUEST: TypedDocumentNode<
  { cancelPlanChangeRequest: boolean },
  { requestId: number }
> = gql`
  mutation ($requestId: Int!) {
    cancelPlanChangeRequest(requestId: $requestId)
  }
`;

export const QUEUE_PLAN: TypedDocumentNode<
  { queuePlan: { orderId: string } },
  { planId: string; msisdn: string }
> = gql`
  mutation QueuePlan($planId: String!, $msisdn: String!) {
    queuePlan(planId: $planId, msisdn: $msisdn) {
      orderId
    }
  }
`;

export const setPlanAutoRenew: TypedDocumentNode<
  { setPlanAutoRenew: boolean },
  { planId: string; isAutoRenew?: boolean; msisdn: string }
> = gql`
  mutation setPlanAutoRenew($planId: String!, $isAutoRenew: Boolean, $msisdn: String!) {
    setPlanAutoRenew(
      planId: $planId
      msisdn: $msisdn
      isAutoRenew: $isAutoRenew
      country: "GB"
      channel: "App"
    )
  }
`;

export const CHECK_AUTORENEW_CARDEXPIRED: TypedDocumentNode<
  { checkAutoRenewAndCardExpired: { isExpired: boolean } },
  { msisdn: string }
> = gql`
  query checkAutoRenewAndCardExpired($msisdn: String!) {
    checkAutoRenewAndCardExpired(msisdn: $msisdn) {
      isExpired
    }
  }
`;

export const updateDashboardRecurringTopUp: TypedDocumentNode<
  { updateAutoTopUp: boolean },
  { isActive: boolean; topupAmount?: number; cap?: number; msisdn: string }
> = gql`
  mutation ($isActive: Boolean!, $topupAmount: Int, $cap: Int, $msisdn: String!) {
    updateAutoTopUp(isActive: $isActive, topupAmount: $topupAmount, cap: $cap, msisdn: $msisdn)
  }
`;

export const CHANGE_EXTRA_BOLTONS_STATUS: TypedDocumentNode<
  { changeExtraBoltonsStatus: BoltonChange },
  { contractId?: number | null; msisdn: string; statusId: number; boltonOfferId: number }
> = gql`
  mutation changeExtraBoltonsStatus(
    $contractId: Int
    $msisdn: String!
    $statusId: Int!
    $boltonOfferId: Int!
  ) {
    changeExtraBoltonsStatus(
      contractId: $contractId
      msisdn: $msisdn
      statusId: $statusId
      boltonOfferId: $boltonOfferId
      channel: "App"
    ) {
      isSuccess
      httpCode
      endDate
      newStatusId
    }
  }
`;
