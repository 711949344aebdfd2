import { phone } from './_phone';

export enum ACCESSIBLE {
  WHEN_PASSCODE_SET_THIS_DEVICE_ONLY = 'AccessibleWhenPasscodeSetThisDeviceOnly',
}
export enum ACCESS_CONTROL {
  BIOMETRY_CURRENT_SET_OR_DEVICE_PASSCODE = 'BiometryCurrentSetOrDevicePasscode',
}
export enum SECURITY_LEVEL {
  SECURE_HARDWARE = 'SECURE_HARDWARE',
}
export enum STORAGE_TYPE {
  RSA = 'KeystoreRSAECB',
}

interface Options {
  service?: string;
  accessControl?: ACCESS_CONTROL;
}

export async function setGenericPassword(username: string, password: string, options: Options = {}) {
  const { service = '', accessControl } = options;
  phone.keychain.set(service, { username, password, guarded: Boolean(accessControl) });
  return { service, storage: 'keychain' };
}

/** A guarded item is released only when the person passes the check. */
export async function getGenericPassword({ service = '' }: Options = {}) {
  const item = phone.keychain.get(service);
  if (!item) return false;
  if (item.guarded && !phone.user.passesBiometrics) throw new Error('The user cancelled.');
  return { service, storage: 'keychain', username: item.username, password: item.password };
}

export async function resetGenericPassword({ service = '' }: Options = {}) {
  return phone.keychain.delete(service);
}
