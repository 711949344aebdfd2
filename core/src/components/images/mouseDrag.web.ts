import type { ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

/** A move of the hand, not a click. */
const THRESHOLD = 6;

const axes = {
  x: { point: 'clientX', scrolled: 'scrollLeft', side: 'left' },
  y: { point: 'clientY', scrolled: 'scrollTop', side: 'top' },
} as const;

let isClickIgnored = false;
window.addEventListener('pointerdown', () => (isClickIgnored = false), { capture: true });
window.addEventListener(
  'click',
  (event) => {
    // Keys and screen readers click without a pointer.
    if (!isClickIgnored || event.detail === 0) return;
    isClickIgnored = false;
    event.preventDefault();
    event.stopPropagation();
  },
  { capture: true },
);

/** For a drag: the click at its end presses nothing. */
export const ignoreNextClick = () => {
  isClickIgnored = true;
};

/** Lets a mouse move a list as a finger does. Answers how to stop. */
export function dragByMouse(
  list: ComponentRef<typeof ScrollView> | null,
  onHold: (isHeld: boolean) => void,
  axis: 'x' | 'y' = 'x',
): () => void {
  const { point, scrolled, side } = axes[axis];
  const element = list?.getScrollableNode() as unknown as HTMLElement | undefined;
  if (!element) return () => undefined;
  let start: { point: number; scrolled: number } | undefined;
  let hasMoved = false;
  const { scrollSnapType } = element.style;

  const down = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    start = { point: event[point], scrolled: element[scrolled] };
    hasMoved = false;
    // Else the browser marks words, and next time drags those.
    element.style.userSelect = 'none';
    onHold(true);
  };
  const move = (event: PointerEvent) => {
    if (!start) return;
    const way = event[point] - start.point;
    if (!hasMoved && Math.abs(way) < THRESHOLD) return;
    hasMoved = true;
    ignoreNextClick();
    element.style.scrollSnapType = 'none';
    element[scrolled] = start.scrolled - way;
  };
  const up = (event: PointerEvent) => {
    if (!start) return;
    element.style.removeProperty('user-select');
    onHold(false);
    if (hasMoved) {
      const way = event[point] - start.point;
      // A third of the way turns the card: the snap takes the rest.
      // `scrollTo` would be react-native-web's own.
      element.scroll({ [side]: start.scrolled - way * 1.5, behavior: 'smooth' });
      setTimeout(() => {
        element.style.scrollSnapType = scrollSnapType;
      }, 350);
    }
    start = undefined;
  };
  const noGhost = (event: DragEvent) => event.preventDefault();

  element.addEventListener('pointerdown', down);
  element.addEventListener('dragstart', noGhost);
  window.addEventListener('pointermove', move);
  window.addEventListener('pointerup', up);
  return () => {
    element.removeEventListener('pointerdown', down);
    element.removeEventListener('dragstart', noGhost);
    window.removeEventListener('pointermove', move);
    window.removeEventListener('pointerup', up);
  };
}
