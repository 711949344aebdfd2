import { StackActions } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { LogsManager } from '@/analytics/LogsManager';
import { mapAemCtaToBrfButton } from '@/common/content/ctas';
import { formatDateBill, getDateFormat } from '@/common/dates/formatDates';
import { ESIMessageCardType } from '@/common/enums/display';
import { openStorePage } from '@/common/remote/updatePrompt';
import { MessageCard } from '@/components/cards/MessageCard';
import { Alert } from '@/components/kit/Alert';
import { getDynamicValues } from '@/content/contentTexts';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { NotificationBanner } from '@/screens/support/inbox/NotificationBanner';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

const inset = { marginHorizontal: 20, marginTop: 16 };

/** They stay until the page takes them away. */
const lasting = {
  cardType: ESIMessageCardType.INFO,
  visibilityTime: 20_000,
  stickMessage: false,
  style: inset,
} as const;

/** The newest message of the inbox. */
export function InboxMessage() {
  const { set, navigation } = useDashboardModel();
  const message = useDashboard(({ notificationBannerContent }) => notificationBannerContent);
  if (!message) return null;
  return (
    <NotificationBanner
      notificationBannerData={message}
      navigation={navigation}
      handleNotificationBannerClosed={() =>
        set({ notificationBannerVisible: false, notificationBannerContent: undefined })
      }
    />
  );
}

/** The number will be given up soon, unless it is topped up. */
export function ExpiryAlert() {
  const { set, navigation } = useDashboardModel();
  const { alert, expiryDate } = useDashboard(({ blocks, activation }) => ({
    alert: blocks.simBlockExpiry?.alert,
    expiryDate: activation?.expiryDate,
  }));
  const topUp = () => {
    navigation.dispatch(StackActions.popToTop());
    moveTo(navigation, 'navigate', TabMapping.QuickToolScreen);
  };
  const main = alert?.ctas?.main;
  return (
    <Alert
      {...alert}
      description={getDynamicValues(alert?.description, [formatDateBill(expiryDate, getDateFormat())])}
      additionalStyle={inset}
      showClose
      onClose={() => set({ serviceExpiryAlertVisible: false })}
      ctas={main ? { main: mapAemCtaToBrfButton(main, { onPress: topUp }) } : undefined}
    />
  );
}

/** A newer version of the app is there. */
export function UpdateMessage() {
  const texts = useDashboard(({ configJs }) => configJs.softUpdate);
  return (
    <MessageCard
      {...lasting}
      softUpdate
      leftIcon={texts?.leftIcon}
      rightIcon={texts?.rightIcon}
      messageText={texts?.title || 'You can Update the app with a new version if you click here.'}
      onPress={openStorePage}
    />
  );
}

/** A French SIM still has to be registered. */
export function RegistrationMessage() {
  const { t } = useTranslation();
  const { navigation } = useDashboardModel();
  const { texts, isSuspended, daysLeft } = useDashboard((view) => ({
    texts: view.blocks.simRegisterAlert,
    isSuspended: view.legalRegSuspended,
    daysLeft: view.legalRegDaysLeft,
  }));
  const register = () => {
    moveTo(navigation, 'navigate', ScreenMap.legalRegistrationPersonalDetails);
    LogsManager.getInstance().logLegalRegistrationStart(true);
  };
  const message = isSuspended
    ? texts?.suspendedWarningMessage || t('legalRegSuspendedWarningMessage')
    : getDynamicValues(texts?.registerWarningMessage || t('legalRegRegisterWarningMessage'), [
        Math.max(0, daysLeft),
      ]);
  return <MessageCard {...lasting} messageText={message} onPress={register} />;
}
