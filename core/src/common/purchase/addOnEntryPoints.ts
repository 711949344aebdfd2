import { StartJourneyTouchPoint } from '@/common/enums/journeys';

/** Where a journey to an add-on can begin, and what analytics calls it there. */
const addOnEntryPoints: Partial<Record<string, string>> = {
  [StartJourneyTouchPoint.Dashboard]: 'dashboard_uk_addon_tile',
  [StartJourneyTouchPoint.ShopNow]: 'shopnow_uk_addon',
};

export const getStartJourneyAddonExcomValue = (touchpoint?: string | null): string =>
  addOnEntryPoints[touchpoint ?? ''] ?? '';

export const isAllowedTouchpointAnalytics = (touchpoint: unknown): boolean =>
  touchpoint === StartJourneyTouchPoint.Dashboard || touchpoint === StartJourneyTouchPoint.ShopNow;
