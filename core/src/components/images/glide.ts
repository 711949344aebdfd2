import type { ComponentRef } from 'react';
import { Easing, type ScrollView } from 'react-native';

/**
 * Scrolls a list sideways in a time of the caller's; the system's own way has one that nobody can set. Answers how
 * to stop.
 */
export function glide(
  list: ComponentRef<typeof ScrollView> | null,
  from: number,
  to: number,
  ms: number,
): () => void {
  // A browser would snap back at every step. Phones answer a number here, which has no style.
  const style = (list?.getScrollableNode() as Partial<HTMLElement> | undefined)?.style;
  const snap = style?.scrollSnapType ?? '';
  if (style) style.scrollSnapType = 'none';
  const start = Date.now();
  let frame = 0;

  const stop = () => {
    cancelAnimationFrame(frame);
    if (style) style.scrollSnapType = snap;
  };
  const step = () => {
    const part = Math.min((Date.now() - start) / ms, 1);
    list?.scrollTo({ x: from + (to - from) * Easing.inOut(Easing.cubic)(part), animated: false });
    if (part < 1) frame = requestAnimationFrame(step);
    else stop();
  };
  step();
  return stop;
}
