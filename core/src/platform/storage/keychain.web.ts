/*
 * Keeps each item encrypted in the browser's vault under its service name, with one AES-GCM key
 * shared by them all. Where the page has no `crypto.subtle`, items stay in a map in memory instead
 * and are gone after a reload. `seal` and `open` hide that difference from the `keychain` methods,
 * and the biometric check comes in `get` alone.
 */
import { vault } from '../browser/vault';
import { biometrics } from '../device/biometrics.web';
import type * as phone from './keychain';

/**
 * `nonce` is stored beside the sealed bytes because decryption needs the same one again.
 */
interface StoredItem {
  nonce: Uint8Array<ArrayBuffer>;
  sealed: ArrayBuffer;
  guarded: boolean;
}

/** Only pages over https or from this machine may use the browser's cryptography. */
const canSeal = Boolean(globalThis.crypto?.subtle);
const inMemory = new Map<string, { item: phone.KeychainItem; guarded: boolean }>();

let key: Promise<CryptoKey> | undefined;

/** The key that seals the items. The browser keeps it and never gives it out. */
function sealingKey(): Promise<CryptoKey> {
  // The promise is shared, not just the key, so calls that overlap while it loads don't each
  // generate one.
  key ??= (async () => {
    const known = await vault.read<CryptoKey>('keychain-key');
    if (known) return known;
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    return vault.writeOnce('keychain-key', made);
  })();
  // A failure is forgotten, so that the next call tries again; whoever waits for this promise
  // still gets the error.
  key.catch(() => {
    key = undefined;
  });
  return key;
}

async function seal(service: string, item: phone.KeychainItem, guarded: boolean) {
  if (!canSeal) return void inMemory.set(service, { item, guarded });
  // AES-GCM must not meet the same nonce twice under one key, so each write draws a new one.
  const nonce = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(JSON.stringify(item));
  const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv: nonce }, await sealingKey(), text);
  await vault.write(`keychain:${service}`, { nonce, sealed, guarded } satisfies StoredItem);
}

async function open(service: string) {
  if (!canSeal) return inMemory.get(service);
  const stored = await vault.read<StoredItem>(`keychain:${service}`);
  if (!stored) return undefined;
  const text = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv: stored.nonce },
    await sealingKey(),
    stored.sealed,
  );
  return {
    item: JSON.parse(new TextDecoder().decode(text)) as phone.KeychainItem,
    guarded: stored.guarded,
  };
}

export const keychain: typeof phone.keychain = {
  set: (service, account, secret, options = {}) =>
    seal(service, { account, secret }, Boolean(options.guarded)).then(
      () => true,
      () => false,
    ),

  has: async (service) => inMemory.has(service) || Boolean(await vault.read(`keychain:${service}`)),

  async get(service, options = {}) {
    const found = await open(service);
    if (!found) return null;
    // The flag stored with the item decides, not the caller. A refused check throws, which keeps
    // it apart from null for a missing item.
    if (found.guarded) {
      const check = await biometrics.prompt(options.prompt?.title ?? '', options.prompt?.cancel);
      if (!check.success) throw new Error(check.error);
    }
    return found.item;
  },

  async reset(service) {
    inMemory.delete(service);
    return vault.remove(`keychain:${service}`).then(
      () => true,
      () => false,
    );
  },
};
