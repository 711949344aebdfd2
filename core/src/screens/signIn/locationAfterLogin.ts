import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import {
  unableLocationServiceBasedonLocationFromConfig,
  unableLocationServiceDistanceCheckBasedonLocationFromConfig,
} from '@/common/remote/locationGates';
import { inKeyValueStore } from '@/common/storage/stored';
import { phoneOS } from '@/platform/device/os';
import { runAndroidService, runIOSService } from '@/state/location/locationService';

/** Notes anew whether this customer may have the location service. It may wait some seconds for the settings. */
export async function refreshLocationGating() {
  await unableLocationServiceBasedonLocationFromConfig();
  await unableLocationServiceDistanceCheckBasedonLocationFromConfig();
}

/**
 * Starts the location service for a customer who may have it and has signed in: their e-mail address and
 * "IS_USER_LOGIN" are stored by now. On Android it waits until they have read what it is for. Nobody waits for it.
 */
export async function startLocationAfterLogin() {
  await refreshLocationGating();
  const hasReadWhy = (await inKeyValueStore.read(STORAGE_KEYS.IS_LOCATION_POPUP_ONCE_CLOSED)) === 'true';
  if (phoneOS === 'ios' || hasReadWhy) await runLocationService();
}

/** Ends the service of a customer who has signed out. */
export async function endLocationAfterLogout() {
  await refreshLocationGating();
  await runLocationService();
}

const runLocationService = () => (phoneOS === 'ios' ? runIOSService() : runAndroidService());
