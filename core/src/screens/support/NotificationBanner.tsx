import type { Dynamic } from '@/common/types/dynamic';

/** What the dashboard shows of an inbox message. */
export interface NotificationBannerData {
  title?: string;
  message?: string;
  action?: { link?: string; type?: string; messageId?: string } | null;
  /** The id that a push message names. */
  messageId?: string | number;
  /** The back end's key. */
  id?: number;
  isClicked?: boolean;
}

export interface NotificationBannerProps {
  notificationBannerData: NotificationBannerData;
  navigation?: Dynamic;
  handleNotificationBannerClosed(): void;
}

export function NotificationBanner(_props: NotificationBannerProps) {
  return null;
}
