import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { DE, NL } from '@/common/constants/countries';
import { useFocusAfterPaint } from '@/common/hooks/useFocusAfterPaint';
import type { RootState } from '@/common/store/stateAccess';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { useDashboardModel } from '../model/DashboardModel';

/**
 * Takes the answers on whether a bill is overdue and may be paid in the app. An account with several contracts is told
 * by a banner, not by the pop-up.
 */
export function useOverdueBill() {
  const { latest, set } = useDashboardModel();
  const isFocused = useFocusAfterPaint();
  const { isPostpaidMultiMsisdnEnabled: hasSeveral } = usePostpaidMultiMsisdn();
  const dashboard = useSelector(({ apiUser }: RootState) => apiUser.dashboard.status);
  const status = useSelector(({ apiMinor }: RootState) => apiMinor.dunningState.status);
  const data = useSelector(({ apiMinor }: RootState) => apiMinor.dunningState.data);

  useEffect(() => {
    const { country, dashboardDunning } = latest();
    if (dashboard === 'failure') set({ dunningPopupVisible: false });
    // Under another page nothing may open. The return asks again.
    if (dashboard === 'success' && isFocused && country === DE)
      set({ dunningPopupVisible: dashboardDunning });
  }, [dashboard]);

  useEffect(() => {
    const view = latest();
    if (!isFocused || dashboard !== 'success' || status !== 'success' || !view.repaymentAnswered) return;
    const { isDunning, isRepayAllowed } = data.isUserInDunningState ?? {};
    if (isDunning && view.repaymentAsked) {
      set({ repayAllowed: isRepayAllowed, ...(hasSeveral ? {} : { dunningPopupVisible: true }) });
    } else if (view.country === NL) {
      set({ dunningPopupVisible: false });
    }
  }, [isFocused, dashboard, status]);
}
