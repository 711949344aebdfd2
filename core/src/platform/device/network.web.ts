import { useSyncExternalStore } from 'react';
import type * as phone from './network';

/** What some browsers tell beside whether there is a connection. */
interface Connection {
  type?: string;
  effectiveType?: string;
}

const read = (isConnected: boolean): phone.NetworkState => {
  const { type, effectiveType = null } = (navigator as { connection?: Connection }).connection ?? {};
  const way = type === 'wifi' || type === 'cellular' ? type : 'other';
  return {
    isConnected,
    isInternetReachable: isConnected ? null : false,
    type: isConnected ? way : 'none',
    cellularGeneration: way === 'cellular' ? effectiveType : null,
  };
};

const isOnline = () => navigator.onLine;

function subscribe(listener: () => void) {
  window.addEventListener('online', listener);
  window.addEventListener('offline', listener);
  return () => {
    window.removeEventListener('online', listener);
    window.removeEventListener('offline', listener);
  };
}

export const networkState: typeof phone.networkState = async () => read(isOnline());

export const onNetworkChange: typeof phone.onNetworkChange = (listener) => {
  listener(read(isOnline()));
  return subscribe(() => listener(read(isOnline())));
};

export const useNetworkState: typeof phone.useNetworkState = () =>
  read(useSyncExternalStore(subscribe, isOnline));
