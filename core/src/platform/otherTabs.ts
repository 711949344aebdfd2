/** Starts the app anew in the other tabs of this browser. A phone has none. */
export const restartOtherTabs = (): void => undefined;
