import { useCallback, useEffect, useRef, useState } from 'react';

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

/** Seconds left of a countdown; `start(seconds)` begins it anew. It keeps time while the app sleeps. */
export function useCountdown(initialSeconds = 0) {
  const [ends, setEnds] = useState(() => Date.now() + initialSeconds * 1000);
  const [left, setLeft] = useState(initialSeconds);
  useEffect(() => {
    const tick = () => setLeft(Math.max(0, Math.ceil((ends - Date.now()) / 1000)));
    tick();
    const timer = setInterval(tick, 500);
    return () => clearInterval(timer);
  }, [ends]);
  return { left, start: (seconds: number) => setEnds(Date.now() + seconds * 1000) };
}
