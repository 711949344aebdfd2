import type { Fault } from '@sandbox/core/faults';
import { add } from '@test/checkout';
import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  openScreen,
  type Store,
  untilAnswered,
} from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { TEST_IDS } from '@/components/testIds';
import { portInDetails, updateAddress, updateUser } from '@/gateway/store/oldActions';
import type { ParamsOf } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { getUserSessionRequest } from '@/state/apiUser';
import { customer } from '@/state/user/customer';

const { FilledPersonalDetailsScreen, PaymentsScreen, PaymentConfirmationScreen } = ScreenMap;

const control = async (name: string | RegExp, role = 'button') =>
  (await screen.findAllByRole(role, { name })).at(-1)!;
const press = async (name: string | RegExp, role = 'button') => fireEvent.press(await control(name, role));

interface Opening {
  params?: ParamsOf<typeof FilledPersonalDetailsScreen>[0];
  offerId?: string;
  fault?: Fault;
  before?(store: Store): unknown;
}

/** 17,99€ a month, and half of that at first. */
const PROMOTED = '122050';

/** With a contract in the cart, unless told otherwise one of 14,99€ a month. */
const open = (customer: string, { params, offerId = '121025', fault, before }: Opening = {}) =>
  openScreen(customer, FilledPersonalDetailsScreen, params, {
    async before(store) {
      await add(offerId);
      if (fault) await giveFault(fault);
      await before?.(store);
    },
  });

const tick = async (name: RegExp) => fireEvent.press(await screen.findByTestId(name));

async function order() {
  await tick(/NewContractTcCheck/);
  expect(await control('Order and pay')).toBeDisabled();
  await tick(/NewContractSummary/);
  await press('Order and pay');
  await press('Yes, switch');
}

const without = (field: string): Fault => ({ match: 'getPersonalDetails', kind: 'null', fields: [field] });

test.each([
  ['mia', without('dateOfBirth'), 'INCOMPLETE_USER_DETAILS', 1],
  ['mia', without('addresses'), 'INCOMPLETE_USER_DETAILS', 0],
  ['henrik', undefined, 'INCOMPLETE_USER_DETAILS', 1],
  ['jule', undefined, 'POSTPAID_AGE_VALIDATION', 0],
])('%s (%j) gets %s in place of the payment', async (customer, fault, orderId, alerts) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  await open(customer, { fault });
  await order();
  expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ orderId });
  expect(alert).toHaveBeenCalledTimes(alerts);
});

test('a prepaid customer pays the fee once the profile has come, and hands on no password and no number to port', async () => {
  const store = await open('mia', {
    params: { selectedProduct: { addOns: [{ offerId: '126300' }, { offerId: '126003' }] } },
    fault: { match: 'getPersonalDetails', kind: 'error', status: 400, times: 1 },
    before({ dispatch, getState }) {
      dispatch(updateUser({ ...getState().oldReducer.userDetails, password: 'Secret1!' }));
      dispatch(portInDetails({ msisdn: '015112345678' }));
    },
  });
  await press(/try again/i);
  await tick(/NewMarketingAccept/);
  // What another order has entered since is for that one.
  await act(async () => {
    store.dispatch(updateAddress({ address1: 'Domstraße', city: 'Köln' }));
    store.dispatch(portInDetails({ msisdn: '015112345678' }));
  });
  await order();
  const payment = await findScreen(PaymentsScreen);
  expect(payment).toMatchObject({
    amount: 9.99,
    pre2postMsisdn: '4915510010003',
    orderItems: [{ bundleId: '121025', addons: ['126300', '126003'] }],
    addresses: [{ fullFormattedAddress: '8 Lindenstraße, Berlin, 10969, Germany' }],
    marketingPreferences: { isMarketingEnabled: true, isPartnersAccepted: null },
  });
  expect(JSON.stringify(payment)).not.toMatch(/Secret1!|015112345678/);

  await goBack();
  await act(async () => payment.onSuccess?.({ resultCode: 'Authorised', pspReference: 'PSP7' }));
  expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ orderId: 'PSP7' });
  expect(store.getState().apiPurchase.cart.data.items ?? []).toEqual([]);
});

test.each<[string, string, other: string, amount: number]>([
  ['jonas', '4915510010001', '4915510010002', 14.99],
  ['clara', '4915510010081', '4915510010083', 9.99],
])(
  '%s pays for the number that the contract is for, whichever is selected',
  async (name, msisdn, other, amount) => {
    const select = () => customer.numberSelected(other, 'account');
    // Before the page opens, and while it is open.
    const store = await open(name, { before: select });
    await screen.findByTestId(/NewContractTcCheck/);
    await act(async () => {
      select();
      customer.billedAs('POSTPAID');
      store.dispatch(getUserSessionRequest());
    });
    await untilAnswered();
    await order();
    expect(await findScreen(PaymentsScreen)).toMatchObject({
      amount,
      pre2postMsisdn: msisdn,
      userDetails: { phone: msisdn },
    });
  },
);

test.each([
  ['clara', '015510010081', 1],
  ['mia', '015510010003', 0],
])('%s is told for which number the contract is, if there are several', async (name, number, times) => {
  await open(name);
  await screen.findByTestId(/NewContractTcCheck/);
  expect(screen.queryAllByText(number)).toHaveLength(times);
});

test('nothing is due until it is known whether that is the fee or the month', async () => {
  await openScreen('jonas', FilledPersonalDetailsScreen, undefined, {
    async before() {
      await giveFault({ match: 'getDashboardData', kind: 'error', status: 400 });
      customer.numberSelected('4915510010002');
      await add('121025');
    },
  });
  await screen.findByRole('button', { name: /try again/i });
  world().faults.length = 0;
  await press(/try again/i);
  await order();
  expect((await findScreen(PaymentsScreen)).amount).toBe(14.99);
});

test('a page without a text that has to be ticked has failed', async () => {
  const fault: Fault = {
    match: 'preview.model.json',
    kind: 'null',
    fields: ['contractSummaryTncCheckbox'],
    times: 1,
  };
  await open('mia', { fault });
  await press(/try again/i);
  await screen.findByTestId(/NewContractTcCheck/);
});

test('two boxes may accept the terms, and a tick shows in its own', async () => {
  await open('mia', {
    fault: { match: 'preview.model.json', kind: 'null', fields: ['showNewMarketingConsent'] },
  });
  await tick(/NewMarketingTcCheck/);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  await tick(/NewContractSummary/);
  expect(await control('Order and pay')).toBeEnabled();
});

test('the month is charged as it shows, with its promotion or the voucher that replaces that', async () => {
  const expectShown = (price: string) =>
    waitFor(() => expect(screen.getByTestId(TEST_IDS.ORDERTOTAL_LABEL_AMOUNT)).toHaveTextContent(price));
  await open('jonas', { offerId: PROMOTED });
  await expectShown('9€');
  expect(screen.queryByText('One-off connection fee')).toBeNull();
  await fireEvent.changeText(await screen.findByLabelText('Voucher code'), 'SAVE10');
  await press('Use');
  await expectShown('16,18€');
  await order();
  expect((await findScreen(PaymentsScreen)).amount).toBe(16.18);

  // The next visit still knows the voucher, so that the promotion can be had back.
  await goBack();
  await goBack();
  await goTo(FilledPersonalDetailsScreen);
  await press('Remove voucher');
  await expectShown('9€');
  await untilAnswered();
  await order();
  expect((await findScreen(PaymentsScreen)).amount).toBe(9);
});

test('nothing is ordered once something else has taken the contract’s place in the cart', async () => {
  await open('mia');
  await tick(/NewContractTcCheck/);
  await tick(/NewContractSummary/);
  await act(() => add('120015'));
  await screen.findByText('There is no contract in your basket any more.');
  expect(await control('Order and pay')).toBeDisabled();
});

test('a failed credit check says so, and the payment opens again', async () => {
  await open('mia');
  await order();
  const payment = await findScreen(PaymentsScreen);
  await goBack();
  await giveFault({ match: 'getCart', kind: 'error', status: 400 });
  await act(async () => payment.onError?.('POSTPAID_CREDIT_CHECK_FAIL', 'sepadirectdebit', true));
  expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ error: 'POSTPAID_CREDIT_CHECK_FAIL' });
  await press('Try again');
  expect((await findScreen(PaymentsScreen)).amount).toBe(9.99);
});

test('the consents fold only when all are given, and keep their ticks', async () => {
  await open('mia');
  await tick(/NewMarketingAccept/);
  await tick(/ProfileUsage/);
  expect(await control('News from us')).toBeDisabled();
  await tick(/IsPartners/);
  await press('News from us');
  expect(screen.getByText('Offers from partners')).toBeOnTheScreen();
  await press('News from us');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3);
});

test('only the link to the summary opens its document', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await open('mia');
  await fireEvent.press(await screen.findByText('privacy policy'));
  expect(opened.mock.calls).toEqual([[expect.stringContaining(`${Config.aemUrl}/en/`)]]);
  await fireEvent.press(await screen.findByText('contract summary'));
  await waitFor(() =>
    expect(currentScreen().params).toMatchObject({
      item: `${Config.aemUrl}/content/dam/tuvora/markets/de/legal-files/contract-summary/with-sim/121025.pdf`,
    }),
  );
});
