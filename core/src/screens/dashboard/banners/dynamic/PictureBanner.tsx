import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { Touchable } from '@/components/buttons/Touchable';
import { BannerPicture } from '@/components/images/BannerPicture';
import { useImageAspectRatio } from '@/components/images/useImageAspectRatio';

interface PictureBannerProps {
  /** The picture's path on the content host. */
  image?: string;
  alt?: string;
  /** Else the picture is as high as its width asks for. */
  height?: number;
  onPress(): void;
}

/** A banner that is one picture, and a link. */
export function PictureBanner({ image, alt, height, onPress }: PictureBannerProps) {
  const { t } = useTranslation();
  const aspectRatio = useImageAspectRatio((image && !height && toContentUrl(image)) || undefined, 4);
  return (
    <Touchable
      role="link"
      aria-label={alt || t('moreInformation')}
      onPress={onPress}
      style={styles.banner}
      pressedStyle={{ opacity: 0.9 }}
    >
      <BannerPicture
        src={image}
        alt={alt}
        fit={height ? 'cover' : 'contain'}
        style={[styles.picture, height ? { height } : { aspectRatio }]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%' },
});
