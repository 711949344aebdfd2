import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { inKeychain, isRecord, storedJson } from '@/common/storage/stored';

/** What this phone knows of a customer who signed in here. */
export interface AttestedUser {
  /** The hardware key that the back end has verified. */
  keyId?: string;
  /** The token of the last sign-in. */
  jwtToken?: string;
}

/** By customer id. It outlives a sign-out. */
export const attestationRecord = storedJson<Record<string, AttestedUser>>(
  inKeychain,
  STORAGE_KEYS.ATTESTATION_KEY_VALUE_DATA,
  {},
  isRecord,
);

/** The token of the customer's last sign-in on this phone, else the empty text. */
export async function getStoredJwtTokenForUser(customerId: string | undefined | null): Promise<string> {
  if (!customerId) return '';
  return (await attestationRecord.read())[customerId]?.jwtToken ?? '';
}
