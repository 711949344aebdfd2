/* How a control carries its name for tests: spread the result over it. */

/** For a view that holds others: it must not hide them from screen readers. */
export const testIDForContainer = (id: string) => ({ testID: id, accessible: false });

export const testIDForText = (id: string) => ({ accessible: true, testID: id });

export const testIDForTouchables = testIDForText;
