import { phone } from './_phone';
import { isTaskRegisteredAsync, unregisterTaskAsync } from './expo-task-manager';

export enum LocationAccuracy {
  Balanced = 3,
  High = 4,
}

const answer = (granted: boolean | undefined) => ({
  granted: Boolean(granted),
  status: granted === undefined ? 'undetermined' : granted ? 'granted' : 'denied',
});

/** The system asks twice: for the time in which the app is open, then for always. */
export const getForegroundPermissionsAsync = async () => ({
  ...answer(phone.granted.location),
  ios: {
    scope: phone.granted.locationAlways ? 'always' : phone.granted.location ? 'whenInUse' : 'none',
  },
});
export const getBackgroundPermissionsAsync = async () => answer(phone.granted.locationAlways);
export async function requestForegroundPermissionsAsync() {
  phone.granted.location ??= phone.user.allowsLocation;
  return getForegroundPermissionsAsync();
}
export async function requestBackgroundPermissionsAsync() {
  phone.granted.locationAlways ??= phone.granted.location && phone.user.allowsLocation;
  return getBackgroundPermissionsAsync();
}

export async function getCurrentPositionAsync() {
  if (!phone.granted.location) throw new Error('Not authorized to use location services');
  return { coords: phone.position };
}

/** On an iPhone this keeps the position running, whatever the options say. */
export const startLocationUpdatesAsync = async (task: string) => void phone.tasks.add(task);
export const stopLocationUpdatesAsync = unregisterTaskAsync;
export const hasStartedLocationUpdatesAsync = isTaskRegisteredAsync;
