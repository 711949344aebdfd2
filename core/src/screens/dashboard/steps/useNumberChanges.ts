import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import type { RootState } from '@/common/store/stateAccess';
import { getCustomerRafCalls, getSimLatestData, navigateVerifyScreen } from '../actions/account';
import { refreshDashboard } from '../actions/requests';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';
import { useOutcome } from './useOutcome';

/** Follows the customer to another number, a new nickname, or the numbers that are left. */
export function useNumberChanges() {
  const model = useDashboardModel();
  const { latest, set } = model;
  const isFocused = useFocusAfterPaint();
  const user = useDashboard(({ userDetails }) => userDetails);
  const numbers = useSelector(
    ({ apiUser }: RootState) => apiUser.multiMsisdnDetails.data?.getMultiMsisdnDetails?.msisdnDetails,
  );
  const count = useRef(numbers?.length);

  useEffect(() => {
    if (isFocused && latest().numberChangePending) {
      set({ numberChangePending: false });
      refreshDashboard(model);
    }
    if (latest().rafCountry) getCustomerRafCalls(model);
  }, [user]);

  // Not at every change of the record: the order of a first SIM writes the buyer's name into it.
  useEffect(() => navigateVerifyScreen(model), [user?.phone, user?.crmId]);

  useOutcome(({ apiUser }) => apiUser.delinkMSISDN, { success: () => set({ numberDelinked: true }) });

  useEffect(() => {
    const hasChanged = numbers?.length !== count.current;
    count.current = numbers?.length;
    if (!numbers || !hasChanged || !isFocused || !latest().numberDelinked) return;
    set({ numberChangePending: true, numberDelinked: false });
    getSimLatestData(model, numbers);
  }, [numbers]);
}
