import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { useScreenWidth } from '@/common/screen/scale';
import { testIDForText } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { SnapCarousel, type SnapCarouselRef } from '@/components/images/SnapCarousel';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

const FADE = 56;

interface AwardListProps {
  data: { title?: string; awards?: { image?: string; alt?: string }[] | null };
}

/** Prizes that the brand has won, which pass by themselves. */
export function AwardList({ data: { title, awards } }: AwardListProps) {
  const reskin = useReskinStyle();
  const screenWidth = useScreenWidth();
  const carousel = useRef<SnapCarouselRef>(null);
  const [current, setCurrent] = useState(0);
  const shown = awards ?? [];
  return (
    <View style={[styles.ground, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}>
      <Heading
        level={2}
        tone="highlight"
        {...testIDForText(TEST_IDS.AWARDLIST_LABEL_HEADING)}
        style={styles.title}
      >
        {title}
      </Heading>
      <View style={styles.row}>
        <Arrow turn="prev" isOff={current === 0} onPress={() => carousel.current?.prev()} />
        <View>
          <SnapCarousel
            ref={carousel}
            data={shown}
            sliderWidth={screenWidth / 1.24}
            itemWidth={screenWidth / 2.75}
            autoPlayMs={3000}
            onSettle={setCurrent}
            renderItem={({ item }) => (
              <View style={styles.award}>
                <ImageSvgUri
                  iconUri={item.image}
                  imageStyle={styles.picture}
                  svgStyle={styles.picture}
                  label={item.alt}
                />
              </View>
            )}
          />
          <Fade side="left" />
          <Fade side="right" />
        </View>
        <Arrow turn="next" isOff={current >= shown.length - 1} onPress={() => carousel.current?.next()} />
      </View>
    </View>
  );
}

/** Lets the awards at the side disappear softly. */
function Fade({ side }: { side: 'left' | 'right' }) {
  const color = useReskinStyle()(ReskinTypes.color, {
    color: SemanticColors.bgWeak,
    old: Theme.monochromeColors.grey4,
  });
  const [start, end] = side === 'left' ? [1, 0] : [0, 1];
  return (
    <Svg style={[styles.fade, { [side]: 0 }]} width={FADE} height="100%">
      <LinearGradient id={`awards-${side}`}>
        <Stop offset="0" stopColor={color} stopOpacity={start} />
        <Stop offset="1" stopColor={color} stopOpacity={end} />
      </LinearGradient>
      <Rect width="100%" height="100%" fill={`url(#awards-${side})`} />
    </Svg>
  );
}

interface ArrowProps {
  turn: 'prev' | 'next';
  isOff: boolean;
  onPress(): void;
}

function Arrow({ turn, isOff, onPress }: ArrowProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const isBack = turn === 'prev';
  return (
    <Touchable
      aria-label={t(isBack ? 'back' : 'Next')}
      testID={isBack ? TEST_IDS.LEFT_ICON_WHITE : TEST_IDS.RIGHT_ICON_WHITE}
      disabled={isOff}
      onPress={onPress}
      style={[
        styles.arrow,
        reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand }),
        isOff && styles.arrowOff,
      ]}
    >
      {isBack ? iconMapping.LeftIconWhite : iconMapping.RightIconWhite}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ground: { paddingVertical: 28, backgroundColor: Theme.monochromeColors.grey4 },
  title: { marginHorizontal: 20, marginBottom: 16, textAlign: 'center', fontSize: 22, lineHeight: 28 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  award: { alignItems: 'center' },
  picture: { width: 127, height: 122 },
  fade: { position: 'absolute', top: 0, pointerEvents: 'none' },
  arrow: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.tuvoraChambray,
  },
  arrowOff: { backgroundColor: Theme.monochromeColors.grey3 },
});
