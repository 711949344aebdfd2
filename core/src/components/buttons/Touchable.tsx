import type { ReactNode, Ref } from 'react';
import {
  // biome-ignore lint/style/noRestrictedImports: this is the one place that takes it.
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'style'> {
  /** Its words are its name. Around an icon or a picture, name it by `aria-label`. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** How it looks under the finger, in place of fading; null for no change. */
  pressedStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ViewInstance>;
}

/** The least that a finger finds, in points. */
export const TOUCH_SIZE = 44;

/**
 * Whatever can be pressed and is no `Button`. It is a button unless `role` says otherwise: one of several choices is
 * `role="radio"` with `aria-checked`. However small it is drawn, it takes presses on 44 points, without taking room.
 *
 * With `accessible={false}` it is a mere surface for fingers, like a backdrop or the card around a button: keyboards
 * and screen readers pass it by, so they need another way to do the same.
 */
export function Touchable({ role = 'button', style, pressedStyle, children, ...props }: TouchableProps) {
  const isControl = props.accessible !== false;
  const underFinger = pressedStyle === undefined && isControl ? styles.pressed : pressedStyle;
  return (
    <Pressable
      {...(isControl ? { role } : { tabIndex: -1 })}
      {...props}
      style={({ pressed }) => [style, pressed && underFinger]}
    >
      {isControl && <View collapsable={false} style={styles.reach} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  // A view, because `hitSlop` needs the control's size, and a browser doesn't know it.
  reach: {
    position: 'absolute',
    zIndex: -1,
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: TOUCH_SIZE,
    minHeight: TOUCH_SIZE,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
