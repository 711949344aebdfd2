import { useCallback, useSyncExternalStore } from 'react';
import { onAppStateChange } from '@/platform/device/appState';

const SECOND = 1000;

/** The end of a countdown that begins now. */
export const inSeconds = (seconds = 0) => Date.now() + seconds * SECOND;

/**
 * The seconds until a moment, given as `Date.now()` counts; 0 from then on, and without one. It reads the clock
 * instead of counting, since timers sleep while the customer is in another app.
 */
export function useCountdown(endsAt = 0): number {
  const watch = useCallback(
    (tell: () => void) => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const tick = () => {
        clearTimeout(timer);
        tell();
        const left = endsAt - Date.now();
        if (left > 0) timer = setTimeout(tick, left % SECOND || SECOND);
      };
      tick();
      const stop = onAppStateChange(tick);
      return () => {
        clearTimeout(timer);
        stop();
      };
    },
    [endsAt],
  );
  return useSyncExternalStore(watch, () => Math.max(0, Math.ceil((endsAt - Date.now()) / SECOND)));
}
