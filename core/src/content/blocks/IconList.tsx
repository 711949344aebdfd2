import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface IconListProps {
  usp: { title?: string; uspList?: { title?: string; body?: string; icon?: string }[] | null };
}

const onDark = { text: TextStyles.h3, color: SemanticColors.textOnDark } as const;

/** What speaks for the brand: reasons in a column, each with its icon. */
export function IconList({ usp: { title, uspList } }: IconListProps) {
  const reskin = useReskinStyle();
  return (
    <View style={[styles.ground, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand })]}>
      <Text
        {...testIDForText(TEST_IDS.ICONLIST_LABEL_TITLE)}
        role="heading"
        style={[styles.title, reskin(ReskinTypes.font, onDark)]}
      >
        {title}
      </Text>
      {uspList?.map((reason, index) => (
        <IconListItem key={index} title={reason.title} decr={reason.body}>
          <Bubbles />
          <ImageSvgUri iconUri={reason.icon} imageStyle={styles.icon} svgStyle={styles.icon} />
        </IconListItem>
      ))}
    </View>
  );
}

interface IconListItemProps {
  title?: string;
  /** HTML. */
  decr?: string;
  /** The icon. */
  children?: ReactNode;
}

export function IconListItem({ title, decr, children }: IconListItemProps) {
  const reskin = useReskinStyle();
  return (
    <View style={styles.item}>
      <View style={styles.frame}>{children}</View>
      <Text
        {...testIDForText(TEST_IDS.ICONLIST_LABEL_HEADING)}
        style={[styles.heading, reskin(ReskinTypes.font, onDark)]}
      >
        {title}
      </Text>
      <View testID={TEST_IDS.ICONLIST_LABEL_DESC}>
        <AppHtmlRenderer
          isFlush
          source={{ html: decr }}
          baseStyle={white}
          tagsStyles={{ a: link }}
          reskinTags={{ p: white, a: link }}
        />
      </View>
    </View>
  );
}

/** The ground that an icon stands on. */
const Bubbles = () => (
  <Svg width={80} height={80} viewBox="0 0 80 80" style={StyleSheet.absoluteFill}>
    <Circle cx={40} cy={40} r={38} fill="#fff" />
    <Circle cx={62} cy={18} r={9} fill={COLORS.tuvoraLightBlue} />
    <Circle cx={14} cy={58} r={6} fill={COLORS.tuvoraLightBlue} />
    <Circle cx={66} cy={60} r={3.5} fill={COLORS.tuvoraLightBlue} />
  </Svg>
);

const white = { color: COLORS.tuvoraWhite, textAlign: 'center', fontSize: 16, lineHeight: 24 } as const;
const link = {
  color: COLORS.tuvoraWhite,
  textDecorationLine: 'underline',
  textDecorationColor: COLORS.tuvoraWhite,
} as const;

const styles = StyleSheet.create({
  ground: { gap: 28, paddingVertical: 36, paddingHorizontal: 20, backgroundColor: COLORS.tuvoraChambray },
  title: {
    textAlign: 'center',
    fontSize: 24,
    lineHeight: 30,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    color: COLORS.tuvoraWhite,
  },
  item: { alignItems: 'center', gap: 8 },
  frame: {
    width: 80,
    height: 80,
    borderRadius: 40,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 50, height: 50 },
  heading: {
    textAlign: 'center',
    fontSize: 18,
    lineHeight: 24,
    fontFamily: FontsManager('700', FontFamily.Roboto),
    color: COLORS.tuvoraWhite,
  },
});
