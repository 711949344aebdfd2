import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GET_LOGIN_MODULE_CONTENT } from '@/common/constants/contentTypes';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { ERROR_TYPES } from '@/common/enums/errors';
import { displayErrorToUser, showToast } from '@/common/errors/toasts';
import { openBiometricSettings } from '@/common/links/phone';
import { KeychainManager } from '@/common/storage/KeychainManager';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { useTopInset } from '@/components/header/useTopInset';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { AppLoader } from '@/components/modal/AppLoader';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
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
import { COLORS } from '@/theme/palette';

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
        <Heading level={1} style={styles.heading}>
          {texts?.biometricAuthHeading ||
            t(biometricType === 'FaceID' ? 'loginWithFaceId' : 'loginWithTouchId')}
        </Heading>
        <Body style={styles.description}>{texts?.biometricAuthDescription}</Body>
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
    fontSize: 26,
    lineHeight: 32,
    textAlign: 'center',
  },
  description: { textAlign: 'center' },
  picture: { width: 240, height: 240 },
  buttons: { alignSelf: 'stretch', gap: 20 },
});
