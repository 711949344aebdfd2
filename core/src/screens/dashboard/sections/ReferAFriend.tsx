import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { ReferAndEarnCard } from '@/screens/support/ReferAndEarnCard';
import { updateCustomerRAF } from '../actions/account';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

export function ReferAFriend() {
  const model = useDashboardModel();
  const texts = useDashboard(({ blocks }) => blocks.referAndEarn);
  const { getCustomerRaf, getCustomerRafDetails } = useSelector(({ apiMinor }: RootState) => apiMinor);
  return (
    <ReferAndEarnCard
      aemData={texts}
      getCustomerRaf={getCustomerRaf}
      getCustomerRafDetails={getCustomerRafDetails}
      earnNowCTA={() => updateCustomerRAF(model)}
    />
  );
}
