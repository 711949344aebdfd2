import { CODE } from '@sandbox/core/codes';
import { findScreen, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { CartActions } from '@/state/cart/CartActions';
import { generateFreeSimPlanObject } from '@/state/cart/cartPlans';
import { resendOTPNewUserRegistration } from '@/state/user/registration';

const txtEmailAddress = 'alex@example.org';
const toasts = jest.spyOn(toast, 'show');
const lastToast = () => toasts.mock.lastCall?.[0].text1;

const addSim = () => CartActions.addProductToCart(generateFreeSimPlanObject('Free Sim'));
const open = () =>
  openScreen(
    { guestIn: 'GB' },
    ScreenMap.FreeSimEmailVerification,
    { detailsInfo: { txtEmailAddress } },
    {
      async before() {
        await addSim();
        await resendOTPNewUserRegistration(txtEmailAddress);
      },
    },
  );

async function enterCode(code: string) {
  await fireEvent.changeText(await screen.findByLabelText('Verification Code'), code);
  await fireEvent(screen.getByLabelText('Verification Code'), 'endEditing');
  await untilAnswered();
}

test('the right code lets a guest order, once more after an order without a number', async () => {
  const store = await open();
  await enterCode('000000');
  expect(screen.getByLabelText('Verification Code')).toBeEnabled();
  await enterCode(CODE);
  expect(screen.getByLabelText('Verification Code')).toBeDisabled();
  await screen.findByText('Thank you! Your email has been verified');

  await giveFault({ match: 'checkoutCart', kind: 'null', times: 1 });
  await fireEvent.press(screen.getByRole('button', { name: 'CONTINUE' }));
  await waitFor(() => expect(lastToast()).toBe('Something went wrong!'));
  expect(store.getState().apiPurchase.cart.data.items).toHaveLength(1);
  // The sandbox has taken that order, and only lost its number.
  await act(async () => {
    CartActions.clearCart();
    await addSim();
  });
  await untilAnswered();

  await fireEvent.press(await screen.findByRole('button', { name: 'CONTINUE' }));
  const result = await findScreen(ScreenMap.PaymentConfirmationScreen);
  expect(result).toEqual({ orderId: expect.stringMatching(/\d/), paymentMethodIdentifier: 'FreeSim' });
  expect(store.getState().apiPurchase.cart.data.items).toEqual([]);
});

test('an order that comes with an error is an order all the same', async () => {
  await open();
  await enterCode(CODE);
  await screen.findByText('Thank you! Your email has been verified');
  const { fetch } = global;
  global.fetch = async (...call) => {
    const answer = await fetch(...call);
    const text = await answer.clone().text();
    if (!text.includes('order_number')) return answer;
    return Response.json({ ...JSON.parse(text), errors: [{ message: 'No letter was sent.' }] });
  };
  await fireEvent.press(screen.getByRole('button', { name: 'CONTINUE' }));
  await findScreen(ScreenMap.PaymentConfirmationScreen);
});

test('a new code can be had once a minute', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  await open();
  const resend = await screen.findByRole('button', { name: /^Resend verification code in 00:\d\d$/ });
  expect(resend).toBeDisabled();
  await act(async () => jest.advanceTimersByTime(60_000));
  await fireEvent.press(screen.getByRole('button', { name: 'Resend verification code' }));
  await waitFor(() => expect(lastToast()).toBe('OTP is resend successfully to al*******@example.org'));
  expect(resend).toBeDisabled();
});
