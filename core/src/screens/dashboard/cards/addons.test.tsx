import { giveFault, signInAs } from '@test/phone';
import { createAppStore } from '@test/store';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { inCountry } from '@/common/config/fixtures';
import { GET_ADDONS_BRF } from '@/common/constants/contentTypes';
import { dayjs } from '@/common/dates/dayjs';
import type { Dynamic } from '@/common/types/dynamic';
import { fetchRoVeririDashboardContentRequest } from '@/content/aemOffers';
import { API } from '@/gateway/graphql/API';
import { GET_DASHBOARD_POSTPAID_BY_MSISDN } from '@/gateway/graphql/documents/dashboard';
import { updateUser } from '@/gateway/store/oldActions';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { AddonsCard, type AddonsCardProps } from './AddonsCard';
import { processAddonItems } from './processAddonItems';

const msisdn = '31612345001';
const extrasOf = async () =>
  (await API.get(GET_DASHBOARD_POSTPAID_BY_MSISDN, { msisdn, forceRefresh: false } as Dynamic))
    .getDashboardData;

/** The extras of a Dutch contract, as the sandbox has them. */
async function showExtras(locks: Partial<AddonsCardProps> = {}) {
  inCountry('NL');
  await signInAs('sanne');
  const store = createAppStore();
  store.dispatch(updateUser({ type: 'registeredUser', phone: msisdn }));
  store.dispatch(fetchRoVeririDashboardContentRequest());
  const page = () => store.getState().aemOffers.roVeririDashboard;
  await waitFor(() => expect(page().status).toBe('success'));
  const changed = jest.fn();
  await render(
    <Provider store={store}>
      <ThemeProvider>
        <AddonsCard
          aemData={(page().data as Dynamic)[GET_ADDONS_BRF]}
          dashboardAll={await extrasOf()}
          onChangeSwitch={changed}
          onInfoIconPressed={() => {}}
          {...locks}
        />
      </ThemeProvider>
    </Provider>,
  );
  return { store, changed };
}

const speed = () => screen.getByRole('switch', { name: 'Double speed' });

test('an extra is switched on once the customer agrees', async () => {
  const { changed } = await showExtras();
  await fireEvent.press(speed());
  await fireEvent.press(await screen.findByText('No'));
  await fireEvent.press(speed());
  await fireEvent.press(await screen.findByText('Yes'));

  await screen.findByText('It’s on', {}, { timeout: 5000 });
  expect((await extrasOf()).extraBoltons).toContainEqual(
    expect.objectContaining({ addonType: 'INTERNET_SPEED150_MBPS', statusId: 1 }),
  );
  // The switch follows the data, which the page asks for when the news is read.
  expect(speed()).not.toBeChecked();
  expect(changed).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('modalBackdrop'));
  expect(changed).toHaveBeenCalledTimes(1);
});

test('a change that fails leaves the extra as it was, to be tried again', async () => {
  const { store, changed } = await showExtras();
  await giveFault({ match: 'changeExtraBoltonsStatus', kind: 'error', status: 500, times: 1 });
  await fireEvent.press(speed());
  await fireEvent.press(await screen.findByText('Yes'));
  await waitFor(() => expect(screen.getByRole('progressbar')).toBeOnTheScreen());
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(store.getState().apiUser.changeExtraBoltonsStatus.status).toBe('idle');
  expect([speed().props['aria-checked'], changed.mock.calls]).toEqual([false, []]);
});

test('while a discount runs, extras stay on and can’t be changed', async () => {
  await showExtras({ cantChangePlanActivePromo: true });
  screen.getByText('While your discount runs, extras stay as they are.');
  for (const extra of screen.getAllByRole('switch')) {
    expect(extra).toBeChecked();
    expect(extra).toBeDisabled();
  }
});

test('rows follow the content, whose words win', () => {
  inCountry('GB');
  const extra = (addonType: string, fields = {}) => ({
    offerId: addonType,
    name: `Extra ${addonType} of mine`,
    cost: 550,
    statusId: 1,
    endDate: null,
    addonType,
    ...fields,
  });
  const ending = { statusId: 2, endDate: dayjs().add(3.6, 'day').toISOString() };
  const rows = processAddonItems([extra('C', ending), extra('A', { cost: '500' }), extra('A'), extra('D')], {
    items: [{ type: 'A', name: 'Calls' }, { type: 'B' }, { type: 'C' }],
    labels: { deactivationPeriod: 'Ends in {0} days' },
  });
  expect(rows).toMatchObject([
    { name: 'Calls', formattedPrice: '£5', deactivationLabel: '', testId: 'plantExtras_extra-a of mine' },
    { name: 'Extra C of mine', formattedPrice: '£5.5', deactivationLabel: 'Ends in 3 days' },
  ]);
});
