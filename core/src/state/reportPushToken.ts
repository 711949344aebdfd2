import { Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { getValidEnrollmentDeviceToken } from '@/common/device/deviceToken';
import { getBiometricKeyValueFromKeyChain } from '@/common/storage/movedValues';
import { dispatch } from '@/common/store/stateAccess';
import { userAgent } from '@/platform/device';
import { updateUserNotificationTokenRequest } from './apiUser';

/** Tells the back end where messages reach this phone, once the messaging service has said so. */
export async function reportPushToken(): Promise<void> {
  const stored = await getBiometricKeyValueFromKeyChain(STORAGE_KEYS.FCM_TOKEN);
  const token = getValidEnrollmentDeviceToken(stored);
  if (!token) return;
  const input = { token, country: Config.countryCode ?? '', userAgent: await userAgent() };
  dispatch(updateUserNotificationTokenRequest(input));
}
