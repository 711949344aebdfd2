import { i18n } from '@/common/locales/i18n';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { getConfigJs } from '@/common/store/configJs';
import { type BiometricKind, type BiometricResult, biometrics } from '@/platform/device/biometrics';
import { phoneOS } from '@/platform/device/os';
import { showDialog } from '@/platform/screen/dialog';

/** "Biometric" on every Android phone that has a sensor or could have one; empty where there is none to use. */
export type BiometricType = BiometricKind | '';

export interface PromptOptions {
  /** A secret that the keychain gives out to its owner alone. Reading it takes the place of the phone's prompt. */
  userIdSecureKey?: string;
}

export interface PromptResult extends BiometricResult {
  userIdSecureValue?: string | null;
}

/** What this phone can tell of its user. */
export const BiometricService = {
  isBiometricSensorAvailable: () => biometrics.sensor(),

  async getBiometricType(): Promise<BiometricType> {
    const support = await biometrics.support();
    if ('kind' in support) return support.kind;
    if (phoneOS === 'android') return 'Biometric';
    showDialog(getConfigJs().biometricErrors?.iOSNotUsable || i18n.t('biometricsNotSetUp'));
    return '';
  },

  /** Never fails: what went wrong is in the result. */
  async promptBiometricVerification(
    promptMessage = '',
    { userIdSecureKey }: PromptOptions = {},
  ): Promise<PromptResult> {
    if (!userIdSecureKey) return biometrics.prompt(promptMessage);
    const userIdSecureValue = await KeychainManager.getInstance().getSecureItem(userIdSecureKey);
    return { success: Boolean(userIdSecureValue), userIdSecureValue };
  },
};
