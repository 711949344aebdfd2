/*
 * Walks the two ways to pay from the choice of a method to the confirmation, pressing buttons by
 * their names and checking the parameters that arrive there.
 */
import { findScreen, openScreen } from '@test/openScreen';
import { fireEvent, screen } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';

/**
 * Waits for the button to appear and fails if none does, so `at(-1)` has a match to return and the
 * cast merely settles the type. Of several buttons with one name, the last is pressed.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);

test('by credit and card to the result; the card’s code is hidden and never filled in', async () => {
  await openScreen('emma', ScreenMap.PaymentMethodScreen);
  // A pattern, because the button's name goes on with the balance.
  await press(/^Credits/);
  // Visible without a further press, since taking the credit also opens the summary.
  expect(screen.getByText('Credit Payment')).toBeVisible();
  expect(screen.queryByText('Credits')).toBeNull();

  await press('Pay with Card');
  await press('ADD A NEW CARD +');
  expect((await screen.findByPlaceholderText('XXX')).props).toMatchObject({
    secureTextEntry: true,
    autoComplete: 'off',
    textContentType: 'none',
  });
  await press('XX');
  await press('March');
  // March is chosen by name but shown in the field as its number.
  expect(screen.getByText('3')).toBeVisible();
  await press('PAY NOW');
  expect(await findScreen(ScreenMap.PaymentConfirmationScreen)).toEqual({
    paymentMethodIdentifier: 'PayWithCard',
  });
});

test('by PayPal to the result', async () => {
  await openScreen('emma', ScreenMap.PaymentMethodScreen);
  // Pressed one after another, as each button is on the screen that the press before it opened.
  for (const name of ['Pay with Paypal', 'PAY NOW', 'TEMP BUTTON TO NAVIGATE', 'CONTINUE']) await press(name);
  expect(await findScreen(ScreenMap.PaymentConfirmationScreen)).toEqual({
    paymentMethodIdentifier: 'PayWithPaypal',
  });
});
