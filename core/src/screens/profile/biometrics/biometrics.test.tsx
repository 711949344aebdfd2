import { phone } from '@test/device/_phone';
import { untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { openProfile, press } from '@test/profile';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { isEnrolledHere } from '@/screens/signIn/device/enrollment';
import { SecureEnclaveService } from '@/screens/signIn/device/SecureEnclaveService';
import { checkIsBiometricAllowed } from './biometricStanding';

const keychain = KeychainManager.getInstance();
const toggle = () => screen.getByRole('switch');
const passwordField = () => screen.findByPlaceholderText('Your password');

afterEach(() => jest.restoreAllMocks());

async function confirm(password = 'Sandbox1!') {
  await fireEvent.changeText(await passwordField(), password);
  await press('Confirm');
}
async function beginSwitchingOn() {
  await openProfile('emma');
  await press('Security');
  await fireEvent.press(toggle());
}

test.each([
  ['a free phone', true, {}],
  ['a phone without hardware keys', false, { hasKeys: false }],
  ['a phone that serves somebody else', false, { isTaken: true }],
  ['a country where nobody may enrol', false, { countries: ['XX'] }],
  ['somebody who is enrolled there', true, { countries: ['XX'], isTaken: true, isOwn: true }],
])('for %s the switch shows: %s', async (_, isAllowed, facts) => {
  const { hasKeys, isTaken, isOwn, countries } = {
    hasKeys: true,
    isTaken: false,
    isOwn: false,
    countries: ['GB'],
    ...facts,
  };
  await openProfile('emma');
  jest.spyOn(SecureEnclaveService, 'isHardwareAttestationSupported').mockResolvedValue(hasKeys);
  jest.spyOn(ConfigManager.getInstance(), 'allowedBiometricEnrollmentService').mockReturnValue(countries);
  if (isTaken) {
    await keychain.setSecureItem(STORAGE_KEYS.USER_CRM_ID, 'crm-of-somebody');
    await keychain.setItem(STORAGE_KEYS.BIOMETRIC_ENROLLED_FLAG, 'true');
  }
  expect(await checkIsBiometricAllowed(isOwn)).toBe(isAllowed);
});

test('the right password and the sensor switch it on; only the back end’s word switches it off', async () => {
  await beginSwitchingOn();
  await confirm('wrong');
  await screen.findByText('This password isn’t right.');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await confirm();
  await waitFor(() => expect(toggle()).toBeChecked());
  expect(await keychain.getSecureItem(STORAGE_KEYS.USER_CRM_ID)).toBe('crm-101');

  await giveFault({ match: 'optOutOfLocalAuthentication', kind: 'error', message: 'Not today.', times: 1 });
  await fireEvent.press(toggle());
  await press('Switch off');
  await screen.findByText('Not today.');
  expect(await isEnrolledHere()).toBe(true);

  await giveFault({ match: 'optOutOfLocalAuthentication', kind: 'null', times: 1 });
  await fireEvent.press(await screen.findByRole('switch', { checked: true }));
  await press('Switch off');
  await waitFor(() => expect(toggle()).not.toBeChecked());
  expect(await isEnrolledHere()).toBe(false);
});

test('a prompt that is cancelled changes nothing, and the password is gone with its pop-up', async () => {
  await beginSwitchingOn();
  phone.user.passesBiometrics = false;
  await confirm();
  await waitFor(() => expect(screen.queryByText('Confirm')).toBeNull());
  await untilAnswered();
  await fireEvent.press(await screen.findByRole('switch', { checked: false }));
  expect(await passwordField()).toHaveDisplayValue('');
});

test('nobody is enrolled on a phone that refuses to keep the secret', async () => {
  await beginSwitchingOn();
  jest.spyOn(keychain, 'setSecureItem').mockResolvedValue(false);
  await confirm();
  await screen.findByText('Biometric Enrollment Error');
  expect(await screen.findByRole('switch')).not.toBeChecked();
  expect(await isEnrolledHere()).toBe(false);
});
