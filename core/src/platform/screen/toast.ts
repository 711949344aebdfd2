import Toast, { type ToastShowParams } from 'react-native-toast-message';

/** Drawn once, above every screen; `config` has a layout for each type of toast. */
export { default as ToastHost, type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';

export type ToastOptions = ToastShowParams;

let waiting: (() => void)[] = [];
let shown: ToastOptions | undefined;
const watchers = new Set<() => void>();

function setShown(next: ToastOptions | undefined) {
  shown = next;
  for (const watcher of watchers) watcher();
}

/** A toast that another one replaced is reported hidden together with that one, when the place is free again. */
const tellHidden = () => {
  setShown(undefined);
  const listeners = waiting;
  waiting = [];
  for (const listener of listeners) listener();
};

export const toast = {
  show({ onHide, ...options }: ToastOptions): void {
    if (onHide) waiting.push(onHide);
    setShown(options);
    Toast.show({ ...options, onHide: tellHidden });
  },
  hide(): void {
    setShown(undefined);
    Toast.hide();
  },
  /** The one that shows. */
  current: () => shown,
  watch(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
};
