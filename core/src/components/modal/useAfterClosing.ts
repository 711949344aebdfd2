import { useRef } from 'react';

/**
 * For a pop-up after whose closing one of several things follows. Give it this `onDismiss`; a button hides it and
 * says what comes next: `afterClosing(() => moveTo(…))`. Another pop-up needs none of this: it waits by itself.
 */
export function useAfterClosing() {
  const next = useRef<() => void>(undefined);
  return {
    afterClosing(run: () => void) {
      next.current = run;
    },
    onDismiss() {
      const run = next.current;
      next.current = undefined;
      run?.();
    },
  };
}
