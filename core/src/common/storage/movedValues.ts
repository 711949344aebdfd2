import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { KeychainManager } from './KeychainManager';

/**
 * Values that an older version of the app kept in the key-value store. The first read moves them to the keychain; the
 * old entry goes only once the keychain has given the value back.
 */
async function moveToKeychain(key: string, value: string, forgetOld: () => Promise<void>) {
  const keychain = KeychainManager.getInstance();
  await keychain.setItem(key, value);
  if ((await keychain.getItem(key)) === value) await forgetOld();
}

export const setUserEmailInStorage = (email: string): Promise<void> =>
  KeychainManager.getInstance().setItem(STORAGE_KEYS.USER_EMAIL, email);

export async function getUserEmailFromStorage(): Promise<string | null> {
  const key = STORAGE_KEYS.USER_EMAIL;
  try {
    const old = await keyValueStore.getItem(key);
    if (!old) return await KeychainManager.getInstance().getItem(key);
    await moveToKeychain(key, old, () => keyValueStore.setItem(key, ''));
    return old;
  } catch {
    return null;
  }
}

/** A value of the keychain by its key. One that still lies in the key-value store counts once more, then is moved. */
export async function getBiometricKeyValueFromKeyChain(key: string): Promise<string | null> {
  try {
    const [old, current] = await Promise.all([
      keyValueStore.getItem(key),
      KeychainManager.getInstance().getItem(key),
    ]);
    if (!old) return current || null;
    const forgetOld = () => keyValueStore.removeItem(key);
    if (current) await forgetOld();
    else await moveToKeychain(key, old, forgetOld);
    return old;
  } catch {
    return null;
  }
}
