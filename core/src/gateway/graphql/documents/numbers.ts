import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

export interface NumberDetails {
  /** In international form, without "+". */
  msisdn: string;
  isDefault: boolean;
  hasPlan: boolean;
  isFmvno: boolean;
  isEsim: boolean;
  nickname: string | null;
  isBlocked: boolean;
  /** In major units. */
  balance: { currentAmount: number; description: string | null; expirationDate: string | null }[] | null;
  activation: { isActive: boolean; activationDate: string | null } | null;
}

/** Every number of the account. */
export interface MultiMsisdnDetails {
  msisdnDetails: NumberDetails[];
  allowNewSim: boolean;
  allowNewAttachment: boolean;
  hasPendingContracts: boolean;
}

export interface MsisdnActivation {
  isActive: boolean;
  activationDate: string | null;
  expiryDate: string | null;
}

export interface LegalRegistrationInput {
  addresses: object[];
  customer: {
    dateOfBirth?: string;
    firstName?: string;
    lastName?: string;
    email?: string;
    idNumber?: string;
    idType?: string;
    title?: string;
  };
  preferences: {
    contactViaAfflicateMail: boolean;
    contactViaAfflicateSms: boolean;
    contactViaEmail: boolean;
    contactViaPhone: boolean;
    contactViaSms: boolean;
  };
}

export const GET_MULTI_MSISDN_DETAILS: TypedDocumentNode<
  { getMultiMsisdnDetails: MultiMsisdnDetails },
  Record<string, never>
> = gql`
  query getMultiMsisdnDetails {
    getMultiMsisdnDetails {
      msisdnDetails {
        isDefault
        msisdn
        hasPlan
        isFmvno
        isEsim
        nickname
        isBlocked
        balance {
          currentAmount
          description
          expirationDate
        }
        activation {
          isActive
          activationDate
        }
      }
      allowNewSim
      allowNewAttachment
      hasPendingContracts
    }
  }
`;

export const delinkMSISDN: TypedDocumentNode<
  { delinkMsisdn: { token: string | null } },
  { msisdn: string; country: string }
> = gql`
  mutation ($msisdn: String!, $country: String!) {
    delinkMsisdn(msisdn: $msisdn, channel: "App", country: $country) {
      token
    }
  }
`;

export const SET_MSISDN_AS_DEFAULT: TypedDocumentNode<
  { setMsisdnAsDefault: { msisdns: string[] } },
  { msisdn: string; isDefault: boolean }
> = gql`
  mutation setMsisdnAsDefault($msisdn: String!, $isDefault: Boolean!) {
    setMsisdnAsDefault(msisdn: $msisdn, isDefault: $isDefault) {
      msisdns
    }
  }
`;

export const UPDATE_NICKNAME: TypedDocumentNode<
  { updateNickname: { status: string } },
  { msisdn: string; nickname: string }
> = gql`
  mutation updateNickname($msisdn: String!, $nickname: String!) {
    updateNickname(msisdn: $msisdn, nickname: $nickname) {
      status
    }
  }
`;

export const GET_MSISDN_ACTIVATION_DATE: TypedDocumentNode<
  { getMsisdnActivationDate: MsisdnActivation },
  { msisdn: string; country: string; channel: string; service: string }
> = gql`
  query getMsisdnActivationDate($msisdn: String!, $country: String!, $channel: String!, $service: String!) {
    getMsisdnActivationDate(msisdn: $msisdn, country: $country, channel: $channel, service: $service) {
      isActive
      activationDate
      expiryDate
    }
  }
`;

export const IS_SIM_ALLOWED_TO_REGISTER: TypedDocumentNode<
  { isSimAllowedToRegister: { allowed: boolean; reason: string | null } },
  { msisdn: string; iccId: string; country: string }
> = gql`
  mutation ($msisdn: String!, $iccId: String!, $country: String!) {
    isSimAllowedToRegister(msisdn: $msisdn, iccId: $iccId, country: $country, channel: "App") {
      allowed
      reason
    }
  }
`;

export const LEGAL_REGISTRATION: TypedDocumentNode<
  { activateProfileV1: boolean },
  { msisdn: string; legalRegistrationInput: LegalRegistrationInput }
> = gql`
  mutation ($msisdn: String!, $legalRegistrationInput: LegalRegistrationInput!) {
    activateProfileV1(msisdn: $msisdn, channel: "App", country: "FR", data: $legalRegistrationInput)
  }
`;
