import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';
import { phoneOS } from '@/platform/device/os';

/** "enrolled" once the account signs in with biometrics on some device. */
type EnrollmentStatus = 'enrolled' | 'not_enrolled';

/** The account that a sign-in opens. */
export interface SignedInAccount {
  crmId: string;
  email: string;
  /** The account's numbers, the default one first; null for an account without a number. */
  msisdn: string[] | null;
  country: string;
  enrollmentStatus: EnrollmentStatus;
  /** Bearer token of the biometric operations. */
  jwtToken: string;
}

export interface SessionStatus {
  email: string;
  crmId: string;
  msisdn: string[] | null;
  /** Segments that content is chosen by. */
  showfor: string[] | null;
  enrollmentStatus: EnrollmentStatus;
}

export interface BiometricChallenge {
  success: boolean;
  message: string | null;
  crmId: string;
  deviceId: string;
  channel: string;
  purpose: string | null;
  challengeId: string;
  challengeValue: string;
  expiresAt: string;
}

export interface BiometricEnrollment {
  success: boolean;
  message: string | null;
  crmId: string;
  deviceId: string;
  channel: string;
  metadata: string | null;
}

export const authenticateUserSPS: TypedDocumentNode<
  { authenticateUserSPS: SignedInAccount & { deviceToken: string | null } },
  {
    email?: string;
    password?: string;
    captcha: string;
    localAuthentication?: boolean;
    deviceToken?: string;
    biometricDeviceId: string;
  }
> = gql`
  query authenticateUserSPS(
    $email: String
    $password: String
    $captcha: String!
    $localAuthentication: Boolean
    $deviceToken: String
    $biometricDeviceId: String!
  ) {
    authenticateUserSPS(
      email: $email
      password: $password
      localAuthentication: $localAuthentication
      deviceToken: $deviceToken
      biometricDeviceId: $biometricDeviceId
      captcha: $captcha
      channel: "App"
    ) {
      crmId
      email
      msisdn
      deviceToken
      country
      enrollmentStatus
      jwtToken
    }
  }
`;

export const optOutOfLocalAuthentication: TypedDocumentNode<
  { optOutOfLocalAuthentication: boolean },
  Record<string, never>
> = gql`
  mutation OptOutOfLocalAuthentication {
    optOutOfLocalAuthentication
  }
`;

export const GETUSERBLOCKSTATUS: TypedDocumentNode<
  { getUserBlockStatus: { captchaRequired: boolean } },
  Record<string, never>
> = gql`
  query getUserBlockStatus {
    getUserBlockStatus {
      captchaRequired
    }
  }
`;

export const GET_USER_SESSION: TypedDocumentNode<
  { getSessionStatus: SessionStatus },
  { selectedMsisdn?: string }
> = gql`
  query getSessionStatus($selectedMsisdn: String) {
    getSessionStatus(selectedMsisdn: $selectedMsisdn) {
      email
      crmId
      msisdn
      showfor
      enrollmentStatus
    }
  }
`;

export const LOGOUT_USER: TypedDocumentNode<{ logout: boolean }, Record<string, never>> = gql`
  query {
    logout(channel: "App", country: "DE")
  }
`;

export const GUEST_LOGIN: TypedDocumentNode<
  { validateGuestLogin: string },
  { msisdn: string; country: string }
> = gql`
  query ($msisdn: String!, $country: String!) {
    validateGuestLogin(msisdn: $msisdn, country: $country)
  }
`;

export const GET_CUSTOMER_PROFILE: TypedDocumentNode<
  { getCustomerProfile: { message: string | null; country: string | null } },
  { msisdn: string }
> = gql`
  query ($msisdn: String!) {
    getCustomerProfile(msisdn: $msisdn, country: "") {
      message
      country
    }
  }
`;

/** The same for a number of a known country; without one the gateway looks in all of them. */
export const GET_CUSTOMER_PROFILE_WITH_COUNTRY: TypedDocumentNode<
  { getCustomerProfile: { message: string | null; country: string | null } },
  { msisdn: string; country: string }
> = gql`
  query ($msisdn: String!, $country: String) {
    getCustomerProfile(msisdn: $msisdn, country: $country) {
      message
      country
    }
  }
`;

export const CREATE_BIOMETRIC_CHALLENGE: TypedDocumentNode<
  { createBiometricChallenge: BiometricChallenge },
  { crmId: string; deviceId: string; purpose?: 'enrollment' | 'login' }
> = gql`
  mutation CreateBioChallenge($crmId: String!, $deviceId: String!, $purpose: String) {
    createBiometricChallenge(crmId: $crmId, deviceId: $deviceId, purpose: $purpose, channel: "App") {
      success
      message
      crmId
      deviceId
      channel
      purpose
      challengeId
      challengeValue
      expiresAt
    }
  }
`;

/** What a device proves itself with. */
interface BiometricProof {
  deviceId: string;
  integrityToken: string;
  challengeId: string;
  challenge: string;
  packageName?: string;
}

export const ENROLL_WITH_BIOMETRICS: TypedDocumentNode<
  { completeBiometricEnrollment: BiometricEnrollment },
  BiometricProof & { crmId?: string }
> = gql`
  mutation CompleteEnroll(
    $deviceId: String!
    $integrityToken: String!
    $challengeId: String!
    $challenge: String!
    $crmId: String
    $packageName: String
  ) {
    completeBiometricEnrollment(
      deviceId: $deviceId
      integrityToken: $integrityToken
      challengeId: $challengeId
      crmId: $crmId
      challenge: $challenge
      packageName: $packageName
      platform: "${phoneOS}"
      channel: "App"
    ) {
      success
      message
      crmId
      deviceId
      channel
      metadata
    }
  }
`;

export const LOGIN_WITH_BIOMETRICS: TypedDocumentNode<
  { biometricLogin: SignedInAccount },
  BiometricProof & { crmId: string }
> = gql`
  mutation BioLogin(
    $crmId: String!
    $deviceId: String!
    $integrityToken: String!
    $challengeId: String!
    $challenge: String!
    $packageName: String
  ) {
    biometricLogin(
      crmId: $crmId
      deviceId: $deviceId
      integrityToken: $integrityToken
      challengeId: $challengeId
      challenge: $challenge
      packageName: $packageName
      platform: "${phoneOS}"
      channel: "App"
    ) {
      crmId
      email
      msisdn
      country
      enrollmentStatus
      jwtToken
    }
  }
`;
