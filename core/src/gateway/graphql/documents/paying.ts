import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

export interface PaymentDetailInput {
  cpaStatus: boolean;
  /** The id of the stored method. */
  recurringReference: string;
  cpaType: string;
  dateOfSignature: string;
  paymentMethod: {
    brand?: string;
    identifier?: string;
    expiryDate?: string;
    cardHolderName?: string;
    iban?: string;
  };
}

/** How storing a method went on: done, or with a step that the customer takes at the bank. */
export interface PaymentMethodResult {
  resultCode: string;
  action: {
    type: string | null;
    url: string | null;
    method: string | null;
    paymentData: string | null;
    paymentMethodType: string | null;
    data: { MD: string | null; PaReq: string | null; TermUrl: string | null } | null;
    sdkData: { token: string | null } | null;
  } | null;
}

export interface OrderHistoryEntry {
  orderId: string | null;
  eventCode: string | null;
  paymentStatus: string | null;
  productName: string | null;
  /** In major units. */
  amount: number;
  currency: string;
  createdOn: string;
  paymentMethod: string | null;
  paymentReference: string | null;
  success: boolean;
  isRepayAllowed: boolean | null;
  downloadableVatReport: boolean | null;
  merchantReference: string | null;
  invoiceNumber: string | null;
  repaymentAttemptSuccess: boolean | null;
}

/** Stores a method without an order. The card comes as the payment provider's form encrypted it. */
export const SET_PAYMENT_METHOD: TypedDocumentNode<
  { setPaymentMethod: PaymentMethodResult },
  {
    orderSubmittedUrl?: string;
    orderFailedUrl?: string;
    paymentMethod: object;
    billingAddress?: object;
    riskData?: object;
    clientStateDataIndicator?: boolean;
    browserInfo?: object;
  }
> = gql`
  mutation setPaymentMethod(
    $orderSubmittedUrl: String
    $orderFailedUrl: String
    $paymentMethod: Card!
    $billingAddress: BillingAddress
    $riskData: RiskData
    $clientStateDataIndicator: Boolean
    $browserInfo: BrowserInfo
  ) {
    setPaymentMethod(
      orderSubmittedUrl: $orderSubmittedUrl
      orderFailedUrl: $orderFailedUrl
      paymentMethod: $paymentMethod
      billingAddress: $billingAddress
      riskData: $riskData
      clientStateDataIndicator: $clientStateDataIndicator
      browserInfo: $browserInfo
    ) {
      resultCode
      action {
        data {
          MD
          PaReq
          TermUrl
        }
        url
        method
        paymentData
        paymentMethodType
        sdkData {
          token
        }
        type
      }
    }
  }
`;

export const SET_PAYMENT_METHOD_DEFAULT: TypedDocumentNode<
  { changeDefaultPayment: boolean },
  { paymentDetail: PaymentDetailInput }
> = gql`
  mutation ($paymentDetail: PaymentDetailInput!) {
    changeDefaultPayment(paymentDetail: $paymentDetail, channel: "App", country: "GB")
  }
`;

export const DELETE_PAYMENT_METHOD: TypedDocumentNode<
  { removePaymentDetails: boolean },
  { paymentDetailId: string; keepInSaved?: boolean }
> = gql`
  mutation ($paymentDetailId: String!, $keepInSaved: Boolean) {
    removePaymentDetails(
      keepInSaved: $keepInSaved
      paymentDetailId: $paymentDetailId
      channel: "App"
      country: "GB"
    )
  }
`;

export const USER_DUNNING: TypedDocumentNode<
  { isUserInDunningState: { isDunning: boolean; isRepayAllowed: boolean } },
  { msisdn: string }
> = gql`
  query isUserInDunningState($msisdn: String!) {
    isUserInDunningState(msisdn: $msisdn) {
      isDunning
      isRepayAllowed
      __typename
    }
  }
`;

export const GET_ORDER_HISTORY: TypedDocumentNode<
  { getOrderHistory: OrderHistoryEntry[] },
  { channel: string; country: string; msisdn?: string; startDate?: string; endDate?: string }
> = gql`
  query getOrderHistory(
    $channel: String!
    $country: String!
    $msisdn: String
    $startDate: String
    $endDate: String
  ) {
    getOrderHistory(
      channel: $channel
      country: $country
      msisdn: $msisdn
      startDate: $startDate
      endDate: $endDate
    ) {
      orderId
      eventCode
      paymentStatus
      productName
      amount
      currency
      createdOn
      paymentMethod
      paymentReference
      success
      isRepayAllowed
      downloadableVatReport
      merchantReference
      invoiceNumber
      repaymentAttemptSuccess
    }
  }
`;
