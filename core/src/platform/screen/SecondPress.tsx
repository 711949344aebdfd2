import { type ReactNode, useLayoutEffect, useSyncExternalStore } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

/** In points, to each side of the first press. */
const REACH = 32;
/** In milliseconds. Nobody has seen that soon what has come there. */
const UNSEEN = 500;

interface Place {
  x: number;
  y: number;
}

/** `seenAt`: it was beside a pop-up, where the customer saw by then what lies below. */
let lastPress: (Place & { seenAt?: number }) | undefined;
let guarded: Place | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const watchers = new Set<() => void>();

function setGuarded(place: Place | undefined) {
  guarded = place;
  for (const watcher of watchers) watcher();
}

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

/**
 * Something else lies now where the customer has just pressed: another page, or what a pop-up has covered. The second
 * of two quick presses would hit that. Presses elsewhere, keys and screen readers go through at once.
 */
export function keepSecondPressAway(seenAt = Date.now()) {
  const rest = seenAt + UNSEEN - Date.now();
  if (!lastPress || rest <= 0) return;
  setGuarded(lastPress);
  clearTimeout(timer);
  timer = setTimeout(() => setGuarded(undefined), rest);
}

/** For a press that closes a pop-up from beside it: whoever presses there again may mean what was in sight all along. */
export function notePressBeside() {
  if (lastPress) lastPress.seenAt = Date.now();
}

/** For an arrow that leads back: pressed twice, it leads back twice. */
export const allowSecondPress = () => {
  lastPress = undefined;
};

/** Only looks on: the press is for whatever lies there. */
const notePress = ({ nativeEvent }: GestureResponderEvent) => {
  lastPress = { x: nativeEvent.pageX, y: nativeEvent.pageY };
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
