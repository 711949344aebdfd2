import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { Touchable } from '@/components/buttons/Touchable';
import { useTheme } from '@/theme/ThemeProvider';
import { Badge } from './Badge';
import { growing } from './growing';
import { Text } from './Text';

interface Segment<Key> {
  key: Key;
  label?: string;
  badge?: { children?: string };
}

interface GroupButtonProps<Key> {
  options: Segment<Key>[];
  /** The key of the chosen segment; the first is chosen when there is none of this key. */
  value: Key;
  onChange: (key: Key) => void;
  disabled?: boolean;
  isDarkBg?: boolean;
  variantSize?: 'big' | 'medium' | 'small';
  containerStyle?: StyleProp<ViewStyle>;
  pillStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  item: { flexShrink: 1, flexGrow: 1, alignSelf: 'stretch' },
  narrowItem: { paddingHorizontal: 10 },
});

/** The pill glides to the chosen segment. */
const gliding: CSSTransitionProperties = {
  transitionProperty: ['transform', 'width'],
  transitionDuration: 180,
};

/** A choice between segments in one frame. */
export function GroupButton<Key extends string | number>({
  options,
  value,
  onChange,
  disabled = false,
  isDarkBg = false,
  variantSize = 'big',
  containerStyle,
  pillStyle,
  itemStyle,
}: GroupButtonProps<Key>) {
  const { groupButton: looks } = useTheme().components;
  const [places, setPlaces] = useState<Record<number, { x: number; width: number }>>({});

  const chosen = Math.max(
    0,
    options.findIndex(({ key }) => key === value),
  );
  const frame = isDarkBg ? looks.containerDark : looks.container;
  const size = looks.sizes[variantSize];
  const place = places[chosen];
  if (options.length === 1 && !options[0]?.label) return null;

  return (
    <Animated.View
      role="radiogroup"
      style={[
        growing([frame, containerStyle, size?.containerSizeStyle]),
        { pointerEvents: disabled ? 'none' : 'auto' },
      ]}
    >
      {place && (
        <Animated.View
          style={[
            looks.pill,
            pillStyle,
            gliding,
            { width: place.width, transform: [{ translateX: place.x - frame.borderWidth }] },
          ]}
        />
      )}
      {options.map(({ key, label, badge }, index) => {
        const isSelected = index === chosen;
        return (
          <Touchable
            key={key}
            role="radio"
            aria-checked={isSelected}
            disabled={disabled}
            onPress={() => onChange(key)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPlaces((known) => ({ ...known, [index]: { x: layout.x, width: layout.width } }))
            }
            style={[looks.item, styles.item, options.length > 2 && styles.narrowItem, itemStyle]}
          >
            <Text
              style={[
                looks.label,
                isDarkBg && !isSelected && looks.labelDark,
                size?.textSizeStyle,
                { flexShrink: 1, textAlign: 'center' },
              ]}
            >
              {label}
            </Text>
            {badge?.children ? (
              <Badge
                text={badge.children}
                variant="Info"
                size="medium"
                isRounded
                containerStyle={looks.badge}
              />
            ) : null}
          </Touchable>
        );
      })}
    </Animated.View>
  );
}
