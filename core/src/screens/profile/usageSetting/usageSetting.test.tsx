import { findScreen, goBack, goTo, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { openProfile, passCodeScreen, press, ticks } from '@test/profile';
import { act, screen, waitFor } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { getUsageHistorySettingsRequest } from '@/state/apiUser';
import { isUsageHistoryOff } from '@/state/user/usageSetting';

const SECTION = 'Your usage history';
const [EVERYTHING, NOTHING] = [
  [true, false, false],
  [false, false, true],
];
const failure = { match: 'usage-history/settings', kind: 'error', status: 500, times: 1 } as const;

test('the section opens only after the code, and keeps the choice when saving fails', async () => {
  const store = await openProfile('mia');
  await press(SECTION);
  await findScreen(ScreenMap.AddressVerificationScreen);
  await goBack();
  expect(ticks()).toEqual([]);

  await press(SECTION);
  await passCodeScreen();
  expect(ticks()).toEqual(EVERYTHING);
  await press('Nothing', 'checkbox');
  await giveFault(failure);
  await press('Save');
  await screen.findByText('Something went wrong!');
  expect(ticks()).toEqual(NOTHING);

  const hideToast = jest.spyOn(toast, 'hide');
  await press('Save');
  await screen.findByText('Saved');
  expect(hideToast).toHaveBeenCalled();
  await waitFor(() => expect(isUsageHistoryOff(store.getState())).toBe(true));
});

test('while the setting is unknown nothing is ticked, and nothing can be saved by accident', async () => {
  await openProfile('mia');
  await giveFault(failure);
  await goTo(ScreenMap.UserProfileScreen, { openUsageHistory: true });
  await untilAnswered();
  expect(ticks()).toEqual([false, false, false]);
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();

  // No code was entered here, which the back end notices.
  await press('Nothing', 'checkbox');
  await press('Save');
  await screen.findByText('Something went wrong!');
});

test('each contract has its row, its choice and its own code', async () => {
  const store = await openProfile('jonas');
  await goTo(ScreenMap.UserProfileScreen, { openUsageHistory: true, preExpandMsisdn: '4915510010001' });
  await untilAnswered();
  await press('Nothing', 'checkbox');
  await press('015510010002');
  expect(ticks()).toEqual(EVERYTHING);
  expect(screen.queryByText('Save')).toBeNull();

  await press('Nothing', 'checkbox');
  await press('Save');
  expect(await passCodeScreen()).toMatchObject({ msisdn: '015510010002' });
  await screen.findByText('Saved');
  await press('CLOSE');
  // Another screen asks for one setting, which takes the list's place in the store.
  await act(async () => store.dispatch(getUsageHistorySettingsRequest()));
  await untilAnswered();
  await waitFor(() => expect(ticks()).toEqual(NOTHING));
  expect(screen.queryByText('Save')).toBeNull();
  await press('015510010001');
  expect(ticks()).toEqual(EVERYTHING);
});
