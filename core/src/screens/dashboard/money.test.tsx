import { phone } from '@test/device/_phone';
import { findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault, signInAs } from '@test/phone';
import { navigation } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BLOCK_SIM_URL } from '@/common/constants/aggregatorPaths';
import { NO_NUMBER } from '@/common/constants/markers';
import { toPaymentDetail } from '@/common/purchase/defaultMethod';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { DELETE_PAYMENT_METHOD } from '@/gateway/graphql/documents/paying';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { keepRenewalWaiting } from '@/screens/plans/renewal/renewalPayment';
import { setPaymentMethodDefaultRequest } from '@/state/apiPurchase';
import { getUserSessionRequest } from '@/state/apiUser';
import { updatePaymentSuccess } from '@/state/minor';
import { aggregator } from '@/state/requests/gatewayCalls';
import { requestPaymentMethods } from './actions/renewals';
import { addTopUp } from './actions/topUp';
import { showAddPaymentOverlay } from './checks/overlays';
import { makeDashboardModel } from './model/DashboardModel';

/** For a model beside that of the open dashboard. */
const page: Dynamic = { navigation };

describe('a renewal that needs a payment method', () => {
  /** A customer whose card is stored, but not for renewals. */
  async function open() {
    const { crmId } = await signInAs('louis');
    const card = `${crmId}-card`;
    await API.post(DELETE_PAYMENT_METHOD, { paymentDetailId: card, keepInSaved: true });
    return { card, store: await openScreen('louis', ScreenMap.DashboardScreen) };
  }
  /** Answers what the payment is opened with. */
  async function switchOn(): Promise<Dynamic> {
    const name = 'Renew automatically: Prepaid 30 GB';
    await fireEvent.press(await screen.findByRole('switch', { name }));
    return findScreen(ScreenMap.PaymentsScreen);
  }

  test('is ordered once the customer has paid', async () => {
    await open();
    const payment = await switchOn();
    expect(payment).toMatchObject({ amount: 0, saveCardForApp: true });
    await fireEvent.press(await screen.findByRole('button', { name: 'Pay' }));
    await screen.findByText(/^Renews on/);
  });

  test.each([
    ['cancelled', (payment: Dynamic) => payment.onError('Incomplete')],
    ['left', () => undefined],
  ])('is not ordered by a later method when the payment was %s', async (_, end) => {
    const { card, store } = await open();
    const payment = await switchOn();
    await act(async () => end(payment));
    await goBack();
    const lastOrder = store.getState().apiMinor.autoPlan.payload;
    await act(async () => {
      store.dispatch(setPaymentMethodDefaultRequest({ paymentDetail: toPaymentDetail({ id: card }) }));
    });
    await waitFor(() => expect(store.getState().apiPurchase.defaultPaymentMethod.status).toBe('success'));
    expect(store.getState().apiMinor.autoPlan.payload).toBe(lastOrder);
  });
});

test('a review is asked for after the result of an order, not over it', async () => {
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  await goTo(ScreenMap.PaymentConfirmationScreen, { orderId: 'TUV1' });
  await act(async () => store.dispatch(updatePaymentSuccess(true)));
  await untilAnswered();
  const review = { to: 'store review', what: null };
  expect(phone.handedOver).not.toContainEqual(review);
  await goBack();
  await waitFor(() => expect(phone.handedOver).toContainEqual(review));
});

test.each([
  ['emma', false],
  ['fleur', true],
])('whether %s lacks a payment method, the default counted: %s', async (name, noSavedMethods) => {
  const store = await openScreen(name, ScreenMap.DashboardScreen);
  await waitFor(() => expect(store.getState().apiPurchase.paymentMethods.status).toBe('success'));
  const model = makeDashboardModel(store, page);
  await act(() => showAddPaymentOverlay(model));
  expect(model.latest()).toMatchObject({ noSavedMethods });
});

test('a renewal that waited is ordered for the number that it was meant for', async () => {
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  const model = makeDashboardModel(store, page);
  await act(async () => {
    keepRenewalWaiting({ planId: '110030', msisdn: '447700900101', payment: {} });
    store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails, phone: '447700900102' }));
    requestPaymentMethods(model);
  });
  await waitFor(() =>
    expect(store.getState().apiMinor.autoPlan.payload).toMatchObject({ msisdn: '447700900101' }),
  );
});

test('a top-up that is pressed twice is bought once', async () => {
  const store = await openScreen('louis', ScreenMap.DashboardScreen);
  const sent = jest.spyOn(store, 'dispatch');
  const model = makeDashboardModel(store, page);
  model.set({ topUpListVisible: true });
  await act(async () => {
    await Promise.all([addTopUp(model, '10'), addTopUp(model, '10')]);
  });
  await findScreen(ScreenMap.OrderDetailScreen);
  expect(sent.mock.calls.filter(([{ type }]) => type === 'ADD_TO_CART_REQUEST')).toHaveLength(1);
});

test('a plan that is bought again keeps the page busy until it is in the cart', async () => {
  await openScreen('emma', ScreenMap.DashboardScreen);
  await fireEvent.press(await screen.findByText('07700900101'));
  await fireEvent.press(await screen.findByText('07700900102'));
  await giveFault({ match: 'addProduct', kind: 'slow', ms: 1500, times: 1 });
  await fireEvent.press(await screen.findByText('Buy again'));
  await screen.findByRole('progressbar');
  await findScreen(ScreenMap.OrderDetailScreen);
});

test('a plan that the content can’t describe is bought like any other', async () => {
  await openScreen('freja', ScreenMap.DashboardScreen);
  await giveFault({ match: 'offer.json', kind: 'error' });
  await fireEvent.press(await screen.findByRole('button', { name: 'More information: Prepaid 20 GB' }));
  await fireEvent.press(await screen.findByText('Buy again'));
  await findScreen(ScreenMap.OrderDetailScreen);
});

test('the first number of an account is selected as soon as it is attached', async () => {
  const store = await openScreen('emma', ScreenMap.DashboardScreen);
  const phone = () => store.getState().oldReducer.userDetails?.phone;
  await act(async () => {
    store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails, phone: NO_NUMBER }));
    store.dispatch(getUserSessionRequest());
  });
  await waitFor(() => expect(phone()).toBe('447700900101'));
});

test('a customer who may buy nothing is offered no top-up', async () => {
  await signInAs('louis');
  await aggregator.post(BLOCK_SIM_URL, { claimLost: true }, { msisdn: '33639980002' });
  await openScreen('louis', ScreenMap.DashboardScreen);
  const topUp = await screen.findByTestId(TEST_IDS.DASHBOARD_BALANCE_BUTTON_TOPUP);
  await waitFor(() => expect(topUp).toBeDisabled());
});
