/*
 * Draws one pressable icon of the header and, over its corner, a badge with a number. The count
 * that fills the badge is also added to the spoken label, so both appear and vanish together.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TextStyles } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { headerStyles as styles } from './headerStyles';

interface HeaderButtonProps {
  /** The icon. */
  children: ReactNode;
  /** What a screen reader says. */
  label: string;
  onPress?(): void;
  testID?: string;
  /** A number at the icon's corner, unless it is 0. */
  count?: number;
  /**
   * Sits on the text inside the badge, so nothing carries it while the count is 0.
   */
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
  const reskin = useReskinStyle();
  // A label "Basket" with a count of 2 is read as "Basket: 2". The badge is 12 high, so its digits
  // must not grow with the phone's font size.
  return (
    <Touchable
      aria-label={count > 0 ? `${label}: ${count}` : label}
      testID={testID}
      onPress={onPress}
      style={[styles.paddingStyleBackCart, style]}
    >
      {children}
      {count > 0 && (
        <View style={styles.badge}>
          <Text
            testID={countTestID}
            style={[styles.badgeText, reskin(ReskinTypes.font, { text: TextStyles.largeBody })]}
            maxFontSizeMultiplier={1}
          >
            {count}
          </Text>
        </View>
      )}
    </Touchable>
  );
}
