import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { inKeyValueStore, isRecord, storedJson } from '@/common/storage/stored';
import type { NotificationMessage } from './notificationInboxStore';

/** What the dashboard shows of an inbox message. */
export interface NotificationBannerData
  extends Partial<Pick<NotificationMessage, 'id' | 'messageId' | 'title' | 'message' | 'action'>> {
  isClicked?: boolean;
}

/** The message that the dashboard showed last. Once it was clicked, it doesn't show again. */
export const lastBanner = storedJson<NotificationBannerData | null>(
  inKeyValueStore,
  STORAGE_KEYS.DASHBOARD_LATEST_NOTIFICATION_BANNER,
  null,
  isRecord,
);
