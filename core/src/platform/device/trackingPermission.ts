import { isAvailable, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { phoneOS } from './os';

export type TrackingAnswer = 'unavailable' | 'denied' | 'authorized' | 'restricted' | 'not-determined';

const answers = { granted: 'authorized', denied: 'denied', undetermined: 'not-determined' } as const;

/** Asks an iPhone's user whether the app may follow them across other apps; asked once, answered for good. */
export async function requestTrackingPermission(): Promise<TrackingAnswer> {
  if (phoneOS !== 'ios' || !isAvailable()) return 'unavailable';
  const { status, canAskAgain } = await requestTrackingPermissionsAsync();
  return status === 'undetermined' && !canAskAgain ? 'restricted' : answers[status];
}
