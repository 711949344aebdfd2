import type { Fault } from '@sandbox/core/faults';
import { goTo, openScreen, startApp, untilAnswered } from '@test/openScreen';
import { giveFault, signInAs } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { QUICK_ACTION_MENU } from '@/common/constants/contentTypes';
import { TEST_IDS } from '@/components/testIds';
import { aemOffersActions } from '@/content/aemOffers';
import { ScreenMap } from '@/navigation/routes';
import { consentManager } from '@/platform/vendors/consentManager';
import { crashReports } from '@/platform/vendors/crashReports';

const SETTINGS = 'globalConfigs';
const PAGE = '/roveriri.model.json';
/** The start asks for it ahead, and the dashboard once more. */
const TRIES = 2;

async function openWith(name: string, fault: Fault) {
  await signInAs(name);
  consentManager.saveConsent('bannerRejectAll');
  await giveFault(fault);
  await startApp();
  await screen.findByRole('tab', { name: /Tuvora$/ });
  await untilAnswered();
}

const nothing = (match: string, ...fields: string[]): Fault => ({ match, kind: 'null', fields });

test.each<[name: string, shown: string, fault: Fault]>([
  ['jonas', 'Smart 25 GB', nothing('pp-dunning-status', 'contracts')],
  ['emma', 'Monthly 30GB', nothing('getTopUps', 'getTopUps')],
  // Without its id, the content has no name for the plan either.
  ['emma', 'Your credit', nothing('getDashboardData', 'name', 'offerId')],
  ['emma', 'Monthly 30GB', nothing(PAGE, 'allowances', 'rafProps', 'buttons', 'tabs', 'mobile')],
  // A gateway may answer its only balance without a list around it.
  ['jonas', 'Smart 25 GB', { match: 'getDashboardData', kind: 'changed', values: { balance: {} } }],
])('%s sees "%s" in spite of %j', async (name, shown, fault) => {
  const reported = jest.spyOn(crashReports, 'recordError');
  await openWith(name, fault);
  expect(await screen.findAllByText(shown)).not.toEqual([]);
  expect(reported).not.toHaveBeenCalled();
});

test.each<Fault>([
  { match: 'getDashboardData', kind: 'error' },
  { match: 'getDashboardData', kind: 'null', fields: ['getDashboardData'] },
  { match: 'getDashboardData', kind: 'null' },
  { match: 'getDashboardData', kind: 'changed', values: { plans: 'no list' } },
  { match: PAGE, kind: 'error', times: TRIES },
  { match: PAGE, kind: 'broken', times: TRIES },
  { match: PAGE, kind: 'null', times: TRIES },
])('$match, $kind: the plan is not missing without a word, and can be asked for again', async (fault) => {
  await openWith('emma', { times: 1, ...fault });
  const tryAgain = await screen.findByText('Try again');
  await untilAnswered();
  expect(screen.queryByText(/See our plans/i)).toBeNull();
  await fireEvent.press(tryAgain);
  await screen.findByText('Monthly 30GB');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a content page that failed is asked for again on return', async () => {
  await openWith('emma', { match: PAGE, kind: 'error', times: TRIES });
  await screen.findByText('Try again');
  await goTo(ScreenMap.HelpScreen);
  await goTo(ScreenMap.DashboardScreen);
  await screen.findByText('Monthly 30GB');
});

test.each(['jonas', 'sanne'])(
  '%s may change the plan once a check that failed is made again',
  async (name) => {
    await openWith(name, { match: 'checkPostPaidEligibility', kind: 'error', times: 1 });
    expect(screen.queryByTestId(TEST_IDS.DASHBOARD_MYPLANS_BUTTON_CHANGEPLAN)).toBeNull();
    await goTo(ScreenMap.ContactUsScreen);
    await goTo(ScreenMap.DashboardScreen);
    await screen.findByTestId(TEST_IDS.DASHBOARD_MYPLANS_BUTTON_CHANGEPLAN);
  },
);

test('settings that the start lost are asked for again, and tell of an unpaid bill', async () => {
  await openWith('lukas', { match: SETTINGS, kind: 'error', times: 1 });
  await screen.findByTestId(TEST_IDS.DASHBOARD_BUTTON_PAYNOW);
});

test('settings that fail again leave the dashboard as it was, until a return brings them', async () => {
  await openWith('jonas', { match: SETTINGS, kind: 'error', times: 2 });
  const otherNumber = () => screen.queryByRole('radio', { name: /10010002/ });
  await fireEvent.press(await screen.findByText('015510010001'));
  screen.getByText('Smart 25 GB');
  expect(otherNumber()).toBeNull();
  await goTo(ScreenMap.HelpScreen);
  await goTo(ScreenMap.DashboardScreen);
  await waitFor(async () => {
    await fireEvent.press(screen.getByText('015510010001'));
    expect(otherNumber()).not.toBeNull();
  });
});

test('amounts of credit that are missing are asked for when they are needed, until they come', async () => {
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  await act(async () => store.dispatch({ type: 'GET_TOPUP_DATA_IDLE' }));
  await giveFault({ match: 'getTopUps', kind: 'error', times: 1 });
  await fireEvent.press(await screen.findByTestId(TEST_IDS.DASHBOARD_BALANCE_BUTTON_TOPUP));
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('£10');
});

test('a section that its data break says so, until others come', async () => {
  const reported = jest.spyOn(crashReports, 'recordError');
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  const page = store.getState().aemOffers.roVeririDashboard;
  const data = { ...page.data, [QUICK_ACTION_MENU]: { cards: 'no list' } };
  await act(async () => {
    store.dispatch(aemOffersActions.fetchRoVeririDashboardContentSuccess({ ...page, data }));
  });
  expect(reported).toHaveBeenCalledWith(expect.any(TypeError), 'dashboard section');
  await screen.findByText('Monthly 30GB');
  await fireEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  await screen.findByRole('button', { name: 'My SIMs' });
});
