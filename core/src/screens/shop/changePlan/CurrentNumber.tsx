import { useSelector } from 'react-redux';
import { activationSnapshot, dashboardSnapshot } from '@/common/store/dashboard';
import { ExpandableSim } from '@/components/sims/ExpandableSim';
import { useCustomer } from '@/state/user/useCustomer';

/** The number whose plan is changed. No other can be picked here. */
export function CurrentNumber() {
  const phone = useCustomer(({ number }) => number);
  const dashboard = useSelector(dashboardSnapshot);
  const isActive = useSelector(activationSnapshot)?.isActive;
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
