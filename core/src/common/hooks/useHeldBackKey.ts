import { useIsFocused } from '@react-navigation/native';
import { useHardwareBack } from '@/platform/screen/hardwareBack';

/**
 * Keeps Android's back key from a page while it sends what can't be called back: whoever left now wouldn't learn how it
 * ended. In another tab the key works.
 */
export function useHeldBackKey(isSending: boolean) {
  const isInFront = useIsFocused();
  useHardwareBack(() => true, isSending && isInFront);
}
