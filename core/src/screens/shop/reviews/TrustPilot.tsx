import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatWithSeparator } from '@/common/format/numbers';
import { images } from '@/components/kit/images';
import { Text } from '@/components/kit/Text';
import { useTheme } from '@/theme/ThemeProvider';
import { Ratings } from './StarRow';
import { getReviewText, type RatingCategory } from './scores';
import { useReviews } from './useReviews';

export interface ReviewSummaryContent {
  ratingCategory?: RatingCategory;
  reviewLabel?: string;
  onLabel?: string;
  heading?: string;
}

interface TrustPilotProps {
  trustPilot?: ReviewSummaryContent;
  /** Between the thousands of the count. */
  separator?: string;
  style?: StyleProp<ViewStyle>;
}

/** The verdict of all reviews as one small line, in the refreshed look. */
export function TrustPilot({ trustPilot = {}, separator, style }: TrustPilotProps) {
  const { ratingCategory, reviewLabel, onLabel, heading } = trustPilot;
  const looks = useTheme().components.trustPilot;
  const { score, count } = useReviews();
  return (
    <View style={[looks.container, styles.wrapping, style]}>
      <View style={looks.topRow}>
        <Text style={looks.leftText}>{getReviewText(score, ratingCategory)}</Text>
        <View style={looks.ratingsWrap}>
          <Ratings rating={score ?? 0} sizeVariant="small" />
        </View>
      </View>
      <View style={[looks.bottomRow, styles.shrinking]}>
        <Text style={looks.labelText}>
          {[formatWithSeparator(count, separator), reviewLabel, onLabel].filter(Boolean).join(' ')}
        </Text>
        <images.icons.trustPilot style={looks.icon} />
        {heading ? <Text style={looks.headingText}>{heading}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ wrapping: { flexWrap: 'wrap', rowGap: 4 }, shrinking: { flexShrink: 1 } });
