import { phone } from './_phone';

export enum LocationAccuracy {
  Lowest = 1,
  Balanced = 3,
  High = 4,
}
export enum LocationActivityType {
  Other = 1,
}

const started = new Set<string>();

const permission = () => {
  const granted = phone.granted.location;
  return { granted, status: granted === undefined ? 'undetermined' : granted ? 'granted' : 'denied' };
};
const ask = async () => {
  phone.granted.location ??= phone.user.allowsLocation;
  return permission();
};

export const getForegroundPermissionsAsync = async () => permission();
export const getBackgroundPermissionsAsync = async () => permission();
export const requestForegroundPermissionsAsync = ask;
export const requestBackgroundPermissionsAsync = ask;

export async function getCurrentPositionAsync() {
  if (!(await ask()).granted) throw new Error('The position may not be read.');
  return { coords: phone.position };
}

export const startLocationUpdatesAsync = async (task: string) => void started.add(task);
export const stopLocationUpdatesAsync = async (task: string) => void started.delete(task);
export const hasStartedLocationUpdatesAsync = async (task: string) => started.has(task);
