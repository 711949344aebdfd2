import { currentScreen, findScreen, goTo, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { aemUserActions } from '@/content/aemUser';
import { ScreenMap } from '@/navigation/routes';
import { useMenus } from '@/navigation/userFacts';
import { device } from '@/platform/device/device';
import { LogoutManager } from '@/screens/signIn/LogoutManager';
import { isShown, linkValueOf } from './menuEntries';

const { FloatingMenuScreen: More, QuickFloatingMenuScreen: Shop } = ScreenMap;

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('customers see what they can use', async () => {
  await openScreen('jonas', More, undefined, { language: 'de' });
  // One of his two contracts ends soon.
  await screen.findByText('Vertrag verlängern');
  for (const entry of ['Mein Vertrag', 'Vertrag wechseln', 'Abmelden']) screen.getByText(entry);
  expect(screen.queryByText('Tarif wechseln')).toBeNull();

  await press('Vertrag verlängern');
  expect(await findScreen(ScreenMap.SimListScreen)).toMatchObject({ isRenewalFlow: true });
});

test('prepaid customers can change their plan, and guests can log in', async () => {
  await openScreen('emma', More);
  expect(screen.queryByText('Log in')).toBeNull();
  await press('Change my plan');
  await findScreen(ScreenMap.ProductsScreen);

  await openScreen({ guestIn: 'GB' }, More);
  for (const entry of ['Profile', 'My plans', 'Usage', 'Log out']) {
    expect(screen.queryByText(entry)).toBeNull();
  }
  for (const entry of ['Register my SIM', 'Refer a friend']) screen.getByText(entry);
  await press('Log in');
  await findScreen(ScreenMap.UserLogin);
});

test.each([
  [More, 'Log out'],
  [Shop, 'Going abroad'],
])('%s can be asked for again while its entries are missing', async (menu, entry) => {
  await openScreen('emma', menu, undefined, {
    async before({ dispatch }) {
      dispatch(aemUserActions.fetchAppNavigationContentSuccess({ data: {}, dataArray: [] }));
      dispatch(aemUserActions.fetchAppNavigationContentFailure({}));
      await giveFault({ match: 'app-navigation', kind: 'error', times: 1 });
    },
  });
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(entry);
});

test('logging out asks first, takes back the push token, and then ends the session', async () => {
  const left = jest.spyOn(LogoutManager.getInstance(), 'leave').mockResolvedValue();
  const store = await openScreen('emma', More);
  const asked: string[] = [];
  const { fetch } = global;
  global.fetch = async (input, init) => {
    const body = input instanceof Request ? await input.clone().text() : String(init?.body);
    asked.push(...(body.match(/clearToken|APA91bH|logout(?=\()/) ?? []));
    return fetch(input, init);
  };

  await press('Log out');
  await press('Stay logged in');
  const answered = () => waitFor(() => expect(screen.queryByText('Stay logged in')).toBeNull());
  await answered();
  expect(asked).toEqual([]);

  await giveFault({ match: 'logout', kind: 'error', status: 503, times: 1 });
  asked.length = 0;
  const leave = async () => {
    await press('Log out');
    await fireEvent.press(screen.getAllByText('Log out').at(-1)!);
    await answered();
    await waitFor(() => expect(store.getState().apiUser.logout.status).toBe('idle'));
  };
  await leave();
  expect(left).not.toHaveBeenCalled();
  await leave();
  expect(left).toHaveBeenCalledTimes(1);
  expect(asked).toEqual(['clearToken', 'logout', 'APA91bH', 'clearToken', 'logout']);
  left.mockRestore();
});

const eligible = { status: 'eligible' };
const nobody = { isPostPaid: false, retentionDetails: null, multiRetentionDetails: null };

test.each([
  [{ appNavigationLink: 'retention' }, { retentionDetails: eligible }, true],
  [{ appNavigationLink: 'retention' }, { retentionDetails: { status: 'notEligible' } }, false],
  [{ appNavigationLink: 'retention' }, { multiRetentionDetails: [{}, eligible] }, true],
  [{ appNavigationLink: 'postpaid_configurator' }, { isPostPaid: true }, false],
  [{ appNavigationLink: 'products' }, { showTarifChangePrePaid: true }, true],
  [{ appNavigationLink: 'products' }, { showTarifChangePrePaid: true, isPostPaid: true }, false],
  [{ supportedVersion: '5.10.0' }, {}, true],
  [{ supportedVersion: '10.0.1' }, {}, false],
])('%j for %j shows: %s', (entry, facts, shows) => {
  jest.replaceProperty(device, 'appVersion', '10.0.0');
  expect(isShown(entry, { ...nobody, ...facts })).toBe(shows);
  jest.restoreAllMocks();
});

test.each([
  [{ url: '/en/help/rates.html', appNavigationLink: 'web_view' }, 'en', 'rates.html'],
  [{ label: 'Bundle autorenewal' }, 'en', 'bundleAutoRenewal'],
  [{ label: 'Bundle autorenewal', appNavigationLink: 'x' }, 'de', 'x'],
  [{ appNavigationLink: 'usage' }, 'en', 'usageWithFilter'],
])('%j in %s leads to %s', (entry, language, link) => {
  expect(linkValueOf(entry, language, 'filterAndSort')).toBe(link);
});

test('a contract customer’s menu waits for their data, but not for ever', async () => {
  const store = await openScreen('jonas', Shop);
  const { apiUser } = store.getState();
  const dashboard = { ...apiUser.dashboard, status: 'loading', data: {} };
  const waiting = { ...store, getState: () => ({ ...store.getState(), apiUser: { ...apiUser, dashboard } }) };
  jest.useFakeTimers();
  const { result } = await renderHook(() => useMenus(false), {
    wrapper: ({ children }) => <Provider store={waiting as typeof store}>{children}</Provider>,
  });
  expect(result.current).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current?.shopNavigation).not.toHaveLength(0);
});

test('the shop menu opens what is on sale, and orders a SIM', async () => {
  const store = await openScreen('emma', Shop);
  await press('Going abroad');
  const journey = { startJourneyTouchPoint: 'shopnow', relevantJourneyType: 'shopnow_roaming' };
  expect(await findScreen(ScreenMap.RoamingRateFinderScreen)).toMatchObject(journey);
  await goTo(Shop);

  await press('Order a free SIM');
  await findScreen(ScreenMap.OrderNewSim);
  expect(store.getState().apiPurchase.cart.data.items).toHaveLength(1);
  await goTo(Shop);

  await giveFault({
    match: 'addProduct',
    kind: 'error',
    status: 200,
    message: 'No more numbers',
    code: 'new_attachments_not_allowed',
  });
  await press('Order a free SIM');
  await screen.findByText('Your account is full');
  expect(currentScreen().name).toBe(Shop);
});
