import { isAndroid } from './platform';

/* How a control carries its name for tests: spread the result over it. */

/** For a view that holds others: it must stay transparent to screen readers on iOS. */
export const testIDForContainer = (id: string) =>
  isAndroid() ? { accessible: true, accessibilityLabel: id } : { testID: id, accessible: false };

export const testIDForText = (id: string) => ({ accessible: true, testID: id });

export const testIDForTouchables = testIDForText;
