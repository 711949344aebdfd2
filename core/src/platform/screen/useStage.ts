import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

/** A layer is `up` until it has moved out of sight, then `down` until the system has taken it `away`. */
type Stage = 'away' | 'up' | 'down';

let leaving = 0;
const waiting = new Set<() => void>();

function holdOthersBack() {
  leaving++;
  return () => {
    if (--leaving > 0) return;
    for (const enter of waiting) enter();
    waiting.clear();
  };
}

let passing = 0;

/** Keeps the system's sheets from opening on a layer that will go by itself. Answers how to end that. */
export function holdSheetsBack() {
  passing++;
  return () => void passing--;
}

/** In milliseconds. */
const BETWEEN_LOOKS = 100;
const LONGEST_WAIT = 60_000;

/**
 * For the share sheet of an iPhone, which opens on the latest layer. Were that one to go, only the sheet would: the
 * layer would stay over the app, unseen. Fails where the wait gets too long.
 */
export async function untilLayersStay() {
  // A layer that has waited for the same comes first: hence the second look.
  for (let waited = 0, quietLooks = 0; quietLooks < 2; waited += BETWEEN_LOOKS) {
    if (waited >= LONGEST_WAIT) throw new Error('A layer is still about to go.');
    await new Promise((done) => setTimeout(done, BETWEEN_LOOKS));
    quietLooks = leaving + passing > 0 ? 0 : quietLooks + 1;
  }
}

/** Waits for a layer that was unmounted while it was shown. An iPhone takes it away with the next frame, and doesn't say so. */
export function afterRemoval(done: () => void) {
  if (Platform.OS === 'ios') requestAnimationFrame(() => requestAnimationFrame(done));
  else done();
}

/**
 * The comings and goings of a layer. It doesn't come while another is on its way out: an iPhone would refuse it
 * without a word. `onDismiss` is called once for each closing, also of a layer that hadn't come yet.
 */
export function useStage(isVisible: boolean, onDismiss?: () => void) {
  const [stage, setStage] = useState<Stage>('away');

  // A layout effect, so that it is known to a layer that opens in the same render.
  const isLeaving = stage === 'down' || (stage === 'up' && !isVisible);
  useLayoutEffect(() => (isLeaving ? holdOthersBack() : undefined), [isLeaving]);
  // Some callers just stop drawing it.
  const isUp = stage === 'up';
  useLayoutEffect(() => (isUp ? () => afterRemoval(holdOthersBack()) : undefined), [isUp]);

  const isDue = isVisible && stage === 'away';
  useEffect(() => {
    if (!isDue) return;
    const enter = () => setStage('up');
    if (leaving === 0) return enter();
    waiting.add(enter);
    return () => void waiting.delete(enter);
  }, [isDue]);

  const wasOpened = useRef(false);
  const reportClosing = useEffectEvent(() => {
    if (isVisible || !wasOpened.current) return;
    wasOpened.current = false;
    onDismiss?.();
  });
  // A layout effect, so that no press comes in between: what its caller does about the closing would undo that.
  useLayoutEffect(() => {
    if (isVisible) wasOpened.current = true;
    else if (stage === 'away') reportClosing();
  }, [isVisible, stage]);
  // Its caller may go before it has moved out.
  useEffect(() => () => reportClosing(), []);

  return [stage, setStage] as const;
}
