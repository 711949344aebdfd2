import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { GA4ToastManager } from '@/analytics/GA4ToastManager';
import { Theme } from '@/theme/palette';

/** Switches the toasts of analytics test builds on and off; testers drag it out of their way. */
export function GA4FAB() {
  const [isOn, setOn] = useState(GA4ToastManager.canShow);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const from = useSharedValue({ x: 0, y: 0 });

  const drag = usePanGesture({
    onActivate: () => {
      'worklet';
      from.set({ x: x.get(), y: y.get() });
    },
    onUpdate: ({ translationX, translationY }) => {
      'worklet';
      x.set(from.get().x + translationX);
      y.set(from.get().y + translationY);
    },
  });
  const tap = useTapGesture({
    runOnJS: true,
    onDeactivate: () => {
      const value = !GA4ToastManager.canShow();
      GA4ToastManager.toggleShouldShow(value);
      setOn(value);
    },
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.place, moved]}>
        <GestureDetector gesture={tap}>
          <View
            accessibilityRole="switch"
            accessibilityLabel="GA4"
            aria-checked={isOn}
            hitSlop={10}
            style={[styles.circle, isOn ? styles.on : styles.off]}
          />
        </GestureDetector>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 60, right: 30 },
  circle: { width: 24, height: 24, borderRadius: 12 },
  on: { backgroundColor: Theme.primaryColors.darkBlue },
  off: { backgroundColor: Theme.secondaryColors.saffron },
});
