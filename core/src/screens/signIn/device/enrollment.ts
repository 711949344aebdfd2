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

/** The mark may outlive the id, which stays with one phone and one screen lock. Then nobody is enrolled. */
export const isEnrolledHere = async () =>
  Boolean(await keychain.getItem(BIOMETRIC_ENROLLED_FLAG)) && (await keychain.hasSecureItem(USER_CRM_ID));

/** The id of the enrolled customer, once they have passed the system's check; else null. */
export const enrolledCustomer = () => keychain.getSecureItem(USER_CRM_ID);

/** What an earlier version of the app signed in with. */
const oldKeys = [ENCRYPTED_DEVICE_TOKEN, LOCAL_AUTHENTICATION, FALLBACK_DEVICE_TOKEN, BIO_AUTO_MODE];

export async function triggerOldKeysCleanup(): Promise<void> {
  if (await isEnrolledHere()) await Promise.allSettled(oldKeys.map((key) => keychain.removeItem(key)));
}

/** Keeps the id of a customer who is about to be enrolled. False when the system can't guard it. */
export const guardCustomer = (crmId: string) => keychain.setSecureItem(USER_CRM_ID, crmId);

/** For a customer whom the back end hasn't enrolled after all. */
export const dropCustomer = () => keychain.removeSecureItem(USER_CRM_ID);

/** Marks the guarded customer as enrolled; `note` names the message that the dashboard then shows once. */
export async function keepEnrollment(
  note: typeof NEW_BIOMETRIC_REGISTRATION | typeof NEW_BIOMETRIC_REGISTRATION_PROFILE,
): Promise<void> {
  await keychain.setItem(BIOMETRIC_ENROLLED_FLAG, 'true');
  await keychain.setItem(note, 'true');
  await triggerOldKeysCleanup();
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
