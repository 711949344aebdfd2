import { lastBanner } from '@/screens/support/inbox/lastBanner';
import {
  getLatestTimeStamp,
  loadMessagefromStorage,
  type NotificationMessage,
} from '@/screens/support/inbox/notificationInboxStore';
import { fetchInboxMessageNotificationsRequest } from '@/state/apiUser';
import type { DashboardModel } from '../model/DashboardModel';

/** Fetches what is new in the inbox, whose newest message shows as a banner. */
export async function checkLastPushNotification({ latest, set, dispatch }: DashboardModel) {
  await loadMessagefromStorage(latest().userDetails?.msisdns, async (storedMessages) => {
    if (!storedMessages.length) {
      dispatch(fetchInboxMessageNotificationsRequest(''));
      return;
    }
    set({ storedMessages });
    await getLatestTimeStamp(storedMessages, (newest) =>
      dispatch(fetchInboxMessageNotificationsRequest(newest ?? '')),
    );
  });
}

/** Shows a message, unless it was read or opened from here before. */
export async function setNotificationBanner({ set }: DashboardModel, message: NotificationMessage) {
  if (message.isRead) {
    set({ notificationBannerVisible: false });
    return;
  }
  const last = await lastBanner.read();
  if (last?.isClicked && last.messageId === message.messageId) return;
  const { title, message: text, action, id } = message;
  const content = { title, message: text, action, isClicked: false, messageId: message.messageId, id };
  set({ notificationBannerContent: content, notificationBannerVisible: true });
  void lastBanner.write(content);
}
