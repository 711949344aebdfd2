import type { ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

/* A mouse moves whatever scrolls sideways, as a finger does. Up and down there is its wheel. */

/** A move of the hand, not a click. */
const THRESHOLD = 6;

const axes = {
  x: {
    point: 'clientX',
    scrolled: 'scrollLeft',
    side: 'left',
    whole: 'scrollWidth',
    shown: 'clientWidth',
    overflow: 'overflowX',
  },
  y: {
    point: 'clientY',
    scrolled: 'scrollTop',
    side: 'top',
    whole: 'scrollHeight',
    shown: 'clientHeight',
    overflow: 'overflowY',
  },
} as const;

/** A list that comes to rest entry by entry. */
interface SnappingList {
  axis: keyof typeof axes;
  scrollSnapType: string;
  onHold(isHeld: boolean): void;
}
const snappingLists = new WeakMap<Element, SnappingList>();

interface Drag {
  list: HTMLElement;
  axis: keyof typeof axes;
  start: { point: number; scrolled: number };
  hasMoved: boolean;
}
let drag: Drag | undefined;

let isClickIgnored = false;

/** For a drag: the click at its end presses nothing. */
export const ignoreNextClick = () => {
  isClickIgnored = true;
};

/** The innermost list around what is pressed that has more than it shows. */
function findList(pressed: Element): Pick<Drag, 'list' | 'axis'> | undefined {
  // There a mouse marks letters.
  if (pressed.closest('input, textarea')) return undefined;
  for (let list = pressed.closest('div') as HTMLElement | null; list; list = list.parentElement) {
    const axis = snappingLists.get(list)?.axis ?? 'x';
    const { whole, shown, overflow } = axes[axis];
    // Broken pixels are rounded.
    if (list[whole] - list[shown] > 1 && getComputedStyle(list)[overflow] === 'auto') return { list, axis };
  }
  return undefined;
}

function down(event: PointerEvent) {
  isClickIgnored = false;
  if (event.pointerType !== 'mouse' || event.button !== 0) return;
  const found = findList(event.target as Element);
  if (!found) return;
  const { list, axis } = found;
  const { point, scrolled } = axes[axis];
  drag = { ...found, start: { point: event[point], scrolled: list[scrolled] }, hasMoved: false };
  // Else the browser marks words, and next time drags those.
  list.style.userSelect = 'none';
  snappingLists.get(list)?.onHold(true);
}

function move(event: PointerEvent) {
  if (!drag) return;
  // It was let go where this page doesn't hear of it.
  if (!event.buttons) return up(event);
  const { list, axis, start } = drag;
  const { point, scrolled } = axes[axis];
  const way = event[point] - start.point;
  if (!drag.hasMoved && Math.abs(way) < THRESHOLD) return;
  drag.hasMoved = true;
  ignoreNextClick();
  if (snappingLists.has(list)) list.style.scrollSnapType = 'none';
  list[scrolled] = start.scrolled - way;
}

function up(event: PointerEvent) {
  if (!drag) return;
  const { list, axis, start, hasMoved } = drag;
  drag = undefined;
  list.style.removeProperty('user-select');
  const snapping = snappingLists.get(list);
  snapping?.onHold(false);
  if (!snapping || !hasMoved) return;
  // A third of the way turns the card.
  const way = (event[axes[axis].point] - start.point) * 1.5;
  comeToRest(list, snapping, start.scrolled - way);
}

/** A browser jumps to the entry once the list snaps again, or stays between two. So it is asked for the place first. */
function comeToRest(list: HTMLElement, { axis, scrollSnapType }: SnappingList, aim: number) {
  const { scrolled, side } = axes[axis];
  const from = list[scrolled];
  list.style.scrollSnapType = scrollSnapType;
  list[scrolled] = aim;
  const place = list[scrolled];
  list.style.scrollSnapType = 'none';
  list[scrolled] = from;
  // `scrollTo` would be react-native-web's own.
  list.scroll({ [side]: place, behavior: 'smooth' });
  setTimeout(() => {
    list.style.scrollSnapType = scrollSnapType;
  }, 350);
}

function noGhost(event: DragEvent) {
  if (drag) event.preventDefault();
}

function click(event: MouseEvent) {
  // Keys and screen readers click without a pointer.
  if (!isClickIgnored || event.detail === 0) return;
  isClickIgnored = false;
  event.preventDefault();
  event.stopPropagation();
}

window.addEventListener('pointerdown', down, { capture: true });
window.addEventListener('pointermove', move, { capture: true });
window.addEventListener('pointerup', up, { capture: true });
window.addEventListener('dragstart', noGhost);
window.addEventListener('click', click, { capture: true });

/** Lets a mouse move a list that snaps, and tells when it holds it. Answers how to stop. */
export function dragByMouse(
  scrollView: ComponentRef<typeof ScrollView> | null,
  onHold: (isHeld: boolean) => void,
  axis: 'x' | 'y' = 'x',
): () => void {
  const list = scrollView?.getScrollableNode() as unknown as HTMLElement | undefined;
  if (!list) return () => undefined;
  snappingLists.set(list, { axis, scrollSnapType: list.style.scrollSnapType, onHold });
  return () => {
    snappingLists.delete(list);
  };
}
