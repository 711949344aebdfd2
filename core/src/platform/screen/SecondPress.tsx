import { type ReactNode, useLayoutEffect, useSyncExternalStore } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { letWheelThrough } from './wheel';

/** In points, to each side of the first press. */
const REACH = 32;
/** In milliseconds. Nobody has seen that soon what has come there. */
const UNSEEN = 500;
/** In milliseconds. Whoever still presses there by then means it. */
const LONGEST = 1500;
/** In points. A finger that has moved further was to scroll. */
const STILL = 10;

interface Place {
  x: number;
  y: number;
}

/** `seenAt`: it was beside a pop-up, where the customer saw by then what lies below. */
let lastPress: (Place & { seenAt?: number }) | undefined;
/** `until`: no press keeps the guard there for longer. */
let guarded: (Place & { until: number }) | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const watchers = new Set<() => void>();

function setGuarded(place: typeof guarded) {
  guarded = place;
  for (const watcher of watchers) watcher();
}

function endGuardIn(milliseconds: number) {
  clearTimeout(timer);
  timer = setTimeout(() => setGuarded(undefined), milliseconds);
}

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

/**
 * Something else lies now where the customer has just pressed: another page, or what a pop-up has covered. The second
 * of two quick presses would hit that. Presses elsewhere, keys and screen readers go through at once.
 */
export function keepSecondPressAway(seenAt?: number) {
  const now = Date.now();
  const end = (seenAt ?? now) + UNSEEN;
  if (!lastPress || end <= now) return;
  setGuarded({ ...lastPress, until: seenAt ? end : now + LONGEST });
  endGuardIn(end - now);
}

const isAtLastPress = (x: number, y: number) =>
  lastPress !== undefined && Math.hypot(x - lastPress.x, y - lastPress.y) <= STILL;

/** Whoever presses on in the same rhythm still hasn't looked. */
function prolong({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  if (!guarded || !isAtLastPress(pageX, pageY)) return;
  endGuardIn(Math.min(UNSEEN, guarded.until - Date.now()));
}

/** For a press that closes a pop-up from beside it: whoever presses there again may mean what was in sight all along. */
export function notePressBeside() {
  if (lastPress) lastPress.seenAt = Date.now();
}

/** For an arrow or a key that leads back: used twice, it leads back twice, and what lies there has been seen before. */
export function allowSecondPress() {
  lastPress = undefined;
  setGuarded(undefined);
}

/** Only looks on: the press is for whatever lies there. */
const notePress = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
  const { seenAt = 0 } = lastPress ?? {};
  // The second of a double click comes while a pop-up is on its way out.
  const isSecond = Date.now() - seenAt < UNSEEN && isAtLastPress(x, y);
  lastPress = { x, y, seenAt: isSecond ? seenAt : undefined };
  return false;
};

/**
 * Fills a window, the app's own or that of a layer, and sees every press in it. The guard shows in all of them: when one
 * goes, it lies over the next.
 */
export function SecondPressArea({ children }: { children: ReactNode }) {
  const place = useSyncExternalStore(watch, () => guarded);
  useLayoutEffect(() => () => keepSecondPressAway(lastPress?.seenAt), []);
  return (
    <View onStartShouldSetResponderCapture={notePress} style={styles.area}>
      {children}
      {place && (
        <View
          // Each takes the wheel anew.
          key={place.until}
          ref={letWheelThrough}
          onStartShouldSetResponder={() => true}
          onResponderRelease={prolong}
          aria-hidden
          collapsable={false}
          style={[styles.guard, { left: place.x - REACH, top: place.y - REACH }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  guard: { position: 'absolute', zIndex: 3, width: 2 * REACH, height: 2 * REACH },
});
