import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  history,
  openScreen,
  type Store,
  untilAnswered,
} from '@test/openScreen';
import { giveFault } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { press } from '@test/replacement';
import { fireEvent, screen } from '@testing-library/react-native';
import { API } from '@/gateway/graphql/API';
import { GET_CART } from '@/gateway/graphql/documents/cart';
import { PaymentAPIClient } from '@/gateway/rest/PaymentAPIClient';
import { updateTempAddressFmvno } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { CartActions } from '@/state/cart/CartActions';
import { generateTopUpPlanObject } from '@/state/cart/cartPlans';

const {
  FmvnoLandingPage: LANDING,
  FmvnoOrderDetailsPage: DETAILS,
  FmvnoContactInformationPage: FORM,
  FmvnoOrderConfirmationPage: RESULT,
} = ScreenMap;

const orderButton = () => screen.getByRole('button', { name: 'Order' });

async function reachOrder(before?: () => unknown) {
  const store = await openScreen('amelia', LANDING, {}, { before });
  await press('Send me one');
  await findScreen(DETAILS);
  await screen.findByRole('checkbox', { name: '07700900106' });
  return store;
}

async function changeAddress() {
  await press('Enter it by hand');
  for (const [label, text] of Object.entries({
    Street: 'Stonegate',
    Postcode: 'YO1 8AS',
    'Town or city': 'York',
  }))
    await fireEvent.changeText(screen.getByLabelText(label), text);
  await press('Continue');
}

afterEach(() => jest.restoreAllMocks());

it('orders one SIM for the chosen numbers, and no second one', async () => {
  const sent = jest.spyOn(PaymentAPIClient.getInstance(), 'fetchPayments');
  const store = await reachOrder();
  await press('07700900106', 'checkbox');
  expect(orderButton()).toBeDisabled();
  await press('07700900106', 'checkbox');
  const button = orderButton();
  await pressTwice(() => fireEvent.press(button));
  expect(await findScreen(RESULT)).toEqual({ orderId: expect.stringMatching(/^TUV/), msisdnCount: 1 });
  expect(sent).toHaveBeenCalledTimes(1);
  expect(await screen.findByText('Your new SIM will be with you in two working days.')).toBeOnTheScreen();
  expect(store.getState().oldReducer.tempAddressFmvno).toMatchObject({ address: {}, addressEdited: false });
  expect(store.getState().apiPurchase.cart.data.items).toEqual([]);
  await goBack();
  expect(history()).toEqual([ScreenMap.DashboardScreen]);

  await goTo(LANDING);
  await press('Send me one');
  await press('Order');
  expect(await findScreen(RESULT)).toMatchObject({ orderId: 'OrderExists' });
  await press('Go to My Tuvora');
  expect(history()).toEqual([ScreenMap.DashboardScreen]);
});

it('leaves what else is in the cart, and for which number it is', async () => {
  const forWork = { ...generateTopUpPlanObject('10'), phone: '447700900107' };
  const store = await reachOrder(() => CartActions.addProductToCart(forWork));
  await press('Order');
  expect((await findScreen(RESULT)).msisdnCount).toBe(1);
  await untilAnswered();
  const { items, offerDetails } = store.getState().apiPurchase.cart.data;
  expect(items).toMatchObject([{ product: { sku: '10' } }]);
  expect(offerDetails).toMatchObject([{ phone: forWork.phone }]);
});

it('puts the next SIM into the cart, also where nobody could ask whether the last one has left', async () => {
  const store = await reachOrder();
  await giveFault({ match: 'getCart', kind: 'lost' });
  await press('Order');
  await findScreen(RESULT);
  await untilAnswered();
  await fetch('http://localhost:4400/sandbox/faults', { method: 'DELETE' });
  await goTo(LANDING);
  await press('Send me one');
  await findScreen(DETAILS);
  const held = await API.get(GET_CART, { msisdn: '447700900106' });
  expect(held.getCart?.items).toHaveLength(1);
  expect(store.getState().apiPurchase.cart.data.items).toHaveLength(1);
});

it('sends it to another address, and leads back past the form', async () => {
  await reachOrder();
  await press('07700900106', 'checkbox');
  await press('EDIT');
  await changeAddress();
  await findScreen(DETAILS);
  expect(screen.getByText(/Stonegate/)).toBeOnTheScreen();
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  await press('Back');
  await findScreen(FORM);
  await press('Back');
  expect(currentScreen().name).toBe(LANDING);
});

it('keeps a failed order for another try', async () => {
  const store = await reachOrder();
  await giveFault({ match: 'adyen/payments', kind: 'error', status: 500 });
  await press('Order');
  expect(await findScreen(RESULT)).toMatchObject({ orderId: 'OrderFailed' });
  expect(store.getState().apiPurchase.cart.data.items).toHaveLength(1);
  expect(store.getState().oldReducer.tempAddressFmvno.address.city).toBe('London');
  await press('Go to My Tuvora');
  expect(history()).toEqual([ScreenMap.DashboardScreen]);
});

it('asks for what is missing of name and address', async () => {
  const before = (store: Store) => store.dispatch(updateTempAddressFmvno({ city: 'York' }, {}, true, true));
  await openScreen('grace', DETAILS, {}, { before });
  await untilAnswered();
  await press('Order');
  expect(currentScreen().name).toBe(FORM);
});

it.each([
  ['noah', DETAILS, 'Order', ScreenMap.VerifyPhone],
  [{ guestIn: 'GB' }, DETAILS, 'Order', ScreenMap.UserLogin],
  [{ guestIn: 'GB' }, LANDING, 'Send me one', ScreenMap.UserLogin],
] as const)(
  '%j has no number to move, and is led from %s by "%s" to %s',
  async (visitor, page, button, next) => {
    const sent = jest.spyOn(PaymentAPIClient.getInstance(), 'fetchPayments');
    await openScreen(visitor, page);
    await untilAnswered();
    await press(button);
    await findScreen(next);
    expect(sent).not.toHaveBeenCalled();
  },
);

it.each(['error', 'null'] as const)(
  'tells that the numbers couldn’t be checked (%s), and tries again when the customer comes back',
  async (kind) => {
    const shown = jest.spyOn(toast, 'show');
    const match = 'validateMsisdnForFMVNOMigration';
    const before = () => giveFault({ match, kind, fields: [match], times: 1 });
    await openScreen('amelia', DETAILS, {}, { before });
    await untilAnswered();
    expect(shown).toHaveBeenCalledWith(expect.objectContaining({ text1: 'Something went wrong!' }));
    expect(orderButton()).toBeDisabled();
    await press('EDIT');
    await goBack();
    await screen.findByRole('checkbox', { name: '07700900106' });
    expect(orderButton()).toBeEnabled();
  },
);
