import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** A thin line between things. */
export function HL({ style }: { style?: StyleProp<ViewStyle> }) {
  const reskin = useReskinStyle();
  return <View style={[styles.line, style, reskin(ReskinTypes.bg, { color: SemanticColors.borderWeak })]} />;
}

const styles = StyleSheet.create({ line: { height: 0.5, backgroundColor: COLORS.tuvoraGrey3 } });
