import { phone } from '@test/device/_phone';
import { currentScreen, history, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import type { Country } from '@/common/constants/countries';
import { followLink } from '@/common/slots';
import { getUserEmailFromStorage } from '@/common/storage/movedValues';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { GET_USER_SESSION } from '@/gateway/graphql/documents/session';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import type { RouteParams } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { solveCaptcha } from '@/screens/signIn/fixtures';
import { LOGIN_PATIENCE } from '@/screens/signIn/login/loginFailure';
import { recogniseVisitor } from '@/screens/signIn/start/visitor';
import { addToCartRequest } from '@/state/apiPurchase';
import { loginIdle, loginRequest } from '@/state/apiUser';

interface Purchase {
  country?: Country;
  flow?: string;
  hasCart?: boolean;
  hasContract?: boolean;
  params?: RouteParams['LoginScreen'];
}

async function open({ country = 'GB', flow, hasCart, hasContract, params }: Purchase = {}) {
  // Credit is sold in every country.
  const credit = { id: '10', planName: 'Top-up', offerType: 'topup', cost: '10' };
  const plan = hasContract ? { id: '121025', planName: 'Smart', offerType: 'postpaid' } : credit;
  const product = { sku: plan.id, name: plan.planName };
  const store = await openScreen({ guestIn: country }, ScreenMap.LoginScreen, params, {
    before({ dispatch }) {
      if (flow) dispatch(updateCurrentFlow(flow));
      if (hasCart || hasContract)
        dispatch(addToCartRequest({ variables: { productInput: { product } }, plan }));
    },
  });
  await waitFor(() => expect(store.getState().aemUser.loginModule.status).toBe('success'));
  return store;
}

const type = async (id: string, text: string) => {
  await fireEvent.changeText(screen.getByTestId(id), text);
  await fireEvent(screen.getByTestId(id), 'endEditing');
};
const isDisabled = (id: string) => screen.getByTestId(id).props.accessibilityState?.disabled;

async function signIn(name: string, password = 'Sandbox1!', meanwhile?: () => Promise<void>) {
  await type(TEST_IDS.LOGINGUEST_TEXTINPUT_USERNAME, `${name}@tuvora.example`);
  await type(TEST_IDS.LOGINGUEST_TEXTINPUT_PASSWORD, password);
  await fireEvent.press(screen.getByTestId(TEST_IDS.LOGINGUEST_BUTTON_LOGIN));
  await solveCaptcha(meanwhile);
}

async function buyAsGuest(number: string, email = 'guest@example.org') {
  await fireEvent.press(screen.getByRole('tab', { name: 'Guest' }));
  await type(TEST_IDS.LOGINGUEST_TEXTINPUT_EMAIL, email);
  await type(TEST_IDS.LOGINGUEST_TEXTINPUT_MOBILE, number);
  await type(TEST_IDS.LOGINGUEST_TEXTINPUT_CONFIRMMOBILE, number);
  await fireEvent.press(screen.getByTestId(TEST_IDS.LOGINGUEST_BUTTON_GUESTLOGIN));
}

/** Waits for the last of the pages; several are the whole history. */
async function arrival(...pages: Dynamic[]) {
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject(pages.at(-1)));
  if (pages.length > 1) expect(history()).toEqual(pages.map(({ name }) => name));
}

const start = { name: ScreenMap.DashboardScreen };
const checkout = { name: ScreenMap.OrderDetailScreen };

test.each<[string, Purchase, string, Dynamic[]]>([
  ['with a full cart', { flow: 'free_sim_flow', hasCart: true }, 'emma', [start, checkout]],
  ['with an empty one', { flow: 'top_up_flow' }, 'emma', [{ name: ScreenMap.EmptyBasketScreen }]],
  // What is sold in Britain isn't in Germany.
  [
    'with the cart of another country',
    { flow: 'free_sim_flow', hasCart: true },
    'jonas',
    [{ name: ScreenMap.EmptyBasketScreen }],
  ],
  ['without a flow', {}, 'emma', [start, checkout, { name: ScreenMap.EmptyBasketScreen }]],
  [
    'for a contract',
    { country: 'DE', flow: 'postpaid', hasContract: true, params: { onPlanSelected: { id: '1' } } },
    'mia',
    [
      start,
      {
        name: ScreenMap.FilledPersonalDetailsScreen,
        params: { screenIdentifier: 'personal_details_screen', selectedProduct: { id: '1' } },
      },
    ],
  ],
  [
    'without a number',
    { flow: 'top_up_flow', params: { ctaLink: '/en/prepaid.html' } },
    'noah',
    [{ name: ScreenMap.VerifyPhone, params: { email: 'noah@tuvora.example', hideCountryLogout: true } }],
  ],
])('a customer who signs in %s goes on with the purchase', async (_, purchase, name, pages) => {
  const store = await open(purchase);
  await signIn(name);
  await arrival(...pages);
  // Biometrics and the friends' programme go by the id.
  const user = { type: 'registeredUser', crmId: expect.stringMatching(/./) };
  expect(store.getState().oldReducer.userDetails).toMatchObject(user);
  expect(JSON.stringify(store.getState())).not.toContain('Sandbox1!');
});

test('a link of the content comes before everything else, in the account’s country', async () => {
  const followed = jest.fn();
  followLink.fill(followed);
  await open({ flow: 'top_up_flow', hasCart: true, params: { ctaLink: '/en/prepaid.html' } });
  await signIn('jonas');
  await waitFor(() =>
    expect(followed).toHaveBeenCalledWith('/en/prepaid.html', { navigation: expect.anything(), reset: true }),
  );
  expect([Config.countryCode, Config.countryCurrency]).toEqual(['DE', 'EUR']);
  // The next start shows their dashboard.
  expect(phone.keyValues.get('COUNTRY_CODE')).toBe('DE');
  expect(currentScreen().name).toBe(ScreenMap.LoginScreen);
});

test('a failed sign-in says why, and what others ask of the gateway changes nothing here', async () => {
  const store = await open({ flow: 'dashboard' });
  await signIn('emma', 'wrong');
  await screen.findByText('The e-mail address or the password is not right.');
  // No session of theirs has ended.
  await giveFault({ match: 'authenticateUserSPS', kind: 'error', status: 401, times: 1 });
  await signIn('emma');
  await screen.findByText('User not authorized.');
  expect(store.getState().apiUser.login.status).toBe('idle');

  store.dispatch(loginRequest({ email: 'emma@tuvora.example', password: 'Sandbox1!', captcha: '1' }));
  await waitFor(() => expect(store.getState().apiUser.login.status).toBe('success'));
  store.dispatch(loginIdle());
  expect([currentScreen().name, store.getState().oldReducer.userDetails?.type]).toEqual([
    ScreenMap.LoginScreen,
    undefined,
  ]);
});

test.each([
  ['isla', () => signIn('isla'), 'isla@tuvora.example'],
  ['a guest', () => buyAsGuest('07700900101'), undefined],
])('a login that nobody waits for any more puts no session under %s', async (_, goOn, email) => {
  await open({ flow: 'dashboard' });
  const { fetch } = global;
  const answer = Promise.withResolvers<void>();
  global.fetch = async (...request) => {
    if (String(request[1]?.body).includes('emma@')) await answer.promise;
    return fetch(...request);
  };
  await signIn('emma', undefined, () => act(() => jest.advanceTimersByTimeAsync(1500 + LOGIN_PATIENCE)));
  await goOn();
  await waitFor(() => expect(currentScreen().name).not.toBe(ScreenMap.LoginScreen));
  answer.resolve();
  await untilAnswered();
  const session = await API.get(GET_USER_SESSION).catch(() => undefined);
  expect(session?.getSessionStatus.email).toBe(email);
});

test('a captcha that can’t be loaded goes away with a word, and comes again', async () => {
  const said = jest.spyOn(toast, 'show').mockReturnValue();
  await open();
  await type(TEST_IDS.LOGINGUEST_TEXTINPUT_USERNAME, 'emma@tuvora.example');
  await type(TEST_IDS.LOGINGUEST_TEXTINPUT_PASSWORD, 'Sandbox1!');
  const logIn = () => fireEvent.press(screen.getByTestId(TEST_IDS.LOGINGUEST_BUTTON_LOGIN));
  await logIn();
  await fireEvent(screen.getByTestId('web-view'), 'error', { nativeEvent: { description: 'Offline' } });
  expect(said).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('web-view')).toBeNull();
  await logIn();
  screen.getByTestId('web-view');
});

test.each<[Country, string]>([
  ['GB', '07700900101'],
  ['DE', '015510010003'],
  ['NL', '0612345003'],
  ['FR', '0639980001'],
  ['DK', '20123401'],
])('a guest in %s buys for their number', async (country, msisdn) => {
  const store = await open({ country, flow: 'top_up_flow', hasCart: true });
  await buyAsGuest(msisdn);
  await arrival(
    { name: ScreenMap.HomeScreen },
    { ...checkout, guestLogin: { msisdn, emailId: 'guest@example.org' } },
  );
  expect(store.getState().oldReducer.guestLogin).toBe(true);
  expect(await getUserEmailFromStorage()).toBe('guest@example.org');
  // The next start greets them as a guest.
  expect(await recogniseVisitor()).toMatchObject({ wasSignedIn: false });
});

test('a guest reads what is wrong with the numbers as soon as it is certain', async () => {
  await open();
  await fireEvent.press(screen.getByRole('tab', { name: 'Guest' }));
  const [first, second] = [TEST_IDS.LOGINGUEST_TEXTINPUT_MOBILE, TEST_IDS.LOGINGUEST_TEXTINPUT_CONFIRMMOBILE];
  await type(first, '0770090');
  screen.getByText('This isn’t a complete mobile number.');
  await type(first, '07700900101');
  expect(screen.queryByText('This isn’t a complete mobile number.')).toBeNull();

  await fireEvent.changeText(screen.getByTestId(second), '0770090');
  expect(screen.queryByText('The two numbers are different.')).toBeNull();
  await fireEvent.changeText(screen.getByTestId(second), '07700900102');
  screen.getByText('The two numbers are different.');
  expect(isDisabled(TEST_IDS.LOGINGUEST_BUTTON_GUESTLOGIN)).toBe(true);

  // The keyboard may still be in a field when the button is pressed.
  await fireEvent.changeText(screen.getByTestId(second), '07700900101');
  await fireEvent.changeText(screen.getByTestId(TEST_IDS.LOGINGUEST_TEXTINPUT_EMAIL), 'guest@example');
  await fireEvent.press(screen.getByTestId(TEST_IDS.LOGINGUEST_BUTTON_GUESTLOGIN));
  screen.getByText(/doesn’t look like an e-mail address/);
  expect(isDisabled(TEST_IDS.LOGINGUEST_BUTTON_GUESTLOGIN)).toBe(true);

  // The other form begins empty, and so does this one the next time.
  await fireEvent.press(screen.getByRole('tab', { name: 'Log in' }));
  await fireEvent.press(screen.getByRole('tab', { name: 'Guest' }));
  expect(screen.getByTestId(first).props.value).toBe('');
});
