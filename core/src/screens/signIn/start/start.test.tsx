import type { Fault } from '@sandbox/core/faults';
import { phone } from '@test/device/_phone';
import { currentScreen, history, logIn, startApp, untilAnswered } from '@test/openScreen';
import { giveFault, signInAs } from '@test/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { APP_CONFIG, Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { i18n } from '@/common/locales/i18n';
import { ScreenMap } from '@/navigation/routes';
import { placeToStart } from './settleCountry';

const isAt = (...names: string[]) => waitFor(() => expect(history()).toEqual(names));
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

test.each([
  // Nothing kept: the phone's language decides.
  [null, null, 'de', 'DE', 'de'],
  [null, null, 'es', 'GB', 'en'],
  [null, 'nl', 'en', 'NL', 'nl'],
  [null, 'false', 'da', 'DK', 'da'],
  // A customer's country holds, with a language that it offers.
  ['DE', 'en', 'fr', 'DE', 'en'],
  ['DK', 'fr', 'fr', 'DK', 'en'],
  ['GB', null, 'de', 'GB', 'en'],
])(
  'country %s and language %s on a phone in "%s" give %s in "%s"',
  (country, language, phoneLanguage, ...to) => {
    expect(Object.values(placeToStart({ country, language }, phoneLanguage))).toEqual(to);
  },
);

test('a first visitor reads what the app is about, and looks around', async () => {
  // The back end has nothing to say about a new phone.
  await giveFault({ match: 'getSessionStatus', kind: 'silent' });
  await startApp();
  await screen.findByText(/Your plan, your pace/, {}, { timeout: 2500 });
  // Whoever is offline by now is told, and counts as new.
  phone.network.isConnected = false;
  await press('Get started');
  await press('Try again');
  expect(phone.keyValues.get('IsExistingUser')).toBeUndefined();
  phone.network.isConnected = true;
  await press('Try again');
  await press('Get started');
  await isAt(ScreenMap.IntroductionScreen, ScreenMap.WelcomeScreen);
  expect(phone.keyValues.get('IsExistingUser')).toBe('1');

  await press('No, just looking');
  await isAt(ScreenMap.HomeScreen);
});

test('whoever knows the app skips the slides', async () => {
  phone.keyValues.set('IsExistingUser', '1');
  await startApp();
  await isAt(ScreenMap.WelcomeScreen);
  await press('Yes, log me in');
  await isAt(ScreenMap.WelcomeScreen, ScreenMap.UserLogin);
});

test('a build for customers only leads to the login', async () => {
  APP_CONFIG.forceLogin = true;
  await startApp();
  await press('Get started');
  await isAt(ScreenMap.IntroductionScreen, ScreenMap.UserLogin);
  await startApp();
  await isAt(ScreenMap.UserLogin);
  APP_CONFIG.forceLogin = false;
});

test('a customer goes on where they were, in their country', async () => {
  await signInAs('jonas');
  // As an early version left it.
  phone.keyValues.delete('COUNTRY_CODE');
  phone.keyValues.set(STORAGE_KEYS.LANGUAGE_CODE, 'en');
  const store = await startApp();
  await isAt(ScreenMap.DashboardScreen);
  expect([Config.countryCode, phone.keyValues.get('COUNTRY_CODE'), i18n.language]).toEqual([
    'DE',
    'DE',
    'en',
  ]);
  const { oldReducer, aemOffers } = store.getState();
  expect(oldReducer.userDetails).toMatchObject({ type: 'registeredUser', phone: '4915510010001' });
  expect(aemOffers.configJs.data.currencySymbol).toBe('€');
});

test('an account that names no country opens in that of the phone', async () => {
  await signInAs('emma');
  phone.keyValues.delete('COUNTRY_CODE');
  await giveFault({ match: 'getCustomerProfile', kind: 'null', fields: ['country'] });
  await startApp();
  await isAt(ScreenMap.DashboardScreen);
  expect(phone.keyValues.get('COUNTRY_CODE')).toBeUndefined();
});

test('a customer without a number is asked for one', async () => {
  await signInAs('noah');
  await startApp();
  await isAt(ScreenMap.IntroductionScreen, ScreenMap.VerifyPhone);
  expect(currentScreen().params).toEqual({
    email: 'noah@tuvora.example',
    hideCountryLogout: false,
    currentCountry: 'GB',
    defaultCountry: 'GB',
  });
});

/** An answer of the session that means no. */
const refusal = { match: 'getSessionStatus', kind: 'error' } as const;

test.each<Fault>([
  { ...refusal, status: 401 },
  { ...refusal, status: 403 },
  { ...refusal, status: 400, message: 'Unknown customer', code: 'BAD_USER_INPUT' },
  { ...refusal, status: 200, message: 'Unknown customer', code: 'NOT_FOUND' },
])('a customer whose session meets %j logs in, with nothing left of them', async (fault) => {
  await signInAs('emma');
  await giveFault(fault);
  await startApp();
  await isAt(ScreenMap.UserLogin);
  expect(phone.keyValues.get('IS_USER_LOGIN')).toBe('false');
  expect(phone.keyValues.get('COUNTRY_CODE')).toBeUndefined();
});

test('an account whose profile is refused opens in the country of the phone', async () => {
  await signInAs('emma');
  phone.keyValues.delete('COUNTRY_CODE');
  await giveFault({ match: 'getCustomerProfile', kind: 'error', status: 403 });
  await startApp();
  await isAt(ScreenMap.DashboardScreen);
});

test.each<Fault>([
  { match: 'getSessionStatus', kind: 'error', status: 503 },
  { match: 'getSessionStatus', kind: 'error', status: 429 },
  { match: 'getSessionStatus', kind: 'broken' },
  { match: 'getSessionStatus', kind: 'null' },
  { match: 'app-navigation', kind: 'error', status: 500 },
  { match: 'app-navigation', kind: 'null' },
])('a customer whose start meets %j keeps the session, and tries again', async (fault) => {
  await signInAs('emma');
  await giveFault({ ...fault, times: 1 });
  await startApp();
  await press(/try again|retry/i);
  await isAt(ScreenMap.DashboardScreen);
});

test.each<Fault | undefined>([undefined, { match: 'logout', kind: 'error', status: 503, times: 1 }])(
  'whom the start can’t let in may log in, and the next start knows nobody: %j',
  async (fault) => {
    await signInAs('emma');
    await giveFault({ match: 'app-navigation', kind: 'error', status: 404, times: 1 });
    if (fault) await giveFault(fault);
    await startApp();
    await press('Log in');
    await isAt(ScreenMap.UserLogin);
    await untilAnswered();
    await startApp();
    await isAt(ScreenMap.WelcomeScreen);
    await untilAnswered();
    await isAt(ScreenMap.WelcomeScreen);

    // Whoever logs in after all stays signed in.
    await press('Yes, log me in');
    await logIn('isla');
    await startApp();
    await isAt(ScreenMap.DashboardScreen);
  },
);

test('a session that was left, and ends late, takes none from whoever has logged in since', async () => {
  await signInAs('emma');
  await giveFault({ match: 'app-navigation', kind: 'error', status: 404, times: 1 });
  await giveFault({ match: 'logout', kind: 'slow', ms: 1500, times: 1 });
  await startApp();
  await press('Log in');
  await logIn('isla');
  await startApp();
  await isAt(ScreenMap.DashboardScreen);
});

test('an account that the back end recognises late is led on from the page where it waits', async () => {
  await signInAs('noah');
  // No number, no mark.
  phone.keyValues.delete('IS_USER_LOGIN');
  await giveFault({ match: 'getSessionStatus', kind: 'slow', ms: 4000 });
  await startApp();
  await isAt(ScreenMap.WelcomeScreen);
  await isAt(ScreenMap.WelcomeScreen, ScreenMap.VerifyPhone);
});
