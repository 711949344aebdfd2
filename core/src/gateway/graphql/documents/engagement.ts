import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

/** Messages, referral, rewards, usage history and feedback. */

export interface InboxMessage {
  id: number;
  messageId: string | null;
  msisdn: string | null;
  title: string;
  message: string;
  createdDate: string;
  isRead: boolean;
  expiryDate: string | null;
  action: { type: string | null; product: string | null; link: string | null } | null;
}

export interface ReferralDetails {
  optedIn: boolean;
  share: { email: string; facebook: string; twitter: string; whatsapp: string; link: string } | null;
}

/** One use of the phone. */
export interface UsageEntry {
  /** The other party's number, without "+". */
  target: string | null;
  date: string;
  type: 'VOICE' | 'SMS' | 'DATA' | null;
  /** In major units. */
  cost: number;
  /** Direction of a call. */
  flow: string | null;
  seconds: number | null;
  usedData: string | null;
  roaming: boolean | null;
  roamingCountry: { name: string } | null;
}

export interface UsageHistory {
  totalPages: number;
  totalRecords: number;
  data: UsageEntry[];
}

export interface AnalyticsFAQUserFeedbackDto {
  page: string;
  isHelpful: boolean;
  channel: string;
  question?: string;
  description?: string;
}

export const GET_NOTIFICATION_MESSAGES_DETAILS: TypedDocumentNode<
  { getNotificationMessages: InboxMessage[] },
  { lastCreatedDate?: string }
> = gql`
  query GetNotificationMessages($lastCreatedDate: String) {
    getNotificationMessages(lastCreatedDate: $lastCreatedDate) {
      id
      messageId
      msisdn
      title
      message
      createdDate
      isRead
      expiryDate
      action {
        type
        product
        link
      }
    }
  }
`;

export const UPDATE_NOTIFICATION_MESSAGE_STATUS: TypedDocumentNode<
  { updateNotificationMessageReadStatus: { unreadNotifications: number } },
  { id: number; isRead: boolean; numberOfDaysToKeepTheNotificationMessage?: number }
> = gql`
  mutation UpdateNotificationMessageReadStatus(
    $id: Int!
    $isRead: Boolean!
    $numberOfDaysToKeepTheNotificationMessage: Int
  ) {
    updateNotificationMessageReadStatus(
      id: $id
      isRead: $isRead
      numberOfDaysToKeepTheNotificationMessage: $numberOfDaysToKeepTheNotificationMessage
    ) {
      unreadNotifications
    }
  }
`;

export const UPDATE_USER_NOTIFICATION_TOKEN: TypedDocumentNode<
  { updateUserNotificationToken: { message: string } },
  { token: string; country: string; roamingCountry?: string }
> = gql`
  mutation ($token: String!, $country: String!, $roamingCountry: String) {
    updateUserNotificationToken(token: $token, country: $country, roamingCountry: $roamingCountry) {
      message
    }
  }
`;

/** True for a customer who takes part in refer-a-friend, null for others. */
export const GET_CUSTOMER_RAF: TypedDocumentNode<{ getCustomerRAF: boolean | null }, { crmId: string }> = gql`
  query getCustomerRAF($crmId: String!) {
    getCustomerRAF(crmId: $crmId)
  }
`;

export const GET_CUSTOMER_RAF_DETAILS: TypedDocumentNode<
  { getCustomerRAFDetails: ReferralDetails },
  { eventSource?: string }
> = gql`
  query getCustomerRAFDetails($eventSource: String) {
    getCustomerRAFDetails(eventSource: $eventSource) {
      optedIn
      share {
        email
        facebook
        twitter
        whatsapp
        link
        __typename
      }
      __typename
    }
  }
`;

export const UPDATE_CUSTOMER_RAF: TypedDocumentNode<
  { updateCustomerRAF: boolean },
  { crmId?: string; isFriendReferralUsed?: boolean }
> = gql`
  mutation updateCustomerRAF($crmId: String, $isFriendReferralUsed: Boolean) {
    updateCustomerRAF(crmId: $crmId, isFriendReferralUsed: $isFriendReferralUsed)
  }
`;

export const REDIRECT_TO_REWARDS: TypedDocumentNode<
  { redirectToRewards: { loginUrl: string | null; accessDenied: boolean } },
  { paymentCheckEnabled?: boolean }
> = gql`
  mutation redirectToRewards($paymentCheckEnabled: Boolean) {
    redirectToRewards(paymentCheckEnabled: $paymentCheckEnabled) {
      loginUrl
      accessDenied
    }
  }
`;

export const GET_USAGE_HISTORY: TypedDocumentNode<
  { getActivityHistory: UsageHistory },
  {
    msisdn: string;
    startDate?: string;
    endDate?: string;
    types?: string;
    page?: number;
    recordsPerPage?: number;
  }
> = gql`
  query GetActivityHistory(
    $msisdn: String!
    $startDate: String
    $endDate: String
    $types: String
    $page: Int
    $recordsPerPage: Int
  ) {
    getActivityHistory(
      msisdn: $msisdn
      startDate: $startDate
      endDate: $endDate
      types: $types
      page: $page
      recordsPerPage: $recordsPerPage
    ) {
      totalPages
      totalRecords
      data {
        target
        date
        type
        cost
        flow
        seconds
        usedData
        roaming
        roamingCountry {
          name
        }
      }
    }
  }
`;

export const FAQ_USER_FEEDBACK: TypedDocumentNode<
  { analyticsFAQUserFeedback: { recorded: boolean } },
  { feedbackDto: AnalyticsFAQUserFeedbackDto }
> = gql`
  query analyticsFAQUserFeedback($feedbackDto: AnalyticsFAQUserFeedbackDto!) {
    analyticsFAQUserFeedback(feedbackDto: $feedbackDto) {
      recorded
    }
  }
`;
