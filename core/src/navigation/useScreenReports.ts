import { useRef } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { monitoring } from '@/platform/vendors/monitoring';
import { navigationRef } from './navigationRef';

/** Tells analytics of every screen that the customer comes to. Hand both to the navigation container. */
export function useScreenReports() {
  const last = useRef<string | undefined>(undefined);
  const current = () => navigationRef.getCurrentRoute()?.name;
  return {
    onReady() {
      last.current = current();
    },
    onStateChange() {
      const route = current();
      if (route !== last.current) {
        const screenName = route?.toUpperCase() ?? '';
        LogsManager.getInstance().logScreen(screenName);
        monitoring.breadcrumb('navigation', { screenName });
      }
      last.current = route;
    },
  };
}
