import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { useScreenWidth } from '@/common/screen/scale';
import { testIDForText } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { TextBlocks } from '@/components/html/TextBlocks';
import { SnapCarousel } from '@/components/images/SnapCarousel';
import { TEST_IDS } from '@/components/testIds';
import { parseHtmlToArray } from '@/content/contentTexts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { PagePicture } from './PagePicture';

interface Slide {
  imagePath?: string;
  title?: string;
  /** HTML: a line, or what commas part, becomes a row. */
  description?: string;
  buttonCTALabel?: string;
  buttonCTALink?: string;
}

interface HomeScreenBannerProps<Given extends Slide> {
  data: readonly Given[];
  buttonPress(slide: Given): void;
  isButtonNeeded?: boolean;
  sliderWidth: number;
  inactiveSlideOpacity?: number;
  autoplay?: boolean;
  container?: StyleProp<ViewStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
}

/** The front of the shop: large slides that take turns. */
export function HomeScreenBanner<Given extends Slide>({
  data,
  buttonPress,
  isButtonNeeded,
  sliderWidth,
  inactiveSlideOpacity,
  autoplay,
  container,
  subTitleStyle,
}: HomeScreenBannerProps<Given>) {
  const reskin = useReskinStyle();
  const itemWidth = useScreenWidth();
  const [current, setCurrent] = useState(0);
  return (
    <View style={[styles.ground, container, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand })]}>
      <SnapCarousel
        loop
        data={data}
        sliderWidth={sliderWidth}
        itemWidth={itemWidth}
        inactiveSlideOpacity={inactiveSlideOpacity}
        autoPlayMs={autoplay ? 5000 : undefined}
        onSettle={setCurrent}
        renderItem={({ item }) => (
          <View style={styles.slide}>
            {item.imagePath ? <PagePicture path={item.imagePath} /> : null}
            <Text
              {...testIDForText(TEST_IDS.HOMEPAGEBANNER_LABEL_SUBTITLE)}
              role="heading"
              style={[
                styles.title,
                subTitleStyle,
                reskin(ReskinTypes.font, { text: TextStyles.h2, color: SemanticColors.textOnDark }),
              ]}
            >
              {item.title}
            </Text>
            <TextBlocks
              list={parseHtmlToArray(item.description)}
              screenName="Homepage"
              containerStyle={styles.rows}
              sectionStyle={styles.flush}
              listStyle={styles.flush}
              listTitleTextStyle={styles.rowText}
            />
            {isButtonNeeded && (
              <Button
                capitalize
                clickEvent={item.buttonCTALink}
                accessibilityID={TEST_IDS.HOMEPAGEBANNER_BUTTON_CONTINUE}
                onPress={() => buttonPress(item)}
                style={styles.button}
              >
                {item.buttonCTALabel}
              </Button>
            )}
          </View>
        )}
      />
      {data.length > 1 && (
        <View style={styles.dots} aria-hidden>
          {data.map((_, index) => (
            <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

const white = Theme.monochromeColors.white;

const styles = StyleSheet.create({
  ground: { paddingBottom: 24, backgroundColor: COLORS.tuvoraDarkBlue },
  slide: { flex: 1, paddingTop: 16, paddingHorizontal: 20 },
  title: {
    marginTop: 8,
    fontSize: 30,
    lineHeight: 36,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    color: white,
  },
  rows: { flexGrow: 1, marginTop: 16, backgroundColor: 'transparent' },
  flush: { marginHorizontal: 0, marginTop: 0 },
  rowText: { fontSize: 16, lineHeight: 22 },
  button: { marginTop: 12 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 20 },
  dot: { width: 12, height: 12, borderRadius: 6, borderWidth: 1, borderColor: white },
  currentDot: { borderWidth: 3, backgroundColor: white },
});
