import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { reachOf, TouchReach } from '@/components/choices/TouchReach';
import { buttonSize, headerStyles as styles } from './headerStyles';

interface HeaderButtonProps {
  /** The icon. */
  children: ReactNode;
  /** What a screen reader says. */
  label: string;
  onPress?(): void;
  testID: string;
  /** A number at the icon's corner, unless it is 0. */
  count?: number;
  countTestID?: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon of the bar that can be pressed. */
export function HeaderButton({
  children,
  label,
  onPress,
  testID,
  count = 0,
  countTestID,
  style,
}: HeaderButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={count > 0 ? `${label}: ${count}` : label}
      testID={testID}
      onPress={onPress}
      hitSlop={reachOf(buttonSize)}
      style={({ pressed }) => [styles.paddingStyleBackCart, style, pressed && styles.pressed]}
    >
      <TouchReach {...buttonSize} />
      {children}
      {count > 0 && (
        <View style={styles.badge}>
          <Text testID={countTestID} style={styles.badgeText} maxFontSizeMultiplier={1}>
            {count}
          </Text>
        </View>
      )}
    </Pressable>
  );
}
