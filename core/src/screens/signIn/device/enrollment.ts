import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { KeychainManager } from '@/common/storage/KeychainManager';

/*
 * What this phone keeps of the one customer who may sign in here with biometrics: a mark, and their id, which the
 * system gives out to its owner alone. Both outlive a sign-out.
 */

const {
  BIO_AUTO_MODE,
  BIOMETRIC_ENROLLED_FLAG,
  ENCRYPTED_DEVICE_TOKEN,
  FALLBACK_DEVICE_TOKEN,
  LOCAL_AUTHENTICATION,
  NEW_BIOMETRIC_REGISTRATION,
  NEW_BIOMETRIC_REGISTRATION_PROFILE,
  USER_CRM_ID,
} = STORAGE_KEYS;

const keychain = KeychainManager.getInstance();

export const isEnrolledHere = async () => Boolean(await keychain.getItem(BIOMETRIC_ENROLLED_FLAG));

/** The id of the enrolled customer, once they have passed the system's check; else null. */
export const enrolledCustomer = () => keychain.getSecureItem(USER_CRM_ID);

/** What an earlier version of the app signed in with. */
const oldKeys = [ENCRYPTED_DEVICE_TOKEN, LOCAL_AUTHENTICATION, FALLBACK_DEVICE_TOKEN, BIO_AUTO_MODE];

export async function triggerOldKeysCleanup(): Promise<void> {
  if (await isEnrolledHere()) await Promise.allSettled(oldKeys.map((key) => keychain.removeItem(key)));
}

/**
 * Keeps that the back end has enrolled the customer; `note` names the message that the dashboard then shows once.
 * False when the system refused to guard the id: then nobody is enrolled here.
 */
export async function keepEnrollment(
  crmId: string,
  note: typeof NEW_BIOMETRIC_REGISTRATION | typeof NEW_BIOMETRIC_REGISTRATION_PROFILE,
): Promise<boolean> {
  if (!(await keychain.setSecureItem(USER_CRM_ID, crmId))) return false;
  await keychain.setItem(BIOMETRIC_ENROLLED_FLAG, 'true');
  await keychain.setItem(note, 'true');
  await triggerOldKeysCleanup();
  return true;
}

export async function deactivateUserBiometric(): Promise<void> {
  if (!(await isEnrolledHere())) return;
  await Promise.allSettled([
    keychain.removeSecureItem(USER_CRM_ID),
    keychain.removeItem(BIOMETRIC_ENROLLED_FLAG),
  ]);
}

/** For a customer whom the back end has taken off. */
export async function forgetEnrollment(): Promise<void> {
  await triggerOldKeysCleanup();
  await keychain.removeSecureItem(USER_CRM_ID);
  await keychain.removeItem(BIOMETRIC_ENROLLED_FLAG);
  await keychain.setItem(NEW_BIOMETRIC_REGISTRATION_PROFILE, 'false');
  await keychain.setItem(NEW_BIOMETRIC_REGISTRATION, 'false');
}
