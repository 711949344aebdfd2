import type { ReactNode } from 'react';

/** The words of a label, without what is drawn beside them. */
export const wordsOf = (label: ReactNode): string =>
  Array.isArray(label)
    ? label.map(wordsOf).join('')
    : typeof label === 'string' || typeof label === 'number'
      ? String(label)
      : '';
