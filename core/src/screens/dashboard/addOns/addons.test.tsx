import { giveFault } from '@test/phone';
import { showFor } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { GET_ADDONS_BRF } from '@/common/constants/contentTypes';
import { dayjs } from '@/common/dates/dayjs';
import { API } from '@/gateway/graphql/API';
import { GET_DASHBOARD_POSTPAID_BY_MSISDN } from '@/gateway/graphql/documents/dashboard';
import { AddonsCard, type AddonsCardProps } from './AddonsCard';
import { processAddonItems } from './processAddonItems';

const extrasOf = async (msisdn: string) =>
  (await API.get(GET_DASHBOARD_POSTPAID_BY_MSISDN, { msisdn, forceRefresh: false })).getDashboardData
    ?.extraBoltons;

/** The extras of a Dutch contract. */
async function showExtras(locks: Partial<AddonsCardProps> = {}) {
  const changed = jest.fn();
  const shown = await showFor('sanne', (page, data) => (
    <AddonsCard
      aemData={page[GET_ADDONS_BRF]}
      dashboardAll={data}
      onChangeSwitch={changed}
      onInfoIconPressed={() => {}}
      {...locks}
    />
  ));
  return { ...shown, changed };
}

const speed = () => screen.getByRole('switch', { name: 'Double speed' });

test('an extra is switched on once the customer agrees', async () => {
  const { changed, msisdn } = await showExtras();
  await fireEvent.press(speed());
  await fireEvent.press(await screen.findByText('No'));
  await fireEvent.press(speed());
  await fireEvent.press(await screen.findByText('Yes'));

  await screen.findByText(/^It’s on/, {}, { timeout: 5000 });
  expect(await extrasOf(msisdn)).toContainEqual(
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
  const requests = () => store.getState().apiUser.changeExtraBoltonsStatus;
  const seen = new Set<string>();
  store.subscribe(() => seen.add(requests().status));
  await fireEvent.press(speed());
  await fireEvent.press(await screen.findByText('Yes'));
  await waitFor(() => expect([...seen]).toEqual(['loading', 'failure', 'idle']));
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(speed()).not.toBeChecked();

  await fireEvent.press(speed());
  await fireEvent.press(await screen.findByText('Yes'));
  await screen.findByText(/^It’s on/, {}, { timeout: 5000 });
  expect(changed).not.toHaveBeenCalled();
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
    cost: 555,
    statusId: 1,
    endDate: null,
    addonType,
    ...fields,
  });
  const ending = { statusId: 2, endDate: dayjs().add(3, 'day').add(1, 'hour').toISOString() };
  const rows = processAddonItems([extra('C', ending), extra('A', { cost: '500' }), extra('A'), extra('D')], {
    items: [{ type: 'A', name: 'Calls' }, { type: 'B' }, { type: 'C' }],
    labels: { deactivationPeriod: 'Ends in {0} days' },
  });
  expect(rows).toMatchObject([
    { name: 'Calls', formattedPrice: '£5', deactivationLabel: '', testId: 'plantExtras_extra-a of mine' },
    { name: 'Extra C of mine', formattedPrice: '£5.55', deactivationLabel: 'Ends in 3 days' },
  ]);
});
