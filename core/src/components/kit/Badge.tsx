import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeProvider';
import { growing } from './growing';
import { Text } from './Text';

export type BadgeVariant =
  'Strong' | 'Info' | 'Pink' | 'Warning' | 'Success' | 'SuccessStrong' | 'Error' | 'Neutral';

interface BadgeProps {
  text: string;
  /** Content names it; one that is unknown leaves the badge without colours. */
  variant: BadgeVariant;
  size?: 'big' | 'medium' | 'small';
  isRounded?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function Badge({ text, variant, size = 'big', isRounded, containerStyle }: BadgeProps) {
  const { badge } = useTheme().components;
  const { common, sizes, [variant]: look } = badge;

  return (
    <View
      style={growing([
        look?.container,
        common.container,
        sizes[size]?.containerStyle,
        containerStyle,
        isRounded && common.isRounded,
      ])}
    >
      <Text style={[look?.badgeText, common.badgeText, sizes[size]?.textStyle]}>{text}</Text>
    </View>
  );
}
