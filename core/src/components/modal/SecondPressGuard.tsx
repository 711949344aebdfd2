import { StyleSheet, View } from 'react-native';
import { usePatience } from '@/common/hooks/usePatience';
import { letWheelThrough } from '@/platform/screen/wheel';

/** In milliseconds. Nobody has read a pop-up that soon. */
const SECOND_PRESS = 500;

/**
 * Lies over a pop-up that has just opened, and takes the second of two quick presses on the button that opened it. That
 * would close the pop-up, or hit whatever button comes by.
 */
export function SecondPressGuard() {
  return usePatience(true, SECOND_PRESS) ? (
    <View ref={letWheelThrough} aria-hidden collapsable={false} style={styles.guard} />
  ) : null;
}

const styles = StyleSheet.create({ guard: { ...StyleSheet.absoluteFill, zIndex: 3 } });
