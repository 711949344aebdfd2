// biome-ignore lint/correctness/useReactNativePlatformComponents: only code for Android phones asks here.
import { PermissionsAndroid } from 'react-native';

export type AndroidPermission = 'POST_NOTIFICATIONS' | 'ACCESS_FINE_LOCATION';
export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

const system = PermissionsAndroid.PERMISSIONS;

/** Asks an Android user at run time; "never_ask_again" means that only the settings can change it. */
export const requestAndroidPermission = (permission: AndroidPermission): Promise<PermissionAnswer> =>
  PermissionsAndroid.request(system[permission]);

/** Whether it is granted, without asking. */
export const hasAndroidPermission = (permission: AndroidPermission): Promise<boolean> =>
  PermissionsAndroid.check(system[permission]);
