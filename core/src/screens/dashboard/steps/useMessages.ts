import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import { NotificationRedirector } from '@/common/push/NotificationRedirector';
import { isDashboardLoaded } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { onAppStateChange } from '@/platform/device/appState';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import { moveToNextScreenWithNotification } from '../push/routing';

/** Follows messages that are tapped, or open by themselves. */
export function useMessages() {
  const model = useDashboardModel();
  const { latest, set } = model;
  const taps = useDashboard(({ tappedMessages }) => tappedMessages);
  const isFocused = useFocusAfterPaint();
  const appStateNow = useDashboard((view) => view.appStateNow);
  const isLoaded = useSelector(isDashboardLoaded);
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
    const { shouldNavigate, notificationData, opensByItself } = NotificationRedirector;
    const isDue = shouldNavigate && notificationData && (isFocused || !opensByItself);
    if (isDue && appStateNow === 'active' && isLoaded) {
      void moveToNextScreenWithNotification(model);
    }
  }, [taps, isFocused, appStateNow, isLoaded, dunning]);
}
