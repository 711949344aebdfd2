import { useTranslation } from 'react-i18next';
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { Touchable } from '@/components/buttons/Touchable';
import { CachedSvgUri } from './CachedSvgUri';
import { isSvgPath } from './ImageSvgUri';
import { useImageAspectRatio } from './useImageAspectRatio';

interface ImageComponentProps {
  /** `src` is the picture's path on the content host, `alt` what it shows. */
  aemContent?: { src?: string; alt?: string };
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
}

/** A picture of the content in its full width, which can be pressed. */
export function ImageComponent({ aemContent, onPress, style, activeOpacity = 0.2 }: ImageComponentProps) {
  const { t } = useTranslation();
  const { src, alt } = aemContent ?? {};
  const address = (src && toContentUrl(src)) || undefined;
  const isDrawing = isSvgPath(address);
  const aspectRatio = useImageAspectRatio(isDrawing ? undefined : address, 4);
  if (!address) return null;
  return (
    <Touchable
      style={[styles.block, style]}
      onPress={onPress}
      disabled={!onPress}
      pressedStyle={{ opacity: activeOpacity }}
      accessible={Boolean(onPress)}
      aria-label={onPress && (alt || t('moreInformation'))}
    >
      {isDrawing ? (
        <CachedSvgUri isFitted uri={address} label={onPress ? undefined : alt} />
      ) : (
        <Image
          source={{ uri: address }}
          resizeMode="contain"
          alt={alt ?? ''}
          style={[styles.bitmap, { aspectRatio }]}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', marginHorizontal: 20, marginBottom: 17 },
  bitmap: { flex: 1 },
});
