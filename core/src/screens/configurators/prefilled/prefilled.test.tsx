import type { Fault } from '@sandbox/core/faults';
import { add } from '@test/checkout';
import { currentScreen, findScreen, goBack, openScreen, type Store, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { updateUser } from '@/gateway/store/oldActions';
import type { ParamsOf } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { getUserSessionRequest } from '@/state/apiUser';

const { FilledPersonalDetailsScreen, PaymentsScreen, PaymentConfirmationScreen } = ScreenMap;

const control = async (name: string | RegExp, role = 'button') =>
  (await screen.findAllByRole(role, { name })).at(-1)!;
const press = async (name: string | RegExp, role = 'button') => fireEvent.press(await control(name, role));

interface Opening {
  params?: ParamsOf<typeof FilledPersonalDetailsScreen>[0];
  fault?: Fault;
  before?(store: Store): unknown;
}

/** With a contract of 14,99€ a month in the cart. */
const open = (customer: string, { params, fault, before }: Opening = {}) =>
  openScreen(customer, FilledPersonalDetailsScreen, params, {
    async before(store) {
      await add('121025');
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
  ['henrik', undefined, 'INCOMPLETE_USER_DETAILS', 1],
  ['mia', without('dateOfBirth'), 'INCOMPLETE_USER_DETAILS', 1],
  ['mia', without('addresses'), 'INCOMPLETE_USER_DETAILS', 0],
  ['jule', undefined, 'POSTPAID_AGE_VALIDATION', 0],
])('%s (%j) gets %s in place of the payment', async (customer, fault, orderId, alerts) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  await open(customer, { fault });
  await order();
  expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ orderId });
  expect(alert).toHaveBeenCalledTimes(alerts);
});

test('a prepaid customer pays the fee once the profile has come, and hands on no password', async () => {
  const store = await open('mia', {
    params: { selectedProduct: { addOns: [{ offerId: '126300' }, { offerId: '126003' }] } },
    fault: { match: 'getPersonalDetails', kind: 'error', status: 400, times: 1 },
    before: ({ dispatch, getState }) =>
      dispatch(updateUser({ ...getState().oldReducer.userDetails, password: 'Secret1!' })),
  });
  await press(/try again/i);
  await tick(/NewMarketingAccept/);
  await order();
  const payment = await findScreen(PaymentsScreen);
  expect(payment).toMatchObject({
    amount: 9.99,
    pre2postMsisdn: '4915510010003',
    orderItems: [{ bundleId: '121025', addons: ['126300', '126003'] }],
    addresses: [{ fullFormattedAddress: '8 Lindenstraße, Berlin, 10969, Germany' }],
    marketingPreferences: { isMarketingEnabled: true, isPartnersAccepted: null },
  });
  expect(JSON.stringify(payment)).not.toContain('Secret1!');

  await goBack();
  await act(async () => payment.onSuccess?.({ resultCode: 'Authorised', pspReference: 'PSP7' }));
  expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ orderId: 'PSP7' });
  expect(store.getState().apiPurchase.cart.data.items ?? []).toEqual([]);
});

test('a contract customer pays the month, for the number that they have selected', async () => {
  const phone = '4915510010002';
  const store = await open('jonas', {
    before: ({ dispatch, getState }) => dispatch(updateUser({ ...getState().oldReducer.userDetails, phone })),
  });
  await screen.findByText('Weber');
  await act(async () => store.dispatch(getUserSessionRequest()));
  await untilAnswered();
  await order();
  expect(await findScreen(PaymentsScreen)).toMatchObject({ amount: 14.99, pre2postMsisdn: phone });
});

test('a failed credit check says so, and the payment opens again', async () => {
  await open('mia');
  await order();
  const payment = await findScreen(PaymentsScreen);
  await goBack();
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
  expect(screen.getByText('Offers of partners')).toBeOnTheScreen();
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
