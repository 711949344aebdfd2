/*
 * Describes the account requests that the app sends for signing in, sessions, passwords and
 * one-time codes. Each entry hands `row` an action type, the options for its messages, and the
 * function that calls the gateway with a GraphQL document. Most of them pass the caller's input on
 * through `apiGet` or `apiPost`. Two do work of their own before they send: `login` adds the
 * device's id, and `logout` waits for the push token.
 */
import { getDeviceUniqueId } from '@/common/device/deviceId';
import { API, type VariablesOf } from '@/gateway/graphql/API';
import * as account from '@/gateway/graphql/documents/account';
import * as codes from '@/gateway/graphql/documents/codes';
import * as session from '@/gateway/graphql/documents/session';
import { apiGet, apiPost, needed, unread } from '../requests/gatewayCalls';
import { row } from '../requests/requestRecords';
import { pushTokenSettled } from './messages';

/**
 * What the caller gives to `login`. The device id isn't among the fields: `login` spreads this
 * object first and sets `biometricDeviceId` after it, so that a value of that name in the input
 * would be overwritten.
 */
interface LoginInput {
  email: string;
  password: string;
  captcha: string;
  /**
   * This and `deviceToken` may be left out; the spread in `login` sends on whatever is there and
   * fills in no default.
   */
  localAuthentication?: boolean;
  deviceToken?: string;
}

/** Sign-in, session, passwords and one-time codes. */
export const signIn = {
  login: row(
    'LOGIN',
    { success: 'User logged in successfully.', startsWith: { code: {} } },
    needed(async (input: LoginInput) =>
      API.get(session.authenticateUserSPS, { ...input, biometricDeviceId: await getDeviceUniqueId() }),
    ),
  ),
  optOutOfLocalAuthentication: row(
    'OPT_OUT_OF_LOCAL_AUTHENTICATION',
    { success: null },
    unread(apiGet(session.optOutOfLocalAuthentication)),
  ),
  userSession: row(
    'GET_USER_SESSION',
    { success: 'User Session fetched successfully.' },
    needed((input?: VariablesOf<typeof session.GET_USER_SESSION>) =>
      API.get(session.GET_USER_SESSION, input),
    ),
  ),
  logout: row('LOGOUT', { success: 'User logged out successfully.' }, async () => {
    // Comes before the request, since the session that the token's work may need ends with it. A
    // rejection here ends the function, and `LOGOUT_USER` isn't sent.
    await pushTokenSettled();
    return API.get(session.LOGOUT_USER);
  }),
  guestLogin: row(
    'GUEST_LOGIN',
    { success: 'Guest User logged in successfully.' },
    apiGet(session.GUEST_LOGIN),
  ),
  CaptchaDetails: row('CAPTCHA', { success: 'Captcha status fetched successfully.' }, () =>
    API.get(session.GETUSERBLOCKSTATUS),
  ),
  emailValidation: row(
    'EMAIL_VALIDATION',
    { creator: 'getEmailValidation', success: 'Email validate successfully.' },
    apiGet(account.GQL_VALIDATE_EMAIL_EXISTING_CUSTOMER_SPS),
  ),

  resetPin: row(
    'SEND_RESET_PIN',
    { creator: 'getResetPin', success: null },
    unread(apiPost(account.sendResetPin)),
  ),
  resetPassword: row(
    'RESET_PASSWORD',
    { success: 'Reset Password successfully.' },
    unread(apiPost(account.resetPassword)),
  ),
  changePassword: row(
    'CHANGE_PASSWORD',
    { success: 'Change Password successfully.' },
    apiPost(account.CHANGE_PASSWORD),
  ),

  verifyOTP: row(
    'VERIFY_CODE',
    {
      creator: 'verifyOTP',
      success: null,
      // The account that the number belongs to, when it is not this one.
      on: { FAILURE: (_, error) => ({ email: error?.email }) },
    },
    unread(apiPost(codes.VerifyOTPandLinkMsisdn)),
  ),
  verifyOTPGeneral: row(
    'VERIFY_OTP_GENERAL',
    { creator: 'verifyOTPGeneral', success: null },
    apiPost(codes.verifyOTP),
  ),
  verifyEmailOTP: row(
    'VERIFY_EMAIL_OTP',
    { creator: 'verifyEmailOTP', success: null },
    apiPost(codes.verifyEmailOTP),
  ),
  verifyPinForPuk: row('VERIFY_PIN_FOR_PUK', { success: null }, apiPost(codes.verifyEmailOTPAndGetPUK)),
  sendOtpToEmail: row(
    'SEND_OTP_TO_EMAIL',
    { success: 'send otp to email successfully.' },
    unread(apiPost(codes.SEND_OTP_TO_EMAIL_REQUEST)),
  ),
};
