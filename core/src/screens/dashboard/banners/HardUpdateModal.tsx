import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  FALLBACK_UPDATE_CTA_TITLE,
  FALLBACK_UPDATE_DESCRIPTION,
  FALLBACK_UPDATE_TITLE,
} from '@/common/constants/fallbackTexts';
import { FontFamily } from '@/common/enums/display';
import { toContentUrl } from '@/common/links/url';
import { openStorePage } from '@/common/remote/updatePrompt';
import { FontsManager } from '@/common/screen/fonts';
import { scale } from '@/common/screen/scale';
import type { GlobalConfiguration } from '@/common/types/configJs';
import { Button } from '@/components/buttons/Button';
import { iconMapping } from '@/components/icons/iconMapping';
import { ImageSvgUri, isSvgPath } from '@/components/images/ImageSvgUri';
import { useImageAspectRatio } from '@/components/images/useImageAspectRatio';
import { ScreenLayer } from '@/components/modal/ScreenLayer';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface HardUpdateModalProps {
  isVisible: boolean;
  aemContent?: Partial<GlobalConfiguration['appUpdateAlerts']['hardUpdate']>;
}

/** Of the picture's longer side. */
const PICTURE = scale(320);
const stay = () => undefined;

/** Covers the app until it is updated: this version no longer works. */
export function HardUpdateModal({ isVisible, aemContent = {} }: HardUpdateModalProps) {
  const reskin = useReskinStyle();
  const { top, bottom } = useSafeAreaInsets();
  const { icon, title, description, ctaTitle } = aemContent;
  const ratio = useImageAspectRatio((icon && !isSvgPath(icon) && toContentUrl(icon)) || undefined);
  const pictureSize = { width: PICTURE * Math.min(1, ratio), height: PICTURE / Math.max(1, ratio) };
  return (
    <ScreenLayer visible={isVisible} animationType="slide" onRequestClose={stay}>
      <View style={[styles.page, { paddingTop: top + 16, paddingBottom: bottom + 24 }]}>
        <View style={styles.logo} testID={TEST_IDS.ICON_BLUE_TUVORA_SMALL}>
          {iconMapping.iconBlueTuvoraSmall}
        </View>
        <ScrollView contentContainerStyle={styles.content} bounces={false}>
          {icon ? (
            <ImageSvgUri iconUri={icon} imageStyle={[pictureSize, styles.picture]} svgStyle={pictureSize} />
          ) : null}
          <Text
            role="heading"
            style={[
              styles.title,
              reskin(ReskinTypes.font, { text: TextStyles.h3, color: SemanticColors.textHighlight }),
            ]}
          >
            {title || FALLBACK_UPDATE_TITLE}
          </Text>
          <Text
            style={[
              styles.description,
              reskin(ReskinTypes.font, {
                text: TextStyles.defaultBodyBase,
                color: SemanticColors.textBody,
              }),
            ]}
          >
            {description || FALLBACK_UPDATE_DESCRIPTION}
          </Text>
        </ScrollView>
        <Button onPress={openStorePage}>{ctaTitle || FALLBACK_UPDATE_CTA_TITLE}</Button>
      </View>
    </ScreenLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingHorizontal: 20, backgroundColor: Theme.monochromeColors.white },
  logo: { alignItems: 'center' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { borderRadius: 16 },
  title: {
    textAlign: 'center',
    fontSize: 26,
    lineHeight: 34,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
    color: Theme.primaryColors.tuvoraChambray,
  },
  description: {
    textAlign: 'center',
    fontSize: 16,
    lineHeight: 24,
    fontFamily: FontsManager('400', FontFamily.Roboto),
    color: Theme.primaryColors.darkChambray,
  },
});
