import { SecureEnclaveModule } from '@/platform/storage/deviceKeys.web';

/** The browser's keys do for the tests too: real ones, whose proofs the sandbox checks. */
const keys = SecureEnclaveModule;
const nonces = new Map<string, string>();

export const isSupported = true;
export const generateKeyAsync = async () => keys?.generateKeyIos();
export const attestKeyAsync = async (keyId: string, nonce: string) => keys?.attestKeyIos(keyId, nonce);
export const generateAssertionAsync = async (keyId: string, challenge: string) =>
  keys?.generateAssertionIos(keyId, challenge);

export const prepareIntegrityTokenProviderAsync = async (project: string) =>
  keys?.prepareIntegrityTokenAndroid(project);
export const requestIntegrityCheckAsync = async (hash: string) => keys?.requestIntegrityTokenAndroid(hash);
export const isHardwareAttestationSupportedAsync = async () => true;
export async function generateHardwareAttestedKeyAsync(alias: string, nonce: string) {
  nonces.set(alias, nonce);
  await keys?.generateKeyAndroid(alias);
}
export const getAttestationCertificateChainAsync = async (alias: string) =>
  keys?.getAttestationAndroid(nonces.get(alias) ?? '', alias);
