import * as system from 'react-native-keychain';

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

const settings = (service: string, { guarded, prompt }: KeychainOptions) => ({
  service,
  ...(prompt && { authenticationPrompt: prompt }),
  ...(guarded && {
    accessible: system.ACCESSIBLE.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
    accessControl: system.ACCESS_CONTROL.BIOMETRY_CURRENT_SET_OR_DEVICE_PASSCODE,
    securityLevel: system.SECURITY_LEVEL.SECURE_HARDWARE,
    storage: system.STORAGE_TYPE.RSA,
  }),
});

/** Secrets that outlive a sign-out. There is one item for each service name. */
export const keychain = {
  /** Writes the item in place of the one that was there. Answers whether the system accepted it. */
  set: (service: string, account: string, secret: string, options: KeychainOptions = {}): Promise<boolean> =>
    system.setGenericPassword(account, secret, settings(service, options)).then(Boolean, () => false),

  /** The item, or null when there is none. Fails when the system can't or won't release it. */
  async get(service: string, options: KeychainOptions = {}): Promise<KeychainItem | null> {
    const { guarded: _, ...rest } = options;
    const item = await system.getGenericPassword(settings(service, rest));
    return item ? { account: item.username, secret: item.password } : null;
  },

  /** Deletes the item without reading it. Answers false when the system reports a failure. */
  reset: (service: string): Promise<boolean> =>
    system.resetGenericPassword({ service }).then(
      () => true,
      () => false,
    ),
};
