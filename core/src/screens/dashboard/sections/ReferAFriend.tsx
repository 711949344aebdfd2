import { ReferAndEarnCard } from '@/screens/support/referral/ReferAndEarnCard';
import { useOwnReferral } from '@/screens/support/referral/useRafData';
import { updateCustomerRAF } from '../actions/account';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

export function ReferAFriend() {
  const model = useDashboardModel();
  const texts = useDashboard(({ blocks }) => blocks.referAndEarn);
  return (
    <ReferAndEarnCard {...useOwnReferral()} aemData={texts} earnNowCTA={() => updateCustomerRAF(model)} />
  );
}
