import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import { NotificationRedirector } from '@/common/push/NotificationRedirector';
import type { RootState } from '@/common/store/stateAccess';
import { onAppStateChange } from '@/platform/device/appState';
import { updateLocalWithReadStatusDB } from '@/screens/support/inbox/notificationInboxStore';
import { fetchInboxMessageNotificationsIdle, updateNotificationMessageStatusIdle } from '@/state/apiUser';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import { checkLastPushNotification, setNotificationBanner } from '../push/messageBanner';
import { moveToNextScreenWithNotification } from '../push/routing';
import { useOutcome } from './useOutcome';

/** Follows tapped messages, and shows the newest one of the inbox. */
export function useMessages() {
  const model = useDashboardModel();
  const { latest, set, dispatch } = model;
  const isFocused = useFocusAfterPaint();
  const hasBanner = useDashboard(({ blocks }) => Boolean(blocks.notificationMessage?.showNotificationBanner));
  const taps = useDashboard(({ tappedMessages }) => tappedMessages);
  const appStateNow = useDashboard((view) => view.appStateNow);
  const dashboard = useSelector(({ apiUser }: RootState) => apiUser.dashboard.status);
  const dunning = useSelector(({ apiMinor }: RootState) => apiMinor.dunningState.status);

  useEffect(() => {
    const stopStates = onAppStateChange((state) => set({ appStateNow: state }));
    const stopTaps = NotificationRedirector.onTapped(() =>
      set({ tappedMessages: latest().tappedMessages + 1 }),
    );
    return () => {
      stopStates();
      stopTaps();
    };
  }, []);

  useEffect(() => {
    const isTapped = NotificationRedirector.shouldNavigate && NotificationRedirector.notificationData;
    if (isTapped && appStateNow === 'active' && dashboard === 'success') {
      void moveToNextScreenWithNotification(model);
    }
  }, [taps, appStateNow, dashboard, dunning]);

  useEffect(() => {
    if (isFocused && hasBanner) void checkLastPushNotification(model);
  }, [isFocused, hasBanner]);

  useOutcome(({ apiUser }) => apiUser.updateNotificationMessages, {
    success: ({ data, payload }) => {
      const unreadCount = data.updateNotificationMessageReadStatus?.unreadNotifications;
      if (unreadCount !== undefined && unreadCount !== null) set({ unreadCount });
      if (payload.id) void updateLocalWithReadStatusDB(payload.id, latest().userDetails);
      dispatch(updateNotificationMessageStatusIdle());
    },
  });

  useOutcome(({ apiUser }) => apiUser.inboxMessageNotifications, {
    success: ({ data }) => {
      dispatch(fetchInboxMessageNotificationsIdle());
      const newest = data[0] ?? latest().storedMessages?.[0];
      if (newest) void setNotificationBanner(model, newest);
    },
    failure: () => dispatch(fetchInboxMessageNotificationsIdle()),
  });
}
