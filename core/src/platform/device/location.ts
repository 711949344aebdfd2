import { requireOptionalNativeModule } from 'expo';
import * as system from 'expo-location';
import { defineTask, isTaskRegisteredAsync, unregisterTaskAsync } from 'expo-task-manager';
import { phoneOS } from './os';

export interface Position {
  latitude: number;
  longitude: number;
}

export type LocationPermission = 'notDetermined' | 'denied' | 'authorizedWhenInUse' | 'authorizedAlways';

/** What the app may know, without asking. */
export async function locationPermission(): Promise<LocationPermission> {
  const { status, ios } = await system.getForegroundPermissionsAsync();
  if (status === 'undetermined') return 'notDetermined';
  if (status !== 'granted') return 'denied';
  const always =
    phoneOS === 'ios' ? ios?.scope === 'always' : (await system.getBackgroundPermissionsAsync()).granted;
  return always ? 'authorizedAlways' : 'authorizedWhenInUse';
}

/** Asks the user for the position, also while the app is closed. Answers whether it was granted at all. */
export async function requestLocationAlways(): Promise<boolean> {
  const first = await system.requestForegroundPermissionsAsync();
  if (first.granted) await system.requestBackgroundPermissionsAsync();
  return first.granted;
}

/** One position; fails without permission or when none was found in time. */
export async function currentPosition({ timeoutMs = 60_000 } = {}): Promise<Position> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error('No position was found in time.')), timeoutMs);
  });
  try {
    const found = system.getCurrentPositionAsync({ accuracy: system.LocationAccuracy.High });
    const { coords } = await Promise.race([found, late]);
    return { latitude: coords.latitude, longitude: coords.longitude };
  } finally {
    clearTimeout(timer);
  }
}

const SIGNIFICANT_MOVES = 'SignificantMoves';

type Follower = (positions: Position[]) => void;
let follower: Follower | undefined;
/** A move may start the app, which then takes a moment to follow. */
let early: Position[] = [];

defineTask<{ positions?: Position[] }>(SIGNIFICANT_MOVES, async ({ data: { positions = [] } }) => {
  if (follower) follower(positions);
  else early = positions;
});

/**
 * Tells when an iPhone has moved far, also while the app is away or was ended: the system goes on with it, and starts
 * the app. There is one follower: a later one takes the place of the earlier.
 */
export async function followSignificantMoves(listener: Follower): Promise<void> {
  follower = listener;
  if (early.length) listener(early);
  early = [];
  // In `modules/`. `expo-location` would keep the position running all the time.
  const native = requireOptionalNativeModule<{ startAsync(task: string): Promise<void> }>('SignificantMoves');
  await native?.startAsync(SIGNIFICANT_MOVES);
}

/** Also ends what an earlier run of the app has begun. */
export async function unfollowSignificantMoves(): Promise<void> {
  follower = undefined;
  early = [];
  if (await isTaskRegisteredAsync(SIGNIFICANT_MOVES)) await unregisterTaskAsync(SIGNIFICANT_MOVES);
}
