import { useEffect } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { logViewItemListExpiredBundleFromAEM } from '@/analytics/productLists';
import { entryPointOf } from './bundles';
import type { ResultParams } from './resultParams';
import type { useDestination } from './useDestination';

/**
 * Tells analytics what the customer was offered for a country, once for each that they look at.
 *
 * @param title Of the page, once it shows: prices may be here before it.
 */
export function useResultEvents(
  { destination, offers, travelProducts }: ReturnType<typeof useDestination>,
  title: string | undefined,
  params: ResultParams,
) {
  const hasOffers = Boolean(title) && offers.length > 0;
  const hasTravelESims = travelProducts.length > 0;

  useEffect(() => {
    const entryPoint = entryPointOf(params);
    if (hasOffers) logViewItemListExpiredBundleFromAEM(offers, title, entryPoint, entryPoint);
  }, [destination.country, hasOffers]);

  useEffect(() => {
    if (hasTravelESims) void LogsManager.getInstance().logGeneral(LogType.TRAVEL_ESIM_BANNER_IMPRESSION);
  }, [destination.country, hasTravelESims]);
}
