import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { removeHtmlTags } from '@/common/html/clean';
import { isUserLoggedIn } from '@/common/user/userState';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Modal } from '@/components/modal/Modal';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { getDynamicValues } from '@/content/contentTexts';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

import { NotificationBannerPopup } from '@/screens/support/inbox/NotificationBannerPopup';
import { closeMessagePrompt, locationInfoPopUpOnPress } from '../checks/phone';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import { LocationBannerPopup } from './LocationBannerPopup';

/** Says what the position is for, before Android asks for it. */
export function LocationPrompt() {
  const model = useDashboardModel();
  const texts = useDashboard(({ blocks }) => blocks.notificationMessage);
  const close = () => locationInfoPopUpOnPress(model);
  return (
    <Modal
      name={texts?.backgroundLocationUsageTitle}
      isVisible
      onClose={close}
      onBackButtonPress={null}
      style={styles.whole}
    >
      <LocationBannerPopup aemNotificationMessage={texts} onPressClose={close} />
    </Modal>
  );
}

/** Says what messages are good for, before the system asks. */
export function MessagePrompt() {
  const model = useDashboardModel();
  const texts = useDashboard(({ blocks }) => blocks.notificationMessage);
  const close = () => closeMessagePrompt(model);
  return (
    <Modal name={texts?.heading} isVisible onClose={close} onBackButtonPress={null} style={styles.whole}>
      <NotificationBannerPopup aemNotificationMessage={texts} onPressClose={close} />
    </Modal>
  );
}

/** A French SIM has to be registered, or can't be used any more until it is. */
export function RegistrationPrompt() {
  const { t } = useTranslation();
  const { set, navigation } = useDashboardModel();
  const { texts, general, isSuspended, isBlocked, daysLeft } = useDashboard((view) => ({
    texts: view.blocks.simRegisterAlert,
    general: view.configJs.legalRegistration,
    isSuspended: view.legalRegSuspended,
    isBlocked: view.legalRegBlockedVariant,
    daysLeft: view.legalRegDaysLeft,
  }));
  const close = () => set({ legalRegPopupVisible: false, legalRegBlockedVariant: false });
  const register = () => {
    close();
    LogsManager.getInstance().logLegalRegistrationStart(true);
    moveTo(navigation, 'navigate', ScreenMap.legalRegistrationPersonalDetails);
  };
  const describe = () => {
    if (isSuspended) return texts?.suspendedWarningMessage || t('legalRegSuspendedWarningMessage');
    if (isBlocked) return removeHtmlTags(general?.legalRegistrationPopupDescription);
    const text = texts?.registerWarningMessage || t('legalRegRegisterWarningMessage');
    return getDynamicValues(text, [Math.max(0, daysLeft)]);
  };
  const title = isBlocked
    ? general?.legalRegistrationPopupHeading
    : texts?.overlayHeader || t('legalRegButtonHeader');
  return (
    <PlanPopup isVisible content name={title} onClose={close}>
      <SuccessCard
        title={title}
        description={describe()}
        hideIcon={!isBlocked}
        failureIcon={isBlocked}
        showNavigationButton={isUserLoggedIn()}
        navigationButtonTitle={texts?.overlaySuccessLabel || t('legalRegButtonTitle')}
        onPressNavigationButton={register}
        skipNowText={isBlocked || isSuspended ? undefined : texts?.overlaySkipLabel || t('legalRegSkipLabel')}
        onPressskipNowText={close}
        onPressClose={close}
      />
    </PlanPopup>
  );
}

const styles = StyleSheet.create({ whole: { margin: 0 } });
