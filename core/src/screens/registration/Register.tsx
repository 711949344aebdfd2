/*
 * Draws the sign-up form and decides what takes its place or lies over it. One hook brings the
 * page texts, the countries and the footer, another runs the registration and reports through
 * `stage` how far it is. The form hands its input to `createAccount`, and an edit clears the
 * refusal that it shows. Once the page has data the form stays, even if the status is 'loading'
 * again; without data a loader shows while loading, and after that a page with a retry.
 */
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '@/common/screen/platform';
import { Statusbar } from '@/components/header/Statusbar';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { VersionCard } from '@/components/layout/VersionCard';
import { AppLoader } from '@/components/modal/AppLoader';
import { PageLoader } from '@/components/modal/PageLoader';
import { TEST_IDS } from '@/components/testIds';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { FieldScrollView } from '@/platform/screen/keyboard';
import { BrandHeader } from '@/screens/signIn/BrandHeader';
import { InternetConnectivityScreen } from '@/screens/signIn/connectivity/InternetConnectivityScreen';
import { ServerConnectivityScreen } from '@/screens/signIn/connectivity/ServerConnectivityScreen';
import { loginScreenStyles as frame } from '@/screens/signIn/loginScreenStyles';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { OnBoardingFooter } from './register/OnBoardingFooter';
import { UserRegister } from './register/UserRegister';
import { useKeyboardVisibility } from './register/useKeyboardVisibility';
import { useRegisterContent } from './register/useRegisterContent';
import { useRegistration } from './register/useRegistration';
import { useHeldPushMessages } from './useHeldPushMessages';

/** Creates an account, and leads on to the check of its first number. It looks like the login, which opens it. */
export function Register({ navigation }: ScreenProps<'RegisterScreen'>) {
  const isRefreshed = useReskinStyle()(ReskinTypes.isEnabled);
  const content = useRegisterContent();
  // `stage` picks what lies over the form. 'sending' goes before the page loader, so the two
  // loaders never show together; 'offline' and 'unreachable' each bring their own screen, and both
  // repeat the request by the same `tryAgain`.
  const { stage, ...registration } = useRegistration(navigation);
  // The hook stands left of `&&` because React needs it called on every render, whatever the
  // platform.
  const isKeyboardInTheWay = useKeyboardVisibility() && isAndroid();
  useHeldPushMessages(navigation);

  const { page, texts, countries, onBoarding } = content;
  const isLoading = page.status === 'loading';
  // Opened as the first page, this screen has nothing behind it: `canGoBack()` is false, and the
  // login is reached by a 'reset' instead.
  const onPressLogin = () =>
    navigationRef.canGoBack() ? moveTo(navigation, 'back') : moveTo(navigation, 'reset', ScreenMap.UserLogin);

  return (
    <View style={frame.screen}>
      <Statusbar
        backgroundColor={COLORS.tuvoraWhite}
        barStyle={isRefreshed ? 'light-content' : 'dark-content'}
      />
      <FieldScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={frame.page}>
        <BrandHeader backID={TEST_IDS.REGISTER_TEXTBUTTON_BACK} onBack={onPressLogin} />
        {page.data && (
          <View style={frame.loginArea}>
            <UserRegister
              content={content}
              onCreateAccountPress={registration.createAccount}
              isSettling={registration.isSettling}
              msgCardRequiredInfo={registration.refusal}
              onEdit={registration.clearRefusal}
            />
            <VersionCard appVersion={texts.appVersion} container={frame.version} />
          </View>
        )}
        {!page.data && !isLoading && <BrokenPage onTryAgain={page.retry} />}
        {onBoarding && (
          <View style={isKeyboardInTheWay && styles.hidden}>
            <OnBoardingFooter countryList={countries} aemContent={onBoarding} />
          </View>
        )}
      </FieldScrollView>
      {registration.captcha}
      {stage === 'sending' ? <AppLoader /> : isLoading && <PageLoader />}
      {stage === 'offline' && <InternetConnectivityScreen onTryAgainPress={registration.tryAgain} />}
      {stage === 'unreachable' && <ServerConnectivityScreen onTryAgain={registration.tryAgain} />}
    </View>
  );
}

/**
 * `display: 'none'` takes the footer out of the layout but keeps it mounted, so its state outlives
 * the keyboard.
 */
const styles = StyleSheet.create({ hidden: { display: 'none' } });
