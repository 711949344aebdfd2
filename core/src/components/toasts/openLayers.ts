import { useEffect, useId, useSyncExternalStore } from 'react';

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

/** Counts the caller among the open layers, and answers whether no later one covers it. */
export function useIsTopLayer() {
  const id = useId();
  useEffect(() => {
    setLayers([...layers, id]);
    return () => setLayers(layers.filter((other) => other !== id));
  }, []);
  return useSyncExternalStore(watch, () => layers.at(-1) === id);
}
