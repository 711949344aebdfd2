import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { TEST_IDS } from '@/components/testIds';
import { PagePicture } from '@/content/blocks/PagePicture';
import type { AEMComponent } from '@/content/pageReaders';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface NetworkChangeBannerProps {
  /** With `imagePath`, `title` and the HTML of `description`. */
  dataObject: AEMComponent;
  style?: StyleProp<ViewStyle>;
}

/** What the page about the new network begins with. */
export function NetworkChangeBanner({ dataObject, style }: NetworkChangeBannerProps) {
  const { imagePath, title, description } = dataObject;
  const reskin = useReskinStyle();
  return (
    <View style={[styles.banner, style]}>
      {imagePath ? <PagePicture path={imagePath} /> : null}
      {title ? (
        <Text
          {...testIDForText(TEST_IDS.NETWORKCHANGEBANNER_LABEL_TITLE)}
          role="heading"
          style={[
            styles.title,
            reskin(ReskinTypes.font, { text: TextStyles.h2, color: SemanticColors.textHighlight }),
          ]}
        >
          {title}
        </Text>
      ) : null}
      {description ? (
        <AppHtmlRenderer isFlush source={{ html: description }} baseStyle={styles.text} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 12 },
  title: {
    fontSize: 26,
    lineHeight: 32,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    color: COLORS.tuvoraChambray,
  },
  text: { paddingHorizontal: 0, fontSize: 16, lineHeight: 24 },
});
