import { setNetwork } from '@test/device/@react-native-community/netinfo';
import { phone, resetDevice } from '@test/device/_phone';
import { currentScreen, findScreen, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { i18n } from '@/common/locales/i18n';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { moveTo } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import * as dialog from '@/platform/screen/dialog';
import { enrollWithBiometric, optOutOfBiometric } from '@/screens/signIn/device/biometricSignIn';
import { keepEnrollment } from '@/screens/signIn/device/enrollment';
import { solveCaptcha } from '@/screens/signIn/fixtures';

const email = () => screen.getByTestId(TEST_IDS.USERLOGIN_TEXTINPUT_USERNAME);
const password = () => screen.getByTestId(TEST_IDS.USERLOGIN_TEXTINPUT_PASSWORD);
const button = () => screen.getByTestId(TEST_IDS.LOGIN_BUTTON_LOGIN);
const isDisabled = () => button().props.accessibilityState?.disabled;

async function open() {
  const store = await openScreen({ guestIn: 'GB' }, ScreenMap.UserLogin);
  await waitFor(() => expect(store.getState().aemUser.loginModule.status).toBe('success'));
  return store;
}

async function signIn(name: string, secret = 'Sandbox1!') {
  await fireEvent.changeText(email(), `${name}@tuvora.example`);
  await fireEvent.changeText(password(), secret);
  await fireEvent.press(button());
}

const expectToStay = () => expect(currentScreen().name).toBe(ScreenMap.UserLogin);

test('the form says what is missing before anything is sent', async () => {
  await open();
  expect(isDisabled()).toBe(true);
  await fireEvent.changeText(email(), 'emma@tuvora');
  await fireEvent.changeText(password(), 'x');
  screen.getByText('This doesn’t look like an e-mail address yet.');
  expect(isDisabled()).toBe(true);
  await fireEvent.changeText(email(), 'emma@tuvora.example');
  expect(isDisabled()).toBe(false);
  await fireEvent.changeText(password(), '');
  screen.getByText('Please enter your password.');
  expect(isDisabled()).toBe(true);
});

test.each([
  ['emma', 'wrong', /don’t match/],
  ['harry', undefined, /account is locked/],
  ['grace', undefined, /not a robot/],
])('%s with password %s reads why it failed, and edits the form first', async (name, secret, reason) => {
  const store = await open();
  await signIn(name, secret);
  // In the card, and under both fields.
  expect(await screen.findAllByText(reason)).toHaveLength(3);
  expect(isDisabled()).toBe(true);
  expect(JSON.stringify(store.getState())).not.toContain(secret ?? 'Sandbox1!');
  await fireEvent.changeText(password(), 'another');
  await fireEvent.changeText(email(), 'emma@tuvora.example');
  expect(isDisabled()).toBe(false);
  expectToStay();
});

test('after a lost connection the form goes again as it is', async () => {
  await open();
  await giveFault({ match: 'authenticateUserSPS', kind: 'lost', times: 1 });
  await signIn('emma');
  await screen.findByRole('heading', { name: 'We can’t reach our server' });
  expect(isDisabled()).toBe(true);
  await fireEvent.press(screen.getByRole('button', { name: /^try again$/i }));
  await findScreen(ScreenMap.BiometricEnrollmentScreen);
});

test('a solved captcha sends the form, unless the customer has left it', async () => {
  await open();
  await signIn('grace');
  await screen.findAllByText(/not a robot/);
  const fillIn = async () => {
    const store = await open();
    await untilAnswered();
    await signIn('grace');
    return store;
  };
  const { getState } = await fillIn();
  await solveCaptcha(async () => {
    expect(isDisabled()).toBe(true);
    await screen.unmount();
  });
  expect(getState().apiUser.login.status).toBe('idle');
  await fillIn();
  await solveCaptcha();
  await findScreen(ScreenMap.BiometricEnrollmentScreen);
});

test('a captcha that is asked for stays, whatever an older question is answered with', async () => {
  await giveFault({ match: 'getUserBlockStatus', kind: 'slow', ms: 1500, times: 1 });
  const store = await open();
  await giveFault({
    match: 'authenticateUserSPS',
    kind: 'error',
    status: 200,
    message: 'Empty captcha',
    times: 1,
  });
  await signIn('emma');
  await screen.findAllByText(/didn’t work/);
  await untilAnswered();
  await signIn('emma');
  expect(store.getState().apiUser.login.status).toBe('idle');
  screen.getByTestId('web-view');
});

test('who has to choose a new password is led there, and greeted when they come back', async () => {
  await open();
  await signIn('oscar');
  expect(await findScreen(ScreenMap.ResetPasswordScreen)).toMatchObject({ showMigrateToWSO2: true });
  await act(async () => moveTo(navigationRef, 'reset', [{ name: ScreenMap.UserLogin, success: true }]));
  await screen.findByText('Your new password is set');
  await fireEvent.press(screen.getByTestId('modalBackdrop'));
  await waitFor(() => expect(screen.queryByText('Your new password is set')).toBeNull());
});

test.each([
  // Their country has the phone's language, or hasn't.
  ['jonas', 'en', 'BiometricEnrollmentScreen', 'DE', 'en'],
  ['jonas', 'de', 'BiometricEnrollmentScreen', 'DE', 'de'],
  ['sanne', 'de', 'BiometricEnrollmentScreen', 'NL', 'en'],
  ['freja', 'en', 'BiometricEnrollmentScreen', 'DK', 'da'],
  ['noah', 'de', 'VERIFYPHONE', 'GB', 'en'],
] as const)('the app becomes %s’s, whose phone speaks %s', async (name, spoken, page, country, language) => {
  const store = await open();
  phone.keyValues.set(STORAGE_KEYS.LANGUAGE_CODE, spoken);
  await signIn(name);
  const params = await findScreen(page);
  expect(Config.countryCode).toBe(country);
  expect(Config.aemUrl).toContain(`/${country.toLowerCase()}`);
  await waitFor(() => expect(i18n.language).toBe(language));
  expect([...phone.keyValues]).toEqual(
    expect.arrayContaining([
      [STORAGE_KEYS.COUNTRY_CODE, country],
      [STORAGE_KEYS.LANGUAGE_CODE, language],
    ]),
  );
  const { userDetails } = store.getState().oldReducer;
  expect(userDetails).toMatchObject({ emailId: `${name}@tuvora.example`, type: 'registeredUser' });
  expect(userDetails?.phone).toBe(userDetails?.msisdns?.[0] ?? 'NO NUMBER');
  if (name === 'noah') {
    expect(params).toEqual({
      email: 'noah@tuvora.example',
      hideCountryLogout: false,
      currentCountry: 'GB',
      defaultCountry: 'GB',
      flow: 'login_without_msisdn',
    });
  }
});

test('without a connection nothing is sent until the customer tries again', async () => {
  await open();
  await act(async () => setNetwork({ isConnected: false }));
  await signIn('emma');
  const tryAgain = await screen.findByTestId(TEST_IDS.INTERNET_DISCONNECTIVITY_BUTTON);
  await fireEvent.press(tryAgain);
  await act(async () => setNetwork({ isConnected: true }));
  expectToStay();
  await fireEvent.press(tryAgain);
  await findScreen(ScreenMap.BiometricEnrollmentScreen);
});

test.each([500, 503])('a back end that is down with %d is asked again until it answers', async (status) => {
  await open();
  jest.useFakeTimers();
  const down = { kind: 'error', status } as const;
  await giveFault({ ...down, match: 'authenticateUserSPS', times: 1 });
  await giveFault({ ...down, match: 'getUserBlockStatus', times: 1 });
  await signIn('emma');
  await screen.findByText(/unavailable/i);
  for (const isDown of [true, false]) {
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    expect(Boolean(screen.queryByText(/unavailable/i))).toBe(isDown);
  }
  jest.useRealTimers();
});

/** Lets the 20 seconds pass that an answer takes. The customer is told after 15, and the page stays. */
async function waitLong() {
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  screen.getByRole('heading', { name: 'We can’t reach our server' });
  expectToStay();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
}

test('who waits long is told, and gets in all the same when the answer comes', async () => {
  await open();
  jest.useFakeTimers();
  await giveFault({ match: 'authenticateUserSPS', kind: 'slow', ms: 20_000 });
  await signIn('emma');
  await waitLong();
  await findScreen(ScreenMap.BiometricEnrollmentScreen);
});

describe('with biometrics', () => {
  const offer = () => screen.findByText('Log in with fingerprint or face');

  /** Signs a customer in with their password and lets this phone do it without from now on. */
  async function enroll(name: string) {
    const store = await open();
    await signIn(name);
    await findScreen(ScreenMap.BiometricEnrollmentScreen);
    const { crmId } = store.getState().oldReducer.userDetails as Dynamic;
    expect(await enrollWithBiometric(crmId)).toMatchObject({ enrollmentSuccess: true });
    await keepEnrollment(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION);
  }

  test('an enrolled customer is in with a press, once the phone knows them', async () => {
    await enroll('emma');
    const store = await open();
    phone.user.passesBiometrics = false;
    await fireEvent.press(await offer());
    phone.user.passesBiometrics = true;
    expectToStay();
    await fireEvent.press(await offer());
    await findScreen(ScreenMap.DashboardScreen);
    expect(store.getState().oldReducer.userDetails?.emailId).toBe('emma@tuvora.example');
  });

  test('who waits long is told here, too, and still gets in', async () => {
    await enroll('emma');
    await open();
    await giveFault({ match: 'createBiometricChallenge', kind: 'slow', ms: 20_000 });
    const button = await offer();
    jest.useFakeTimers();
    await fireEvent.press(button);
    await waitLong();
    await findScreen(ScreenMap.DashboardScreen);
  });

  test('who has been taken off at the back end signs in with the password', async () => {
    await enroll('emma');
    expect(await optOutOfBiometric()).toBe(true);
    const told = jest.spyOn(dialog, 'showDialog').mockReturnValue();
    await open();
    await fireEvent.press(await offer());
    await waitFor(() => expect(told).toHaveBeenCalledWith('Please log in with your password this time.'));
    expect(screen.queryByText('Log in with fingerprint or face')).toBeNull();
    expectToStay();
    told.mockRestore();
  });

  test('who has given up the screen lock meanwhile signs in with the password', async () => {
    await enroll('emma');
    const told = jest.spyOn(dialog, 'showDialog').mockReturnValue();
    await open();
    const button = await offer();
    phone.hasLostScreenLock = true;
    await fireEvent.press(button);
    await waitFor(() => expect(told).toHaveBeenCalledWith('Please log in with your password this time.'));
    expect(screen.queryByText('Log in with fingerprint or face')).toBeNull();
    told.mockRestore();
  });

  test('a new phone takes the place of the old one', async () => {
    await enroll('emma');
    resetDevice();
    const store = await open();
    await signIn('emma');
    await findScreen(ScreenMap.BiometricEnrollmentScreen);
    expect(store.getState().oldReducer.userDetails?.enrollmentStatus).toBe('enrolled');
    const later = await open();
    await signIn('emma');
    await findScreen(ScreenMap.BiometricEnrollmentScreen);
    expect(later.getState().oldReducer.userDetails?.enrollmentStatus).toBe('not_enrolled');
  });
});
