import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { inKeyValueStore, isRecord, storedJson } from '@/common/storage/stored';
import type { Dynamic } from '@/common/types/dynamic';
import {
  getLatestTimeStamp,
  loadMessagefromStorage,
  type NotificationMessage,
} from '@/screens/support/inbox/notificationInboxStore';
import { fetchInboxMessageNotificationsRequest } from '@/state/apiUser';
import type { DashboardModel } from '../model/DashboardModel';

/** The message that the banner showed last; the banner notes there that it was pressed. */
const lastShown = storedJson<Dynamic>(
  inKeyValueStore,
  STORAGE_KEYS.DASHBOARD_LATEST_NOTIFICATION_BANNER,
  {},
  isRecord,
);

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
  const { messageId, isClicked } = await lastShown.read();
  if (isClicked && messageId === message.messageId) return;
  const { title, message: text, action, id } = message;
  const content = { title, message: text, action, isClicked: false, messageId: message.messageId, id };
  set({ notificationBannerContent: content, notificationBannerVisible: true });
  void lastShown.write(content);
}
