import { useEffect, useRef } from 'react';
import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import { logViewItemBundleFromAEMGeneric, logViewItemFromAEM } from '@/analytics/productLists';
import { FloatingMenuType } from '@/common/constants/markers';
import { StartJourneyTouchPoint } from '@/common/enums/journeys';
import { isAllowedTouchpointAnalytics } from '@/common/purchase/addOnEntryPoints';
import type { OfferDetail } from '@/content/offerDetails';
import type { DetailParams } from './detailParams';

const { MANAGE_CHANGE_PLAN, DASHBOARD_ADDSIM_BANNER, SHOPNOW_ADDSIM } = ExcommerceEntryPointsNames;
const reportedEntryPoints: unknown[] = [MANAGE_CHANGE_PLAN, DASHBOARD_ADDSIM_BANNER, SHOPNOW_ADDSIM];

/** Tells analytics that the chosen offer was seen, once; of a roaming bundle also each variant after it. */
export function useViewEvents(
  offer: OfferDetail | undefined,
  { isRoaming, simoPlanData = {} }: DetailParams,
) {
  const hasReported = useRef(false);
  useEffect(() => {
    const { selectedPlanId, floatingMenuType, startJourneyTouchPoint, firstEntryPoint, entryPoint } =
      simoPlanData;
    if (!offer?.planName) return;
    const isDue = hasReported.current ? isRoaming : offer.id === selectedPlanId;
    if (!isDue) return;
    hasReported.current = true;

    if (!isRoaming && floatingMenuType === FloatingMenuType.Shop) {
      const { planState = 1, selectedPlanIndexEntry = 1 } = simoPlanData;
      logViewItemFromAEM(floatingMenuType, planState, selectedPlanIndexEntry, [offer], offer.planName);
      return;
    }
    const isReported = isRoaming
      ? isAllowedTouchpointAnalytics(startJourneyTouchPoint)
      : startJourneyTouchPoint === StartJourneyTouchPoint.Dashboard ||
        reportedEntryPoints.includes(entryPoint);
    if (isReported) logViewItemBundleFromAEMGeneric([offer], offer.planName, firstEntryPoint, entryPoint);
  }, [offer?.id]);
}
