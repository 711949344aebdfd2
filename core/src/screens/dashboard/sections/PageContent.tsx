import { lazy, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { DK, NL } from '@/common/constants/countries';
import { loadCode } from '@/common/device/loadCode';
import type { RootState } from '@/common/store/stateAccess';
import { Guard } from '@/components/layout/Guard';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** They bring parts of the whole shop along, so their code comes after the page's own. */
const Blocks = lazy(async () => {
  const { PageBlocks } = await loadCode(() => import('./PageBlocks'));
  return { default: PageBlocks };
});

/** What editors add to the dashboard. The Netherlands and Denmark show there what they show in an empty basket. */
export function PageContent() {
  const { navigation } = useDashboardModel();
  const isFromBasket = [NL, DK].includes(useDashboard(({ country }) => country));
  const page = useSelector(({ aemOffers, aemPurchase }: RootState) =>
    isFromBasket ? aemPurchase.cart : aemOffers.roVeririDashboard,
  );
  return (
    <Guard what="content block">
      <Suspense fallback={null}>
        <Blocks page={page} navigation={navigation} />
      </Suspense>
    </Guard>
  );
}
