import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scale } from '@/common/screen/scale';
import { useTheme } from '@/theme/ThemeProvider';

interface WedgeProps {
  /** Cuts the lower edge instead of the upper one. */
  flipped?: boolean;
  styles?: StyleProp<ViewStyle>;
}

const upper: ViewStyle = { top: -scale(60), transform: [{ rotate: '-6deg' }] };
const lower: ViewStyle = { bottom: -scale(50), transform: [{ rotate: '6deg' }] };

/** A slanted band over the edge of a section. */
export function Wedge({ flipped, styles }: WedgeProps) {
  const backgroundColor = useTheme().colors.semantic.bg['bg-brand-strong'];
  return (
    <View
      style={[styles, flipped ? lower : upper, { backgroundColor, height: scale(80), pointerEvents: 'none' }]}
    />
  );
}
