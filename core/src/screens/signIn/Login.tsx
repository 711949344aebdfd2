import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { APP_CONFIG } from '@/common/config/config';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { SuccessCard } from '@/components/cards/SuccessCard';
import { useTopInset } from '@/components/header/useTopInset';
import { iconMapping } from '@/components/icons/iconMapping';
import { TuvoraLogoSvg } from '@/components/icons/logo';
import { VersionCard } from '@/components/layout/VersionCard';
import { AppLoader } from '@/components/modal/AppLoader';
import { Modal, sheetProps } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { InternetConnectivityScreen } from './connectivity/InternetConnectivityScreen';
import { ServerConnectivityScreen } from './connectivity/ServerConnectivityScreen';
import { ServiceUnavailableModal } from './connectivity/ServiceUnavailableModal';
import { UserLogin } from './login/UserLogin';
import { useLogin } from './login/useLogin';
import { loginScreenStyles as styles } from './loginScreenStyles';

type Navigation = Parameters<typeof moveTo>[0];

/** Signs a customer in, and leads to their number's page. */
export function Login({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const inset = useTopInset();
  const login = useLogin(navigation);
  const open = (screen: Parameters<typeof moveTo>[2]) => moveTo(navigation, 'navigate', screen as never);
  const isRefreshed = reskin(ReskinTypes.isEnabled);

  return (
    <View style={styles.screen}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.page}
      >
        <View
          style={[
            styles.header,
            { marginTop: inset },
            reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand }),
          ]}
        >
          {!APP_CONFIG.forceLogin && (
            <TextIconButton
              accessibilityID={TEST_IDS.LOGIN_TEXTBUTTON_BACK}
              label={t('back')}
              onPress={() => moveTo(navigation, 'reset', ScreenMap.HomeScreen)}
              renderLeftIcon={isRefreshed ? iconMapping.backButtonIconWhite : iconMapping.backButtonIconGray}
              style={styles.backButton}
            />
          )}
          <TuvoraLogoSvg color={isRefreshed ? COLORS.tuvoraWhite : undefined} />
        </View>
        <View style={styles.loginArea}>
          <UserLogin
            onLoginSubmitPress={login.submitForm}
            onForgotPasswordPress={() => open(ScreenMap.ResetPasswordScreen)}
            onPressRegister={() => open(ScreenMap.RegisterScreen)}
            onBioLoginPress={login.pressBiometrics}
            isCaptcha={login.isCaptchaRequired}
            error={login.error}
            msgCardRequiredInfo={login.card}
            callbackClearMsgCardInfo={login.clearCard}
            biometricType={login.biometricType}
            biometricButton={login.isBiometricsOffered}
          />
          <VersionCard appVersion={login.texts?.appVersion} container={styles.version} />
        </View>
      </ScrollView>
      <PasswordIsReset texts={login.texts} />
      {login.isBusy && <AppLoader />}
      {login.isOffline && <InternetConnectivityScreen onTryAgainPress={login.tryAgain} />}
      {login.isUnreachable && <ServerConnectivityScreen onTryAgain={login.tryAgain} />}
      {login.isUnavailable && <ServiceUnavailableModal />}
    </View>
  );
}

/** Greets whoever comes from choosing a new password. */
function PasswordIsReset({ texts }: { texts: ReturnType<typeof useLogin>['texts'] }) {
  const { t } = useTranslation();
  const { success = false } = useRoute() as { success?: boolean };
  const [isShown, setShown] = useState(success);
  return (
    <Modal {...sheetProps(isShown, () => setShown(false))} style={styles.modal}>
      <SuccessCard
        title={texts?.resetPasswordSuccessPopupTitle || t('congratulations')}
        description={texts?.resetPasswordSuccessPopupDesc || t('pwdResetSuccess')}
        style={styles.successCard}
      />
    </Modal>
  );
}
