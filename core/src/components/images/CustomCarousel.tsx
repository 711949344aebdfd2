import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import { TEST_IDS } from '@/components/testIds';
import { TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { SnapCarousel, type SnapCarouselProps } from './SnapCarousel';

interface CustomCarouselProps<Item>
  extends Pick<
    SnapCarouselProps<Item>,
    'renderItem' | 'sliderWidth' | 'itemWidth' | 'loop' | 'inactiveSlideOpacity' | 'activeSlideAlignment'
  > {
  data?: readonly Item[] | null;
  /** Understood from older callers: the cards always turn one by one. */
  pagingEnabled?: boolean;
  title?: string;
  container?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A carousel under a title. */
export function CustomCarousel<Item>({
  data,
  title,
  container,
  textStyle,
  pagingEnabled,
  ...carousel
}: CustomCarouselProps<Item>) {
  const reskin = useReskinStyle();
  return (
    <View style={[styles.container, container]}>
      {Boolean(title) && (
        <Text
          role="heading"
          {...testIDForText(TEST_IDS.CUSTOMCAROUSEL_LABEL_TITLE)}
          style={[styles.title, textStyle, reskin(ReskinTypes.font, { text: TextStyles.h5 })]}
        >
          {title}
        </Text>
      )}
      {data && <SnapCarousel data={data} {...carousel} />}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: {
    marginBottom: 14,
    fontSize: 22,
    fontFamily: FontsManager('700', FontFamily.Roboto),
    color: COLORS.tuvoraChambray,
  },
});
