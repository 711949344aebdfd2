import type * as phone from './afterPress';

/** A page that has gone out of sight isn't painted any more. */
const LONGEST_WAIT = 100;

let painting: Promise<void> | undefined;

window.addEventListener(
  'click',
  () => {
    const painted = new Promise<void>((done) => {
      setTimeout(done, LONGEST_WAIT);
      // A frame's callbacks run before its paint, a timer from there after it.
      requestAnimationFrame(() => setTimeout(done));
    });
    painting = painted.finally(() => {
      painting = undefined;
    });
  },
  { capture: true },
);

/** Ends once the page shows what a press has changed. Undefined when there is nothing to wait for. */
export const afterPress: typeof phone.afterPress = () => painting;
