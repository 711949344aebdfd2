import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the picture that the system shows while the app loads, until `hideLaunchScreen`. */
export const keepLaunchScreen = (): void => {
  preventAutoHideAsync().catch(() => undefined);
};

/** Safe to call more than once. */
export const hideLaunchScreen = (): void => {
  hideAsync().catch(() => undefined);
};
