import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useId, useSyncExternalStore } from 'react';

/*
 * A pop-up is a window of its own, and dims the toast of the app's window with all else. So the topmost one draws the
 * toast in its place.
 */

let layers: string[] = [];
const listeners = new Set<() => void>();

function setLayers(next: string[]) {
  layers = next;
  for (const listener of listeners) listener();
}

function watch(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsAnyLayerOpen = () => useSyncExternalStore(watch, () => layers.length > 0);

/** Counts the caller among the open layers while its screen is in front, and answers whether it is the latest. */
export function useIsTopLayer() {
  const id = useId();
  const navigation = use(NavigationContext);
  useEffect(() => {
    const leave = () => setLayers(layers.filter((other) => other !== id));
    const join = () => setLayers([...layers.filter((other) => other !== id), id]);
    if (navigation?.isFocused() ?? true) join();
    const stops = [leave, navigation?.addListener('focus', join), navigation?.addListener('blur', leave)];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, []);
  return useSyncExternalStore(watch, () => layers.at(-1) === id);
}
