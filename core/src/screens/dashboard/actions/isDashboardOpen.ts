import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';

/** Whether the customer looks at the dashboard, not at a page above it or in another tab. */
export const isDashboardOpen = () =>
  navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === ScreenMap.DashboardScreen;
