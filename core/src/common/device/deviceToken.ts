import { blacklistedDeviceTokenList } from '@/common/constants/deviceTokens';
import { TOKEN_SOURCE } from '@/common/constants/markers';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { randomId } from '@/platform/device/device';
import { push } from '@/platform/device/push';

export interface DeviceTokenResult {
  token: string;
  from: (typeof TOKEN_SOURCE)[keyof typeof TOKEN_SOURCE];
}

const refused = new Set(blacklistedDeviceTokenList.map((text) => text.toLowerCase()));

function isJson(text: string) {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

/** The token when it can be one; null for what a broken service gives in its place. */
export function getValidEnrollmentDeviceToken(token: unknown): string | null {
  if (typeof token !== 'string' || !token || isJson(token) || refused.has(token.toLowerCase())) return null;
  return token;
}

/** 64 hexadecimal characters that name this phone when the messaging service doesn't. */
export const generateFallbackDeviceToken = (): string => `${randomId()}${randomId()}`.replaceAll('-', '');

/** Asks the messaging service until it gives a usable token, else makes one. Fails when the service does. */
export async function getFcmTokenWithRetryMechanism(mostRequests = 5): Promise<DeviceTokenResult> {
  for (let request = 0; request < mostRequests; request += 1) {
    const token = getValidEnrollmentDeviceToken(await push.token());
    if (token) return { token, from: TOKEN_SOURCE.FIREBASE };
  }
  return { token: generateFallbackDeviceToken(), from: TOKEN_SOURCE.UUID };
}

/** Gets a token and keeps it. */
export async function getGeneratedDeviceToken(): Promise<string> {
  const { token, from } = await getFcmTokenWithRetryMechanism();
  const key = from === TOKEN_SOURCE.FIREBASE ? STORAGE_KEYS.FCM_TOKEN : STORAGE_KEYS.FALLBACK_DEVICE_TOKEN;
  await KeychainManager.getInstance().setItem(key, token);
  return token;
}
