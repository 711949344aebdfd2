// biome-ignore lint/correctness/useReactNativePlatformComponents: only code for Android phones asks here.
import { PermissionsAndroid } from 'react-native';

export type AndroidPermission = 'POST_NOTIFICATIONS' | 'ACCESS_FINE_LOCATION';
export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

const system = PermissionsAndroid.PERMISSIONS;

/** Asks an Android user at run time; "never_ask_again" means that only the settings can change it. */
export async function requestAndroidPermission(permission: AndroidPermission): Promise<PermissionAnswer> {
  if (permission !== 'ACCESS_FINE_LOCATION') return PermissionsAndroid.request(system[permission]);
  // Android 12 passes over a question for the exact position alone.
  const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = system;
  const answers = await PermissionsAndroid.requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  return answers[ACCESS_FINE_LOCATION];
}

/** Whether it is granted, without asking. */
export const hasAndroidPermission = (permission: AndroidPermission): Promise<boolean> =>
  PermissionsAndroid.check(system[permission]);
