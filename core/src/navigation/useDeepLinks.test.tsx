import { show } from '@test/show';
import { createAppStore } from '@test/store';
import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { inCountry } from '@/common/config/fixtures';
import { GET_DASHBOARD_PLANS } from '@/common/constants/contentTypes';
import { NO_NUMBER } from '@/common/constants/markers';
import { RetentionStatus } from '@/common/enums/users';
import type { Dynamic } from '@/common/types/dynamic';
import { aemOffersActions } from '@/content/aemOffers';
import { clearAllRedux, setIsLoadingDeeplink, updateUser } from '@/gateway/store/oldActions';
import { apiMinorActions } from '@/state/apiMinor';
import { apiUserActions } from '@/state/apiUser';
import { navigationRef } from './navigationRef';
import { useDeepLinks } from './useDeepLinks';

const pages = {
  '/en/roveriri/profile.html': 'profile',
  '/en/help.html': 'help',
  '/en/plans.html': 'manage_plans',
};

/** Where links led. */
let opened: string[];
const navigation: Dynamic = {
  getState: () => ({ index: 0, routes: [{ name: 'DASHBOARDSCREEN' }] }),
  dispatch: ({ payload }: Dynamic) => opened.push(payload.name),
};

function Tabs() {
  useDeepLinks(navigation);
  return null;
}

/** Opens a page of the app, which tells those who watch. */
let showPage: (name: string) => void;

/** Sends the running app an address of the website, as the phone does. */
let arrive: (path: string) => Promise<void>;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The tabs of a customer whose dashboard has just come, and is hidden until it is known whether a link leads on. Of an
 * account without a number there is nothing to come.
 */
async function open(billing: string, { hasPages = true } = {}) {
  const store = createAppStore();
  store.dispatch(
    updateUser({ type: 'registeredUser', phone: billing === NO_NUMBER ? NO_NUMBER : undefined }),
  );
  store.dispatch(setIsLoadingDeeplink(true));
  const getDashboardData = { userBillingType: billing };
  if (billing !== NO_NUMBER)
    store.dispatch(apiUserActions.getDashboardDataSuccess({ data: { getDashboardData } }));
  const load = () =>
    store.dispatch(aemOffersActions.fetchConfigContentSuccess({ data: { deepLinkAppNavigations: pages } }));
  if (hasPages) load();
  await show(<Tabs />, store);
  await pass(0);
  return { ...store, load, isHidden: () => store.getState().oldReducer.isLoadingDeeplink };
}

beforeEach(() => {
  inCountry('NL');
  opened = [];
  let page = 'DASHBOARDSCREEN';
  let onChange = () => {};
  showPage = (name) => {
    page = name;
    onChange();
  };
  navigationRef.current = {
    isReady: () => false,
    getCurrentRoute: () => ({ name: page }),
    addListener(_: string, listener: () => void) {
      onChange = listener;
      return () => {};
    },
  } as Dynamic;
  jest.useFakeTimers();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener: Dynamic) => {
    arrive = (path) => act(async () => listener({ url: `${Config.aemUrl}${path}` }));
    return { remove() {} } as Dynamic;
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the address that opened the app leads to its page once, and not the next customer', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`${Config.aemUrl}/nl/roveriri/profile.html`);
  const first = await open('PREPAID');
  expect([opened, first.isHidden()]).toEqual([[], true]);
  await pass(1000);
  expect([opened, first.isHidden()]).toEqual([['USERPROFILESCREEN'], false]);
  const next = await open('PREPAID');
  await pass(20_000);
  expect([opened, next.isHidden()]).toEqual([['USERPROFILESCREEN'], false]);
});

test('a dashboard without a number has no data to wait for, and the checkout is not left for a link', async () => {
  showPage('ORDERDETAILS');
  const { isHidden } = await open(NO_NUMBER);
  expect(isHidden()).toBe(true);
  await act(async () => showPage('DASHBOARDSCREEN'));
  expect(isHidden()).toBe(false);
});

test.each([
  ['owes nothing', false, ['HelpScreen']],
  ['owes a bill', true, []],
])('a link waits until it is known that the customer %s', async (_, isDunning, pagesOpened) => {
  const { dispatch } = await open('POSTPAID');
  await arrive('/nl/help.html');
  await pass(2000);
  expect(opened).toEqual([]);
  const data = { isUserInDunningState: { isDunning } };
  await act(async () => dispatch(apiMinorActions.getNlDunningSuccess({ data })));
  await pass(2000);
  expect(opened).toEqual(pagesOpened);
});

test('analytics learns which page a link named, and of the rest only the campaign', async () => {
  const log = jest.spyOn(LogsManager.getInstance(), 'logDeepLinks');
  await open('PREPAID');
  await arrive('/nl/help.html?token=a1&utm_source=mail&email=a@b.example&utm_campaign=may#t=2');
  expect(log.mock.calls).toEqual([[`${Config.aemUrl}/nl/help.html?utm_source=mail&utm_campaign=may`]]);
});

test('a promotion keeps its number from changing the plan while it runs, and no other number', async () => {
  const { dispatch } = await open('PREPAID');
  const sent = jest.spyOn(navigation, 'dispatch');
  const texts = { [GET_DASHBOARD_PLANS]: { cantChangePlanActivePromoMessage: 'Not now' } };
  const promoteUntil = (endsOn: string) =>
    act(async () => {
      const retentionPromo = { startsOn: '2000-01-01', endsOn };
      const getRetentionDetails = { status: RetentionStatus.active, retentionPromo };
      dispatch(apiUserActions.getRententionDetailsSuccess({ data: { getRetentionDetails } }));
    });
  const select = (phone: string) => act(async () => dispatch(updateUser({ type: 'registeredUser', phone })));
  const messageOfLink = async () => {
    await arrive('/nl/plans.html');
    await pass(1000);
    const [action]: Dynamic = sent.mock.lastCall;
    return action.payload.params.cantChangePlanMessage;
  };
  await select('31612345001');
  await act(async () => dispatch(aemOffersActions.fetchRoVeririDashboardContentSuccess({ data: texts })));
  await promoteUntil('2001-01-01');
  expect(await messageOfLink()).toBe('');
  await promoteUntil('2999-01-01');
  expect(await messageOfLink()).toBe('Not now');
  await select('31612345002');
  expect(await messageOfLink()).toBe('');
});

test('nobody is led on after signing out', async () => {
  const { dispatch } = await open('PREPAID');
  await arrive('/nl/help.html');
  await pass(500);
  await act(async () => dispatch(clearAllRedux()));
  await pass(1000);
  expect(opened).toEqual([]);
});

test('the dashboard shows after a while, also when nobody can say where the address leads', async () => {
  const { isHidden, load, dispatch } = await open('PREPAID', { hasPages: false });
  await arrive('/nl/help.html');
  await act(async () => dispatch(setIsLoadingDeeplink(true)));
  await pass(14_000);
  expect(isHidden()).toBe(true);
  await pass(1000);
  expect(isHidden()).toBe(false);
  await act(async () => load());
  await pass(2000);
  expect(opened).toEqual([]);
});
