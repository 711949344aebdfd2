import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { GET_LOGIN_MODULE_CONTENT } from '@/common/constants/contentTypes';
import { Header } from '@/components/header/Header';
import { AppLoader } from '@/components/modal/AppLoader';
import { fetchLoginModuleContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';
import { moveTo, type Navigation, type RouteName } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { PurchaseLoginParams } from './purchase/continuePurchase';
import { LoginGuest } from './purchase/LoginGuest';
import { purchaseLoginStyles as styles } from './purchase/purchaseLoginStyles';
import { usePurchaseLogin } from './purchase/usePurchaseLogin';

interface LoginScreenProps {
  navigation: Navigation;
  route: { params?: PurchaseLoginParams };
}

/** Asks a buyer who they are, and takes them back to their purchase. */
export function LoginScreen({ navigation, route }: LoginScreenProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const page = useContentPage(
    ({ aemUser }) => aemUser.loginModule,
    urlConstants.FETCH_LOGIN_MODULE_CONTENT_URL,
    fetchLoginModuleContentRequest,
  );
  const login = usePurchaseLogin(navigation, route.params ?? {});
  const open = (screen: RouteName) => moveTo(navigation, 'push', screen);

  return (
    <View style={[styles.screen, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}>
      <Header
        navigation={navigation}
        showBack
        onBackPress={() => moveTo(navigation, 'back')}
        title={page.data?.header?.title || t('logIn')}
      />
      {page.status !== 'idle' && (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.page}
        >
          <View style={styles.card}>
            <LoginGuest
              aemContent={page.data?.[GET_LOGIN_MODULE_CONTENT]}
              onLoginSubmitPress={login.submitLogin}
              onGuestSubmitPress={login.submitGuest}
              onForgotPasswordPress={() => open(ScreenMap.ResetPasswordScreen)}
              onRegisterPress={() => open(ScreenMap.RegisterScreen)}
              msgCardRequiredInfo={login.card}
              callbackClearMsgCardInfo={login.clearCard}
            />
          </View>
        </ScrollView>
      )}
      {(login.isBusy || page.status === 'idle' || page.status === 'loading') && <AppLoader />}
    </View>
  );
}
