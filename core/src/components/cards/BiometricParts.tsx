import { Image, View } from 'react-native';
import { toContentUrl } from '@/common/links/url';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { isSvgPath } from '@/components/images/ImageSvgUri';
import { useConfigJs } from '@/content/configJs';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CardButton } from './CardButton';
import { styles } from './success/successCardStyles';

/** The page of the profile, as far as the two dialogs about biometric sign-in read it. */
export interface BiometricTexts {
  confirmLabel?: string;
  securitySettings?: Record<string, Record<string, string | undefined> | undefined>;
}

export interface BiometricInputs {
  /** "FaceID", "TouchID" or a name of Android's. */
  biometricType?: string;
  biometricIcon?: boolean;
  /** Shows the button that keeps biometric sign-in. */
  onBiometricKeepPress?(): void;
  /** Shows the button that switches it off. */
  onBiometricDeactivatePress?(): void;
  /** Asks for the password. */
  biometricEnableMode?: boolean;
  onBiometricEnablePress?(password: string): void;
  /** The button is off until the answer. */
  isCheckingPassword?: boolean;
  aemContent?: BiometricTexts;
  /** Why the password was refused. */
  errMsgPassword?: string;
  /** Called with an empty text when the customer types again. */
  setErrMsgPassword?(message: string): void;
}

const iosGroups: Partial<Record<string, string>> = { FaceID: 'iosFaceID', TouchID: 'iosTouchID' };
export const ANDROID_GROUP = 'androidBiometric';

/** A text of the group that the phone's kind of biometrics has for one of the dialogs. */
export const getBiometricAuthText = (
  { aemContent, biometricType = '' }: BiometricInputs,
  dialog: 'Enabled' | 'Deactivated',
  key: string,
) => aemContent?.securitySettings?.[`${iosGroups[biometricType] ?? ANDROID_GROUP}${dialog}`]?.[key];

export function BiometricIcon({ biometricType }: Pick<BiometricInputs, 'biometricType'>) {
  const reskin = useReskinStyle();
  const path = useConfigJs(({ dashboardBiometricBanner: icons }) =>
    biometricType === 'FaceID' ? icons?.faceIdIcon : icons?.touchIdIcon,
  );
  const uri = path && toContentUrl(path);
  const isBritish = reskin(ReskinTypes.isGBReskinEnabled);
  const tintColor = reskin(ReskinTypes.color, {
    color: isBritish ? SemanticColors.bgBrand : SemanticColors.iconOnDark,
    old: Theme.monochromeColors.white,
  });
  const size = { width: 50, height: 50 };
  if (!uri) return null;
  return (
    <View style={styles.icon}>
      {isSvgPath(path) ? (
        <CachedSvgUri uri={uri} color={tintColor} {...size} />
      ) : (
        <Image source={{ uri }} alt="" tintColor={tintColor} style={size} />
      )}
    </View>
  );
}

export function BiometricButtons({ lightMode, ...inputs }: BiometricInputs & { lightMode?: boolean }) {
  const { onBiometricKeepPress, onBiometricDeactivatePress } = inputs;
  return (
    <>
      {onBiometricKeepPress && (
        <CardButton
          lightMode={lightMode}
          label={getBiometricAuthText(inputs, 'Deactivated', 'biometricAuthLaterLabel')}
          onPress={onBiometricKeepPress}
        />
      )}
      {onBiometricDeactivatePress && (
        <CardButton
          outline
          transparent
          lightMode={lightMode}
          label={getBiometricAuthText(inputs, 'Deactivated', 'biometricAuthContinueLabel')}
          onPress={onBiometricDeactivatePress}
          style={{ marginTop: 20 }}
          textStyle={{ color: Theme.monochromeColors.white }}
        />
      )}
    </>
  );
}
