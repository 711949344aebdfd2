import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

export interface CustomerAddress {
  street: string | null;
  city: string | null;
  postCode: string | null;
  houseNumber: string | null;
  additionalInformation: string | null;
}

/** What the customer allows the company to do with contact data. Null in all three channels is the German general consent. */
export interface MarketingConsent {
  phone: boolean | null;
  sms: boolean | null;
  email: boolean | null;
  contactViaAfflicateMail: boolean | null;
  contactViaAfflicateSms: boolean | null;
  marketingProfileUsage: boolean | null;
}

export interface PersonalDetails {
  name: { firstName: string | null; lastName: string | null } | null;
  addresses: CustomerAddress[] | null;
  companyDetails: { companyName: string | null; kvkNumber: string | null; vatNumber: string | null } | null;
  contact: string | null;
  dateOfBirth: string | null;
  title: string | null;
  isOffline: boolean | null;
  marketingConsent: MarketingConsent | null;
  marketingConsentPerMsisdn:
    | { msisdn: string; consent: MarketingConsent & { regulatoryOption: boolean | null } }[]
    | null;
}

/** The outcome of a change of the customer's data. */
export interface ProfileChange {
  status: string;
  exceptionCode: string | null;
  exceptionDetails: string | null;
}

export interface CustomerNameInput {
  firstName: string;
  lastName: string;
  dateOfBirth?: string;
}

export interface CustomerAddressInput {
  alternativeContactNumber?: string;
  streetName?: string;
  postCode?: string;
  houseNumber?: string;
  city?: string;
  additionalInformation?: string;
}

export interface MarketingPrefrencesInput {
  contactViaAfflicateMail?: boolean | null;
  contactViaAfflicateSms?: boolean | null;
  marketingProfileUsage?: boolean | null;
  contactViaSms?: boolean | null;
  contactViaPhone?: boolean | null;
  contactViaEmail?: boolean | null;
}

export const GET_FULL_USER_DETAILS: TypedDocumentNode<
  { getPersonalDetails: PersonalDetails },
  { country: string }
> = gql`
  query getPersonalDetails($country: String!) {
    getPersonalDetails(country: $country, msisdn: true) {
      name {
        firstName
        lastName
      }
      addresses {
        street
        city
        postCode
        houseNumber
        additionalInformation
      }
      companyDetails {
        companyName
        kvkNumber
        vatNumber
      }
      contact
      dateOfBirth
      title
      isOffline
      marketingConsent {
        phone
        sms
        email
        contactViaAfflicateMail
        contactViaAfflicateSms
        marketingProfileUsage
      }
      marketingConsentPerMsisdn {
        msisdn
        consent {
          phone
          sms
          email
          contactViaAfflicateMail
          contactViaAfflicateSms
          marketingProfileUsage
          regulatoryOption
        }
      }
    }
  }
`;

export const UPDATE_NAME: TypedDocumentNode<
  { updateCustomerName: { status: string } },
  { customerName: CustomerNameInput }
> = gql`
  mutation updateCustomerName($customerName: CustomerNameInput!) {
    updateCustomerName(customerName: $customerName) {
      status
    }
  }
`;

export const UPDATE_ADDRESS: TypedDocumentNode<
  { updateCustomerAddress: ProfileChange },
  { addresses: CustomerAddressInput; country: string; channel: string }
> = gql`
  mutation ($addresses: CustomerAddressInput!, $country: String!, $channel: String!) {
    updateCustomerAddress(channel: $channel, country: $country, addresses: $addresses) {
      status
      exceptionCode
      exceptionDetails
    }
  }
`;

export const UPDATE_MARKETING_PREFERENCES: TypedDocumentNode<
  { updateMarketingPrefrences: ProfileChange },
  { country: string; channel: string; marketingPrefrences: MarketingPrefrencesInput; msisdn?: string }
> = gql`
  mutation (
    $country: String!
    $channel: String!
    $marketingPrefrences: MarketingPrefrencesInput!
    $msisdn: String
  ) {
    updateMarketingPrefrences(
      country: $country
      channel: $channel
      marketingPrefrences: $marketingPrefrences
      msisdn: $msisdn
    ) {
      status
      exceptionCode
      exceptionDetails
    }
  }
`;

export const CHANGE_EMAIL: TypedDocumentNode<
  { changeEmail: { status: string; message: string } },
  { country: string; channel: string; newEmail: string }
> = gql`
  mutation ($country: String!, $channel: String!, $newEmail: String!) {
    changeEmail(country: $country, channel: $channel, newEmail: $newEmail) {
      status
      message
    }
  }
`;

export const IS_USER_CHANGE_EMAIL_ELIGIBLE: TypedDocumentNode<
  { isUserEmailChangeEligible: boolean },
  Record<string, never>
> = gql`
  query IsUserEmailChangeEligible {
    isUserEmailChangeEligible
  }
`;

export const CREATE_EMAIL_CHANGE_REQUEST: TypedDocumentNode<
  { createEmailChangeRequest: string },
  { emailChangeRequestInput: { newEmail: string } }
> = gql`
  mutation CreateEmailRequest($emailChangeRequestInput: CreateEmailChangeRequestInput!) {
    createEmailChangeRequest(emailChangeRequestInput: $emailChangeRequestInput)
  }
`;
