import type { RootState } from '@/common/store/stateAccess';

/**
 * How many messages are unread: as the last one that was read has left them, else as the dashboard's data count them.
 * The inbox is the account's, so those of any of its numbers will do.
 */
export const selectUnreadCount = ({ apiUser }: RootState): number | undefined =>
  apiUser.updateNotificationMessages.data.updateNotificationMessageReadStatus?.unreadNotifications ??
  apiUser.dashboard.data.getDashboardData?.unreadNotifications ??
  undefined;
