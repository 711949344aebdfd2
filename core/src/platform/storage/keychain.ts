import * as system from 'react-native-keychain';
import { buildValues } from '../buildValues';
import { device } from '../device/device';
import { phoneOS } from '../device/os';

export interface KeychainItem {
  account: string;
  secret: string;
}

export interface KeychainOptions {
  /** The system releases the item only after its user has passed the biometric check, or given the passcode. */
  guarded?: boolean;
  /** What the system says when it asks. */
  prompt?: { title: string; cancel?: string };
}

/** Android before 11 can't let a fingerprint or the passcode do, and then keeps nothing. */
const guard = () =>
  phoneOS === 'android' && device.apiLevel < 30
    ? system.ACCESS_CONTROL.BIOMETRY_CURRENT_SET
    : system.ACCESS_CONTROL.BIOMETRY_CURRENT_SET_OR_DEVICE_PASSCODE;

/** Emulators, which only developers have, hold their keys in software. */
const securityLevel = () =>
  [buildValues.ENV, buildValues.environment].includes('PROD')
    ? system.SECURITY_LEVEL.SECURE_HARDWARE
    : system.SECURITY_LEVEL.SECURE_SOFTWARE;

/** No item moves to a new iPhone with a backup: some say what only this phone can do. */
const protection = (isGuarded: boolean): system.SetOptions =>
  isGuarded
    ? {
        accessible: system.ACCESSIBLE.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
        accessControl: guard(),
        securityLevel: securityLevel(),
        storage: system.STORAGE_TYPE.RSA,
      }
    : { accessible: system.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const codeOf = (error: unknown) => (error as { code?: string } | null)?.code;

/** Secrets that outlive a sign-out. There is one item for each service name. */
export const keychain = {
  /** Writes the item in place of the one that was there. Answers whether the system accepted it. */
  set: (
    service: string,
    account: string,
    secret: string,
    { guarded = false, prompt }: KeychainOptions = {},
  ): Promise<boolean> =>
    system
      .setGenericPassword(account, secret, {
        service,
        authenticationPrompt: prompt,
        ...protection(guarded),
      })
      .then(Boolean, () => false),

  /** Whether the item is there, without asking the user. A system that can't say counts as yes. */
  has: (service: string): Promise<boolean> => system.hasGenericPassword({ service }).catch(() => true),

  /** The item, or null when there is none. Fails when the system can't or won't release it. */
  async get(service: string, { prompt }: Pick<KeychainOptions, 'prompt'> = {}): Promise<KeychainItem | null> {
    try {
      const item = await system.getGenericPassword({ service, authenticationPrompt: prompt });
      return item ? { account: item.username, secret: item.password } : null;
    } catch (error) {
      // Android gives up the key of an item together with the screen lock. What is left would spoil the next item.
      if (codeOf(error) !== system.ERROR_CODE.AUTH_INVALIDATED) throw error;
      await keychain.reset(service);
      return null;
    }
  },

  /** Deletes the item without reading it. Answers false when the system reports a failure. */
  reset: (service: string): Promise<boolean> =>
    system.resetGenericPassword({ service }).then(
      () => true,
      () => false,
    ),
};
