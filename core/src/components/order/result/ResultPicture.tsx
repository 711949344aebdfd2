import { StyleSheet, View } from 'react-native';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Theme } from '@/theme/palette';

/** The content's icon on a result card. It is drawn for a light ground, so it brings one. */
export function ResultPicture({ src }: { src?: string }) {
  return (
    <View style={styles.ground}>
      <ImageSvgUri iconUri={src} svgStyle={styles.icon} imageStyle={styles.icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { padding: 12, borderRadius: 40, backgroundColor: Theme.monochromeColors.white },
  icon: { width: 42, height: 42 },
});
