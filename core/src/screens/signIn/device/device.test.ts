import { phone, restoreBackup } from '@test/device/_phone';
import { giveFault, world } from '@test/phone';
import { reportedEvents } from '@/analytics/fixtures';
import { inCountry } from '@/common/config/fixtures';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import * as retries from '@/common/device/retries';
import { API } from '@/gateway/graphql/API';
import { authenticateUserSPS, type SignedInAccount } from '@/gateway/graphql/documents/session';
import { buildValues } from '@/platform/buildValues';
import { biometrics } from '@/platform/device/biometrics';
import { device } from '@/platform/device/device';
import * as os from '@/platform/device/os';
import { SecureEnclaveModule } from '@/platform/storage/deviceKeys';
import { enrollWithBiometric, loginWithBiometric } from './biometricSignIn';
import { deviceRequests } from './deviceRequests';
import { deactivateUserBiometric, guardCustomer, isEnrolledHere, keepEnrollment } from './enrollment';
import { SecureEnclaveService } from './SecureEnclaveService';

const { attestDevice, getAttestedUserData, isDeviceAttestedWithUser, storeJwtToken } = SecureEnclaveService;
const enclave = SecureEnclaveModule!;

async function signIn(name: string): Promise<SignedInAccount> {
  const answer = await API.post(authenticateUserSPS, {
    email: `${name}@tuvora.example`,
    password: 'Sandbox1!',
    captcha: '',
    biometricDeviceId: '',
  });
  return answer.authenticateUserSPS;
}

const keep = () => keepEnrollment(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION);

/** How long the app waited between its tries; here it takes no time. */
let waits: number[];

beforeEach(() => {
  inCountry('GB');
  waits = [];
  jest.spyOn(retries, 'wait').mockImplementation(async (milliseconds) => void waits.push(milliseconds));
});
afterEach(() => jest.restoreAllMocks());

describe.each(['ios', 'android'] as const)('on %s', (system) => {
  beforeEach(() => void jest.replaceProperty(os, 'phoneOS', system));

  test('a phone becomes its customer’s once, or anew when the back end wants that', async () => {
    const { crmId, jwtToken } = await signIn('emma');
    await expect(attestDevice(crmId)).rejects.toThrow('No jwtToken');
    await expect(attestDevice(crmId, false, ' ')).rejects.toThrow('No jwtToken');
    // The token of the sign-in counts, not the one that the phone still keeps of the last.
    await storeJwtToken(crmId, 'of the last sign-in');
    await attestDevice(crmId, false, jwtToken);
    const first = await getAttestedUserData(crmId);
    expect(first).toEqual({ keyId: expect.any(String), jwtToken: 'of the last sign-in' });

    await attestDevice(crmId, false, jwtToken);
    expect(await getAttestedUserData(crmId)).toEqual(first);
    await attestDevice(crmId, true, jwtToken);
    expect((await getAttestedUserData(crmId)).keyId).not.toBe(first.keyId);
    expect(await isDeviceAttestedWithUser('crm-of-somebody')).toBe(false);
  });

  test('a customer enrols, and signs in with what only this phone can prove', async () => {
    const { crmId, jwtToken } = await signIn('emma');
    expect(await loginWithBiometric(crmId)).toMatchObject({
      error: { message: 'UserId or Biometric config not found in device.' },
    });
    await storeJwtToken(crmId, jwtToken);
    expect(await enrollWithBiometric(crmId)).toMatchObject({ enrollmentSuccess: true, error: null });
    await keep();

    expect(await loginWithBiometric()).toMatchObject({
      loginSuccess: true,
      data: { crmId, email: 'emma@tuvora.example', enrollmentStatus: 'enrolled' },
    });
    phone.user.passesBiometrics = false;
    expect(await loginWithBiometric(null, 'Biometric')).toMatchObject({ loginSuccess: false, data: null });
    const how = { action_status: 'Fail', biometryType: 'Biometric' };
    expect((await reportedEvents()).at(-1)).toEqual(['login', expect.objectContaining(how)]);

    phone.user.passesBiometrics = true;
    await deactivateUserBiometric();
    expect(await isEnrolledHere()).toBe(false);
    expect(phone.keychain.has(STORAGE_KEYS.USER_CRM_ID)).toBe(false);
  });
});

test.each([
  ['Android 10', { apiLevel: 29 }, true],
  ['an emulator', { hasSecureHardware: false }, true],
  ['a customer’s phone that holds its keys in software', { hasSecureHardware: false, ENV: 'PROD' }, false],
])('on %s the back end enrols only whom the phone can sign in', async (_, facts, isPossible) => {
  const { apiLevel, hasSecureHardware, ENV } = { apiLevel: 36, hasSecureHardware: true, ENV: '', ...facts };
  jest.replaceProperty(device, 'apiLevel', apiLevel);
  jest.replaceProperty(buildValues, 'ENV', ENV);
  phone.hasSecureHardware = hasSecureHardware;
  const { crmId, jwtToken } = await signIn('emma');
  await storeJwtToken(crmId, jwtToken);
  expect(await enrollWithBiometric(crmId)).toMatchObject({ enrollmentSuccess: isPossible });
  const customer = world()?.customers.find((known) => known.crmId === crmId);
  expect(Boolean(customer?.biometricsEnrolled)).toBe(isPossible);
  expect(phone.keychain.has(STORAGE_KEYS.USER_CRM_ID)).toBe(isPossible);
});

test.each([
  [29, 'NOT_ENROLLED'],
  // There the passcode will do.
  [30, undefined],
])('a face that Android %i trusts but half: %s', async (apiLevel, error) => {
  jest.replaceProperty(device, 'apiLevel', apiLevel);
  phone.isFaceTrusted = false;
  expect((await biometrics.sensor()).error).toBe(error);
});

test('an enrolment stays with its phone, and with the one whom the back end has accepted', async () => {
  const { crmId, jwtToken } = await signIn('emma');
  await storeJwtToken(crmId, jwtToken);
  await enrollWithBiometric(crmId);
  await keep();
  expect(await enrollWithBiometric('crm-of-somebody')).toMatchObject({ enrollmentSuccess: false });
  expect(await loginWithBiometric()).toMatchObject({ data: { crmId } });

  restoreBackup();
  expect([...phone.keychain.keys()]).toEqual([]);
  // Earlier versions let the mark move.
  await keep();
  expect(await isEnrolledHere()).toBe(false);
});

test('an iPhone that the back end refuses fails, an Android phone goes on without', async () => {
  const { crmId, jwtToken } = await signIn('emma');
  const refused = { match: 'device-attestation/verify', kind: 'error', status: 400, message: 'No' } as const;
  await giveFault(refused);
  await attestDevice(crmId, false, jwtToken);
  jest.replaceProperty(os, 'phoneOS', 'ios');
  await expect(attestDevice(crmId, false, jwtToken)).rejects.toThrow('Verification failed');
  expect(await isDeviceAttestedWithUser(crmId)).toBe(false);
  const failure = {
    action_status: 'Fail',
    error_code: 'DEFAULT_ERROR',
    error_message: 'Device Attestation failed, Verification failed',
  };
  expect((await reportedEvents()).slice(-2)).toEqual([
    ['device_attestation', failure],
    ['device_attestation', failure],
  ]);
});

test('a phone that the back end has forgotten is made known again before the customer enrols', async () => {
  const { crmId, jwtToken } = await signIn('emma');
  await storeJwtToken(crmId, jwtToken);
  const forgotten = {
    match: 'createBiometricChallenge',
    kind: 'error',
    status: 200,
    message: 'Who are you?',
    code: 'BIOMETRIC_ATTESTATION_REQUIRED',
  } as const;
  await giveFault({ ...forgotten, times: 2 });
  expect(await enrollWithBiometric(crmId)).toMatchObject({ enrollmentSuccess: true });
  expect(waits).toEqual([5000, 10_000]);

  waits = [];
  await giveFault(forgotten);
  expect(await enrollWithBiometric(crmId)).toMatchObject({
    enrollmentSuccess: false,
    error: { code: forgotten.code },
  });
  expect(waits).toEqual([5000, 10_000, 20_000, 20_000, 20_000]);

  // Signing in has no such patience.
  await guardCustomer(crmId);
  await keep();
  waits = [];
  expect(await loginWithBiometric(crmId)).toMatchObject({ loginSuccess: false });
  expect(waits).toEqual([]);
});

test.each([
  ['-8', 3, [5000, 10_000, 20_000], true],
  ['-8', 4, [5000, 10_000, 20_000], false],
  ['-19', 1, [5000], true],
  ['-5', 1, [], false],
  ['-3', 1, [5000], false],
])('Google’s error %s, %i times: waits %j, succeeds: %s', async (code, times, expected, succeeds) => {
  const { crmId, jwtToken } = await signIn('emma');
  await attestDevice(crmId, false, jwtToken);
  const asked = jest.spyOn(enclave, 'requestIntegrityTokenAndroid');
  const prepared = jest.spyOn(enclave, 'prepareIntegrityTokenAndroid');
  for (let tries = 0; tries < times; tries += 1) asked.mockRejectedValueOnce({ code });
  phone.network.isConnected = code !== '-3';
  const proof = SecureEnclaveService.generateAssertion(crmId, 'challenge').then(Boolean, () => false);
  expect(await proof).toBe(succeeds);
  expect(waits).toEqual(expected);
  expect(prepared).toHaveBeenCalledTimes(code === '-19' ? 1 : 0);
});

test('a phone that proves nothing sends nothing', async () => {
  const { crmId, jwtToken } = await signIn('emma');
  await storeJwtToken(crmId, jwtToken);
  await enrollWithBiometric(crmId);
  await keep();
  jest.spyOn(enclave, 'requestIntegrityTokenAndroid').mockResolvedValue('');
  const sent = jest.spyOn(deviceRequests, 'LOGIN_USER_WITH_BIOMETRICS');
  expect(await loginWithBiometric(crmId)).toMatchObject({
    loginSuccess: false,
    error: { message: 'Assertion Data not genererated' },
  });
  expect(sent).not.toHaveBeenCalled();
});

test('a key and a token that come at the same moment are both kept, beside those of others', async () => {
  phone.keychain.set(STORAGE_KEYS.ATTESTATION_KEY_VALUE_DATA, {
    username: STORAGE_KEYS.ATTESTATION_KEY_VALUE_DATA,
    password: '["no record"]',
    guarded: false,
  });
  const { storeAttestationData } = SecureEnclaveService;
  expect(await Promise.all([storeAttestationData('a', 'key'), storeJwtToken('a', 'token')])).toEqual([
    true,
    true,
  ]);
  expect(await storeJwtToken('b', 'token of b')).toBe(true);
  expect(await storeJwtToken('a', '')).toBe(false);
  expect(await getAttestedUserData('a')).toEqual({ keyId: 'key', jwtToken: 'token' });
  expect(await getAttestedUserData('b')).toEqual({ jwtToken: 'token of b' });
});
