import { pickToday } from '@test/calendar';
import { findScreen, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { GET_USAGE_HISTORY, type UsageEntry } from '@/gateway/graphql/documents/engagement';
import { ScreenMap } from '@/navigation/routes';
import { apiUserActions } from '@/state/apiUser';
import { tileOfEntry } from '../details/usageRows';

const PAGED = ScreenMap.UsageDetailsWithFilterScreen;
const failure = { match: 'getActivityHistory', kind: 'error', times: 1 } as const;

const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));
const pressId = async (id: string) => fireEvent.press(await screen.findByTestId(id));
const rows = () => screen.queryAllByTestId(TEST_IDS.USAGEDETAILTAB_LABEL_MOBILENUMBERITEM).length;

async function answered(step: Promise<unknown>) {
  await step;
  await untilAnswered();
}

afterEach(() => jest.restoreAllMocks());

describe('the paged list', () => {
  const confirm = () => answered(pressId(TEST_IDS.DASHBOARD_USAGEDETAIL_FILTERANDSORT_FILTER_BUTTON));
  const loadMore = () => answered(press('Load more'));

  /** Answers a function that tells what the list asked for last. */
  async function open(customer: string) {
    const get = jest.spyOn(API, 'get');
    await answered(openScreen(customer, PAGED));
    return () => get.mock.calls.findLast(([document]) => document === GET_USAGE_HISTORY)?.[1];
  }

  async function choose(field: RegExp, option: string) {
    await press('Filter');
    await press(field);
    await fireEvent.press(await screen.findByText(option));
  }

  test('a filter that was never confirmed, or has failed, changes neither the list nor its next page', async () => {
    const asked = await open('jonas');
    await choose(/015510010001/, '015510010002');
    await giveFault(failure);
    await confirm();
    await screen.findByText('Something went wrong!');

    expect(rows()).toBe(10);
    screen.getByRole('heading', { name: '015510010001' });
    screen.getByRole('button', { name: 'Download' });
    await loadMore();
    expect(asked()).toEqual({ msisdn: '4915510010001', page: 2, recordsPerPage: 10 });

    await press('Filter');
    await confirm();
    screen.getByRole('heading', { name: '015510010002' });
    screen.getByRole('button', { name: 'Download these' });
    await loadMore();
    expect(asked()).toMatchObject({ msisdn: '4915510010002', page: 2, startDate: expect.any(String) });
  });

  test('another number alone changes the list, and not what is downloaded', async () => {
    await open('jonas');
    await press('Filter');
    await press('Clear');
    await press(/015510010001/);
    await fireEvent.press(await screen.findByText('015510010002'));
    await confirm();
    screen.getByRole('heading', { name: '015510010002' });
    const fetched = jest.spyOn(globalThis, 'fetch');
    await press('Download');
    await press('PDF');
    expect(fetched.mock.calls.map(([address]) => String(address))).toContainEqual(
      expect.stringMatching(/usageHistory\?msisdn=4915510010001&format=PDF$/),
    );
  });

  test.each(['error', 'null'] as const)('a page that failed (%s) is asked for again', async (kind) => {
    const asked = await open('mia');
    await giveFault({ ...failure, kind });
    await loadMore();
    expect(rows()).toBe(10);
    await loadMore();
    expect(asked()).toMatchObject({ page: 2 });
  });

  test('a first page that failed is no empty list', async () => {
    await answered(openScreen('mia', PAGED, undefined, { before: () => giveFault(failure) }));
    expect(screen.queryByText(/^Nothing here/)).toBeNull();
    await answered(press('Try again'));
    expect(rows()).toBe(10);
  });

  test('no usage says so, and offers neither more nor a download', async () => {
    await open('grace');
    screen.getByText('Nothing here');
    expect(screen.queryByRole('button', { name: /Load more|Download/ })).toBeNull();
  });

  test('a history that is off says so, and its settings open only after a code', async () => {
    const store = await openScreen('mia', PAGED);
    await untilAnswered();
    await act(async () =>
      store.dispatch(apiUserActions.getUsageHistorySettingsSuccess({ data: { setting: 'OFF' } })),
    );
    screen.getByText('Your usage history is off.');
    expect(rows()).toBe(10);
    await press(/, Off$/);
    expect(await findScreen(ScreenMap.AddressVerificationScreen)).toMatchObject({
      flowType: 'usage_history_settings',
    });
  });
});

test.each<[string, Partial<UsageEntry>, object]>([
  [
    'DE',
    { type: 'VOICE', flow: 'IN', target: '491', seconds: 61 },
    { image: 'https://a.example/in', duration: 'For 00:01:01', type: 'VOICE' },
  ],
  [
    'DE',
    { type: 'VOICE', flow: 'OUT', target: '491', seconds: 0 },
    { image: 'https://a.example/out', duration: undefined },
  ],
  ['DE', { type: 'VOICE', target: '491' }, { image: undefined, mobileNumber: '491' }],
  ['DE', { type: 'DATA', usedData: '1.5 GB' }, { mobileNumber: '1.5 GB', type: undefined }],
  ['DK', { type: 'DATA', usedData: '1.500.5 MB' }, { mobileNumber: '1,500.5 MB' }],
])('in %s the tile of %j has %j', (country, entry, tile) => {
  Config.countryCode = country;
  const activityIcons = { callIn: 'https://a.example/in', callOut: 'https://a.example/out' };
  expect(
    tileOfEntry({ cost: 0, ...entry } as UsageEntry, { activityIcons, durationLabel: 'For' }),
  ).toMatchObject(tile);
});

describe('the tabs', () => {
  const TABS = ScreenMap.UsageDetailsScreen;

  test.each(['emma', 'sanne', 'louis', 'freja'])(
    'of %s open where the dashboard was, and add five rows',
    async (customer) => {
      await answered(openScreen(customer, TABS, { data: 2 }));
      screen.getByRole('tab', { name: 'Data', selected: true });
      expect(rows()).toBe(5);
      await press('Load more');
      expect(rows()).toBe(10);
    },
  );

  test('offer an account without a number no download', async () => {
    await answered(openScreen('noah', TABS));
    screen.getByRole('tab', { name: 'Data' });
    expect(screen.queryByText('Download')).toBeNull();
  });

  test('fetch the usage of a number that was chosen elsewhere, and take no failure for none', async () => {
    await answered(openScreen('emma', ScreenMap.OrderHistoryScreen));
    await press('Number: All numbers');
    await giveFault({ match: 'getDashboardData', kind: 'error', times: 1 });
    await answered(press(/Tablet/, 'radio'));
    await answered(goTo(TABS, { data: 2 }));
    expect(screen.queryByText(/^Nothing here/)).toBeNull();
    await answered(press(/try again/i));
    expect(rows()).toBe(5);
  });

  test('show Dutch usage when their page fails', async () => {
    await giveFault({ match: 'roveriri/usage', kind: 'error', status: 500 });
    await answered(openScreen('sanne', TABS));
    expect(rows()).toBe(5);
    screen.getByRole('button', { name: 'LOAD MORE' });
  });
});

test('the statements form keeps its dates while they are hidden', async () => {
  await openScreen('emma', ScreenMap.StatementsScreen);
  const choosePeriod = async (period: string) => {
    await press(/^For which period/);
    await press(period, 'radio');
  };
  await choosePeriod('Custom Date');
  await press(/^End Date/);
  const lastDay = await pickToday();
  await choosePeriod('Last Month');
  expect(screen.queryByText('Start Date')).toBeNull();
  await choosePeriod('Custom Date');
  screen.getByRole('button', { name: `End Date, ${lastDay.format('D MMM YYYY')}` });

  await press('View Statement', 'radio');
  expect(screen.getByRole('radio', { name: /Statement$/, checked: true })).toHaveAccessibleName(
    'View Statement',
  );
});
