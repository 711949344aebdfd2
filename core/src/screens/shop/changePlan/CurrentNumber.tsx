import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { ExpandableSim } from '@/components/sims/ExpandableSim';

/** The number whose plan is changed. No other can be picked here. */
export function CurrentNumber() {
  const phone = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const dashboard = useSelector(({ apiUser }: RootState) => apiUser.dashboard.data?.getDashboardData);
  const isActive = useSelector(
    ({ apiUser }: RootState) => apiUser.activationStatus.data?.getMsisdnActivationDate?.isActive,
  );
  if (!phone || !dashboard) return null;
  const balance = dashboard.mainBalance?.[0]?.currentAmount ?? 0;
  return (
    <ExpandableSim
      noActive
      hideExpandList
      fromDashboard={false}
      dashboardAll={dashboard}
      data={[{ id: 1, simStatus: isActive, balance, mobileNumber: phone, selected: true }]}
    />
  );
}
