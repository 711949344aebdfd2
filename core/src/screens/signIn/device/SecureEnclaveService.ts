import { LogsManager } from '@/analytics/LogsManager';
import { CHANNEL } from '@/common/constants/countries';
import { type AttestedUser, attestationRecord } from '@/common/device/attestationRecord';
import { getDeviceUniqueId } from '@/common/device/deviceId';
import { AttestErrorMessagesForLog as failures } from '@/common/enums/errors';
import { device, randomId } from '@/platform/device/device';
import { phoneOS } from '@/platform/device/os';
import { type SecureEnclave, SecureEnclaveModule } from '@/platform/storage/deviceKeys';
import { deviceRequests } from './deviceRequests';
import { requestIntegrityToken } from './integrityToken';

/* Binds a customer's sign-in to this phone: a key that its hardware holds, and that Apple or Google vouch for. */

interface Attested {
  keyId: string;
  integrityToken: string;
  hardwareKeyTag?: string;
  attestationCertificateChain?: string[];
}

interface System {
  /** Whether the phone's hardware can hold a key. */
  isSupported(enclave: SecureEnclave): Promise<boolean>;
  /** Makes a key, with the system's word for it. */
  attest(enclave: SecureEnclave, nonce: string): Promise<Attested>;
  /** Answers a challenge of the back end. */
  prove(enclave: SecureEnclave, userId: string, challenge: string): Promise<string>;
}

const systems: Record<typeof phoneOS, System> = {
  ios: {
    isSupported: (enclave) => enclave.isHardwareBackedKeyGenerationSupportedIos(),
    async attest(enclave, nonce) {
      const keyId = await enclave.generateKeyIos();
      const integrityToken = await enclave.attestKeyIos(keyId, nonce);
      return { keyId, integrityToken, hardwareKeyTag: 'ios-app-attest' };
    },
    async prove(enclave, userId, challenge) {
      const { keyId } = await getAttestedUserData(userId);
      if (!keyId) throw new Error(failures.KEY_ID_NOT_FOUND);
      const proof = await enclave.generateAssertionIos(keyId, challenge);
      if (!proof) throw new Error(failures.ASSERTION_GENERATE_FAILED);
      return proof;
    },
  },
  android: {
    isSupported: (enclave) => enclave.isHardwareBackedKeyGenerationSupportedAndroid(),
    async attest(enclave, nonce) {
      const integrityToken = await requestIntegrityToken(enclave, nonce);
      const keyId = await enclave.generateKeyAndroid(randomId());
      const attestationCertificateChain = await enclave.getAttestationAndroid(nonce, keyId);
      return { keyId, integrityToken, attestationCertificateChain };
    },
    prove: (enclave, _, challenge) => requestIntegrityToken(enclave, challenge),
  },
};

const system = () => systems[phoneOS];

async function getAttestedUserData(userId: string): Promise<AttestedUser> {
  return (userId && (await attestationRecord.read())[userId]) || {};
}

/** Changes the given fields of one customer's record. Answers whether that worked. */
async function mergeUserKeyValueData(userId: string, fields: AttestedUser): Promise<boolean> {
  if (!userId) return false;
  return attestationRecord
    .update((known) => ({ ...known, [userId]: { ...known[userId], ...fields } }))
    .then(
      () => true,
      () => false,
    );
}

const storeAttestationData = async (userId: string, keyId: string) =>
  Boolean(keyId) && mergeUserKeyValueData(userId, { keyId });

/** Keeps the token of a sign-in. The back end wants it with whatever this phone proves later. */
const storeJwtToken = async (userId: string, jwtToken: string) =>
  Boolean(jwtToken) && mergeUserKeyValueData(userId, { jwtToken });

const isDeviceAttestedWithUser = async (userId: string) => Boolean((await getAttestedUserData(userId)).keyId);

async function registerDevice(userId: string, jwtToken: string): Promise<string> {
  const nonce = await deviceRequests.REQUEST_ATTESTATION_CHALLENGE(
    {
      userId,
      deviceId: await getDeviceUniqueId(),
      metadata: {
        deviceModel: device.model,
        os: device.systemVersion,
        appVersion: device.readableVersion,
      },
      platform: phoneOS,
      channel: CHANNEL,
      packageName: device.bundleId,
    },
    jwtToken,
  );
  if (!nonce) throw new Error(failures.NONCE_NOT_GENERATED);
  return nonce;
}

const reportFailure = (message: string) =>
  LogsManager.getInstance().logDeviceAttestation(false, { code: 'DEFAULT_ERROR', message });

/**
 * Makes this phone the customer's at the back end, unless it is already. `force` does it anew, with another key.
 * Without a token the one of the last sign-in counts. An Android phone that the back end refuses is no failure: the
 * customer goes on without.
 */
async function attestDevice(userId: string, force = false, jwtToken = ''): Promise<void> {
  if (!SecureEnclaveModule || (!force && (await isDeviceAttestedWithUser(userId)))) return;
  if (phoneOS === 'android' && !(await SecureEnclaveModule.isPlayServicesAvailableAndroid()))
    throw new Error(failures.PLAY_SERVICE_UNAVAILABLE);
  if (!(await system().isSupported(SecureEnclaveModule)))
    throw new Error(failures.HARDWARE_ATTESTATION_NOT_SUPPORTED);
  const nonce = await registerDevice(userId, jwtToken);
  const attested = await system().attest(SecureEnclaveModule, nonce);
  const isVerified = await deviceRequests.VERIFY_DEVICE_ATTESTATION(
    {
      platform: phoneOS,
      integrityToken: attested.integrityToken,
      nonce,
      userId,
      deviceId: await getDeviceUniqueId(),
      keyId: attested.keyId,
      packageName: device.bundleId,
      hardwareKeyTag: attested.hardwareKeyTag,
      attestationCertificateChain: attested.attestationCertificateChain,
    },
    jwtToken,
  );
  if (!isVerified) {
    reportFailure(failures.ATTESTATION_GENERATE_FAILED);
    if (phoneOS === 'ios') throw new Error(failures.ATTESTATION_GENERATE_FAILED);
    return;
  }
  LogsManager.getInstance().logDeviceAttestation(true);
  if (!(await storeAttestationData(userId, attested.keyId))) {
    if (phoneOS === 'ios') reportFailure(failures.ATTEST_DATA_STORE_ERROR);
    throw new Error(failures.ATTEST_DATA_STORE_ERROR);
  }
}

/** Answers a challenge with the phone's proof, after making the phone known where it isn't. Empty without hardware. */
async function generateAssertion(userId: string, challenge: string): Promise<string> {
  if (!SecureEnclaveModule) return '';
  await attestDevice(userId);
  return system().prove(SecureEnclaveModule, userId, challenge);
}

const isHardwareAttestationSupported = async (): Promise<boolean> =>
  SecureEnclaveModule ? system().isSupported(SecureEnclaveModule) : false;

export const SecureEnclaveService = {
  attestDevice,
  generateAssertion,
  isDeviceAttestedWithUser,
  isHardwareAttestationSupported,
  getAttestedUserData,
  storeAttestationData,
  storeJwtToken,
  mergeUserKeyValueData,
};
