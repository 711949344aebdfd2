/** How many steps back the app offers. A phone's back key asks the app itself. */
export const showStepsBack = (_steps: number): void => undefined;
