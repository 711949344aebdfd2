import { phone } from '@test/device/_phone';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { push } from '@/platform/device/push';
import { keychain } from '@/platform/storage/keychain';
import { getStoredJwtTokenForUser } from './attestationRecord';
import { getDeviceUniqueId } from './deviceId';
import { getFcmTokenWithRetryMechanism, getValidEnrollmentDeviceToken } from './deviceToken';
import { getExponentialBackoffDelay, isInternetAvailable } from './retries';

test('an Android phone makes itself one id and keeps it; until it can, it has none', async () => {
  const refused = jest.spyOn(keychain, 'set').mockResolvedValue(false);
  await expect(getDeviceUniqueId()).rejects.toThrow('Unable to persist Android device unique ID');
  refused.mockRestore();
  const [first, second] = await Promise.all([getDeviceUniqueId(), getDeviceUniqueId()]);
  expect(first).toMatch(/^[0-9a-f-]{36}$/);
  expect(second).toBe(first);
  expect([...phone.keychain]).toEqual([
    [expect.stringMatching(/^device_unique_id_\d+$/), expect.objectContaining({ password: first })],
  ]);
});

test.each([undefined, '', 'NULL', 'N/A', '[object Object]', '  ', '{"a":1}', '123', '"text"'])(
  '%j is no push token',
  (token) => expect(getValidEnrollmentDeviceToken(token)).toBeNull(),
);

test('a messaging service without a token is asked five times, then the phone names itself', async () => {
  expect(await getFcmTokenWithRetryMechanism()).toEqual({ token: phone.pushToken, from: 'FIREBASE' });
  const asked = jest.spyOn(push, 'token').mockResolvedValue('null');
  expect(await getFcmTokenWithRetryMechanism()).toEqual({
    token: expect.stringMatching(/^[0-9a-f]{64}$/),
    from: 'UUID',
  });
  expect(asked).toHaveBeenCalledTimes(5);
});

test('the token of a sign-in is found by its customer', async () => {
  const record = JSON.stringify({ 'C-1': { keyId: 'K', jwtToken: 'T' }, 'C-2': {} });
  await KeychainManager.getInstance().setItem(STORAGE_KEYS.ATTESTATION_KEY_VALUE_DATA, record);
  const tokens = ['C-1', 'C-2', 'C-3', ''].map(getStoredJwtTokenForUser);
  expect(await Promise.all(tokens)).toEqual(['T', '', '', '']);
});

test('later tries wait longer, and only while the phone knows of a connection', async () => {
  expect([0, 1, 3].map((attempt) => getExponentialBackoffDelay(attempt, 5000, 20_000))).toEqual([
    5000, 10_000, 20_000,
  ]);
  expect(await isInternetAvailable()).toBe(true);
  phone.network.isConnected = null;
  expect(await isInternetAvailable()).toBe(false);
});
