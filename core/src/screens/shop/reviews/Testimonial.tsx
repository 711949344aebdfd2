import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TESTIMONIAL_TRUNCATE_COUNT } from '@/common/constants/limits';
import { capitalizeFirstLetter } from '@/common/format/texts';
import { getLocaleLanguage } from '@/common/locales/language';
import { useScreenWidth } from '@/common/screen/scale';
import { SnapCarousel, type SnapCarouselRef } from '@/components/images/SnapCarousel';
import { Text } from '@/components/kit/Text';
import { TEST_IDS } from '@/components/testIds';
import type { Review } from '@/gateway/graphql/documents/offers';
import { CarouselVariants } from '@/theme/designSystemVariants';
import { useTheme } from '@/theme/ThemeProvider';
import { CarouselArrows } from './CarouselArrows';
import { Ratings } from './StarRow';
import { type ReviewSummaryContent, TrustPilot } from './TrustPilot';
import { useReviews } from './useReviews';

export interface TestimonialsContent {
  title?: string;
  trustPilot?: ReviewSummaryContent;
}

/** What customers wrote, card by card, in the refreshed look. */
export function Testimonial({ data: { title, trustPilot } = {} }: { data?: TestimonialsContent }) {
  const looks = useTheme().components.testimonials;
  const screenWidth = useScreenWidth();
  const { reviews } = useReviews({ language: getLocaleLanguage() });
  const carousel = useRef<SnapCarouselRef>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  const turnTo = (index: number) => {
    setCurrentIndex(index);
    carousel.current?.goTo(index);
  };

  return (
    <View testID={TEST_IDS.TESTIMONIAL} style={looks.container}>
      {trustPilot && (
        <TrustPilot trustPilot={trustPilot} separator=" " style={[looks.trustpilot, styles.summary]} />
      )}
      {title ? (
        <Text role="heading" aria-level={2} testID={TEST_IDS.TESTIMONIAL_TITLE} style={looks.titleText}>
          {title}
        </Text>
      ) : null}
      <SnapCarousel
        ref={carousel}
        testID={TEST_IDS.TESTIMONIAL_SCROLL}
        data={reviews}
        sliderWidth={screenWidth}
        itemWidth={looks.cardBase.width + looks.content.gap}
        onSettle={setCurrentIndex}
        renderItem={({ item, index }) => <TestimonialCard review={item} index={index} />}
      />
      <View testID={TEST_IDS.TESTIMONIAL_ARROWS} style={looks.carouselContainer}>
        <CarouselArrows
          variant={CarouselVariants.LIGHT_BACKGROUND}
          length={reviews.length}
          currentIndex={currentIndex}
          onIndexChange={turnTo}
        />
      </View>
    </View>
  );
}

/** A review's words as a quotation that fits on a card. */
export function quote(description: string | null): string {
  const text = capitalizeFirstLetter(description ?? '') ?? '';
  const isLong = text.length > TESTIMONIAL_TRUNCATE_COUNT;
  return `"${(isLong ? `${text.slice(0, TESTIMONIAL_TRUNCATE_COUNT)}...` : text).trim()}"`;
}

function TestimonialCard({ review, index }: { review: Review; index: number }) {
  const looks = useTheme().components.testimonials;
  const [ground, ink, dateInk] =
    index % 2 === 0
      ? [looks.cardLight, looks.textLight, looks.dateTextLight]
      : [looks.cardDark, looks.textDark, looks.dateTextDark];
  // A long review, or large letters, make all cards higher.
  const { height, ...card } = looks.cardBase;
  return (
    <View
      testID={TEST_IDS.TESTIMONIAL_CARD + index}
      style={[card, styles.card, { minHeight: height }, ground]}
    >
      <View testID={TEST_IDS.TESTIMONIAL_RATING + index} style={looks.ratingBox}>
        <Ratings rating={review.stars} />
      </View>
      <Text testID={TEST_IDS.TESTIMONIAL_CONTENT + index} style={[looks.contentText, ink]}>
        {quote(review.description)}
      </Text>
      <View style={looks.footer}>
        <Text testID={TEST_IDS.TESTIMONIAL_AUTHOR + index} style={[looks.authorText, ink]}>
          {review.reviewer?.displayName}
        </Text>
        <Text testID={TEST_IDS.TESTIMONIAL_DATE + index} style={[looks.dateText, dateInk]}>
          {review.creationDate}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { marginHorizontal: 20 },
  card: { flexGrow: 1, alignSelf: 'center', gap: 16 },
});
