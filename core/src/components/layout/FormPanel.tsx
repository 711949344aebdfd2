import { StyleSheet, View, type ViewProps } from 'react-native';
import { COLORS } from '@/theme/palette';

/** A white card of a form, on a screen with the `tinted` ground. It keeps its fields apart. */
export const FormPanel = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.panel, style]} />
);

const styles = StyleSheet.create({
  panel: { gap: 20, padding: 16, borderRadius: 12, backgroundColor: COLORS.tuvoraWhite },
});
