import { watch } from '@test/checkout';
import { holdReply } from '@test/money/troubles';
import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  history,
  openScreen,
  untilAnswered,
} from '@test/openScreen';
import { giveFault } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { choose, openReplacement, press, returnToReplacement } from '@test/replacement';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { getMultiMsisdnDetailsRequest } from '@/state/apiUser';

const [AMELIAS_CARD, EMMAS] = ['447700900106', '447700900101'];
const WRONG = 'This code isn’t right.';
const ON_ITS_WAY = 'A new SIM is already on its way.';

const logs = () => LogsManager.getInstance();
const goOn = () => screen.getByRole('button', { name: 'Continue' });
const firstBox = () => screen.findByLabelText('Digit 1 of 6');

async function enter(code: string) {
  await fireEvent.changeText(await firstBox(), code);
  await press('Continue');
}

async function reachCode(customer = 'amelia') {
  const isESim = customer === 'emma';
  const store = await openReplacement(customer, { currentSelectedMsisdn: isESim ? EMMAS : AMELIAS_CARD });
  await choose('Choose a reason', 'Lost or stolen');
  if (isESim) {
    expect(goOn()).toBeDisabled();
    await fireEvent.press(screen.getByRole('checkbox'));
  }
  await press('Continue');
  await firstBox();
  return store;
}

async function reachDelivery() {
  await reachCode();
  await enter('123456');
  await screen.findByDisplayValue('Albion Street');
}

afterEach(() => jest.restoreAllMocks());

it('has guests log in first, who go back to where they came from', async () => {
  await openScreen({ guestIn: 'GB' }, ScreenMap.HelpScreen);
  await returnToReplacement();
  await findScreen(ScreenMap.UserLogin);
  await goBack();
  expect(history()).not.toContain(ScreenMap.SimSwapScreen);
});

describe('the order form', () => {
  it('is about the number whose card was pressed last, also where an earlier form is still open', async () => {
    await openReplacement('amelia', { currentSelectedMsisdn: AMELIAS_CARD });
    await choose('Choose a reason', 'Lost or stolen');
    await goTo(ScreenMap.ManageYourSimScreen);
    await returnToReplacement({ currentSelectedMsisdn: '447700900107' });
    expect(screen.getByRole('button', { name: '07700900107, Work' })).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Choose a reason' })).toBeOnTheScreen();
  });

  it('keeps the customer’s choice when the numbers come again, and drops the reason with the number', async () => {
    const store = await openReplacement('amelia', { currentSelectedMsisdn: AMELIAS_CARD });
    await choose('Choose a reason', 'Lost or stolen');
    await choose('07700900106', /07700900107/);
    await act(async () => store.dispatch(getMultiMsisdnDetailsRequest()));
    await untilAnswered();
    expect(screen.getByRole('button', { name: '07700900107, Work' })).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Choose a reason' })).toBeOnTheScreen();
    expect(screen.queryByText('Delivery')).toBeNull();
  });

  it('tells of a number that is not active, and leads to help', async () => {
    await openReplacement('magnus');
    await screen.findByText('We couldn’t replace your SIM');
    await fireEvent.press(screen.getByTestId(/paymentFailedCardCancel/i));
    await findScreen(ScreenMap.ContactUsScreen);
  });

  it('offers another try without the numbers, but does without the pending orders', async () => {
    await openReplacement('amelia', undefined, () =>
      giveFault({ match: 'get-prfm', kind: 'error', status: 500 }),
    );
    expect(screen.getByText('Choose a number')).toBeOnTheScreen();
    await goBack();
    await giveFault({ match: 'getMultiMsisdnDetails', kind: 'null', times: 1 });
    await returnToReplacement();
    await press(/try again/i);
    expect(screen.getByText('Choose a number')).toBeOnTheScreen();
  });

  it('says why no code was sent, and stays filled in', async () => {
    await openReplacement('amelia', { currentSelectedMsisdn: AMELIAS_CARD });
    await choose('Choose a reason', 'Lost or stolen');
    await giveFault({
      match: 'sendOTPToEmail',
      kind: 'error',
      status: 200,
      message: 'No.',
      code: 'expired_msisdn ',
    });
    await press('Continue');
    expect(await screen.findByText('This number has expired.')).toBeOnTheScreen();
    expect(goOn()).toBeEnabled();
  });
});

describe('the code', () => {
  it.each([
    ['111111', WRONG],
    ['888888', 'This code has expired. Ask for a new one.'],
  ])('%s is refused, and the right one goes over it', async (code, error) => {
    await reachCode();
    await enter(code);
    expect(screen.getByText(error)).toBeOnTheScreen();
    expect(goOn()).toBeDisabled();
    await enter(`${code[0]}123456`);
    await findScreen(ScreenMap.SimSwapShippingDetails);
  });

  it.each([
    [false, WRONG],
    [null, 'Something went wrong!'],
  ])('isn’t passed when the answer says of it %j', async (verified, told) => {
    await reachCode();
    await giveFault({ match: 'verifyEmailOTP', kind: 'changed', values: { verified } });
    await enter('123456');
    expect(await screen.findByText(told)).toBeOnTheScreen();
    expect(currentScreen().name).toBe(ScreenMap.SimSwapVerifyEmail);
  });

  it('starts afresh with a new one, which the form below leaves alone', async () => {
    const reason = jest.spyOn(logs(), 'logSimSwapReplacementReason');
    const sent = jest.spyOn(logs(), 'logSimSwapReplacementOtpSend');
    await reachCode();
    await enter('111111');
    await press('Send it again');
    expect(await firstBox()).toHaveDisplayValue('');
    expect(screen.getByText(/^Send it again in 00:\d\d$/)).toBeOnTheScreen();
    expect(reason.mock.calls).toEqual([['Lost or stolen', true]]);
    expect(sent.mock.calls).toEqual([[true], [true]]);
  });
});

describe('a card by post', () => {
  it('is ordered once, leaves no form to go back to, and is then on its way', async () => {
    await reachDelivery();
    const orders = watch('/sim-swap/prfm-request');
    const button = goOn();
    await pressTwice(() => fireEvent.press(button));
    const { currentShippingDetails } = await findScreen(ScreenMap.SimSwapOrderConfirmation);
    expect(orders()).toBe(1);
    expect(currentShippingDetails).toMatchObject({
      customer: { msisdn: '07700900106', contactEmail: 'amelia@tuvora.example', lastname: 'Ward' },
      deliveryAddress: {
        address1: 'Albion Street',
        town: 'London',
        country: 'GB',
        saveAsDefaultAddress: false,
      },
      simSwapDetails: { reason: 'lost/stolen' },
    });
    expect(await screen.findByText(/^07700900106 is blocked/)).toBeOnTheScreen();
    expect(history()).toHaveLength(2);

    await press('Done');
    const logged = jest.spyOn(logs(), 'logSimSwapReplacementError');
    await returnToReplacement({ currentSelectedMsisdn: AMELIAS_CARD });
    // Choosing the refused number again must not clear its error.
    await choose('07700900106', '07700900106');
    await choose('Choose a reason', 'Lost or stolen');
    expect(screen.getByText(ON_ITS_WAY)).toBeOnTheScreen();
    expect(goOn()).toBeDisabled();
    expect(logged.mock.calls).toEqual([[ON_ITS_WAY]]);
  });

  it('tells of a refusal, and confirms the next try even without its page', async () => {
    await reachDelivery();
    const logged = jest.spyOn(logs(), 'logSimSwapReplacementConfirmation');
    await giveFault({
      match: 'prfm-request',
      kind: 'error',
      status: 400,
      message: 'No.',
      code: 'request_already_exist',
      times: 1,
    });
    await giveFault({ match: 'sim-replacement/ordered', kind: 'error', status: 500 });
    await press('Continue');
    await screen.findByText('We couldn’t replace your SIM');
    await fireEvent.press(screen.getAllByRole('button', { name: /close/i })[0]!);
    await press('Continue');
    expect(await screen.findByText('Your new SIM is ordered')).toBeOnTheScreen();
    expect(logged.mock.calls).toEqual([[false, 'already_requested_sim'], [true]]);
  });

  it('is ordered without the words of the page, too', async () => {
    await reachCode();
    await giveFault({ match: 'roveriri/sim-replacement', kind: 'error', status: 500 });
    await enter('123456');
    for (const name of ['First name', 'Last name', 'Street Name', 'House Number', 'Post Code', 'City'])
      expect(await screen.findByLabelText(name)).not.toHaveDisplayValue('');
    await press('Continue');
    await screen.findByText('Your new SIM is ordered');
  });

  it('is confirmed also to whoever presses the back key meanwhile', async () => {
    await reachDelivery();
    const reply = holdReply(/prfm-request/);
    await fireEvent.press(goOn());
    await reply.untilSent();
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    await reply.release();
    expect(await screen.findByText(/^07700900106 is blocked/)).toBeOnTheScreen();
  });

  it('is confirmed by the next try where the reply was lost, and the connection with it', async () => {
    await reachDelivery();
    await giveFault({ match: 'sim-swap/prfm-request', kind: 'lost', isDone: true, times: 1 });
    await giveFault({ match: 'get-prfm-request', kind: 'lost', times: 1 });
    await press('Continue');
    await screen.findByText('We couldn’t replace your SIM');
    await fireEvent.press(screen.getAllByRole('button', { name: /close/i })[0]!);
    await press('Continue');
    expect(await screen.findByText(/^07700900106 is blocked/)).toBeOnTheScreen();
  });
});

describe('an eSIM', () => {
  it('needs no address, and shows the e-mail address as plain text', async () => {
    const store = await reachCode('emma');
    const emailId = '<i>emma</i>@tuvora.example';
    await act(async () =>
      store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails!, emailId })),
    );
    expect(screen.getByText(emailId)).toBeOnTheScreen();
    await enter('123456');
    expect(await screen.findByText(`We’ve sent the eSIM to ${emailId}.`)).toBeOnTheScreen();
    expect(screen.getByText(/07700900101 moves to the eSIM/)).toBeOnTheScreen();
  });

  it('is confirmed where only the reply was lost', async () => {
    await reachCode('emma');
    await giveFault({ match: 'submit-order', kind: 'lost', isDone: true, times: 1 });
    await enter('123456');
    expect(await screen.findByText(/07700900101 moves to the eSIM/)).toBeOnTheScreen();
  });

  it('tells of a refused order', async () => {
    await reachCode('emma');
    await giveFault({ match: 'submit-order', kind: 'error', status: 500 });
    await enter('123456');
    expect(await screen.findByText('We couldn’t set up your eSIM')).toBeOnTheScreen();
    expect(currentScreen().name).toBe(ScreenMap.SimSwapVerifyEmail);
  });
});
