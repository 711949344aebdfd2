import { Fragment, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { iconMapping } from '@/components/icons/iconMapping';
import { images } from '@/components/kit/images';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { useTheme } from '@/theme/ThemeProvider';
import { type StarFill, starFills } from './scores';

interface StarsProps {
  rating: number;
  max: number;
  drawStar(fill: StarFill, number: number): ReactNode;
  style: StyleProp<ViewStyle>;
  testID?: string;
}

/** To a screen reader the row is one picture, which says what it shows. */
function Stars({ rating, max, drawStar, style, testID }: StarsProps) {
  const { t, i18n } = useTranslation();
  const said = getDynamicValues(t('starsOutOf'), [rating.toLocaleString(i18n.language), `${max}`]);
  return (
    <View
      testID={testID}
      style={style}
      {...(rating > 0 && { accessible: true, role: 'img', 'aria-label': said })}
    >
      {starFills(rating, max).map((fill, index) => (
        <Fragment key={index}>{drawStar(fill, index + 1)}</Fragment>
      ))}
    </View>
  );
}

const looks = {
  solid: {
    gap: 1,
    full: 'trustpilot_stars_icon',
    half: 'trustpilot_stars_icon_half',
    empty: 'trustpilot_stars_icon_grey',
  },
  outlined: {
    gap: 5,
    full: 'starIconTrustPilotFilled',
    half: 'starIconTrustPilotHalf',
    empty: 'starIconTrustPilotOutline',
  },
} as const;

/** A rating on five stars, to the nearest half. */
export function StarRow({ rating, look = 'solid' }: { rating: number; look?: keyof typeof looks }) {
  const { gap, ...icons } = looks[look];
  return (
    <Stars
      rating={rating}
      max={5}
      drawStar={(fill) => iconMapping[icons[fill]]}
      style={[styles.row, { gap }]}
    />
  );
}

interface RatingsProps {
  rating: number;
  max?: number;
  sizeVariant?: 'small' | 'medium';
}

/** The same in the refreshed look: white stars on squares that fill with colour. */
export function Ratings({ rating, max = 5, sizeVariant = 'medium' }: RatingsProps) {
  const { ratings } = useTheme().components;
  const { cellStyle, iconStyle } = ratings.sizeVariants[sizeVariant];
  const drawStar = (fill: StarFill, number: number) => (
    <View testID={TEST_IDS.RATING_CELL + number} style={[ratings.cell, cellStyle]}>
      <View testID={TEST_IDS.RATING_BG + number} style={ratings.cellBg} />
      {fill === 'full' && <View testID={TEST_IDS.RATING_FULL + number} style={ratings.fillFull} />}
      {fill === 'half' && <View testID={TEST_IDS.RATING_HALF + number} style={ratings.fillHalf} />}
      <View testID={TEST_IDS.RATING_ICON_WRAP + number}>
        <images.icons.ratingStar {...iconStyle} />
      </View>
    </View>
  );
  return (
    <Stars
      rating={Number(rating)}
      max={max}
      drawStar={drawStar}
      style={ratings.container}
      testID={TEST_IDS.RATINGS}
    />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
