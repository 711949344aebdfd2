import { createNavigationContainerRef } from '@react-navigation/native';

/** The navigation of the whole app, for code that no screen calls. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/** Tells which page shows. One that is opened anew is another one. */
export const pageInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/**
 * Remembers the page that shows, and tells later whether it still does. Whoever has gone elsewhere while an answer was
 * on its way must not be pulled along by it.
 */
export function rememberPage(): () => boolean {
  const page = pageInFront();
  return () => pageInFront() === page;
}
