import { useCallback, useEffect, useRef } from 'react';

/** `later(ms, run)`, with a timer that ends with its screen. A second call replaces the first. */
export function useLater() {
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const cancelLater = useCallback(() => clearTimeout(timer.current), []);
  const later = useCallback((ms: number, run: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, ms);
  }, []);
  useEffect(() => cancelLater, [cancelLater]);
  return { later, cancelLater };
}
