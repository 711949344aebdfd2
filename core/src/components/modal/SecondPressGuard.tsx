import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** In milliseconds. Nobody has read a pop-up that soon. */
const SECOND_PRESS = 500;

/**
 * Lies over a pop-up that has just opened, and takes the second of two quick presses on the button that opened it. That
 * would close the pop-up, or hit whatever button comes by.
 */
export function SecondPressGuard() {
  const [isDue, setDue] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setDue(false), SECOND_PRESS);
    return () => clearTimeout(timer);
  }, []);
  return isDue ? <View aria-hidden collapsable={false} style={styles.guard} /> : null;
}

const styles = StyleSheet.create({ guard: { ...StyleSheet.absoluteFill, zIndex: 3 } });
