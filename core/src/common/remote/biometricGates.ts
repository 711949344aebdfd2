import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { readAgain } from '@/common/device/retries';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { ConfigManager } from './ConfigManager';

const config = ConfigManager.getInstance();
const DAY = 86_400_000;

const isFilled = (list: unknown) => Array.isArray(list) && list.length > 0;

/** Whether customers of a country may sign in with biometrics from now on. Waits a moment for the settings. */
export async function unableBiometricServiceBasedonLocationFromConfig(
  country: string | null | undefined,
): Promise<boolean> {
  if (!country) return false;
  const countries = await readAgain(config.allowedBiometricEnrollmentService);
  return countries?.includes(country) ?? false;
}

export const isBiometricEnabledForAuthenticate = (): boolean =>
  isFilled(config.allowedBiometricAuthenticationService());

export const isBiometricEnabledForEnrollment = (): boolean =>
  isFilled(config.allowedBiometricEnrollmentService()) && isBiometricEnabledForAuthenticate();

/** Whether the offer to enrol, once skipped, has stayed away for long enough. */
export async function showEnrollmentScreenAfterSkip(): Promise<boolean> {
  const skipped = await KeychainManager.getInstance().getItem(STORAGE_KEYS.LAST_BIOMETRIC_SKIPPED_TIMESTAMP);
  const daysAway = Math.abs(config.getMaxNumberOfDaysForEnrollmentScreenSkip());
  return Date.now() > (Number(skipped) || 0) + daysAway * DAY;
}
