import { Config } from '@/common/config/config';
import {
  isBiometricEnabledForAuthenticate,
  isBiometricEnabledForEnrollment,
  unableBiometricServiceBasedonLocationFromConfig,
} from '@/common/remote/biometricGates';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { isEnrolledHere } from '@/screens/signIn/device/enrollment';
import { SecureEnclaveService } from '@/screens/signIn/device/SecureEnclaveService';

/** Whether this customer logs in with biometrics on this phone: the phone and the back end both have to say so. */
export const checkUserBiometricEnrollment = async (enrollmentStatus: string | undefined): Promise<boolean> =>
  enrollmentStatus === 'enrolled' && (await isEnrolledHere());

/**
 * Whether the switch may show. A phone serves one customer, and who is enrolled can still switch off where nobody
 * may enrol any more. Fails when the remote settings can't be loaded.
 */
export async function checkIsBiometricAllowed(isEnrolled: boolean): Promise<boolean> {
  if (!(await SecureEnclaveService.isHardwareAttestationSupported())) return false;
  if (!isEnrolled && (await isEnrolledHere())) return false;
  const config = ConfigManager.getInstance();
  if (!config.isConfigContentAvailable()) await config.initRemoteConfigs();
  const isOffered = await unableBiometricServiceBasedonLocationFromConfig(Config.countryCode);
  return (
    (isEnrolled && isBiometricEnabledForAuthenticate()) || (isOffered && isBiometricEnabledForEnrollment())
  );
}
