import * as integrity from '@expo/app-integrity';
import { buildValues } from '../buildValues';
import { phoneOS } from '../device/os';

/**
 * The keys that a phone's hardware holds, and the word of Apple or Google that they are in a real phone with the
 * real app. `SecureEnclaveModule` is absent where there are none.
 */
export interface SecureEnclave {
  isHardwareBackedKeyGenerationSupportedIos(): Promise<boolean>;
  /** Makes a key. Answers its id. */
  generateKeyIos(): Promise<string>;
  attestKeyIos(keyId: string, nonce: string): Promise<string>;
  generateAssertionIos(keyId: string, challenge: string): Promise<string>;

  isPlayServicesAvailableAndroid(): Promise<boolean>;
  isHardwareBackedKeyGenerationSupportedAndroid(): Promise<boolean>;
  prepareIntegrityTokenAndroid(projectNumber: string): Promise<void>;
  /** A failure carries the service's error number as `code`, such as "-3". */
  requestIntegrityTokenAndroid(requestHash: string): Promise<string>;
  generateKeyAndroid(alias: string): Promise<string>;
  /** The certificates that vouch for the key, the key's own first. */
  getAttestationAndroid(nonce: string, keyId: string): Promise<string[]>;
}

/** The service's own numbers for what the library gives names. */
const integrityCodes: Record<string, string> = {
  NETWORK_ERROR: '-3',
  TOO_MANY_REQUESTS: '-8',
  GOOGLE_SERVER_UNAVAILABLE: '-12',
  CLIENT_TRANSIENT_ERROR: '-18',
  PROVIDER_INVALID: '-19',
  INTERNAL_ERROR: '-100',
};

const withoutPlayServices = /API_NOT_AVAILABLE|PLAY_(SERVICES|STORE)_(NOT_FOUND|OUTDATED)/;

const codeOf = (error: unknown) => String((error as { code?: unknown })?.code ?? '');

const withNumber = (error: unknown): never => {
  const name = codeOf(error).replace('ERR_APP_INTEGRITY_', '');
  throw Object.assign(error instanceof Error ? error : new Error(String(error)), {
    code: integrityCodes[name] ?? name,
  });
};

export const SecureEnclaveModule: SecureEnclave | undefined = {
  isHardwareBackedKeyGenerationSupportedIos: async () => phoneOS === 'ios' && integrity.isSupported,
  generateKeyIos: integrity.generateKeyAsync,
  attestKeyIos: integrity.attestKeyAsync,
  generateAssertionIos: integrity.generateAssertionAsync,

  isPlayServicesAvailableAndroid: () =>
    integrity.prepareIntegrityTokenProviderAsync(buildValues.androidPlayIntegrityProjectNumber ?? '').then(
      () => true,
      (error) => !withoutPlayServices.test(codeOf(error)),
    ),
  isHardwareBackedKeyGenerationSupportedAndroid: () =>
    integrity.isHardwareAttestationSupportedAsync().catch(() => false),
  prepareIntegrityTokenAndroid: (projectNumber) =>
    integrity.prepareIntegrityTokenProviderAsync(projectNumber).catch(withNumber),
  requestIntegrityTokenAndroid: (requestHash) =>
    integrity.requestIntegrityCheckAsync(requestHash).catch(withNumber),
  // The nonce has to be in the key's certificate, so the key itself is made together with it.
  generateKeyAndroid: async (alias) => alias,
  async getAttestationAndroid(nonce, keyId) {
    await integrity.generateHardwareAttestedKeyAsync(keyId, nonce);
    return integrity.getAttestationCertificateChainAsync(keyId);
  },
};
