import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface OutageBannerProps {
  text?: string;
  description?: string;
  /** A picture's path on the content host. */
  icon?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /** Of the row with the description. */
  subContainer?: StyleProp<ViewStyle>;
}

/** Says over the whole width that something doesn't work. */
export function OutageBanner({
  text,
  description,
  icon,
  style,
  textStyle,
  descriptionStyle,
  subContainer,
}: OutageBannerProps) {
  const reskin = useReskinStyle();
  const isIconAtDescription = Boolean(icon) && !text;
  const sign = icon ? (
    <ImageSvgUri iconUri={icon} imageStyle={styles.icon} svgStyle={styles.icon} mainViewStyle={styles.icon} />
  ) : null;
  return (
    <View
      {...testIDForContainer(TEST_IDS.CONTAINER)}
      role="alert"
      style={[styles.banner, style, reskin(ReskinTypes.bg, { color: SemanticColors.bgWarningSubtle })]}
    >
      {text ? (
        <View style={styles.row}>
          {sign}
          <Text
            {...testIDForText(TEST_IDS.BANNER_TITLE + text)}
            role="heading"
            style={[
              styles.title,
              textStyle,
              reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textStrong }),
            ]}
          >
            {text}
          </Text>
        </View>
      ) : null}
      {description || isIconAtDescription ? (
        <View style={[styles.row, text ? styles.underTitle : null, subContainer]}>
          {isIconAtDescription && sign}
          <Text
            {...testIDForText(TEST_IDS.BANNER_DESCRIPTION + (description ?? ''))}
            style={[
              styles.description,
              isIconAtDescription && styles.besideIcon,
              descriptionStyle,
              reskin(ReskinTypes.font, { text: TextStyles.smallBody, color: SemanticColors.textBody }),
            ]}
          >
            {description}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    paddingVertical: 16,
    paddingHorizontal: 20,
    backgroundColor: Theme.secondaryColors.lightSaffron,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  underTitle: { marginTop: 10 },
  icon: { width: 20, height: 20 },
  title: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: 20,
    lineHeight: 26,
    fontFamily: FontsManager('700', FontFamily.Roboto),
    color: Theme.primaryColors.darkChambray,
  },
  description: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    fontFamily: FontsManager('400', FontFamily.Roboto),
    color: Theme.primaryColors.darkChambray,
  },
  besideIcon: { flex: 1, textAlign: 'left' },
});
