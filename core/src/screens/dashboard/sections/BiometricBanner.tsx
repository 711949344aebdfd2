import { StyleSheet, Text, View } from 'react-native';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { roboto } from '@/common/screen/fonts';
import { inKeychain } from '@/common/storage/stored';
import { Touchable } from '@/components/buttons/Touchable';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

const textNames: Partial<Record<string, 'faceIDText' | 'touchIDText'>> = {
  FaceID: 'faceIDText',
  TouchID: 'touchIDText',
};

/** Says once that signing in without a password works from now on. */
export function BiometricBanner() {
  const reskin = useReskinStyle();
  const { set } = useDashboardModel();
  const { texts, type } = useDashboard(({ configJs, biometricType }) => ({
    texts: configJs.dashboardBiometricBanner,
    type: biometricType,
  }));
  const close = () => {
    set({ biometricBannerVisible: false });
    void inKeychain.write(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION, 'false');
  };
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
      <Touchable aria-label="Close" onPress={close} style={styles.close}>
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
