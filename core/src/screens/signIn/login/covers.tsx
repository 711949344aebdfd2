import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Modal } from '@/components/modal/Modal';
import { InternetConnectivityScreen } from '@/screens/signIn/connectivity/InternetConnectivityScreen';
import { ServerConnectivityScreen } from '@/screens/signIn/connectivity/ServerConnectivityScreen';
import { ServiceUnavailableModal } from '@/screens/signIn/connectivity/ServiceUnavailableModal';
import { loginScreenStyles as styles } from '@/screens/signIn/loginScreenStyles';
import type { useLogin } from './useLogin';

/* What most customers never see of the login page. */

export { MessageCard } from '@/components/cards/MessageCard';

type Login = ReturnType<typeof useLogin>;

/** Lies over the form for as long as nobody can be signed in. */
export function LoginCovers({ login }: { login: Login }) {
  return (
    <>
      <PasswordIsReset texts={login.texts} />
      {login.isOffline && <InternetConnectivityScreen onTryAgainPress={login.tryAgain} />}
      {login.isUnreachable && <ServerConnectivityScreen onTryAgain={login.tryAgain} />}
      {login.isUnavailable && <ServiceUnavailableModal />}
    </>
  );
}

/** Greets whoever comes from choosing a new password. */
function PasswordIsReset({ texts }: Pick<Login, 'texts'>) {
  const { t } = useTranslation();
  const { success = false } = useRoute() as { success?: boolean };
  const [isShown, setShown] = useState(success);
  const title = texts?.resetPasswordSuccessPopupTitle || t('congratulations');
  return (
    <Modal name={title} isVisible={isShown} onClose={() => setShown(false)} style={styles.modal}>
      <SuccessCard
        title={title}
        description={texts?.resetPasswordSuccessPopupDesc || t('pwdResetSuccess')}
        style={styles.successCard}
      />
    </Modal>
  );
}
