import { currentScreen, findScreen, goBack, goTo, type Store, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { choose, openReplacement, press, returnToReplacement } from '@test/replacement';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { simReplacementSubmittedOrderRequest } from '@/state/apiMinor';

const msisdn = '4915510010002';
const params = { enableSimSwap: true, currentSelectedMsisdn: msisdn };
const goOn = () => screen.getByRole('button', { name: 'Continue' });

async function fillForm() {
  const store = await openReplacement('jonas', params);
  await choose('Choose a reason', 'Lost or stolen');
  expect(goOn()).toBeDisabled();
  return store;
}

async function reachQuestion() {
  const store = await fillForm();
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('Continue');
  await screen.findByText('We send the eSIM to jonas@tuvora.example.');
  return store;
}

async function passCode() {
  await press('Yes');
  await fireEvent.changeText(
    await screen.findByTestId(TEST_IDS.PROFILE_ADDRESS_VERIFY_TEXTINPUT_OTP),
    '123456',
  );
  await press('Continue');
}

describe('the order', () => {
  it('leads to help for a card, without the tick', async () => {
    await fillForm();
    await press('SIM card by post', 'radio');
    await press('Continue');
    await press('Ask our team');
    expect(await findScreen(ScreenMap.HelpScreen)).toEqual({ backButton: true });
  });

  it('leads to the profile for another e-mail address', async () => {
    await reachQuestion();
    await press('Change');
    await press('Cancel');
    await press('Change');
    await press('Go to my profile');
    expect(await findScreen(ScreenMap.UserProfileScreen)).toEqual({ isChangeEmail: true });
  });

  it('puts an eSIM into the cart after the code, where the next visit finds it', async () => {
    const store = await reachQuestion();
    await passCode();
    expect(await findScreen(ScreenMap.OrderDetailScreen)).toEqual({ msisdn });
    expect(store.getState().apiMinor.addSimSwapProduct.data).toMatchObject({
      selectedSimType: 'ESIM',
      addSimSwapProduct: { items: [{ product: { sku: 'lost/stolen', name: 'SIM Replacement' } }] },
    });
    await goBack();
    await goBack();
    await returnToReplacement(params);
    await findScreen(ScreenMap.OrderDetailScreen);
  });

  it.each([
    ['EXPIRED_MSISDN', 'We couldn’t replace your SIM'],
    ['BUSY', 'Something went wrong!'],
  ])('sends no code when the check of the number answers %s', async (code, told) => {
    await reachQuestion();
    await giveFault({ match: 'verify/msisdn', kind: 'error', status: 400, message: 'No.', code });
    await press('Yes');
    expect(await screen.findByText(told)).toBeOnTheScreen();
    expect(currentScreen().name).toBe(ScreenMap.SimSwapScreen);
  });

  it('keeps the form when the cart answers nothing', async () => {
    await reachQuestion();
    await giveFault({ match: 'addSimSwapProduct', kind: 'null' });
    await passCode();
    expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();
    expect(currentScreen().name).toBe(ScreenMap.SimSwapScreen);
    expect(goOn()).toBeEnabled();
  });
});

it('asks to pay an open bill before its number gets a new SIM', async () => {
  await openReplacement('emil');
  await choose('Choose a number', /Oma/);
  await press('Not now');
  await choose('Choose a number', /Oma/);
  await press('Pay now');
  await findScreen(ScreenMap.OrderHistoryScreen);
  await goBack();
  expect(screen.getByRole('button', { name: 'Choose a number' })).toBeOnTheScreen();
});

describe('the activation', () => {
  const order = (store: Store) =>
    store.dispatch(simReplacementSubmittedOrderRequest({ msisdn, productId: 'ESIM', reason: '' }));
  const fill = async (hint: string, text: string) => {
    await fireEvent.changeText(screen.getByPlaceholderText(hint), text);
    await fireEvent(screen.getByPlaceholderText(hint), 'endEditing');
  };
  async function reachForm(iccId: string) {
    const store = await openReplacement('jonas', params, order);
    await press('Switch now');
    await fill('8 digits', '12345678');
    await fill('10 digits', iccId);
    return store;
  }

  it('is offered for its own number, by every way to the page, and keeps no other from a new SIM', async () => {
    await openReplacement('jonas', { ...params, currentSelectedMsisdn: '4915510010001' }, order);
    await choose('Choose a reason', 'Lost or stolen');
    await fireEvent.press(screen.getByRole('checkbox'));
    expect(goOn()).toBeEnabled();

    await goTo(ScreenMap.ManageYourSimScreen);
    await returnToReplacement();
    await choose('Choose a number', /Büro/);
    expect(screen.getByRole('button', { name: 'Switch now' })).toBeEnabled();
    await returnToReplacement();
    expect(screen.getByRole('button', { name: 'Choose a number' })).toBeEnabled();
  });

  it('names a wrong length at its field', async () => {
    await reachForm('8949000000000000001');
    await fill('8 digits', '1234567');
    expect(screen.getByText('A PUK has 8 digits.')).toBeOnTheScreen();
    expect(screen.getByText('Please enter exactly 10 digits.')).toBeOnTheScreen();
    expect(goOn()).toBeDisabled();
  });

  it.each([
    ['1234560000', undefined, 'This eSIM is already in use'],
    ['12345abcde', undefined, 'These don’t match'],
    ['1234567890', 'error', 'Something went wrong!'],
    ['1234567890', 'null', 'Your eSIM is on'],
    ['1234567890', 'lost', 'Your eSIM is on'],
  ] as const)('answers %s (%s) in words', async (iccId, kind, told) => {
    await reachForm(iccId);
    if (kind)
      await giveFault({
        match: 'activateIdleSimReplacement',
        kind,
        isDone: true,
        status: 200,
        message: 'No.',
        code: 'too_many_requests',
      });
    await press('Continue');
    expect(await screen.findByText(told)).toBeOnTheScreen();
  });

  it('does without the words of its pages', async () => {
    await openReplacement('jonas', params, (store) => {
      order(store);
      return giveFault({ match: 'roveriri/sim-replacement', kind: 'error', status: 500 });
    });
    await screen.findByRole('heading', { name: 'Activate your SIM' });
    await press('Continue');
    await fireEvent.changeText(await screen.findByLabelText('PUK'), '12345678');
    await fireEvent.changeText(screen.getByLabelText('ICCID'), '1234567890');
    await press('Continue');
    expect(await screen.findByText('Your eSIM is on')).toBeOnTheScreen();
  });

  it('confirms, keeps neither number, and does not confirm the next order with it', async () => {
    const store = await reachForm('1234567890');
    await press('Continue');
    expect(await screen.findByText('Your eSIM is on')).toBeOnTheScreen();
    expect(JSON.stringify(store.getState().apiMinor)).not.toContain('12345678');

    await goTo(ScreenMap.ManageYourSimScreen);
    await returnToReplacement(params);
    expect(screen.getByText('Choose a reason')).toBeOnTheScreen();

    await goBack();
    await act(async () => order(store));
    await untilAnswered();
    await returnToReplacement(params);
    await press('Switch now');
    expect(screen.getByPlaceholderText('8 digits')).toHaveDisplayValue('');
  });
});
