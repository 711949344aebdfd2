import { StyleSheet, View } from 'react-native';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Theme } from '@/theme/palette';

/** A line of a list of the content. */
export interface IconTextEntry {
  id?: string;
  /** A path on the content host. */
  icon?: string;
  text?: string;
}

/** The reasons to buy, each with its picture. */
export function SimPurchaseInfo({ listData }: { listData?: IconTextEntry[] }) {
  if (!listData?.length) return null;
  return (
    <View style={styles.card}>
      {listData.map(({ id, icon, text }, place) => (
        <View key={id ?? place} style={[styles.row, place > 0 && styles.belowLine]}>
          <ImageSvgUri iconUri={icon} imageStyle={styles.icon} svgStyle={styles.icon} />
          <View style={styles.text}>{text ? <HTMLTextComponent isFlush text={text} /> : null}</View>
        </View>
      ))}
    </View>
  );
}

const { white, grey3 } = Theme.monochromeColors;

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 14 },
  belowLine: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: grey3 },
  icon: { width: 28, height: 28 },
  text: { flex: 1 },
});
