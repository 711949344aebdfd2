import { LogsManager } from '@/analytics/LogsManager';
import { wait } from '@/common/device/retries';
import { followMessage, storeNotificationMessageIds } from '@/common/push/messageLinks';
import { NotificationRedirector } from '@/common/push/NotificationRedirector';
import { getState } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { dunningGate } from '@/state/purchase/dunningGate';
import { isDashboardOpen } from '../actions/isDashboardOpen';
import type { DashboardModel } from '../model/DashboardModel';

/** Postpaid customers stay on the dashboard until it is known that they owe nothing. */
const isDunningUser = () => dunningGate(getState()) !== 'free';

/** The dashboard settles before another page comes over it. */
const UNTIL_SETTLED = 1000;

/**
 * Opens what a message is about. It waits while the customer owes a bill; one that nobody has tapped also while they
 * are at another page.
 */
export async function moveToNextScreenWithNotification(model: DashboardModel) {
  const { latest, navigation } = model;
  if (isDunningUser()) return;
  await wait(UNTIL_SETTLED);
  const data = NotificationRedirector.notificationData;
  if (!NotificationRedirector.shouldNavigate || !data || !isUserLoggedIn()) return;
  if (NotificationRedirector.opensByItself && !isDashboardOpen()) return;
  NotificationRedirector.shouldNavigate = false;
  NotificationRedirector.notificationData = null;
  const isInboxMessage = Boolean(data.messageId && latest().configJs.enablePushNotificationForNonLoggedIn);
  void storeNotificationMessageIds(data.messageId);
  const path = await followMessage(data, {
    navigation,
    isInboxNotification: isInboxMessage,
    analyticsData: {},
  });
  if (data.type) LogsManager.getInstance().logPushNotification(data.type, path);
}
