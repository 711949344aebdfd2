import { LogsManager } from '@/analytics/LogsManager';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { startBackgroundServices } from '@/common/remote/locationGates';
import { inKeyValueStore } from '@/common/storage/stored';
import { BackgroundLocation } from '@/platform/device/backgroundLocation';
import {
  currentPosition,
  followSignificantMoves,
  locationPermission,
  type Position,
  requestLocationAlways,
  unfollowSignificantMoves,
} from '@/platform/device/location';
import { phoneOS } from '@/platform/device/os';
import { isWorthAsking, keepAsReference, reportCountry } from './roamingCountry';

/* Finds out, while the app is away, whether the phone is abroad. Only for customers whom the configuration admits. */

const isTrue = async (key: string) => (await inKeyValueStore.read(key)) === 'true';

const isAdmitted = async () =>
  (await isTrue(STORAGE_KEYS.IS_USER_LOGIN)) && (await isTrue(STORAGE_KEYS.IS_LOCATION_SERVICE_ALLOWED));

/** What analytics has heard of the customer's answer: nothing, "1" after a first refusal, or "true" for all. */
const REPORTED = 'IS_LOCATION_LOGS_SET';

async function reportAnswer(answer: string) {
  const reported = await inKeyValueStore.read(REPORTED);
  if (reported === 'true') return;
  // Android asks twice.
  const mayChange = phoneOS === 'android' && answer === 'denied' && reported !== '1';
  await inKeyValueStore.write(REPORTED, mayChange ? '1' : 'true');
  if (answer !== 'notDetermined') LogsManager.getInstance().logBannerClick('Share Location', answer);
}

/** One run of Android's service. A failure stops it until the app starts it again. */
export async function BackgroundLocationTask(): Promise<void> {
  if (!(await isAdmitted())) return BackgroundLocation.stopService();
  try {
    const position = await currentPosition().catch((error) => {
      reportAnswer('denied');
      throw error;
    });
    reportAnswer('authorized');
    // Finding the position may have taken a minute.
    if ((await isAdmitted()) && (await isWorthAsking(position))) await reportCountry(position);
  } catch {
    BackgroundLocation.stopService();
  }
}

async function backgroundLocationTaskIOS([position]: Position[]): Promise<void> {
  if (!position?.latitude || !position.longitude) return;
  if (!(await isAdmitted()) || !(await isWorthAsking(position))) return;
  await reportCountry(position);
  // Only now: a lookup that failed is made again at the next move.
  await keepAsReference(position);
}

/** Moves may come quickly. Each is compared with where the one before has led. */
let lastMove: Promise<void> = Promise.resolve();
const followMove = (positions: Position[]) => {
  lastMove = lastMove.then(() => backgroundLocationTaskIOS(positions)).catch(() => undefined);
};

/** On an iPhone: follows far moves for an admitted customer, and for nobody else. */
export async function runIOSService(): Promise<void> {
  if (phoneOS !== 'ios') return;
  if (!(await isAdmitted())) return unfollowSignificantMoves();
  const isGranted = await requestLocationAlways();
  await reportAnswer(await locationPermission());
  // The question may have stood for a while.
  if (isGranted && (await isAdmitted())) await followSignificantMoves(followMove);
}

/** On Android: the service runs for an admitted customer, and for nobody else. */
export async function runAndroidService(): Promise<void> {
  if (phoneOS !== 'android') return;
  if (await isAdmitted()) startBackgroundServices();
  else BackgroundLocation.stopService();
}
