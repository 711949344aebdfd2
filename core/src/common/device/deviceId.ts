import { firstInstallTime, iosDeviceId, randomId } from '@/platform/device/device';
import { phoneOS } from '@/platform/device/os';
import { keychain } from '@/platform/storage/keychain';

const ACCOUNT = 'device_unique_id';

/** Android gives apps no lasting id, so each install makes one and keeps it. */
async function androidDeviceId(): Promise<string> {
  const service = `${ACCOUNT}_${await firstInstallTime()}`;
  const item = await keychain.get(service);
  if (item?.account === ACCOUNT) return item.secret;
  const id = randomId();
  if (!(await keychain.set(service, ACCOUNT, id))) {
    throw new Error('Unable to persist Android device unique ID');
  }
  return id;
}

let lookup: Promise<string> | undefined;

/** The one id of this phone for the back end. Fails when an Android phone can't keep it; the next call tries again. */
export function getDeviceUniqueId(): Promise<string> {
  if (phoneOS === 'ios') return iosDeviceId();
  if (!lookup) {
    lookup = androidDeviceId();
    lookup.catch(() => {
      lookup = undefined;
    });
  }
  return lookup;
}
