import { vault } from '../browser/vault';
import type * as phone from './deviceKeys';

/**
 * In the browser a key pair that can't be read out takes the place of the phone's hardware. Every proof has one
 * form, which the sandbox checks: the public key and the signature of the text that was asked for.
 */
const algorithm = { name: 'ECDSA', namedCurve: 'P-256', hash: 'SHA-256' };
const INTEGRITY = 'integrity';

const base64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));

async function makeKey(id: string): Promise<string> {
  await vault.write(
    `device-key:${id}`,
    await crypto.subtle.generateKey(algorithm, false, ['sign', 'verify']),
  );
  return id;
}

async function prove(keyId: string, text: string): Promise<string> {
  const pair = await vault.read<CryptoKeyPair>(`device-key:${keyId}`);
  if (!pair) return '';
  const signature = await crypto.subtle.sign(algorithm, pair.privateKey, new TextEncoder().encode(text));
  const publicKey = await crypto.subtle.exportKey('spki', pair.publicKey);
  return btoa(JSON.stringify({ publicKey: base64(publicKey), signature: base64(signature) }));
}

const enclave: phone.SecureEnclave = {
  isHardwareBackedKeyGenerationSupportedIos: async () => true,
  generateKeyIos: () => makeKey(crypto.randomUUID()),
  attestKeyIos: prove,
  generateAssertionIos: prove,

  isPlayServicesAvailableAndroid: async () => true,
  isHardwareBackedKeyGenerationSupportedAndroid: async () => true,
  async prepareIntegrityTokenAndroid() {
    if (!(await vault.read(`device-key:${INTEGRITY}`))) await makeKey(INTEGRITY);
  },
  requestIntegrityTokenAndroid: (requestHash) => prove(INTEGRITY, requestHash),
  generateKeyAndroid: makeKey,
  getAttestationAndroid: async (nonce, keyId) => [await prove(keyId, nonce)],
};

/** Absent on a page that may not use the browser's cryptography: one over plain http from another machine. */
export const SecureEnclaveModule: typeof phone.SecureEnclaveModule = globalThis.crypto?.subtle
  ? enclave
  : undefined;
