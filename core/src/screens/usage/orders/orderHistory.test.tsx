import { pickToday } from '@test/calendar';
import { currentScreen, findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { ErrorPayments } from '@/common/constants/payments';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';

const HISTORY = ScreenMap.OrderHistoryScreen;
const RESULT = ScreenMap.PaymentConfirmationScreen;
const [PHONE, TABLET] = ['447700900101', '447700900102'];
const EMPTY = 'No payments in this period.';
const failure = { match: 'getOrderHistory', kind: 'error', message: 'History is away', times: 1 } as const;

const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));
const pressId = async (id: string) => fireEvent.press(await screen.findByTestId(id));
const listed = () =>
  screen.queryAllByTestId(TEST_IDS.ORDERHISTORY_LABEL_ORDERID).map(({ props }) => props.children);
const numberField = () => screen.getByTestId(TEST_IDS.HISTORY_FILTER_TEXTINPUT_COUNTRYCODE);

async function open(...args: Parameters<typeof openScreen<typeof HISTORY>>) {
  const store = await openScreen(...args);
  await untilAnswered();
  return store;
}

async function choose(number: RegExp, field: string = TEST_IDS.HISTORY_FILTER_TEXTINPUT_COUNTRYCODE) {
  await pressId(field);
  await press(number, 'radio');
  await untilAnswered();
}

afterEach(() => jest.restoreAllMocks());

describe('the list', () => {
  test('a French number becomes the selected one as the account stores it; all numbers leave it', async () => {
    const store = await open('louis', HISTORY);
    await choose(/0639980002/);
    expect(listed()).not.toEqual([]);
    await choose(/All numbers/);
    expect(store.getState().oldReducer.userDetails?.phone).toBe('33639980002');
  });

  test('the filter leaves the selected number alone, and is forgotten unless it is confirmed', async () => {
    const store = await open('emma', HISTORY, { selectedMsisdn: PHONE });
    const ofPhone = listed();
    await press('Filter');
    await press(/^From/);
    await pickToday();
    expect(screen.getByTestId(TEST_IDS.HISTORY_FILTER_BUTTON_CONTINUE)).toBeDisabled();
    await choose(/Tablet/, TEST_IDS.HISTORY_FILTER_TEXTINPUT_COUNTRYCODE2);
    await pressId(TEST_IDS.HISTORY_FILTER_BUTTON_CANCEL);
    await goTo(ScreenMap.EmptyBasketScreen);
    await goBack();
    await untilAnswered();
    expect(numberField()).toHaveTextContent(/My phone/);
    expect(listed()).toEqual(ofPhone);

    // Without days, another number counts at once.
    await press('Filter');
    await choose(/Tablet/, TEST_IDS.HISTORY_FILTER_TEXTINPUT_COUNTRYCODE2);
    await pressId(TEST_IDS.HISTORY_FILTER_BUTTON_CANCEL);
    await waitFor(() => expect(numberField()).toHaveTextContent(/Tablet/));
    expect(listed().length).toBeGreaterThan(0);
    expect(listed().filter((order) => ofPhone.includes(order))).toEqual([]);
    expect(store.getState().oldReducer.userDetails?.phone).toBe(PHONE);
  });

  test('a failure keeps the orders of the same number, and shows none under another', async () => {
    await open('emma', HISTORY, { selectedMsisdn: TABLET });
    const ofTablet = listed();
    await giveFault(failure);
    await press('Filter');
    await press(/^From/);
    await pickToday();
    await press(/^To,/);
    await pickToday();
    await pressId(TEST_IDS.HISTORY_FILTER_BUTTON_CONTINUE);
    await screen.findByText('History is away');
    await waitFor(() => expect(listed()).toEqual(ofTablet));
    expect(screen.queryByRole('button', { name: /^Remove filter/ })).toBeNull();

    await giveFault(failure);
    await choose(/My phone/);
    expect(listed()).toEqual([]);
    expect(screen.queryByText(EMPTY)).toBeNull();
    await press('Try again');
    await screen.findByText('World Talk 300');
  });

  test('without orders and without content, its own texts lead to the first tab', async () => {
    const before = () => giveFault({ match: 'payment-history.model', kind: 'error', status: 500 });
    await open('magnus', HISTORY, undefined, { before });
    await screen.findByText('Your order history is Empty');
    await press('Shop now');
    await findScreen(ScreenMap.DashboardScreen);
  });

  test.each([
    ['emil', true, true],
    ['lukas', true, false],
    ['nele', false, false],
    ['daan', false, false],
  ])('%s owes money; a way back: %s, the header’s icons: %s', async (customer, ...ways) => {
    await open(customer, HISTORY);
    await screen.findByTestId(TEST_IDS.ORDERHISTORY_BUTTON_REPAY);
    const has = (name: string | RegExp) => screen.queryByRole('button', { name }) !== null;
    expect([has('Back'), has(/^Basket/)]).toEqual(ways);
  });
});

describe('a repayment', () => {
  async function startRepayment(customer: string) {
    await open(customer, HISTORY);
    const [order] = listed();
    await pressId(TEST_IDS.ORDERHISTORY_BUTTON_REPAY);
    const params = await findScreen(ScreenMap.PaymentsScreen);
    await untilAnswered();
    return { order, params };
  }

  test.each([
    ['nele', '', undefined, '4915510010018', { orderId: 'order', isDEPostpaidDunning: false }],
    ['lukas', 'PSP', 'paypal', '4915510010004', { orderId: 'order', isDEPostpaidDunning: true }],
    ['daan', 'PSP', 'ideal', '31612345002', { orderId: 'psp', isDEPostpaidDunning: false }],
  ])('of %s names its order, and ends on the result', async (customer, prefix, method, msisdn, result) => {
    const { order, params } = await startRepayment(customer);
    expect(params).toMatchObject({ paymentReference: prefix + order, method, portIn: { msisdn } });
    await goBack();
    await untilAnswered();
    // Giving up says nothing.
    expect(currentScreen().name).toBe(HISTORY);
    expect(screen.queryByText('Payment not confirmed')).toBeNull();

    await act(async () => params.onSuccess?.({ pspReference: 'psp', additionalData: { orderId: 'order' } }));
    expect(await findScreen(RESULT)).toEqual({ ...result, isDunning: true });
    await screen.findAllByText('All paid');
  });

  test('in the Netherlands, a cancel is a toast and a refusal the failed result', async () => {
    const { params } = await startRepayment('daan');
    await goBack();
    await act(async () => params.onError?.(ErrorPayments.CanacelledByShopper));
    await screen.findByText('Error: Payment canceled by shopper');
    expect(currentScreen().name).toBe(HISTORY);
    await act(async () => params.onError?.());
    expect(await findScreen(RESULT)).toEqual({ orderId: PAYMENT_UNSUCCESSFUL });
    await goBack();
    const refusal = { resultCode: 'Refused', bankDecline: true };
    await act(async () => params.onError?.('Payment failed', 'ideal', true, refusal));
    await screen.findByText('Your bank said no');
  });

  test('of a German contract is offered again after any failure', async () => {
    const { params } = await startRepayment('lukas');
    await goBack();
    await act(async () => params.onError?.(ErrorPayments.CanacelledByShopper));
    await screen.findByText('Payment not confirmed');
    await press('Try again');
    const { paymentReference, amount } = params;
    expect(await findScreen(ScreenMap.PaymentsScreen)).toMatchObject({ paymentReference, amount });
  });

  test('gets the texts of its result, although their page failed at first', async () => {
    const before = () => giveFault({ match: 'dunning-repay-success', kind: 'error', status: 404, times: 1 });
    const store = await open('daan', HISTORY, undefined, { before });
    const status = () => store.getState().aemPurchase.dunningOrderConfirmationDetails.status;
    expect(status()).toBe('failure');
    await pressId(TEST_IDS.ORDERHISTORY_BUTTON_REPAY);
    await waitFor(() => expect(status()).toBe('success'));
  });

  test.each(['de', 'en'] as const)('is left to the website where PayPal is off (%s)', async (language) => {
    await giveFault({
      match: 'globalConfigs',
      kind: 'changed',
      values: { enablePaypalForPostpaid: false },
    });
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    await open('lukas', HISTORY, undefined, { language });
    await pressId(TEST_IDS.ORDERHISTORY_BUTTON_REPAY);
    expect(openURL).toHaveBeenLastCalledWith(
      expect.stringContaining(`/${language}/roveriri/payment-history.html`),
    );
    expect(currentScreen().name).toBe(HISTORY);
  });
});
