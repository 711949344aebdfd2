import type { ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

/** A move of the hand, not a click. */
const THRESHOLD = 6;

/** Lets a mouse move a list as a finger does. Answers how to stop. */
export function dragByMouse(
  list: ComponentRef<typeof ScrollView> | null,
  onHold: (isHeld: boolean) => void,
): () => void {
  const element = list?.getScrollableNode() as unknown as HTMLElement | undefined;
  if (!element) return () => undefined;
  let start: { x: number; left: number } | undefined;
  let hasMoved = false;

  const down = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    start = { x: event.clientX, left: element.scrollLeft };
    hasMoved = false;
    onHold(true);
  };
  const move = (event: PointerEvent) => {
    if (!start) return;
    const way = event.clientX - start.x;
    if (!hasMoved && Math.abs(way) < THRESHOLD) return;
    hasMoved = true;
    element.style.scrollSnapType = 'none';
    element.scrollLeft = start.left - way;
  };
  const up = (event: PointerEvent) => {
    if (!start) return;
    onHold(false);
    if (hasMoved) {
      const way = event.clientX - start.x;
      // Half a swipe turns the card: the snap takes the rest of the way.
      element.scrollTo({ left: start.left - way * 2.5, behavior: 'smooth' });
      setTimeout(() => element.style.removeProperty('scroll-snap-type'), 350);
    }
    start = undefined;
  };
  /** The click at the end of a drag presses nothing. */
  const click = (event: MouseEvent) => {
    if (!hasMoved) return;
    hasMoved = false;
    event.preventDefault();
    event.stopPropagation();
  };
  const noGhost = (event: DragEvent) => event.preventDefault();

  element.addEventListener('pointerdown', down);
  element.addEventListener('click', click, true);
  element.addEventListener('dragstart', noGhost);
  window.addEventListener('pointermove', move);
  window.addEventListener('pointerup', up);
  return () => {
    element.removeEventListener('pointerdown', down);
    element.removeEventListener('click', click, true);
    element.removeEventListener('dragstart', noGhost);
    window.removeEventListener('pointermove', move);
    window.removeEventListener('pointerup', up);
  };
}
