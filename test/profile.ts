import { fireEvent, screen } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { findScreen, openScreen, type Store, untilAnswered } from './openScreen';

/* What the tests of the profile's sections do again and again. */

export const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));

export async function openProfile(customer: string, before?: (store: Store) => unknown) {
  const store = await openScreen(customer, ScreenMap.UserProfileScreen, undefined, { before });
  await untilAnswered();
  return store;
}

/** Passes the code screen, and answers what it was opened with. An e-mail has been sent by then, a text message not. */
export async function passCodeScreen() {
  const params = await findScreen(ScreenMap.AddressVerificationScreen);
  const goOn = async () => {
    await untilAnswered();
    await fireEvent.press(
      (await screen.findAllByTestId(TEST_IDS.PROFILE_ADDRESS_VERIFY_BUTTON_CONTINUE))[0]!,
    );
  };
  if (!params.isEmailChangeFlow) await goOn();
  await fireEvent.changeText(
    await screen.findByTestId(TEST_IDS.PROFILE_ADDRESS_VERIFY_TEXTINPUT_OTP),
    '12345',
  );
  await goOn();
  await findScreen(ScreenMap.UserProfileScreen);
  await untilAnswered();
  return params;
}

/** The boxes that are ticked, by their place from the top. */
export const ticks = () =>
  screen
    .queryAllByRole('checkbox')
    .map(({ props }) => props['aria-checked'] ?? props.accessibilityState.checked);
