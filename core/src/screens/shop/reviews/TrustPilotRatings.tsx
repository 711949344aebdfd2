import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatWithSeparator } from '@/common/format/numbers';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { PageLoader } from '@/components/modal/PageLoader';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { tones } from '@/components/text/tones';
import type { Navigation } from '@/navigation/moveTo';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ReviewServiceLogo } from './ReviewServiceLogo';
import { StarRow } from './StarRow';
import { getReviewText, type RatingCategory } from './scores';
import { useReviews } from './useReviews';

interface TrustPilotRatingsProps {
  aemContent: {
    ratingCategory?: RatingCategory;
    /** Between the thousands of the count, or "none". */
    separator?: string;
    /** HTML. */
    reviewsOnLabel?: string;
  };
  navigation: Navigation;
  style?: StyleProp<ViewStyle>;
}

/** How customers rate the brand, at a glance: a word, the stars, and how many have said so. */
function TrustPilotRatings({ aemContent, navigation, style }: TrustPilotRatingsProps) {
  const reskin = useReskinStyle();
  const { isLoading, score, count } = useReviews();
  return (
    <View style={[styles.ground, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak }), style]}>
      <View style={[styles.row, styles.verdict]}>
        <Body
          bold
          tone="strong"
          testID={TEST_IDS.TRUSTPILOT_LABEL_MARKDESC}
          style={[styles.word, reskin(ReskinTypes.font, { text: TextStyles.titleSection })]}
        >
          {getReviewText(score, aemContent.ratingCategory)}
        </Body>
        {score !== undefined && <StarRow rating={score} />}
      </View>
      <View style={styles.row}>
        <Body size="small" bold testID={TEST_IDS.TRUSTPILOT_LABEL_REVIEWCOUNT}>
          {formatWithSeparator(count, aemContent.separator)}
        </Body>
        <HTMLTextComponent
          isFlush
          text={aemContent.reviewsOnLabel}
          baseStyle={label}
          navigation={navigation}
        />
        <ReviewServiceLogo />
      </View>
      {isLoading && <PageLoader />}
    </View>
  );
}

// The table of blocks knows it by this name; React takes only a capital for a component.
export { TrustPilotRatings as trustPilotRatings };

const label = { fontSize: 14, lineHeight: 20, color: tones.plain.classic };

const styles = StyleSheet.create({
  ground: { gap: 4, padding: 20, backgroundColor: Theme.monochromeColors.grey4 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
  },
  verdict: { minHeight: 28, columnGap: 10 },
  word: { fontSize: 22, lineHeight: 28 },
});
