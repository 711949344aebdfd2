import { useSyncExternalStore } from 'react';
import type { ColorValue } from 'react-native';

interface Message {
  text: string;
  onPress?: () => void;
  label: string;
  labelColor: ColorValue;
}

/** Long enough to read it and to press its action. */
export const LENGTH_LONG = 5000;

let current: Message | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const watchers = new Set<() => void>();

function put(message: Message | undefined) {
  clearTimeout(timer);
  current = message;
  for (const watcher of watchers) watcher();
}

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
};

/** Shows a message with one action at the bottom of the screen; a newer one takes its place. */
export function SnackBar(
  text: string,
  onPress?: () => void,
  label = '',
  labelColor: ColorValue = 'green',
  duration = LENGTH_LONG,
): void {
  put({ text, onPress, label, labelColor });
  timer = setTimeout(() => put(undefined), duration);
}

/** What shows now. */
export const useSnackBar = () => useSyncExternalStore(watch, () => current);

export const hideSnackBar = () => put(undefined);
