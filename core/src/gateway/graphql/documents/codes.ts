import type { TypedDocumentNode } from '@apollo/client';
import { gql } from '@/gateway/graphql/gql';

/** One-time codes by text message and e-mail. */

export interface CodeCheck {
  verified: boolean;
  message: string | null;
}

/** Answers a text; the code is on its way when it ends with "sent successfully". */
export const sendSMSOTP: TypedDocumentNode<
  { sendSMSOTP: string },
  { msisdn: string; channel: string; country: string; flow?: string }
> = gql`
  mutation ($msisdn: String!, $channel: String!, $country: String!, $flow: String) {
    sendSMSOTP(msisdn: $msisdn, channel: $channel, country: $country, flow: $flow)
  }
`;

export const verifyOTP: TypedDocumentNode<
  { verifyOTP: CodeCheck & { isTuvoraNumber: boolean | null } },
  { otpCode: string; msisdn: string; flow?: string }
> = gql`
  mutation ($otpCode: String!, $msisdn: String!, $flow: String) {
    verifyOTP(otpCode: $otpCode, msisdn: $msisdn, flow: $flow) {
      verified
      message
      isTuvoraNumber
    }
  }
`;

export const VerifyOTPandLinkMsisdn: TypedDocumentNode<
  { verifyOTPAndLinkMsisdn: string },
  { otpCode: string; msisdn: string; channel: string; country: string }
> = gql`
  mutation ($otpCode: String!, $msisdn: String!, $channel: String!, $country: String!) {
    verifyOTPAndLinkMsisdn(otpCode: $otpCode, msisdn: $msisdn, channel: $channel, country: $country)
  }
`;

export const SEND_OTP_TO_EMAIL_REQUEST: TypedDocumentNode<
  { sendOTPToEmail: { message: string } },
  { flow?: string; captcha?: string }
> = gql`
  mutation sendOTPToEmail($flow: String, $captcha: String) {
    sendOTPToEmail(captcha: $captcha, flow: $flow) {
      message
    }
  }
`;

export const verifyEmailOTP: TypedDocumentNode<
  { verifyEmailOTP: CodeCheck },
  { otpCode: string; msisdn?: string; captcha?: string }
> = gql`
  mutation verifyEmailOTP($otpCode: String!, $msisdn: String, $captcha: String) {
    verifyEmailOTP(otpCode: $otpCode, msisdn: $msisdn, captcha: $captcha) {
      verified
      message
    }
  }
`;

export const sendEmailOTPPUK: TypedDocumentNode<
  { sendEmailOTP: { message: string; email: string | null } },
  { msisdn: string; captcha: string }
> = gql`
  mutation ($msisdn: String!, $captcha: String!) {
    sendEmailOTP(msisdn: $msisdn, captcha: $captcha) {
      message
      email
    }
  }
`;

export const verifyEmailOTPAndGetPUK: TypedDocumentNode<
  { verifyEmailOtpAndGetPuk: { pukCode: string; msisdn: string } },
  { otpCode: string; msisdn: string }
> = gql`
  mutation ($otpCode: String!, $msisdn: String!) {
    verifyEmailOtpAndGetPuk(otpCode: $otpCode, msisdn: $msisdn) {
      pukCode
      msisdn
    }
  }
`;
