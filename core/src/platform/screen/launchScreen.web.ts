import type * as phone from './launchScreen';

/** The page itself holds the picture, so it is there before the app. */
export const keepLaunchScreen: typeof phone.keepLaunchScreen = () => undefined;

export const hideLaunchScreen: typeof phone.hideLaunchScreen = () =>
  document.getElementById('launch')?.remove();
