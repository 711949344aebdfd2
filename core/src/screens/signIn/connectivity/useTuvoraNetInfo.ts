import { useNetworkState } from '@/platform/device/network';

/** How the phone is connected, now and as it changes. What the phone doesn't know counts as no. */
export function useTuvoraNetInfo() {
  const { isConnected, isInternetReachable } = useNetworkState();
  return { isConnected: isConnected === true, isReachable: isInternetReachable === true };
}
