import { DASHBOARD_BANNER_DEFAULT_HEIGHT } from '@/common/constants/measures';
import { toContentUrl } from '@/common/links/url';
import { useScreenWidth } from '@/common/screen/scale';
import { Touchable } from '@/components/buttons/Touchable';
import { BannerPicture } from '@/components/images/BannerPicture';
import { useImageAspectRatio } from '@/components/images/useImageAspectRatio';
import type { BannerImage } from './bannerContent';

interface StaticBannerProps {
  banner: { mobile?: BannerImage };
  onPress(): void;
}

/** A picture over the whole width, as high as it needs. */
export function StaticBanner({ banner: { mobile = {} }, onPress }: StaticBannerProps) {
  const { src, alt } = mobile;
  const width = useScreenWidth();
  const aspectRatio = useImageAspectRatio(
    (src && toContentUrl(src)) || undefined,
    width / DASHBOARD_BANNER_DEFAULT_HEIGHT,
  );
  return (
    <Touchable role="link" aria-label={alt} onPress={onPress} pressedStyle={{ opacity: 0.9 }}>
      <BannerPicture src={src} alt={alt} style={{ width: '100%', aspectRatio }} />
    </Touchable>
  );
}
