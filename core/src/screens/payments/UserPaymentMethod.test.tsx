import type { Fault } from '@sandbox/core/faults';
import { bankPress } from '@test/money/steps';
import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  history,
  openScreen,
  untilAnswered,
} from '@test/openScreen';
import { giveFault, signInAs } from '@test/phone';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { CHANGE_SEPA_TO_SEPA_PAYMENT_URL as CHANGE } from '@/common/constants/aggregatorPaths';
import { API } from '@/gateway/graphql/API';
import { DELETE_PAYMENT_METHOD } from '@/gateway/graphql/documents/paying';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { changeDePaymentAccountRequest } from '@/state/apiPurchase';
import { aggregator } from '@/state/requests/gatewayCalls';

const LIST = ScreenMap.UserPaymentMethodScreen;
const NEW_IBAN = 'DE75512108001245126199';
const newAccount = { paymentDetails: { paymentMethod: { type: 'sepadirectdebit', iban: NEW_IBAN } } };
const CHANGED = 'We’ll take your next payment from your new account.';
const NOT_CHANGED = /You keep paying from your old account/;

let events: jest.SpyInstance;
let toasts: jest.SpyInstance;
beforeEach(() => {
  jest.clearAllMocks();
  events = jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);
  toasts = jest.spyOn(toast, 'show').mockReturnValue(undefined);
});

const logged = (name: string, fields = {}) =>
  waitFor(() => expect(events).toHaveBeenCalledWith(name, expect.objectContaining(fields)));
const toasted = (text1: string) =>
  waitFor(() => expect(toasts).toHaveBeenCalledWith(expect.objectContaining({ text1 })));
const press = async (name: string | RegExp, role: 'button' | 'checkbox' = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));
const open = (name: string, before?: () => unknown) => openScreen(name, LIST, undefined, { before });
const failing = (fault: Omit<Fault, 'kind'>) => () => giveFault({ kind: 'error', status: 500, ...fault });
/** The request is carried out, and its reply never comes. */
const losing = (match: string) => () => giveFault({ match, kind: 'lost', isDone: true });

async function choose(row: string, entry: string) {
  await press(`More options: ${row}`);
  await press(entry);
}

/** Answers the question before a change of account. */
async function agree() {
  expect(await screen.findByRole('button', { name: 'Continue' })).toBeDisabled();
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('Continue');
}

describe('the list', () => {
  test('a default that is given up stays saved, and can be chosen again', async () => {
    await open('emma');
    await choose('1111', 'Stop using it');
    await screen.findByText('Stop paying with it?');
    await press('Stop using it');
    await screen.findByText('No payment method selected');
    await logged('changePaymentMethod', { activation_status: 'remove_from_default' });

    await choose('1111', 'Pay with this one');
    await screen.findByText('In use');
    await logged('changePaymentMethod', { activation_status: 'set_to_default' });
  });

  test('opened to choose a default, it shows where', async () => {
    const { crmId } = await signInAs('louis');
    await API.post(DELETE_PAYMENT_METHOD, { paymentDetailId: `${crmId}-card`, keepInSaved: true });
    await openScreen('louis', LIST, { openMenuByDefault: true });
    await press('Pay with this one');
    await screen.findByText('In use');
  });

  test('a failed removal says so and leaves the method in view', async () => {
    await open('jonas', failing({ match: 'removePaymentDetails', message: 'Out of order' }));
    await choose('1111', 'Remove');
    await toasted('Out of order');
    expect(screen.getByText(/1111$/)).toBeVisible();
  });

  test('what went through shows, also where its reply was lost', async () => {
    await open('jonas', losing('removePaymentDetails'));
    await choose('1111', 'Remove');
    await waitFor(() => expect(screen.queryByText(/1111$/)).toBeNull());
    expect(toasts).not.toHaveBeenCalled();
  });

  test('a failed choice of a default stays quiet under another page', async () => {
    const store = await open('jonas', failing({ match: 'changeDefaultPayment', message: 'Out of order' }));
    const send = global.fetch;
    let answer = () => {};
    const gate = new Promise<void>((resolve) => {
      answer = resolve;
    });
    jest.spyOn(global, 'fetch').mockImplementation(async (address, init) => {
      if (String(init?.body).includes('changeDefaultPayment')) await gate;
      return send(address, init);
    });
    const status = () => store.getState().apiPurchase.defaultPaymentMethod.status;
    await choose('1111', 'Pay with this one');
    await waitFor(() => expect(status()).toBe('loading'));
    await goTo(ScreenMap.AddNewPayPalScreen);
    answer();
    await untilAnswered();
    expect(toasts).not.toHaveBeenCalled();
  });

  test('without its page, methods can still be added', async () => {
    await open('fleur', failing({ match: 'payment-method.model' }));
    await screen.findByText('Preferred payment method');
    expect(screen.getByRole('button', { name: 'Add Payment Method' })).toBeVisible();
  });

  test('without its page, the question before a change of account still says what it is about', async () => {
    await open('jonas', failing({ match: 'payment-method.model' }));
    await press('SEPA');
    expect(await screen.findAllByText('Change bank account')).toHaveLength(2);
  });

  test('a list that has failed is not shown as an empty one, and can be asked for again', async () => {
    const send = global.fetch;
    let isDown = true;
    const line = jest.spyOn(global, 'fetch').mockImplementation(async (address, init) => {
      const isLost = isDown && String(address).includes('user/payment-methods');
      return isLost ? Response.json(null, { status: 400 }) : send(address, init);
    });
    await open('emma');
    await screen.findByText('We couldn’t load your saved payment methods.');
    expect(screen.queryByText('No payment method selected')).toBeNull();
    isDown = false;
    await press('Try again');
    expect(await screen.findByText(/1111$/)).toBeVisible();
    line.mockRestore();
  });
});

describe('adding', () => {
  const answer = async (tell: (params: Awaited<ReturnType<typeof host>>) => void) => {
    const params = await host();
    await goBack();
    await act(async () => tell(params));
  };
  const host = () => findScreen(ScreenMap.PaymentsScreen);

  test('the retry after a decline opens what was declined, not what was tried before', async () => {
    await open('lotte');
    await press('PayPal');
    await host();
    await goBack();
    await press('Bank card');
    const declined = { resultCode: 'Refused', refusalReasonCode: '12', bankDecline: true };
    await answer(({ onError }) => onError?.('Failed', 'scheme', true, declined));
    await logged('bankDeclinedPayment', { error_code: '12', payment_type: 'scheme' });
    await press('Try again');
    expect(await host()).toMatchObject({ initiatePaymentMethod: 'scheme', retryPayment: true, amount: 0 });
    expect(toasts).not.toHaveBeenCalled();
  });

  test('only an accepted result counts as added, and analytics gets no more than its code', async () => {
    await open('emma');
    await press('Bank card');
    await answer(({ onSuccess }) => onSuccess?.({ resultCode: 'Error' }));
    await toasted('This payment method wasn’t saved.');
    await press('Bank card');
    await answer(({ onError }) =>
      onError?.('Failed', 'scheme', true, { resultCode: 'Refused', pspReference: 'P' }),
    );
    await logged('error_popup', { error_type: 'Refused' });
    expect(events).not.toHaveBeenCalledWith('changePaymentMethod', expect.anything());
  });
});

describe('another account', () => {
  const withTwoAccounts = () => aggregator.post(CHANGE, newAccount);

  test('a saved account that was not confirmed is forgotten', async () => {
    const store = await open('jonas', withTwoAccounts);
    await choose('3000', 'Pay with this one');
    await press('Cancel');
    await waitFor(() => expect(screen.queryByRole('checkbox')).toBeNull());
    await press('PayPal');
    await press('Continue');
    const params = await findScreen(ScreenMap.PaymentsScreen);
    expect(params).toMatchObject({ method: 'paypal', amount: 0, isChangeAccount: true });
    expect(params.existingIbans).toBeUndefined();
    expect(store.getState().apiPurchase.changeDePaymentAccount.status).toBe('idle');
  });

  test('a saved account takes over after the mandate, without a form', async () => {
    await open('jonas', withTwoAccounts);
    await choose('3000', 'Pay with this one');
    await agree();
    await screen.findByText(CHANGED);
    await goBack();
    const section = (await screen.findByText('You pay with')).parent;
    await waitFor(() => expect(within(section as never).getByText('DE89370400xxxxxxxxx000')).toBeVisible());
  });

  test.each<[Partial<Fault>, string | RegExp]>([
    [{ status: 429 }, 'Your bank account can be changed again tomorrow.'],
    [{ status: 429, code: 'too_many_requests' }, 'Your bank account can be changed again tomorrow.'],
    [{ status: 500 }, NOT_CHANGED],
  ])('a change that fails with %j', async (fault, text) => {
    await open('jonas', async () => {
      await withTwoAccounts();
      await failing({ match: CHANGE, ...fault })();
    });
    await choose('3000', 'Pay with this one');
    await agree();
    expect(await screen.findByText(text)).toBeVisible();
  });

  test('a change whose reply was lost is no failure', async () => {
    await open('jonas', async () => {
      await withTwoAccounts();
      await losing(CHANGE)();
    });
    await choose('3000', 'Pay with this one');
    await agree();
    expect(await screen.findByText(CHANGED)).toBeVisible();
  });
});

describe('by iDEAL', () => {
  /** Leaves the payment screen open. */
  async function pay(before?: () => unknown) {
    const store = await open('sanne', before);
    await press('iDEAL | Wero');
    await agree();
    await findScreen(ScreenMap.ChangeBankPaymentVerification);
    expect(await screen.findByRole('button', { name: 'Choose your bank' })).toBeDisabled();
    await fireEvent.press(await screen.findByTestId('changeIdealPaymentCheckNLfalse'));
    await press('Choose your bank');
    await findScreen(ScreenMap.PaymentsScreen);
    return store;
  }
  async function chooseBank() {
    await fireEvent.press(await screen.findByRole('radio', { name: 'Tulpbank' }));
    await press('Confirm');
  }

  test('closing the payment shows the panel again', async () => {
    await pay();
    await logged('payment_change', { old_payment_method: 'sepadirectdebit', new_payment_method: 'ideal' });
    await goBack();
    await waitFor(() => expect(screen.getByRole('button', { name: 'Choose your bank' })).toBeEnabled());
  });

  test('one bank page opens, and leaving it ends on the failure card', async () => {
    await pay();
    await chooseBank();
    await findScreen(ScreenMap.WebViewerScreen);
    await goBack();
    await screen.findByText(NOT_CHANGED);
    await goBack();
    await untilAnswered();
    expect(history().at(-1)).toBe(LIST);
  });

  test('what the bank has confirmed is changed, also where the reply was lost', async () => {
    await pay(losing('pm-update'));
    await fireEvent.press(await screen.findByRole('radio', { name: 'Tulpbank' }));
    await (await bankPress())();
    await screen.findByText(CHANGED);
  });

  test('a failed request ends on the failure card', async () => {
    await pay(failing({ match: CHANGE }));
    await chooseBank();
    await screen.findByText(NOT_CHANGED);
    expect(currentScreen().name).toBe(ScreenMap.ChangeBankPaymentVerification);
  });

  test('a change that needs no bank page is a success, and an earlier one is none', async () => {
    const store = await openScreen(
      'sanne',
      ScreenMap.ChangeBankPaymentVerification,
      { paymentMethod: 'ideal' },
      { before: ({ dispatch }) => dispatch(changeDePaymentAccountRequest(newAccount)) },
    );
    await fireEvent.press(await screen.findByTestId('changeIdealPaymentCheckNLfalse'));
    await press('Choose your bank');
    await findScreen(ScreenMap.PaymentsScreen);
    await act(async () => store.dispatch(changeDePaymentAccountRequest(newAccount)));
    await goBack();
    expect(await screen.findByText(CHANGED)).toBeVisible();
  });
});
