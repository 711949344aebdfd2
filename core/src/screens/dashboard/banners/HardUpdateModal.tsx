import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  FALLBACK_UPDATE_CTA_TITLE,
  FALLBACK_UPDATE_DESCRIPTION,
  FALLBACK_UPDATE_TITLE,
} from '@/common/constants/fallbackTexts';
import { toContentUrl } from '@/common/links/url';
import { openStorePage } from '@/common/remote/updatePrompt';
import { scale } from '@/common/screen/scale';
import type { GlobalConfiguration } from '@/common/types/configJs';
import { Button } from '@/components/buttons/Button';
import { iconMapping } from '@/components/icons/iconMapping';
import { ImageSvgUri, isSvgPath } from '@/components/images/ImageSvgUri';
import { useImageAspectRatio } from '@/components/images/useImageAspectRatio';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { Theme } from '@/theme/palette';

interface HardUpdateModalProps {
  isVisible: boolean;
  aemContent?: Partial<GlobalConfiguration['appUpdateAlerts']['hardUpdate']>;
}

/** Of the picture's longer side. */
const PICTURE = scale(320);

/** Covers the app until it is updated: this version no longer works. */
export function HardUpdateModal({ isVisible, aemContent = {} }: HardUpdateModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { icon, title, description, ctaTitle } = aemContent;
  const ratio = useImageAspectRatio((icon && !isSvgPath(icon) && toContentUrl(icon)) || undefined);
  const pictureSize = { width: PICTURE * Math.min(1, ratio), height: PICTURE / Math.max(1, ratio) };
  return (
    <Modal name={title || FALLBACK_UPDATE_TITLE} isVisible={isVisible} onClose={null} style={styles.whole}>
      <View style={[styles.page, { paddingTop: top + 16, paddingBottom: bottom + 24 }]}>
        <View style={styles.logo} testID={TEST_IDS.ICON_BLUE_TUVORA_SMALL}>
          {iconMapping.iconBlueTuvoraSmall}
        </View>
        <ScrollView contentContainerStyle={styles.content} bounces={false}>
          {icon ? (
            <ImageSvgUri iconUri={icon} imageStyle={[pictureSize, styles.picture]} svgStyle={pictureSize} />
          ) : null}
          <Heading level={2} tone="highlight" style={styles.title}>
            {title || FALLBACK_UPDATE_TITLE}
          </Heading>
          <Body style={styles.description}>{description || FALLBACK_UPDATE_DESCRIPTION}</Body>
        </ScrollView>
        <Button onPress={openStorePage}>{ctaTitle || FALLBACK_UPDATE_CTA_TITLE}</Button>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  whole: { margin: 0 },
  page: { flex: 1, gap: 16, paddingHorizontal: 20, backgroundColor: Theme.monochromeColors.white },
  logo: { alignItems: 'center' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  picture: { borderRadius: 16 },
  title: { textAlign: 'center', fontSize: 26, lineHeight: 34 },
  description: { textAlign: 'center', lineHeight: 24 },
});
