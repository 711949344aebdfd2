import { giveFault } from '@test/phone';
import { createAppStore } from '@test/store';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { i18n } from '@/common/locales/i18n';
import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { fetchConfigContentRequest, fetchRoVeririDashboardContentRequest } from '@/content/aemOffers';
import { fetchAppNavigationContentRequest } from '@/content/aemUser';
import { updateUser } from '@/gateway/store/oldActions';
import { followContentLink } from '@/navigation/links/AEMNavigationManager';
import { useNavigationItem } from '@/navigation/userFacts';
import { device } from '@/platform/device';
import { FloatingMenu } from '@/screens/shop/FloatingMenu';
import { LogoutManager } from '@/screens/signIn/LogoutManager';
import { checkPostPaidEligibilityRequest, getDashboardDataRequest } from '@/state/apiUser';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { MoreFloatingMenu } from './MoreFloatingMenu';
import { isShown, linkValueOf } from './menuEntries';

/** Where presses led. */
let opened: Dynamic[];
const navigation = {
  getState: () => undefined,
  dispatch: ({ payload }: Dynamic) => opened.push([payload.name, payload.params]),
};

const More = () => <MoreFloatingMenu aemContent={useNavigationItem(false)} navigation={navigation} />;
const Shop = () => <FloatingMenu aemContent={useNavigationItem(false)} navigation={navigation} />;

const settings = { GB: 'en', DE: 'de', NL: 'nl', FR: 'fr', DK: 'da' } as const;

/** Opens a menu for a customer of the sandbox whose dashboard was open before, or for a guest. */
async function open(Menu: () => React.JSX.Element, country: Country, name?: string) {
  inCountry(country);
  await i18n.changeLanguage(settings[country]);
  const store = createAppStore();
  const requests = [
    fetchAppNavigationContentRequest(),
    fetchConfigContentRequest(),
    fetchRoVeririDashboardContentRequest(),
  ];
  if (name) {
    const answer = await fetch('http://localhost:4400/sandbox/sign-in', {
      method: 'POST',
      body: JSON.stringify({ name }),
    });
    const { numbers } = (await answer.json()) as Dynamic;
    const msisdns = numbers.map(({ msisdn }: Dynamic) => msisdn);
    const [{ billing, msisdn }] = numbers;
    store.dispatch(updateUser({ type: 'registeredUser', msisdns, phone: msisdn }));
    const variables = { msisdn, forceRefresh: false, numberOfDaysToKeepTheNotificationMessage: 60 };
    requests.push(getDashboardDataRequest({ isPrepaid: billing === 'PREPAID', variables }));
    requests.push(checkPostPaidEligibilityRequest({ msisdn }));
  }
  requests.forEach(store.dispatch);
  await waitFor(() => {
    const { aemUser, aemOffers, apiUser } = store.getState();
    const records: { status: string }[] = [
      aemUser.appNavigation,
      aemOffers.configJs,
      aemOffers.roVeririDashboard,
    ];
    if (name) records.push(apiUser.dashboard, apiUser.checkPostPaidEligibility);
    expect(records.map(({ status }) => status)).toEqual(records.map(() => 'success'));
  });
  await render(
    <Provider store={store}>
      <ThemeProvider>
        <Menu />
      </ThemeProvider>
    </Provider>,
  );
  return store;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => {
  opened = [];
  followLink.fill(followContentLink);
});

test('customers see what they can use', async () => {
  await open(More, 'DE', 'jonas');
  // One of his two contracts ends soon.
  await screen.findByText('Vertrag verlängern');
  for (const entry of ['Mein Vertrag', 'Vertrag wechseln', 'Abmelden']) screen.getByText(entry);
  expect(screen.queryByText('Tarif wechseln')).toBeNull();

  await press('Vertrag verlängern');
  expect(opened).toEqual([['SimListScreen', expect.objectContaining({ isRenewalFlow: true })]]);
});

test('prepaid customers can change their plan, and guests can log in', async () => {
  await open(More, 'GB', 'emma');
  await press('Change my plan');
  expect(opened[0][0]).toBe('PRODUCTSSCREEN');
  expect(screen.queryByText('Log in')).toBeNull();
  await screen.unmount();

  await open(More, 'GB');
  for (const entry of ['Profile', 'My number', 'Usage', 'Log out']) {
    expect(screen.queryByText(entry)).toBeNull();
  }
  await press('Log in');
  expect(opened.at(-1)[0]).toBe('USERLOGIN');
});

test('logging out asks first, takes back the push token, and then ends the session', async () => {
  const left = jest.spyOn(LogoutManager.getInstance(), 'leave').mockResolvedValue();
  const store = await open(More, 'GB', 'emma');
  const asked: string[] = [];
  const { fetch } = global;
  global.fetch = async (input, init) => {
    const body = input instanceof Request ? await input.clone().text() : String(init?.body);
    asked.push(...(body.match(/clearToken|logout(?=\()/) ?? []));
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
  expect(asked).toEqual(['clearToken', 'logout', 'clearToken', 'logout']);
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

test('the shop menu opens what is on sale, and orders a SIM', async () => {
  const store = await open(Shop, 'GB', 'emma');
  await press('Going abroad');
  const journey = { startJourneyTouchPoint: 'shopnow', relevantJourneyType: 'shopnow_roaming' };
  expect(opened).toEqual([['RoamingRateFinderScreen', expect.objectContaining(journey)]]);

  await press('Order a free SIM');
  await waitFor(() => expect(opened[1]?.[0]).toBe('OrderNewSim'));
  expect(store.getState().apiPurchase.cart.data.items).toHaveLength(1);

  await giveFault({
    match: 'addProduct',
    kind: 'error',
    status: 200,
    message: 'No more numbers',
    code: 'new_attachments_not_allowed',
  });
  await press('Order a free SIM');
  await screen.findByText('Your account is full');
  expect(opened).toHaveLength(2);
});
