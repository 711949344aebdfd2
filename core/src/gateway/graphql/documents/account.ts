import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

/** Whether a password reset runs over the phone number or the e-mail address. */
export type NotificationType = 'MOBILE_NUMBER' | 'EMAIL_ADDRESS';

export const REGISTER_USER_SPS: TypedDocumentNode<
  { registerUserSPS: { crmId: string; jwtToken: string } },
  { email: string; password: string; captcha: string; selectedCountry: string }
> = gql`
  mutation ($email: String!, $password: String!, $captcha: String!, $selectedCountry: String!) {
    registerUserSPS(
      email: $email
      password: $password
      captcha: $captcha
      channel: "App"
      country: $selectedCountry
    ) {
      crmId
      jwtToken
    }
  }
`;

/** Answers a text: "Customer already exists" for a known address. */
export const GQL_VALIDATE_EMAIL_EXISTING_CUSTOMER_SPS: TypedDocumentNode<
  { validateEmailSPS: string },
  { email: string; captchaIntegration?: string; captcha?: string }
> = gql`
  query ($email: String!, $captchaIntegration: String, $captcha: String) {
    validateEmailSPS(
      email: $email
      captchaIntegration: $captchaIntegration
      captcha: $captcha
      channel: "App"
    )
  }
`;

/** Answers a text that contains "OTP is validated" when the code is right. */
export const GQL_VALIDATE_OTP_SENT_ON_EMAIL: TypedDocumentNode<{ validateOTP: string }, { otpCode: string }> =
  gql`
    mutation ($otpCode: String!) {
      validateOTP(otpCode: $otpCode)
    }
  `;

/** Answers a text that contains "OTP is resend successfully". */
export const GQL_RESEND_OTP_TO_EMAIL: TypedDocumentNode<{ resendOTP: string }, { email: string }> = gql`
  mutation ($email: String!) {
    resendOTP(email: $email)
  }
`;

export const sendResetPin: TypedDocumentNode<
  { sendSMSResetPin: string },
  { msisdn: string; email?: string; notificationType: NotificationType; countrycode: string; captcha: string }
> = gql`
  mutation (
    $msisdn: String!
    $email: String
    $notificationType: NotificationType!
    $countrycode: String!
    $captcha: String!
  ) {
    sendSMSResetPin(
      msisdn: $msisdn
      email: $email
      notificationType: $notificationType
      captcha: $captcha
      channel: "App"
      country: $countrycode
    )
  }
`;

export const resetPassword: TypedDocumentNode<
  { resetPassword: boolean },
  {
    email: string;
    resetPin: string;
    newPassword: string;
    notificationType: NotificationType;
    msisdn: string;
    channel: string;
    captcha: string;
  }
> = gql`
  mutation (
    $email: String!
    $resetPin: String!
    $newPassword: String!
    $notificationType: NotificationType!
    $msisdn: String!
    $channel: String!
    $captcha: String!
  ) {
    resetPassword(
      email: $email
      resetPin: $resetPin
      newPassword: $newPassword
      notificationType: $notificationType
      msisdn: $msisdn
      channel: $channel
      captcha: $captcha
    )
  }
`;

export const CHANGE_PASSWORD: TypedDocumentNode<
  { changePassword: boolean },
  { channel: string; oldPassword: string; newPassword: string }
> = gql`
  mutation changePassword($channel: String!, $oldPassword: String!, $newPassword: String!) {
    changePassword(channel: $channel, oldPassword: $oldPassword, newPassword: $newPassword)
  }
`;
