import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { APP_CONFIG } from '@/common/config/config';
import { wait } from '@/common/device/retries';
import { VersionCard } from '@/components/layout/VersionCard';
import { AppLoader } from '@/components/modal/AppLoader';
import { START_TEST_IDS } from '@/components/startTestIds';
import { goHome, moveTo, type Navigation, type RouteName } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { FieldScrollView } from '@/platform/screen/keyboard';
import { BrandHeader } from './BrandHeader';
import { UserLogin } from './login/UserLogin';
import { useLogin } from './login/useLogin';
import { loginScreenStyles as styles } from './loginScreenStyles';

/** By then the form shows. */
const UNTIL_SHOWN = 50;

/** They leave the form its first frame, but don't wait for a connection that may be gone when they are due. */
const LoginCovers = lazy(async () => {
  await wait(UNTIL_SHOWN);
  return { default: (await import('./login/covers')).LoginCovers };
});

/** Signs a customer in, and leads to their number's page. */
export function Login({ navigation }: { navigation: Navigation }) {
  const login = useLogin(navigation);
  const open = (screen: RouteName) => moveTo(navigation, 'navigate', screen);

  return (
    <View style={styles.screen}>
      <FieldScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <BrandHeader
          backID={START_TEST_IDS.LOGIN_TEXTBUTTON_BACK}
          onBack={APP_CONFIG.forceLogin ? undefined : () => goHome(navigation)}
        />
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
      </FieldScrollView>
      {login.isBusy && <AppLoader />}
      <Suspense fallback={null}>
        <LoginCovers login={login} />
      </Suspense>
    </View>
  );
}
