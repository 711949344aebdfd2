import type { Fault } from '@sandbox/core/faults';
import { currentScreen, findScreen, untilAnswered } from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { openProfile, passCodeScreen, press } from '@test/profile';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CHANGE_EMAIL_OTP_VERIFIED } from '@/common/constants/sheetsAndEvents';
import { ScreenMap } from '@/navigation/routes';
import { tellApp } from '@/platform/appEvents';
import { sendPinEmailForPukRequest } from '@/state/apiMinor';

const [NEW, REPEATED] = ['New e-mail address', 'Once more'];
const FREE = 'emma.clarke@example.com';
const DONE = 'From now on you log in with your new address.';

const saveButton = () => screen.getByRole('button', { name: 'Save' });

async function edit(row: 0 | 1, customer = 'emma', before?: () => unknown) {
  await openProfile(customer, before);
  await press('E-mail and password');
  await fireEvent.press(screen.getAllByRole('button', { name: 'Change' })[row]!);
}
async function enter(label: string, text: string) {
  await fireEvent.changeText(await screen.findByLabelText(label), text);
  await fireEvent(screen.getByLabelText(label), 'endEditing');
  await untilAnswered();
}
async function fillForm() {
  await edit(0);
  await passCodeScreen();
  await enter(NEW, FREE);
  await enter(REPEATED, FREE);
}

test('the password is changed on its own screen', async () => {
  await edit(1);
  await findScreen(ScreenMap.ChangePasswordScreen);
});

test('with several contracts the customer first confirms that it counts for all', async () => {
  await edit(0, 'jonas');
  await screen.findByText('For all your numbers');
  expect(currentScreen().name).toBe(ScreenMap.UserProfileScreen);
  await fireEvent.press(screen.getByTestId('confirmCancelPPButtonConfirm'));
  expect(await findScreen(ScreenMap.AddressVerificationScreen)).toMatchObject({ isEmailChangeFlow: true });
});

test.each([
  ['email_request_already_in_queue', 'We’re on it'],
  ['email_change_request_too_soon', 'That was quick'],
  ['other', 'Not today.'],
])('a change that is refused with %s says "%s"', async (code, text) => {
  await edit(0, 'emma', () =>
    giveFault({ match: 'isUserEmailChangeEligible', kind: 'error', code, message: 'Not today.' }),
  );
  await screen.findByText(text);
  expect(currentScreen().name).toBe(ScreenMap.UserProfileScreen);
});

test('Save is off, with the reason under its field, until a free address stands there twice', async () => {
  await edit(0);
  await passCodeScreen();
  for (const [label, text, reason] of [
    [NEW, 'emma@', /./],
    [NEW, 'noah@tuvora.example', /already has an account/],
    [NEW, FREE, undefined],
    [REPEATED, 'grace@tuvora.example', /already has an account/],
    // The gateway finds this one free.
    [REPEATED, FREE.toUpperCase(), /two addresses differ/],
  ] as const) {
    await enter(label, text);
    expect(screen.getByLabelText(label).props.accessibilityHint).toEqual(
      reason && expect.stringMatching(reason),
    );
    expect(saveButton()).toBeDisabled();
  }
  await enter(REPEATED, FREE);
  await press('Save');
  await screen.findByText(DONE);
});

test('a check that fails says so under its field, and can be had again', async () => {
  await edit(0);
  await passCodeScreen();
  await giveFault({ match: 'validateEmailSPS', kind: 'error', status: 500 });
  await enter(NEW, FREE);
  expect(screen.getByLabelText(NEW).props.accessibilityHint).toMatch(/^Something went wrong/);
  world().faults.length = 0;
  await enter(REPEATED, FREE);
  expect(saveButton()).toBeEnabled();
});

test('when the gateway wants another code, the texts are there again after it', async () => {
  await fillForm();
  await giveFault({
    match: 'createEmailChangeRequest',
    kind: 'error',
    message: 'old_email_not_verified',
    times: 1,
  });
  await press('Save');
  await passCodeScreen();
  expect(await screen.findByLabelText(REPEATED)).toHaveDisplayValue(FREE);
  await waitFor(() => expect(saveButton()).toBeEnabled());
});

test.each([
  ['is refused', { kind: 'error', message: 'Not today.' }, 'Not today.'],
  ['gets a no', { kind: 'changed', values: { createEmailChangeRequest: false } }, /^Something went wrong/],
] satisfies [string, Omit<Fault, 'match'>, unknown][])(
  'a change that %s is no success',
  async (_, fault, text) => {
    await fillForm();
    await giveFault({ match: 'createEmailChangeRequest', ...fault });
    await press('Save');
    await screen.findByText(text);
    expect(screen.queryByText(DONE)).toBeNull();
  },
);

test('a code that somebody else asked for opens nothing', async () => {
  const store = await openProfile('emma');
  await act(async () => store.dispatch(sendPinEmailForPukRequest({ msisdn: '447700900101', captcha: '' })));
  await untilAnswered();
  await act(async () => tellApp(CHANGE_EMAIL_OTP_VERIFIED));
  expect(currentScreen().name).toBe(ScreenMap.UserProfileScreen);
  expect(screen.queryByLabelText(NEW)).toBeNull();
});
