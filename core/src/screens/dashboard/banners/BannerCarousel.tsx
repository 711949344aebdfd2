import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { CommunityTouchPointType } from '@/analytics/logTypes';
import { BANNER_TYPE_IMAGE_LINK } from '@/common/constants/contentValues';
import { FIXED_HEIGHT_BANNER_CAROUSEL } from '@/common/constants/measures';
import { AemNavigationType } from '@/common/constants/navigationLinks';
import { filterBanner } from '@/common/content/audience';
import { openURL } from '@/common/links/outside';
import { testIDForText } from '@/common/screen/testIds';
import { followLink } from '@/common/slots';
import type { RootState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { BannerPicture } from '@/components/images/BannerPicture';
import { SnapCarousel } from '@/components/images/SnapCarousel';
import { TEST_IDS } from '@/components/testIds';
import type { Navigation } from '@/navigation/moveTo';
import { useTheme } from '@/theme/ThemeProvider';
import { type Audience, type BannerImage, bannerName, inSequence } from './bannerContent';

interface CarouselBanner extends Audience {
  bannerType?: string;
  mobile?: BannerImage;
}

/** The block of the dashboard's page. */
export interface BannerCarouselBlock {
  title?: string;
  banners?: CarouselBanner[];
}

interface BannerCarouselProps {
  aemData?: BannerCarouselBlock;
  navigation: Navigation;
}

/** Between two banners. */
const GAP = 8;

function bannersFor(banners: CarouselBanner[] | undefined, segments: string[] | undefined): BannerImage[] {
  const pictures = filterBanner(banners ?? [], segments).flatMap(({ bannerType, mobile }) =>
    bannerType === BANNER_TYPE_IMAGE_LINK && mobile?.valid ? [mobile] : [],
  );
  return inSequence(pictures, ({ appSequence }) => appSequence);
}

function follow(
  { appSequence, link, appNavigationLink }: BannerImage,
  index: number,
  navigation: Navigation,
) {
  const logs = LogsManager.getInstance();
  logs.logDynamicBanner(bannerName(appSequence, index), link);
  if (appNavigationLink) {
    if (appNavigationLink === AemNavigationType.community) {
      logs.logJoinCommunityClick(CommunityTouchPointType.bannerCaursol);
    }
    followLink(link, { navigation, appNavigationLink, phonesLink: link, isStandaloneEntry: true });
  } else if (link) {
    openURL(link);
  }
}

/** Pictures to swipe through; each is a link. */
export function BannerCarousel({ aemData, navigation }: BannerCarouselProps) {
  const look = useTheme().components.bannerCarousel;
  const segments = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.showfor);
  const [progress] = useState(() => new Animated.Value(0));
  const banners = bannersFor(aemData?.banners, segments);
  if (!banners.length) return null;
  return (
    <>
      {aemData?.title ? (
        <Text {...testIDForText(TEST_IDS.BANNER_CAROUSEL_TITLE)} role="heading" style={look.title}>
          {aemData.title}
        </Text>
      ) : null}
      <View style={[look.container, styles.strip]}>
        <SnapCarousel
          data={banners}
          sliderWidth={look.carouselWidth + GAP}
          onProgress={(place) => progress.setValue(place)}
          renderItem={({ item, index }) => (
            <Touchable
              role="link"
              aria-label={item.alt}
              testID={`${TEST_IDS.BANNER_CAROUSEL_IMAGE}-${item.src}`}
              onPress={() => follow(item, index, navigation)}
              style={[look.card, styles.card]}
              pressedStyle={styles.pressed}
            >
              <BannerPicture src={item.src} alt={item.alt} style={look.image} />
            </Touchable>
          )}
        />
        {banners.length > 1 && (
          <View style={[look.dotsContainer, styles.dots]}>
            {banners.map((_, index) => (
              <Dots key={index} index={index} progress={progress} />
            ))}
          </View>
        )}
      </View>
    </>
  );
}

interface DotsProps {
  /** The place of its banner, from 0. */
  index: number;
  /** The place between the banners: 1.5 is halfway from the second to the third. */
  progress: Animated.Value;
}

/** One of the dots that tell which banner shows. */
export function Dots({ index, progress }: DotsProps) {
  const look = useTheme().components.bannerCarousel;
  /** `here` at its own banner, `away` one banner further on either side and beyond. */
  const between = <Value extends string | number>(here: Value, away: Value) =>
    progress.interpolate({
      inputRange: [index - 1, index, index + 1],
      outputRange: [away, here, away] as string[],
      extrapolate: 'clamp',
    });
  const size = between(10, 8);
  return (
    <Animated.View
      testID={`${TEST_IDS.BANNER_CAROUSEL_DOTS}-${index}`}
      style={{
        width: size,
        height: size,
        opacity: between(1, 0.4),
        borderRadius: between(look.dotsActiveBorderRadius, look.dotsInactiveBorderRadius),
        backgroundColor: between(look.dotsActiveColor, look.dotsInactiveColor),
      }}
    />
  );
}

const styles = StyleSheet.create({
  // The gap before the next banner is beyond the edge of the page's other cards.
  strip: { marginLeft: GAP },
  card: { height: FIXED_HEIGHT_BANNER_CAROUSEL, marginRight: GAP, borderRadius: 16 },
  dots: { marginRight: GAP },
  pressed: { opacity: 0.9 },
});
