/**
 * Spread over a view that is there but not in use: a covered page, a copy. A browser's keyboard and screen readers
 * then pass by all that it holds; `aria-hidden` alone would leave the tab stops. Phones don't read it.
 */
export const inert = (isInert: boolean): object => ({ inert: isInert });
