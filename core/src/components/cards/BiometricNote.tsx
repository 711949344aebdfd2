import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { Touchable } from '@/components/buttons/Touchable';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

const textNames: Partial<Record<string, 'faceIDText' | 'touchIDText'>> = {
  FaceID: 'faceIDText',
  TouchID: 'touchIDText',
};

/** Says once that signing in without a password works from now on. */
export function BiometricNote({ type, onClose }: { type: string; onClose(): void }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const texts = useConfigJs((config) => config.dashboardBiometricBanner);
  return (
    <View style={[styles.banner, reskin(ReskinTypes.bg, { color: SemanticColors.bgSuccessSubtle })]}>
      <ImageSvgUri iconUri={texts?.successIcon ?? ''} imageStyle={styles.icon} svgStyle={styles.icon} />
      <Text
        style={[
          styles.text,
          reskin(ReskinTypes.font, { text: TextStyles.titleBody, color: SemanticColors.textStrong }),
        ]}
      >
        {texts?.[textNames[type] ?? 'biometricText']}
      </Text>
      <Touchable aria-label={t('close')} onPress={onClose} style={styles.close}>
        <ImageSvgUri iconUri={texts?.failureIcon ?? ''} imageStyle={styles.cross} svgStyle={styles.cross} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    marginHorizontal: 20,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Theme.monochromeColors.white,
  },
  icon: { width: 28, height: 28 },
  cross: { width: 16, height: 16 },
  text: {
    flex: 1,
    ...roboto('500'),
    fontSize: 15,
    lineHeight: 21,
    color: Theme.primaryColors.darkChambray,
  },
  close: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
});
