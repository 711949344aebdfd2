import type * as phone from './backgroundLocation';

const QUARTER_HOUR = 15 * 60_000;

let work: Parameters<typeof phone.setBackgroundLocationWork>[0] | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

const run = () => {
  work?.run().catch(() => undefined);
};

const runWhenHidden = () => {
  if (document.visibilityState === 'hidden') run();
};

export const setBackgroundLocationWork: typeof phone.setBackgroundLocationWork = (toDo) => {
  work = toDo;
};

/** A page has no service: it works each time it is left, and now and then while it stays open. */
export const BackgroundLocation: typeof phone.BackgroundLocation = {
  startService() {
    if (timer) return;
    timer = setInterval(run, QUARTER_HOUR);
    document.addEventListener('visibilitychange', runWhenHidden);
  },
  stopService() {
    clearInterval(timer);
    timer = undefined;
    document.removeEventListener('visibilitychange', runWhenHidden);
  },
};
