import { LogsManager } from '@/analytics/LogsManager';
import { BIOMETRIC_ATTESTATION_MAX_RETRY } from '@/common/constants/attestation';
import { ERROR_CODES } from '@/common/constants/errorCodes';
import { getDeviceUniqueId } from '@/common/device/deviceId';
import { BiometricErrorMessagesForLog as failures } from '@/common/enums/errors';
import type { Failure } from '@/common/errors/failureText';
import type {
  BiometricChallenge,
  BiometricEnrollment,
  SignedInAccount,
} from '@/gateway/graphql/documents/session';
import { device } from '@/platform/device/device';
import type { BiometricType } from './BiometricService';
import { deviceRequests } from './deviceRequests';
import { dropCustomer, enrolledCustomer, guardCustomer, isEnrolledHere } from './enrollment';
import { retryWithBackoff } from './retryWithBackoff';
import { SecureEnclaveService } from './SecureEnclaveService';

/*
 * Signing in with a face or a finger, and allowing this phone to. Each is a question of the back end that only this
 * phone's key can answer.
 */

export interface BiometricLoginResult {
  loginSuccess: boolean;
  data: SignedInAccount | null;
  error?: Failure;
}

export interface BiometricEnrollmentResult {
  enrollmentSuccess: boolean;
  response: BiometricEnrollment | null;
  error: Failure | null;
}

const ownFailure = (message: string): Failure => ({ code: 'DEFAULT_ERROR', message });

async function askForChallenge(crmId: string, purpose: 'login' | 'enrollment'): Promise<BiometricChallenge> {
  const deviceId = await getDeviceUniqueId();
  const { createBiometricChallenge: challenge } = await deviceRequests.GET_BIOMETRIC_CHALLENGE({
    crmId,
    deviceId,
    purpose,
  });
  if (!challenge?.success || !challenge.challengeValue) throw ownFailure(failures.CHALLENGE_ERROR);
  return challenge;
}

/** The back end may have forgotten this phone; then it is made known again, a few times. */
const askToEnrol = (crmId: string) =>
  retryWithBackoff(() => askForChallenge(crmId, 'enrollment'), {
    isRetryable: (error) => (error as Failure)?.code === ERROR_CODES.BIOMETRIC_ATTESTATION_REQUIRED,
    maxRetries: BIOMETRIC_ATTESTATION_MAX_RETRY,
    beforeRetry: () => SecureEnclaveService.attestDevice(crmId, true),
  });

async function answerOf(crmId: string, { challengeId, challengeValue }: BiometricChallenge) {
  const integrityToken = await SecureEnclaveService.generateAssertion(crmId, challengeValue);
  if (!integrityToken) throw ownFailure(failures.ASSERTION_GENERATE_FAILED);
  return {
    deviceId: await getDeviceUniqueId(),
    integrityToken,
    challengeId,
    crmId,
    challenge: challengeValue,
    packageName: device.bundleId,
  };
}

async function signIn(givenId: string | null | undefined): Promise<SignedInAccount> {
  // Reading the id shows the prompt, so a phone without the mark must not come to it.
  const crmId = (await isEnrolledHere()) && (givenId || (await enrolledCustomer()));
  if (!crmId) throw ownFailure(failures.USED_ID_NOT_FOUND);
  const answer = await answerOf(crmId, await askForChallenge(crmId, 'login'));
  const { biometricLogin: account } = await deviceRequests.LOGIN_USER_WITH_BIOMETRICS(answer);
  if (!account?.crmId) throw account ?? ownFailure(failures.USED_ID_NOT_FOUND);
  return account;
}

/** Signs the enrolled customer in. Without their id the phone asks for it first. Never fails. */
export async function loginWithBiometric(
  crmId?: string | null,
  biometricType: BiometricType = '',
): Promise<BiometricLoginResult> {
  const logs = LogsManager.getInstance();
  try {
    const data = await signIn(crmId);
    logs.logLogin(true, true, undefined, biometricType, data);
    return { loginSuccess: true, data };
  } catch (error) {
    const { code, message } = (error ?? {}) as Failure;
    logs.logLogin(false, true, code || 'CATCH_ERROR', biometricType, { crmId }, message);
    return { loginSuccess: false, data: null, error: error as Failure };
  }
}

/**
 * Allows the customer who is signed in to use biometrics from this phone, and keeps their id; `keepEnrollment` does
 * the rest. The back end must not enrol whom this phone can't sign in, so the id comes first. On a phone that has kept
 * one it comes last: until then the earlier enrolment stands. Never fails.
 */
export async function enrollWithBiometric(crmId: string): Promise<BiometricEnrollmentResult> {
  const logs = LogsManager.getInstance();
  const isFirst = !(await isEnrolledHere());
  const guard = async () => {
    if (!(await guardCustomer(crmId))) throw ownFailure(failures.USED_ID_NOT_FOUND);
  };
  try {
    if (isFirst) await guard();
    await SecureEnclaveService.attestDevice(crmId);
    const answer = await answerOf(crmId, await askToEnrol(crmId));
    const { completeBiometricEnrollment: response } = await deviceRequests.ENROLL_USER_WITH_BIOMETRIC(answer);
    if (!response?.success) throw response;
    if (!isFirst) await guard();
    logs.logBiometricEnrollment(true);
    return { enrollmentSuccess: true, response, error: null };
  } catch (error) {
    if (isFirst) await dropCustomer();
    logs.logBiometricEnrollment(false, error, 'CATCH_ERROR');
    return { enrollmentSuccess: false, response: null, error: (error ?? {}) as Failure };
  }
}

/** Takes the right back at the back end, on every phone of the customer. Changes nothing here. */
export const optOutOfBiometric = (): Promise<boolean> =>
  deviceRequests.OPT_OUT_OF_BIOMETRICS().then(
    (answer) => Boolean(answer?.optOutOfLocalAuthentication),
    () => false,
  );
