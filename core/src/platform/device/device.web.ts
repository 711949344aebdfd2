/*
 * Answers for the phone with fixed facts, chosen by `phoneOS` when the module loads. Version and
 * bundle id come from the app's config and build values, while `system` and the user agent are the
 * real browser's. The device id and install time go through the vault, since a page has no system
 * to ask for them.
 */
import Constants from 'expo-constants';
import { vault } from '../browser/vault';
import { buildValues } from '../buildValues';
import type * as phone from './device';
import { phoneOS } from './os';

const ios = phoneOS === 'ios';
const version = Constants.expoConfig?.version ?? '1.0.0';

/** A common phone of the system that the browser plays. */
export const device: typeof phone.device = {
  model: ios ? 'iPhone17,3' : 'Pixel 9',
  name: ios ? 'iPhone' : 'Pixel 9',
  brand: ios ? 'Apple' : 'google',
  systemVersion: ios ? '26.0' : '16',
  system: navigator.userAgent,
  apiLevel: ios ? 0 : 36,
  appVersion: version,
  readableVersion: `${version}.${buildValues.buildNumber ?? 1}`,
  bundleId: (ios ? buildValues.BUNDLE_ID_IOS : buildValues.BUNDLE_ID_ANDROID) ?? '',
  statusBarHeight: 0,
  hasNotch: false,
};

export const randomId: typeof phone.randomId = () => {
  if (crypto.randomUUID) return crypto.randomUUID();
  // Missing on a page over plain http from another machine.
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  // Sets the version digit to 4: 0xff becomes 0x4f.
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
  // Sets the variant bits, so this digit is 8, 9, a or b: 0xff becomes 0xbf.
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
};

export const iosDeviceId: typeof phone.iosDeviceId = () => vault.writeOnce('device-id', randomId());

export const firstInstallTime: typeof phone.firstInstallTime = () =>
  vault.writeOnce('install-time', Date.now());

export const userAgent: typeof phone.userAgent = async () => navigator.userAgent;
