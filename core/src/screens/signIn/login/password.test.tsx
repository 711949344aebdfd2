import { findScreen, openScreen } from '@test/openScreen';
import { fireEvent, screen } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';

test('the password does not stay in its field under the next page', async () => {
  await openScreen({ guestIn: 'GB' }, ScreenMap.UserLogin);
  await fireEvent.changeText(
    await screen.findByTestId(TEST_IDS.USERLOGIN_TEXTINPUT_USERNAME),
    'noah@tuvora.example',
  );
  const password = () =>
    screen.getByTestId(TEST_IDS.USERLOGIN_TEXTINPUT_PASSWORD, { includeHiddenElements: true });
  await fireEvent.changeText(password(), 'Sandbox1!');
  await fireEvent.press(screen.getByTestId(TEST_IDS.LOGIN_BUTTON_LOGIN));
  await findScreen(ScreenMap.VerifyPhone);
  expect(password()).toHaveDisplayValue('');
});
