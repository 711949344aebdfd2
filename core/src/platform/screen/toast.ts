import type { ToastShowParams } from 'react-native-toast-message';

export type ToastOptions = ToastShowParams;

interface Drawer {
  show(options: ToastOptions): void;
  hide(): void;
}

let drawer: Drawer | undefined;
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
    drawer?.show({ ...options, onHide: tellHidden });
  },
  hide(): void {
    setShown(undefined);
    if (drawer) drawer.hide();
    else tellHidden();
  },
  /** For `ToastHost`, which comes a moment after the first page and shows what has been said until then. */
  drawBy(next: Drawer): () => void {
    drawer = next;
    if (shown) next.show({ ...shown, onHide: tellHidden });
    return () => {
      drawer = undefined;
    };
  },
  /** The one that shows. */
  current: () => shown,
  watch(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
};
