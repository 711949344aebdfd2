import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import type { RootState } from '@/common/store/stateAccess';

/** The unread messages: as the dashboard counted them, and as the inbox has since. */
export function useUnreadCount(): number | undefined {
  const counted = useSelector(
    ({ apiUser }: RootState) => apiUser.dashboard.data?.getDashboardData?.unreadNotifications,
  );
  const [count, setCount] = useFollowedState(counted, { ignoresAbsent: true });
  const { status, data } = useSelector(({ apiUser }: RootState) => apiUser.updateNotificationMessages);
  useEffect(() => {
    if (status === 'success') setCount(data.updateNotificationMessageReadStatus?.unreadNotifications);
  }, [status, data]);
  return count ?? undefined;
}
