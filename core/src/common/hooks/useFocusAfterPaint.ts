import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/**
 * `useIsFocused` for effects that send requests. React runs the effects of a press before it paints, so a page that
 * asks for much at each return would show only after all of it. On a return this turns true once the page is seen.
 */
export function useFocusAfterPaint(): boolean {
  const isFocused = useIsFocused();
  const [isPainted, setPainted] = useState(isFocused);
  if (!isFocused && isPainted) setPainted(false);

  useEffect(() => {
    if (!isFocused || isPainted) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // A frame's callbacks run before its paint, a timer from there after it.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setPainted(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [isFocused, isPainted]);

  return isFocused && isPainted;
}
