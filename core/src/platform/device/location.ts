import * as system from 'expo-location';
import { defineTask } from 'expo-task-manager';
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

const SIGNIFICANT_CHANGES = 'SignificantLocationChanges';
let follower: ((positions: Position[]) => void) | undefined;

defineTask<{ locations?: system.LocationObject[] }>(SIGNIFICANT_CHANGES, async ({ data, error }) => {
  if (!error) follower?.((data.locations ?? []).map(({ coords }) => coords));
});

/**
 * Tells when the phone has moved far, also in the background (iOS). There is one follower: a later one takes the
 * place of the earlier. Answers how to stop.
 */
export async function followSignificantMoves(listener: (positions: Position[]) => void): Promise<() => void> {
  follower = listener;
  await system.startLocationUpdatesAsync(SIGNIFICANT_CHANGES, {
    accuracy: system.LocationAccuracy.Lowest,
    activityType: system.LocationActivityType.Other,
    distanceInterval: 500,
    pausesUpdatesAutomatically: false,
    showsBackgroundLocationIndicator: true,
  });
  return () => {
    if (follower !== listener) return;
    follower = undefined;
    system.stopLocationUpdatesAsync(SIGNIFICANT_CHANGES).catch(() => undefined);
  };
}
