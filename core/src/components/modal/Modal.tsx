import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { getScreenHeight } from '@/common/screen/scale';
import { ScreenLayer } from './ScreenLayer';

export interface ModalProps {
  isVisible?: boolean;
  children?: ReactNode;
  /** Where the content stands; else in the middle, with some air around. */
  style?: StyleProp<ViewStyle>;
  onBackdropPress?(): void;
  /** The back button of a phone, or Escape. */
  onBackButtonPress?(): void;
  /** The layer has gone. */
  onDismiss?(): void;
  animationIn?: 'slideInUp' | 'fadeIn';
  animationOut?: 'slideOutDown' | 'fadeOut';
  /** Milliseconds. */
  animationInTiming?: number;
  animationOutTiming?: number;
  /** Moves the content up with the keyboard. */
  avoidKeyboard?: boolean;
  backdropOpacity?: number;
  testID?: string;

  /* Understood from older callers. Every layer has them all by now. */
  useNativeDriver?: boolean;
  hideModalContentWhileAnimating?: boolean;
  presentationStyle?: 'overFullScreen';
  accessibilityViewIsModal?: boolean;
}

/**
 * Shows its content in a layer over the screen, for as long as `isVisible` says. It never closes itself: a press
 * beside the content and the back button only tell the caller. What is behind it is out of reach for fingers,
 * keyboard and screen reader.
 */
export function Modal({
  isVisible = false,
  children,
  style,
  onBackdropPress,
  onBackButtonPress,
  onDismiss,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  animationInTiming = 300,
  animationOutTiming = 220,
  avoidKeyboard = false,
  backdropOpacity = 0.7,
  testID,
}: ModalProps) {
  const [shown] = useState(() => new Animated.Value(0));
  const [isThere, setIsThere] = useState(isVisible);
  if (isVisible && !isThere) setIsThere(true);

  useEffect(() => {
    if (!isThere) return;
    const animation = Animated.timing(shown, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? animationInTiming : animationOutTiming,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver: true,
    });
    animation.start(({ finished }) => {
      if (!finished || isVisible) return;
      setIsThere(false);
      onDismiss?.();
    });
    return () => animation.stop();
  }, [isThere, isVisible]);

  if (!isThere) return null;
  const slides = isVisible ? animationIn === 'slideInUp' : animationOut === 'slideOutDown';
  const way = shown.interpolate({ inputRange: [0, 1], outputRange: [getScreenHeight(), 0] });
  return (
    <ScreenLayer
      transparent
      visible
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBackButtonPress}
    >
      <Animated.View style={[styles.backdrop, { opacity: Animated.multiply(shown, backdropOpacity) }]} />
      <Pressable
        style={styles.outside}
        onPress={onBackdropPress}
        accessible={false}
        focusable={false}
        tabIndex={-1}
        testID="modalBackdrop"
      />
      <Animated.View
        testID={testID}
        style={[styles.content, style, slides ? { transform: [{ translateY: way }] } : { opacity: shown }]}
      >
        {avoidKeyboard ? (
          <KeyboardAvoidingView behavior="padding" pointerEvents="box-none">
            {children}
          </KeyboardAvoidingView>
        ) : (
          children
        )}
      </Animated.View>
    </ScreenLayer>
  );
}

/** A sheet from below whose every way out is `onClose`. Its handler has to bear two calls. */
export const sheetProps = (isVisible: boolean | undefined, onClose: (() => void) | undefined) =>
  ({
    isVisible,
    onBackdropPress: onClose,
    onBackButtonPress: onClose,
    onDismiss: onClose,
    animationIn: 'slideInUp',
    animationOut: 'slideOutDown',
  }) satisfies ModalProps;

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  // A browser gives it the focus first. No ring around the whole screen.
  outside: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  content: { flex: 1, margin: 20, justifyContent: 'center', pointerEvents: 'box-none' },
});
