import { device } from '@/platform/device/device';
import * as os from '@/platform/device/os';
import { phone } from './_phone';

export enum ACCESSIBLE {
  WHEN_PASSCODE_SET_THIS_DEVICE_ONLY = 'AccessibleWhenPasscodeSetThisDeviceOnly',
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 'AccessibleAfterFirstUnlockThisDeviceOnly',
}
export enum ACCESS_CONTROL {
  BIOMETRY_CURRENT_SET = 'BiometryCurrentSet',
  BIOMETRY_CURRENT_SET_OR_DEVICE_PASSCODE = 'BiometryCurrentSetOrDevicePasscode',
}
export enum SECURITY_LEVEL {
  SECURE_SOFTWARE = 'SECURE_SOFTWARE',
  SECURE_HARDWARE = 'SECURE_HARDWARE',
}
export enum STORAGE_TYPE {
  RSA = 'KeystoreRSAECB',
}
export enum ERROR_CODE {
  AUTH_INVALIDATED = 'E_AUTH_INVALIDATED',
  AUTH_CANCELED = 'E_AUTH_CANCELED',
  INTERNAL_ERROR = 'E_INTERNAL_ERROR',
}

interface Options {
  service?: string;
  accessible?: ACCESSIBLE;
  accessControl?: ACCESS_CONTROL;
  securityLevel?: SECURITY_LEVEL;
}

const failure = (code: ERROR_CODE, message: string) => Object.assign(new Error(message), { code });

/** Why Android keeps no such item. */
function androidRefusal({ accessControl, securityLevel }: Options) {
  const isEither = accessControl === ACCESS_CONTROL.BIOMETRY_CURRENT_SET_OR_DEVICE_PASSCODE;
  if (isEither && [28, 29].includes(device.apiLevel))
    return `Authenticator combination is unsupported on API ${device.apiLevel}: BIOMETRIC_STRONG | DEVICE_CREDENTIAL`;
  if (securityLevel === SECURITY_LEVEL.SECURE_HARDWARE && !phone.hasSecureHardware)
    return 'Cannot generate keys with required security guarantees';
}

export async function setGenericPassword(username: string, password: string, options: Options = {}) {
  const { service = '', accessible, accessControl } = options;
  const refusal = os.phoneOS === 'android' && androidRefusal(options);
  if (refusal) throw failure(ERROR_CODE.INTERNAL_ERROR, refusal);
  phone.keychain.set(service, {
    username,
    password,
    guarded: Boolean(accessControl),
    staysHere: Boolean(accessible?.endsWith('ThisDeviceOnly')),
  });
  return { service, storage: 'keychain' };
}

export const hasGenericPassword = async ({ service = '' }: Options = {}) => phone.keychain.has(service);

/** A guarded item is released only when the person passes the check. */
export async function getGenericPassword({ service = '' }: Options = {}) {
  const item = phone.keychain.get(service);
  if (!item) return false;
  if (item.guarded && phone.hasLostScreenLock) throw failure(ERROR_CODE.AUTH_INVALIDATED, 'Key invalidated');
  if (item.guarded && !phone.user.passesBiometrics)
    throw failure(ERROR_CODE.AUTH_CANCELED, 'The user cancelled.');
  return { service, storage: 'keychain', username: item.username, password: item.password };
}

export async function resetGenericPassword({ service = '' }: Options = {}) {
  phone.keychain.delete(service);
  return true;
}
