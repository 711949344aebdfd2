import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { device } from './device';
import { phoneOS } from './os';

export type BiometricKind = 'FaceID' | 'TouchID' | 'Biometric';

/** What the phone can check, or why it can't. */
export type BiometricSupport = { kind: BiometricKind } | { error: 'NOT_ENROLLED' | 'NOT_AVAILABLE' };

export interface BiometricResult {
  success: boolean;
  error?: string;
}

/** Before Android 11 no secret opens to a face that the system trusts but half: the keychain can't fall back there. */
const isSetUp = async () =>
  phoneOS === 'android' && device.apiLevel < 30
    ? (await getEnrolledLevelAsync()) === SecurityLevel.BIOMETRIC_STRONG
    : isEnrolledAsync();

export const biometrics = {
  /** Whether the phone can check its user now: it has a sensor, and somebody has set it up. */
  async sensor(): Promise<{ available: boolean; error?: string }> {
    const support = await biometrics.support();
    return 'kind' in support ? { available: true } : { available: false, error: support.error };
  },

  async support(): Promise<BiometricSupport> {
    if (!(await hasHardwareAsync())) return { error: 'NOT_AVAILABLE' };
    if (!(await isSetUp())) return { error: 'NOT_ENROLLED' };
    if (phoneOS === 'android') return { kind: 'Biometric' };
    const types = await supportedAuthenticationTypesAsync();
    return { kind: types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID' };
  },

  /** Asks the user to prove who they are; the device passcode will do too. Never fails. */
  async prompt(message: string, cancelLabel?: string): Promise<BiometricResult> {
    try {
      const result = await authenticateAsync({ promptMessage: message, cancelLabel });
      return result.success ? { success: true } : { success: false, error: result.error };
    } catch (error) {
      return { success: false, error: error instanceof Error ? error.message : String(error) };
    }
  },
};
