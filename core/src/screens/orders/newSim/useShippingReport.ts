import { useEffect } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { getState } from '@/common/store/stateAccess';

/** Tells the analytics, once, that the buyer has come as far as their address. */
export function useShippingReport(): void {
  useEffect(() => {
    void LogsManager.getInstance().log(getState().apiPurchase.cart.data.items, LogType.CHECKOUT_DETAILS, {});
  }, []);
}
