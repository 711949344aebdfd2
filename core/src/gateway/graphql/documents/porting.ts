import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

/** Bringing a number from another provider, and moving numbers to the own network ("FMVNO"). */

export interface MigrationCheck {
  msisdn: string;
  isValid: boolean;
  reasonCode: string | null;
  reason: string | null;
}

export interface PortInDataInput {
  /** The number to bring. */
  requestedMsisdn: string;
  requestedDate: string;
  pacCode: string;
  temporaryMsisdn: string;
}

export const VALIDATE_PORT_IN: TypedDocumentNode<{ validatePortIn: boolean }, { msisdn: string }> = gql`
  mutation validatePortIn($msisdn: String!) {
    validatePortIn(msisdn: $msisdn)
  }
`;

export const VALIDATE_PORT_IN_PAC: TypedDocumentNode<
  { validatePortInPac: boolean },
  { msisdn: string; pacCode: string; portInDate: string }
> = gql`
  mutation validatePortInPac($msisdn: String!, $pacCode: String!, $portInDate: String!) {
    validatePortInPac(msisdn: $msisdn, pacCode: $pacCode, portInDate: $portInDate)
  }
`;

export const GET_PORT_INS: TypedDocumentNode<
  { getPortIns: { status: string }[] },
  { msisdn: string; captcha?: string }
> = gql`
  query getPortIns($msisdn: String!, $captcha: String) {
    getPortIns(msisdn: $msisdn, captcha: $captcha) {
      status
    }
  }
`;

export const PORT_IN_TEMP_MSISDN_CREATION: TypedDocumentNode<
  { portinTempMsisdnCreation: { success: boolean; isEsim: boolean } },
  { PortInDataInput?: PortInDataInput }
> = gql`
  mutation portinTempMsisdnCreation($PortInDataInput: PortInDataInput) {
    portinTempMsisdnCreation(country: "GB", channel: "App", portInData: $PortInDataInput) {
      success
      isEsim
    }
  }
`;

/** Checks every number of the account. */
export const GET_VALIDATE_MSISDN_FOR_FMVNO_MIGRATION: TypedDocumentNode<
  { validateMsisdnForFMVNOMigration: MigrationCheck[] },
  Record<string, never>
> = gql`
  query validateMsisdnForFMVNOMigration {
    validateMsisdnForFMVNOMigration {
      msisdn
      isValid
      reasonCode
      reason
    }
  }
`;

export const VALIDATE_MSISDN_FOR_FMVNO_MIGRATION: TypedDocumentNode<
  { validateMsisdnForFMVNOMigration: MigrationCheck[] },
  { msisdns?: string; captcha?: string; isESimFlow?: boolean }
> = gql`
  query validateMsisdnForFMVNOMigration($msisdns: String, $captcha: String, $isESimFlow: Boolean) {
    validateMsisdnForFMVNOMigration(msisdns: $msisdns, captcha: $captcha, isESimFlow: $isESimFlow) {
      msisdn
      isValid
      reasonCode
      reason
    }
  }
`;

export const CREATE_FMVNO_PORT_IN: TypedDocumentNode<
  { createFMVNOPortIn: { orderId: string } },
  {
    msisdn: string;
    iccId?: string;
    pukCode?: string;
    portInDate?: string;
    country: string;
    isESimJourney?: boolean;
  }
> = gql`
  mutation createFMVNOPortIn(
    $msisdn: String!
    $iccId: String
    $pukCode: String
    $portInDate: String
    $country: String!
    $isESimJourney: Boolean
  ) {
    createFMVNOPortIn(
      msisdn: $msisdn
      iccId: $iccId
      pukCode: $pukCode
      portInDate: $portInDate
      country: $country
      isESimJourney: $isESimJourney
    ) {
      orderId
    }
  }
`;
