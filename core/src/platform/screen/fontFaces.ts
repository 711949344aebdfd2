import { type FontFamilyDefinition, isLoaded, loadAsync } from 'expo-font';

/** Makes fonts known that come with the app. Those that fail to load leave the system's. */
export const declareFonts = (families: FontFamilyDefinition[]): Promise<void> =>
  loadAsync(families).catch(() => undefined);

/** Whether texts may be drawn: a phone draws none again once its font is there. */
export const isFontKnown = (family: string): boolean => isLoaded(family);
