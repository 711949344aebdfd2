import { navigation, opened, showFor } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { ADDONS, GET_DASHBOARD_PLANS } from '@/common/constants/contentTypes';
import { followLink } from '@/common/slots';
import { fetchAllOfferDetails, type OfferDetail } from '@/content/offerDetails';
import { getDashboardDataRequest } from '@/state/apiUser';
import { customer } from '@/state/user/customer';
import { DashboardAddOnsComp } from '../addOns/DashboardAddOnsComp';
import { FreeAddOns } from '../addOns/FreeAddOns';
import type { FreeAddonDetail } from '../addOns/FreeAddonCard';
import { RoamingAddOnsDashboardComp } from '../addOns/RoamingAddOnsDashboardComp';
import { ExpiredBundles } from './ExpiredBundles';
import { PromotionalBalance } from './PromotionalBalance';
import { UpdatePaymentDisclaimer } from './UpdatePaymentDisclaimer';

const dimension = { width: 390 };

test('a plan that ran out goes straight to the cart of its number', async () => {
  inCountry('GB');
  const phone = '447700900102';
  const offers = (await fetchAllOfferDetails('110030')) as OfferDetail[];
  const shown: unknown[] = [];
  const { store } = await showFor('emma', (page) => (
    <ExpiredBundles
      aemDashboardPlans={page[GET_DASHBOARD_PLANS]}
      purchasedHistoryOffers={offers}
      dimension={dimension}
      userDetails={{ phone }}
      onShowDetailsPress={(plan) => shown.push(plan)}
    />
  ));
  await act(async () => customer.numberSelected(phone));
  store.dispatch(
    getDashboardDataRequest({ isPrepaid: true, variables: { msisdn: phone, forceRefresh: false } }),
  );
  await waitFor(() =>
    expect(store.getState().apiUser.dashboard.data.getDashboardData?.purchaseHistory?.bundles).toHaveLength(
      1,
    ),
  );

  await fireEvent.press(screen.getByText('Details'));
  expect(shown).toEqual([
    expect.objectContaining({ id: '110030', phone, screenIdentifier: 'DASHBOARDSCREEN' }),
  ]);
  await fireEvent.press(screen.getByText('Buy again'));
  await waitFor(() =>
    expect(store.getState().apiPurchase.cart.data).toMatchObject({ items: [{ product: { sku: '110030' } }] }),
  );
});

test('free add-ons say what is left, and why they are there', async () => {
  const addon = (fields: object) =>
    ({ accountId: '1', name: 'Gift', expirationDate: '2026-03-05T12:00:00', ...fields }) as FreeAddonDetail;
  await showFor('lotte', (page) => (
    <FreeAddOns
      aemDashboardPlans={{ ...page[ADDONS], addonsToHideExpiryDate: ['2'] }}
      freeAddonOffers={[
        addon({
          unitType: 'MB',
          allowanceValue: 2048,
          currentAmount: 512,
          planInfo: { benefits: 'Thank you.' },
        }),
        addon({ accountId: '2', unitType: 'Minutes', allowanceValue: 100, currentAmount: null }),
        addon({ accountId: '3', unitType: 'Money', allowanceValue: 10, currentAmount: 7.25 }),
      ]}
      dimension={dimension}
    />
  ));
  screen.getByText('512MB of 2GB left');
  screen.getByText('0Minutes of 100Minutes left');
  screen.getByText('€7,25');
  expect(screen.getAllByText('Until 05, Mar 2026')).toHaveLength(2);

  await fireEvent.press(screen.getByRole('button', { name: 'More information: Gift' }));
  await screen.findByText('Thank you.');
});

test('more than three gifts of credit wait behind a press', async () => {
  const gift = { currentAmount: 2.5, description: null, expirationDate: '2026-03-05T12:00:00' };
  await showFor('lotte', () => (
    <PromotionalBalance getDashboardData={{ promotionalBalance: Array(5).fill(gift) }} />
  ));
  expect(screen.getAllByText('Expires on 05 Mar 2026')).toHaveLength(3);
  await fireEvent.press(screen.getByText('More'));
  screen.getByText('Reward 5');
  expect(screen.queryByText('More')).toBeNull();
});

test('add-ons follow their links; without one, roaming opens its rates', async () => {
  const followed = jest.fn();
  followLink.fill(followed);
  await showFor('emma', () => (
    <>
      <DashboardAddOnsComp
        aemContent={{
          allowances: [{ text: 'Data', redirectionURL: '/en/data', appNavigationLink: 'addons' }],
        }}
      />
      <RoamingAddOnsDashboardComp
        aemContent={{ ctaLabel: 'Rates', ctaLink: '/en/rates' }}
        navigation={navigation}
      />
    </>
  ));
  await fireEvent.press(screen.getByRole('link', { name: 'Data' }));
  expect(followed).toHaveBeenCalledWith(
    '/en/data',
    expect.objectContaining({ appNavigationLink: 'addons', startJourneyTouchPoint: 'dashboard' }),
  );
  await fireEvent.press(screen.getByText('Rates'));
  expect(opened).toEqual([
    expect.objectContaining({ name: 'RoamingRateFinderScreen', params: { offerUrl: '/en/rates' } }),
  ]);
});

test('asks for a payment method, or which one is the usual one', async () => {
  const overlay = (text: string) => ({ title: { text }, subTitle: { text: 'Why' } });
  const content = {
    variant: 'secondary',
    addPaymentMethodOverlay: overlay('Add one'),
    setDefaultPaymentOverlay: overlay('Choose one'),
  };
  const pressed = jest.fn();
  await showFor('ella', () => (
    <>
      <UpdatePaymentDisclaimer aemContent={content} onPressKnowMore={pressed} />
      <UpdatePaymentDisclaimer
        aemContent={content}
        onPressKnowMore={pressed}
        isDefaultPaymentMethodsNotAvailable
      />
    </>
  ));
  await fireEvent.press(screen.getByText('Add one'));
  await fireEvent.press(screen.getByText('Choose one'));
  expect(pressed).toHaveBeenCalledTimes(2);
});
