import { createNavigationContainerRef } from '@react-navigation/native';

/** The navigation of the whole app, for code that no screen calls. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();
