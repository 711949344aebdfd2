import { StyleSheet, View } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { ImageSvgUri, isSvgPath } from '@/components/images/ImageSvgUri';
import { useImageAspectRatio } from '@/components/images/useImageAspectRatio';

const SIDE = 250;

/** The picture over the words of a page, fitted into a square. */
export function PagePicture({ path }: { path: string }) {
  const bitmap = isSvgPath(path) ? undefined : (toContentUrl(path) ?? undefined);
  const ratio = useImageAspectRatio(bitmap);
  const size = ratio > 1 ? { width: SIDE, height: SIDE / ratio } : { width: SIDE * ratio, height: SIDE };
  return (
    <View style={styles.square}>
      <ImageSvgUri iconUri={path} imageStyle={[size, styles.picture]} svgStyle={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: SIDE, height: SIDE, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  picture: { borderRadius: 16 },
});
