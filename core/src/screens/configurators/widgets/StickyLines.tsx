import { StyleSheet, View } from 'react-native';
import { Body } from '@/components/text/Body';
import { Price } from './ChoiceRow';

export interface StickyLine {
  label: string;
  price: string;
  /** Struck through. */
  oldPrice?: string;
  testID: string;
  priceTestID?: string;
}

/** The totals in the bar that stays in sight. The first is the one that counts most. */
export function StickyLines({ lines }: { lines: StickyLine[] }) {
  return (
    <View aria-live="polite">
      {lines.map(({ label, price, oldPrice, testID, priceTestID }, place) => {
        const look = { bold: place === 0, size: place === 0 ? 'normal' : 'small' } as const;
        return (
          <View key={testID} testID={testID} style={styles.line}>
            <Body {...look} tone="strong" style={styles.label}>
              {label}
            </Body>
            <Price {...look} price={price} oldPrice={oldPrice} testID={priceTestID} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
