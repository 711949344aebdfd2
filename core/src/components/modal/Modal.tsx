import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getScreenHeight } from '@/common/screen/scale';
import { Touchable } from '@/components/buttons/Touchable';
import { AboveKeyboard } from '@/platform/screen/keyboard';
import { isMotionReduced } from '@/platform/screen/reducedMotion';
import { notePressBeside } from '@/platform/screen/SecondPress';
import { holdSheetsBack, useStage } from '@/platform/screen/useStage';
import { type LayerName, ScreenLayer } from './ScreenLayer';
import { WayOut } from './WayOut';

export interface ModalProps {
  /** What a screen reader calls it. */
  name: LayerName;
  isVisible?: boolean;
  /** The customer wants to leave: turn `isVisible` off. Null only for a layer that nobody may leave. */
  onClose: (() => void) | null | undefined;
  /** A press beside the content, where it is to do something else than `onClose`, or with null nothing. */
  onBackdropPress?: (() => void) | null;
  /** Likewise the back button of a phone, and Escape. */
  onBackButtonPress?: (() => void) | null;
  /** `isVisible` went off and the layer has gone: the place for whatever follows a closing. */
  onDismiss?(): void;
  children?: ReactNode;
  /** Where the content stands; else in the middle, with some air around. */
  style?: StyleProp<ViewStyle>;
  animationIn?: 'slideInUp' | 'fadeIn';
  animationOut?: 'slideOutDown' | 'fadeOut';
  /** Milliseconds. */
  animationInTiming?: number;
  animationOutTiming?: number;
  /** Keeps the content above the keyboard. */
  avoidKeyboard?: boolean;
  backdropOpacity?: number;
  testID?: string;
}

/** Tells whether the layer around it is drawn, which may be held back by something more urgent. */
function DrawnMark({ onChange }: { onChange(isDrawn: boolean): void }) {
  useLayoutEffect(() => {
    onChange(true);
    return () => onChange(false);
  }, [onChange]);
  return null;
}

/**
 * Shows its content in a layer over the screen, for as long as `isVisible` says: it never closes itself. It is for
 * pop-ups with a look of their own; all others are a `Sheet` or a `Dialog`.
 */
export function Modal({
  name,
  isVisible = false,
  onClose,
  onBackdropPress = onClose,
  onBackButtonPress = onClose,
  onDismiss,
  children,
  style,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  animationInTiming = 300,
  animationOutTiming = 220,
  avoidKeyboard = false,
  backdropOpacity = 0.7,
  testID,
}: ModalProps) {
  const [shown] = useState(() => new Animated.Value(0));
  const [stage, setStage] = useStage(isVisible, onDismiss);
  const [isDrawn, setDrawn] = useState(false);
  // Nobody may leave it, so it goes by itself, as loaders do.
  const isPassing = isVisible && onClose === null;
  useLayoutEffect(() => (isPassing ? holdSheetsBack() : undefined), [isPassing]);

  useEffect(() => {
    if (stage !== 'up') return;
    // Animated stops a value that is no longer drawn, so the movement begins anew when the layer comes back.
    if (!isDrawn) {
      if (!isVisible) setStage('down');
      return;
    }
    let isOvertaken = false;
    const duration = isVisible ? animationInTiming : animationOutTiming;
    const animation = Animated.timing(shown, {
      toValue: isVisible ? 1 : 0,
      duration: isMotionReduced() ? 0 : duration,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver: true,
    });
    // Also when the system has cut it short.
    animation.start(() => {
      if (!isVisible && !isOvertaken) setStage('down');
    });
    return () => {
      isOvertaken = true;
      animation.stop();
    };
  }, [stage, isVisible, isDrawn]);

  if (stage === 'away') return null;
  const slides = isVisible ? animationIn === 'slideInUp' : animationOut === 'slideOutDown';
  const way = shown.interpolate({ inputRange: [0, 1], outputRange: [getScreenHeight(), 0] });
  const whileOpen = (leave?: (() => void) | null) => () => isVisible && leave?.();
  return (
    <ScreenLayer
      name={name}
      visible={stage === 'up'}
      onClose={whileOpen(onClose)}
      onBack={onBackButtonPress ? whileOpen(onBackButtonPress) : undefined}
      onGone={() => setStage('away')}
    >
      <DrawnMark onChange={setDrawn} />
      <Animated.View style={[styles.backdrop, { opacity: Animated.multiply(shown, backdropOpacity) }]} />
      <AboveKeyboard enabled={avoidKeyboard} style={styles.room}>
        <Animated.View
          testID={testID}
          style={[styles.content, style, slides ? { transform: [{ translateY: way }] } : { opacity: shown }]}
        >
          {children}
        </Animated.View>
      </AboveKeyboard>
      {onClose && <WayOut onPress={whileOpen(onClose)} />}
      <Touchable
        // On its way out it covers the content: a second press on a button comes to nothing.
        style={[styles.outside, !isVisible && styles.overContent]}
        onPress={whileOpen(
          onBackdropPress &&
            (() => {
              notePressBeside();
              onBackdropPress();
            }),
        )}
        accessible={false}
        testID="modalBackdrop"
      />
    </ScreenLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  // No ring around the whole screen.
  outside: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  room: { flex: 1, zIndex: 1, pointerEvents: 'box-none' },
  overContent: { zIndex: 2 },
  content: { flex: 1, margin: 20, justifyContent: 'center', pointerEvents: 'box-none' },
});
