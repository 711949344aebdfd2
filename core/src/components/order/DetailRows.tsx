/*
 * Renders a column of label and value pairs, a small muted label over a strong value. Pairs are
 * keyed by labelId, so the ids within one list must differ. A missing label or value leaves its
 * text empty, but the pair stays.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Body } from '@/components/text/Body';

interface DetailRow {
  label?: string;
  value?: string;
  labelId: string;
  valueId: string;
}

/** What a buyer has entered, each value under its label. */
export function DetailRows({ rows, style }: { rows: DetailRow[]; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.rows, style]}>
      {rows.map(({ label, value, labelId, valueId }) => (
        <View key={labelId}>
          <Body size="small" tone="muted" testID={labelId}>
            {label}
          </Body>
          <Body tone="strong" testID={valueId}>
            {value}
          </Body>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 10 } });
