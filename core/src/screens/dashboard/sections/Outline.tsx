import { StyleSheet, View } from 'react-native';
import { cardStyles } from '@/components/cards/cardStyles';
import { Theme } from '@/theme/palette';

const SHORTCUTS = [0, 1, 2, 3];
const ALLOWANCES = [0, 1, 2];

/** The shapes of shortcuts, number and plan, until the page has what it takes to draw them. */
export function Outline() {
  return (
    <View aria-hidden style={styles.page}>
      <View style={styles.shortcuts}>
        {SHORTCUTS.map((place) => (
          <View key={place} style={styles.circle} />
        ))}
      </View>
      <View style={[cardStyles.card, styles.card]}>
        <View style={styles.title} />
      </View>
      <View style={[cardStyles.card, styles.card]}>
        <View style={styles.title} />
        {ALLOWANCES.map((place) => (
          <View key={place} style={styles.allowance}>
            <View style={styles.label} />
            <View style={styles.bar} />
          </View>
        ))}
      </View>
    </View>
  );
}

const { white, grey4 } = Theme.monochromeColors;
const shape = { borderRadius: 8, backgroundColor: grey4, opacity: 0.6 };

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  shortcuts: { flexDirection: 'row', justifyContent: 'space-around', margin: 12, marginTop: 20, height: 88 },
  circle: { width: 56, height: 56, borderRadius: 28, backgroundColor: white },
  card: { gap: 24, paddingVertical: 26 },
  title: { ...shape, width: '45%', height: 16 },
  allowance: { gap: 10 },
  label: { ...shape, width: '25%', height: 12 },
  bar: { ...shape, height: 8 },
});
