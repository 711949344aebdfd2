import { phoneOS } from './os';
import type * as phone from './trackingPermission';

/**
 * A page can't follow anyone across apps, so there is nothing to ask: an iPhone's user has agreed, or has answered
 * what `?tracking=denied` says.
 */
export const requestTrackingPermission: typeof phone.requestTrackingPermission = async () => {
  if (phoneOS !== 'ios') return 'unavailable';
  const told = new URLSearchParams(window.location.search).get('tracking');
  return (told as phone.TrackingAnswer | null) ?? 'authorized';
};
