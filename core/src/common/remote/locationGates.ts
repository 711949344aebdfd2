import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { readAgain, wait } from '@/common/device/retries';
import { getUserEmailFromStorage } from '@/common/storage/movedValues';
import { inKeyValueStore } from '@/common/storage/stored';
import { BackgroundLocation } from '@/platform/device/backgroundLocation';
import { phoneOS } from '@/platform/device/os';
import { requestAndroidPermission } from '@/platform/device/permissions';
import { push } from '@/platform/device/push';
import { AuthorizationStatus, areMessagesAllowed } from '@/platform/device/pushPermission';
import { ConfigManager } from './ConfigManager';

/* Who may have the service that finds the country a phone is in while the app is away. */

const config = ConfigManager.getInstance();

const isListed = async (read: () => string[] | null | undefined, value: string) =>
  (await readAgain(read))?.includes(value) ?? false;

export const checkForEmailBasedWhiteList = (email: string): Promise<boolean> =>
  isListed(config.whiteListedUsersLocationService, email);
export const checkForCountryBasedWhiteList = (country: string): Promise<boolean> =>
  isListed(config.allowedLocationService, country);
export const checkForDistanceCheck = (country: string): Promise<boolean> =>
  isListed(config.allowedLocationServiceDistanceCheck, country);

/** Whether Android customers are told about the service before they are asked. */
export const locationPopupEnabledFromCountry = async (): Promise<boolean> =>
  Boolean(await readAgain(() => config.isLocationAccessInfoPopupAllowed() || undefined));

/** By flag: the run that began last. An earlier one may still ask for a customer who has signed out since. */
const newestRuns = new Map<string, symbol>();

/** Writes a flag: what `isAdmitted` says of the customer, or "false" while the country or the customer is unknown. */
async function writeGate(flag: string, isAdmitted: (country: string, email: string) => Promise<boolean>) {
  const run = Symbol(flag);
  newestRuns.set(flag, run);
  const country = await inKeyValueStore.read(STORAGE_KEYS.COUNTRY_CODE);
  const email = await getUserEmailFromStorage();
  const admitted = country !== null && email !== null && (await isAdmitted(country, email));
  if (newestRuns.get(flag) === run) await inKeyValueStore.write(flag, String(admitted));
}

export const unableLocationServiceBasedonLocationFromConfig = (): Promise<void> =>
  writeGate(STORAGE_KEYS.IS_LOCATION_SERVICE_ALLOWED, async (country, email) => {
    const byEmail = await checkForEmailBasedWhiteList(email);
    const byCountry = await checkForCountryBasedWhiteList(country);
    return byEmail || byCountry;
  });

export const unableLocationServiceDistanceCheckBasedonLocationFromConfig = (): Promise<void> =>
  writeGate(STORAGE_KEYS.IS_LOCATION_SERVICE_DISTANCE_CHECK_ALLOWED, checkForDistanceCheck);

export const LocationHelper = {
  requestLocationPermission: (): Promise<boolean> =>
    requestAndroidPermission('ACCESS_FINE_LOCATION').then(
      (answer) => answer === 'granted',
      () => false,
    ),

  /** Asks on Android. An iPhone is asked elsewhere, so there `tell` is never called. */
  async isLocationPermission(tell: (granted: boolean) => void): Promise<void> {
    if (phoneOS === 'android') tell(await LocationHelper.requestLocationPermission());
  },
};

/** Starts Android's location service when the customer allows both the position and messages. */
export function startBackgroundServices(): void {
  LocationHelper.isLocationPermission(async (granted) => {
    if (!granted) return BackgroundLocation.stopService();
    const permission = await push.permission().catch(() => AuthorizationStatus.DENIED);
    if (!areMessagesAllowed(permission)) return;
    await wait(1000);
    BackgroundLocation.startService();
  });
}
