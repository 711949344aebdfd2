import { askToGrant, type Grant, granted } from '../browser/granted';
import type * as phone from './permissions';

const grants: Record<phone.AndroidPermission, Grant> = {
  POST_NOTIFICATIONS: 'notifications',
  ACCESS_FINE_LOCATION: 'location',
};

export const requestAndroidPermission: typeof phone.requestAndroidPermission = async (permission) => {
  const wasRefused = (await granted(grants[permission])) === false;
  if (wasRefused) return 'never_ask_again';
  return (await askToGrant(grants[permission])) ? 'granted' : 'denied';
};

export const hasAndroidPermission: typeof phone.hasAndroidPermission = async (permission) =>
  (await granted(grants[permission])) === true;
