import { lazy, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { DK, NL } from '@/common/constants/countries';
import { loadCode } from '@/common/device/loadCode';
import type { RootState } from '@/common/store/stateAccess';
import { BlockGuard } from '@/content/blocks/BlockGuard';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** They bring parts of the whole shop along, so their code comes after the page's own. */
const Blocks = lazy(async () => {
  const { PageBlocks } = await loadCode(() => import('./PageBlocks'));
  return { default: PageBlocks };
});

const isLoading = ({ apiUser, aemOffers, aemPurchase }: RootState) =>
  [apiUser.dashboard, aemOffers.roVeririDashboard, aemPurchase.cart].some(
    ({ status }) => status === 'loading',
  );

/** What editors add to the dashboard. The Netherlands and Denmark show there what they show in an empty basket. */
export function PageContent() {
  const { navigation } = useDashboardModel();
  const isFromBasket = [NL, DK].includes(useDashboard(({ country }) => country));
  const page = useSelector(({ aemOffers, aemPurchase }: RootState) =>
    isFromBasket ? aemPurchase.cart : aemOffers.roVeririDashboard,
  );
  if (useSelector(isLoading)) return null;
  return (
    <BlockGuard>
      <Suspense fallback={null}>
        <Blocks page={page} navigation={navigation} />
      </Suspense>
    </BlockGuard>
  );
}
