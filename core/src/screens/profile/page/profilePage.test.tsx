import { currentScreen, findScreen, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { openProfile, press } from '@test/profile';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { followLink } from '@/common/slots';
import { inKeychain } from '@/common/storage/stored';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { getFullUserDetailsRequest } from '@/state/apiUser';

const PROFILE = ScreenMap.UserProfileScreen;
const NOT_LOADED = 'We couldn’t load your personal details.';

const openSections = () => screen.queryAllByRole('button', { expanded: true });
const failure = (message: string) =>
  ({ match: 'getPersonalDetails', kind: 'error', message, times: 1 }) as const;

test('one section is open at a time, and the details stay in the store for the cart', async () => {
  const store = await openProfile('emma');
  await press('Your name');
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('Emma');
  await press('Your address');
  expect(screen.queryByLabelText('First name')).toBeNull();
  await press('Your address');
  expect(openSections()).toEqual([]);
  expect(store.getState().apiUser.fullUserDetails.data?.getPersonalDetails?.dateOfBirth).toBe('1980-04-10');
});

test.each([
  ['emma', 'Stop my plan', 'End my contract'],
  ['jonas', 'End my contract', 'Stop my plan'],
])('%s is led to "%s"', async (customer, own, other) => {
  await openProfile(customer);
  expect(screen.queryByText(other)).toBeNull();
  expect(Boolean(screen.queryByText(/apply to all your numbers/))).toBe(customer === 'jonas');
  await press(own);
  expect((await findScreen(ScreenMap.DynamicFormScreen)).url).toMatch(/cancel/);
});

test.each([
  ['chloe', /Days left .*: \d$/],
  ['hugo', /suspended|blocked|paused/i],
  ['louis', undefined],
])('the notice about registering the SIM of %s: %s', async (customer, text) => {
  await openProfile(customer);
  const notice = screen.queryByTestId(TEST_IDS.MESSAGECARD_LABEL_MESSAGE);
  if (text) expect(notice).toHaveTextContent(text);
  else expect(notice).toBeNull();
});

test.each([
  ['sanne', true],
  ['lotte', false],
])('%s without a last name is warned: %s', async (customer, isWarned) => {
  await openProfile(customer, () =>
    giveFault({ match: 'getPersonalDetails', kind: 'null', fields: ['lastName'] }),
  );
  expect(Boolean(screen.queryByText(/^Something is missing here/))).toBe(isWarned);
});

describe('personal details that don’t come', () => {
  test.each(['error', 'null'] as const)('can be asked for again (%s)', async (kind) => {
    await openProfile('emma', () => giveFault({ ...failure('Away'), kind }));
    expect(await screen.findByText(NOT_LOADED)).toBeOnTheScreen();
    await press('Try again');
    await press('Your name');
    await waitFor(() => expect(screen.getByLabelText('First name')).toHaveDisplayValue('Emma'));
    expect(screen.queryByText(NOT_LOADED)).toBeNull();
  });

  test('lead to the dashboard where the account has none, unless another screen asked', async () => {
    const store = await openProfile('emma', () => giveFault(failure('Away')));
    await giveFault({ ...failure('Cannot read properties of null'), times: 2 });
    await act(async () => store.dispatch(getFullUserDetailsRequest({ country: 'GB' })));
    await untilAnswered();
    expect(currentScreen().name).toBe(PROFILE);

    await press('Try again');
    await waitFor(() => expect(currentScreen().name).not.toBe(PROFILE));
  });

  test('end the loader when another screen repeats the request', async () => {
    const slow = () => giveFault({ match: 'getPersonalDetails', kind: 'slow', ms: 1500, times: 1 });
    const store = await openScreen('emma', PROFILE, undefined, { before: slow });
    await act(async () => store.dispatch(getFullUserDetailsRequest({ country: 'GB' })));
    await untilAnswered();
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
    await press('Your name');
    expect(screen.getByLabelText('First name')).toHaveDisplayValue('Emma');
  });
});

test('a screen can open the usage history without a code, once; a link can’t', async () => {
  await openProfile('mia');
  const smuggled = { appNavigationLink: 'profile', openUsageHistory: true };
  await act(async () => followLink('/de/profile.html?openUsageHistory=true', smuggled));
  await untilAnswered();
  expect(currentScreen().name).toBe(PROFILE);
  expect(openSections()).toEqual([]);

  await press('Your name');
  await goTo(PROFILE, { openUsageHistory: true });
  expect(await screen.findByRole('button', { expanded: true })).toHaveTextContent('Your usage history');
  expect(currentScreen().params).toEqual({});
});

test('the note about biometric login shows once it is on, and is closed for good', async () => {
  const note = 'You can now log in without your password.';
  await openProfile('emma');
  await press('Security');
  await fireEvent.press(screen.getByRole('switch'));
  await fireEvent.changeText(await screen.findByPlaceholderText('Your password'), 'Sandbox1!');
  await press('Confirm');
  await screen.findByText(note);
  await waitFor(() => expect(screen.queryByPlaceholderText('Your password')).toBeNull());
  await press('CLOSE');
  expect(screen.queryByText(note)).toBeNull();
  expect(await inKeychain.read(STORAGE_KEYS.NEW_BIOMETRIC_REGISTRATION_PROFILE)).toBe('false');
});
