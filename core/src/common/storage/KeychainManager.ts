import { phoneOS } from '@/platform/device/os';
import { keychain } from '@/platform/storage/keychain';

const THROW_AWAY = '__biometric_temp_auth__';

const onWrite = { title: 'Authenticate to secure biometric data', cancel: 'Cancel' };
const onRead = { title: 'Authenticate to access biometric data', cancel: 'Cancel' };

/**
 * Small texts in the phone's keychain, by key. They outlive a sign-out. No operation raises: what can't be read is
 * null, what can't be written is dropped. Secure items are released only after the system's biometric check.
 */
export class KeychainManager {
  private static instance: KeychainManager | undefined;

  static getInstance(): KeychainManager {
    KeychainManager.instance ??= new KeychainManager();
    return KeychainManager.instance;
  }

  async setItem(key: string, value: string): Promise<void> {
    await keychain.set(key, key, value);
  }

  getItem(key: string): Promise<string | null> {
    return read(key);
  }

  async removeItem(key: string): Promise<void> {
    if ((await read(key)) !== null) await keychain.reset(key);
  }

  /** Answers whether the item was written. An iPhone without a passcode keeps none. */
  setSecureItem(key: string, value: string): Promise<boolean> {
    return keychain.set(key, key, value, { guarded: true, prompt: onWrite });
  }

  /** Whether there is one, without a prompt. */
  hasSecureItem(key: string): Promise<boolean> {
    return keychain.has(key);
  }

  /** Shows the system's prompt. Null also means that the user didn't pass it. */
  getSecureItem(key: string): Promise<string | null> {
    return read(key, onRead);
  }

  removeSecureItem(key: string): Promise<boolean> {
    return keychain.reset(key);
  }

  async triggerBiometricPrompt(title = 'Authenticate'): Promise<boolean> {
    const prompt = { title, cancel: 'Cancel' };
    if (phoneOS === 'ios') {
      const written = await keychain.set(THROW_AWAY, THROW_AWAY, 'none', { prompt });
      return written && keychain.reset(THROW_AWAY);
    }
    return keychain.get(THROW_AWAY, { prompt }).then(
      () => true,
      () => false,
    );
  }
}

async function read(key: string, prompt?: { title: string; cancel: string }): Promise<string | null> {
  const item = await keychain.get(key, { prompt }).catch(() => null);
  return item?.account === key ? item.secret : null;
}
