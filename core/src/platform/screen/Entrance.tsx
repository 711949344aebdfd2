import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { isMotionReduced } from './reducedMotion';

const DURATION_MS = 250;

/** Lets its content fade in, or slide in from below, when it is first drawn. */
export function Entrance({ kind, children }: { kind: 'fade' | 'slide'; children: ReactNode }) {
  const { height } = useWindowDimensions();
  const [shown] = useState(() => new Animated.Value(isMotionReduced() ? 1 : 0));
  useEffect(() => {
    const animation = Animated.timing(shown, {
      toValue: 1,
      duration: DURATION_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, []);
  const way = shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View
      style={[styles.whole, kind === 'fade' ? { opacity: shown } : { transform: [{ translateY: way }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
