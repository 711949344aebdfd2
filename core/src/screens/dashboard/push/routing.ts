import { LogsManager } from '@/analytics/LogsManager';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { wait } from '@/common/device/retries';
import { getSupportedAppLanguage } from '@/common/locales/language';
import { NotificationRedirector } from '@/common/push/NotificationRedirector';
import { followLink } from '@/common/slots';
import { inKeyValueStore, storedJson } from '@/common/storage/stored';
import { getState } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { localNotifications } from '@/platform/localNotifications';
import { dunningGate } from '@/state/dunningGate';
import type { DashboardModel } from '../model/DashboardModel';

/** Messages that were opened from outside the inbox, for the inbox to note. */
const readMessages = storedJson<{ messageId: string }[]>(
  inKeyValueStore,
  STORAGE_KEYS.NOTIFICATION_READ_MESSAGE_IDS,
  [],
  Array.isArray,
);

/** Postpaid customers stay on the dashboard until it is known that they owe nothing. */
export const isDunningUser = () => dunningGate(getState()) !== 'free';

/** The dashboard settles before another page comes over it. */
const UNTIL_SETTLED = 1000;

/** Opens what a tapped message is about. A customer who owes a bill stays; the message waits. */
export async function moveToNextScreenWithNotification(model: DashboardModel) {
  const { latest, navigation } = model;
  if (isDunningUser()) return;
  await wait(UNTIL_SETTLED);
  const data = NotificationRedirector.notificationData;
  if (!NotificationRedirector.shouldNavigate || !data || !isUserLoggedIn()) return;
  NotificationRedirector.shouldNavigate = false;
  NotificationRedirector.notificationData = null;
  const language =
    (await inKeyValueStore.read(STORAGE_KEYS.LANGUAGE_CODE)) || (await getSupportedAppLanguage());
  const path = data.link ? `/${language}${data.link}` : '';
  const type = data.type ?? '';
  const isInboxMessage = Boolean(data.messageId && latest().configJs.enablePushNotificationForNonLoggedIn);
  if (isInboxMessage) {
    void readMessages.update((all) => [...all, { messageId: String(data.messageId) }]);
  }
  followLink(path, {
    appNavigationLink: type,
    navigation,
    isNotification: true,
    isInboxNotification: isInboxMessage,
    analyticsData: {},
  });
  if (type) LogsManager.getInstance().logPushNotification(type, path);
}

/** Follows messages that the app shows itself and the customer taps. */
export function registerRedirectionConfiguration(model: DashboardModel) {
  return localNotifications.onNotification(({ userInteraction }) => {
    if (userInteraction && isUserLoggedIn() && model.latest().appStateNow !== 'background') {
      NotificationRedirector.shouldNavigate = true;
    }
  });
}
