import { Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { getValidEnrollmentDeviceToken } from '@/common/device/deviceToken';
import { getBiometricKeyValueFromKeyChain } from '@/common/storage/movedValues';
import { dispatch } from '@/common/store/stateAccess';
import { userAgent } from '@/platform/device/device';
import { updateUserNotificationTokenRequest } from '../apiUser';

/** The back end tells the phones of a customer apart by what they call themselves. */
async function send(token: string) {
  const input = { token, country: Config.countryCode ?? '', userAgent: await userAgent() };
  dispatch(updateUserNotificationTokenRequest(input));
}

/** Tells the back end where messages reach this phone, once the messaging service has said so. */
export async function reportPushToken(): Promise<void> {
  const stored = await getBiometricKeyValueFromKeyChain(STORAGE_KEYS.FCM_TOKEN);
  const token = getValidEnrollmentDeviceToken(stored);
  if (token) await send(token);
}

/** Ends the messages of a customer who leaves this phone. Fails when the phone can't say what it is. */
export const withdrawPushToken = (): Promise<void> => send('clearToken');
