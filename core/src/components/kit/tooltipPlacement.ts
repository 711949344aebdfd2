import type { TooltipPlacement } from '@/theme/styles/tooltip';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Least distance to the window's edges, and of the pointer to the bubble's. */
const edge = 8;
/** Between the bubble and what it explains. */
const gap = 20;

const between = (least: number, value: number, most: number) => Math.max(least, Math.min(most, value));

/**
 * Centres a bubble on its anchor, as far as the window allows. It stands above when asked to and when there is
 * room, else below.
 */
export function placeTooltip(
  anchor: Box,
  bubble: { width: number; height: number },
  { windowWidth, arrowSize, above }: { windowWidth: number; arrowSize: number; above: boolean },
): TooltipPlacement {
  const centre = anchor.x + anchor.width / 2;
  const left = between(edge, centre - bubble.width / 2, windowWidth - bubble.width - edge);
  const topAbove = anchor.y - gap - bubble.height;
  const isTop = above && topAbove >= edge;
  return {
    left,
    top: isTop ? topAbove : anchor.y + anchor.height + gap,
    arrowLeft: between(edge, centre - left - arrowSize / 2, bubble.width - edge - arrowSize),
    isTop,
    arrowSize,
  };
}
