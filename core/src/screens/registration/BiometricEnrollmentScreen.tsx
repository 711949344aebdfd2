import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GET_LOGIN_MODULE_CONTENT } from '@/common/constants/contentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { FontFamily } from '@/common/enums/display';
import { ERROR_TYPES } from '@/common/enums/errors';
import { displayErrorToUser, showToast } from '@/common/errors/toasts';
import { openBiometricSettings } from '@/common/links/phone';
import { FontsManager } from '@/common/screen/fonts';
import { KeychainManager } from '@/common/storage/KeychainManager';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { useTopInset } from '@/components/header/useTopInset';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { AppLoader } from '@/components/modal/AppLoader';
import { fetchLoginModuleContentRequest } from '@/content/aemUser';
import { useConfigJs } from '@/content/configJs';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useHardwareBack } from '@/platform/hardwareBack';
import type { BiometricType } from '@/screens/signIn/device/BiometricService';
import type { Failure } from '@/screens/signIn/device/biometricSignIn';
import { keepEnrollment } from '@/screens/signIn/device/enrollment';
import { useBiometrics } from '@/screens/signIn/device/useBiometrics';
import { openDashboard } from '@/screens/signIn/login/completeLogin';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** Which texts of the login page speak of the phone's kind of biometrics. */
const groups: Record<BiometricType, string> = {
  FaceID: 'iosFaceID',
  TouchID: 'iosTouchID',
  Biometric: 'androidTouchID',
  '': 'androidTouchID',
};

/** Long enough to be read, in milliseconds. */
const TOAST_TIME = 10_000;

/** Offers a customer who has just signed in to do it without a password next time. */
export function BiometricEnrollmentScreen({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const inset = useTopInset();
  const crmId = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.crmId) as string;
  const [isEnrolling, setEnrolling] = useState(false);
  const { biometricType, ...biometrics } = useBiometrics();
  const page = useContentPage(
    ({ aemUser }: RootState) => aemUser.loginModule,
    urlConstants.FETCH_LOGIN_MODULE_CONTENT_URL,
    fetchLoginModuleContentRequest,
  );
  const icon = useConfigJs(({ dashboardBiometricBanner: icons }) =>
    biometricType === 'FaceID' ? icons?.faceIdEnrollmentIcon : icons?.touchIdEnrollmentIcon,
  );
  const content: Dynamic = page.data?.[GET_LOGIN_MODULE_CONTENT];
  const texts = content?.[groups[biometricType]];

  const tellFailure = (error: Failure) =>
    displayErrorToUser(error, content?.loginErrorMessages, undefined, (text) =>
      showToast(
        ERROR_TYPES.BIOMETRIC_ENROLLMENT_ERROR,
        text,
        ERROR_TYPES.SYSTEM_ERROR,
        ERROR_TYPES.BIOMETRIC_ENROLLMENT_ERROR,
        TOAST_TIME,
      ),
    );

  const enroll = async () => {
    setEnrolling(true);
    const { enrollmentSuccess, error } = await biometrics.enrollWithBiometric(crmId);
    const isKept =
      enrollmentSuccess && (await keepEnrollment(crmId, STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION));
    setEnrolling(false);
    if (isKept) openDashboard(navigation);
    else tellFailure(error ?? {});
  };
  const switchOn = async () => {
    const { available } = await biometrics.checkBiometricAvailability();
    if (available) biometrics.triggerBiometricPrompt(enroll);
    else openBiometricSettings();
  };
  const later = () => {
    KeychainManager.getInstance().setItem(STORAGE_KEYS.LAST_BIOMETRIC_SKIPPED_TIMESTAMP, String(Date.now()));
    openDashboard(navigation);
  };
  // The customer is signed in, so there is no way back to the form.
  useHardwareBack(() => {
    if (!isEnrolling) later();
    return true;
  });

  if (isEnrolling || (!texts && page.status === 'loading'))
    return (
      <View style={styles.screen}>
        <AppLoader />
      </View>
    );
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.page, { paddingTop: inset + 56 }]}>
      <View style={styles.texts}>
        <Text
          role="heading"
          style={[
            styles.heading,
            reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textBrand }),
          ]}
        >
          {texts?.biometricAuthHeading ||
            t(biometricType === 'FaceID' ? 'loginWithFaceId' : 'loginWithTouchId')}
        </Text>
        <Text
          style={[
            styles.description,
            reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody }),
          ]}
        >
          {texts?.biometricAuthDescription}
        </Text>
      </View>
      <ImageSvgUri iconUri={icon} svgStyle={styles.picture} imageStyle={styles.picture} />
      <View style={styles.buttons}>
        <Button clickEvent={ScreenMap.DashboardScreen} onPress={switchOn}>
          {texts?.biometricAuthContinueLabel || t('Continue')}
        </Button>
        <Button outline clickEvent={ScreenMap.DashboardScreen} onPress={later}>
          {texts?.biometricAuthLaterLabel || t('laterNowButtonText')}
        </Button>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.tuvoraWhite },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 32,
    padding: 24,
    paddingBottom: 40,
  },
  texts: { gap: 12 },
  heading: {
    fontFamily: FontsManager('700', FontFamily.Roboto),
    fontSize: 26,
    lineHeight: 32,
    textAlign: 'center',
    color: Theme.primaryColors.darkChambray,
  },
  description: {
    fontFamily: FontsManager('400', FontFamily.Roboto),
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: COLORS.tuvoraGrey0,
  },
  picture: { width: 240, height: 240 },
  buttons: { alignSelf: 'stretch', gap: 20 },
});
