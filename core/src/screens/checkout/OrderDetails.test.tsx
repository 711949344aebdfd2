/*
 * Drives the checkout as a customer would, with the app's own store, navigation and gateway calls
 * against a sandbox back end. A typical test opens the basket with `openCheckout`, spoils a chosen
 * request with `giveFault`, presses buttons, and then reads the screen in front, its route
 * parameters and the lines left in the store. Results of the payment host are played by calling
 * `onSuccess` or `onError` from its route parameters. `untilAnswered` lets open requests finish,
 * so where a test calls it before giving a fault, the fault hits what the customer does next and
 * not the loading of the page.
 */
import type { Fault } from '@sandbox/core/faults';
import {
  add,
  addFirstSim,
  addReplacementSim,
  EMMAS_NUMBER,
  expectNoLoader,
  expectTotal,
  linesIn,
  offers,
  openCheckout,
  PAYMENTS,
  pay,
  payButton,
  press,
  watch,
} from '@test/checkout';
import { phone } from '@test/device/_phone';
import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  history,
  openScreen,
  type Store,
  untilAnswered,
  type Visitor,
} from '@test/openScreen';
import { giveFault, signInAs } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { addCartProductToStorage } from '@/common/storage/cart';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { TEST_IDS } from '@/components/testIds';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { API } from '@/gateway/graphql/API';
import { ADD_TO_CART } from '@/gateway/graphql/documents/cart';
import { couponAdded, portInDetails } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { getUserSessionRequest } from '@/state/apiUser';
import { CartActions } from '@/state/cart/CartActions';
import { type CartPlan, generateFreeSimPlanObject, generateTopUpPlanObject } from '@/state/cart/cartPlans';

const { OrderDetailScreen, PaymentsScreen, PaymentConfirmationScreen, EmptyBasketScreen } = ScreenMap;

/**
 * The menu and the question after it both have a button 'Remove'. Waiting for the question's text
 * in between makes the second press confirm instead of hitting the menu again.
 */
async function removeLine(name: string) {
  await press(`More options: ${name}`);
  await press('Remove');
  await screen.findByText('Remove this?');
  await press('Remove');
}

/** Answers the next request to a path in the sandbox's place. */
function answerOnce(path: string, body: object) {
  // Kept before the spy takes its place: other requests have to go through this one, as calling
  // `globalThis.fetch` from inside the stub would end up in the stub again. The stub removes
  // itself before it answers, so a second request to the same path reaches the sandbox.
  const real = globalThis.fetch;
  const stub = jest.spyOn(globalThis, 'fetch').mockImplementation(async (to, request) => {
    if (!String(to).endsWith(path)) return real(to, request);
    stub.mockRestore();
    return new Response(JSON.stringify(body));
  });
}

// Spies on `fetch`, the toast and the analytics would otherwise reach into the next test, also
// when a test fails halfway or a stub was never asked.
afterEach(() => jest.restoreAllMocks());

describe('paying from call credit', () => {
  const fromCredit = () => press('PAY WITH MY CREDIT');

  // The first payment is held open by `isDue` while the customer leaves, comes back and presses
  // again. Only then is it answered. One request must have been sent by both visits, and the
  // checkout that was opened second must still lead to the order's result and an empty basket.
  test('is sent once, also by a checkout that was left and opened again', async () => {
    const store = await openCheckout('mia', [offers.germanAddOn]);
    await untilAnswered();
    let answer = () => {};
    const isDue = new Promise<void>((done) => {
      answer = done;
    });
    let sent = 0;
    const real = globalThis.fetch;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (to, request) => {
      if (String(to).endsWith(PAYMENTS)) {
        // Counted before the wait, so that the test can see the payment is under way while its
        // reply is still held back.
        sent += 1;
        await isDue;
      }
      return real(to, request);
    });
    await fromCredit();
    await waitFor(() => expect(sent).toBe(1));
    await goBack();
    await goTo(OrderDetailScreen);
    await fromCredit();
    await untilAnswered();
    await act(async () => answer());
    expect((await findScreen(PaymentConfirmationScreen)).orderId).toMatch(/^TUV/);
    expect([sent, linesIn(store)]).toEqual([1, 0]);
  });

  // Each row is a reply that doesn't prove a payment. The last one carries an order number, yet
  // its result is 'Error': the number alone must not pass for success. All four have to end in the
  // same result, with the one line still in the basket for another try.
  test.each([
    ['a 500', () => giveFault({ match: PAYMENTS, kind: 'error', status: 500 })],
    ['a broken reply', () => giveFault({ match: PAYMENTS, kind: 'broken' })],
    ['an empty reply', () => answerOnce(PAYMENTS, {})],
    [
      '"Error" with a number',
      () => answerOnce(PAYMENTS, { resultCode: 'Error', additionalData: { orderId: '1' } }),
    ],
  ])('has failed after %s, and keeps the basket', async (_, spoil) => {
    const store = await openCheckout('mia', [offers.germanAddOn]);
    await untilAnswered();
    await spoil();
    await fromCredit();
    expect((await findScreen(PaymentConfirmationScreen)).orderId).toBe('PAYMENT_UNSUCCESSFUL');
    await goBack();
    await expectNoLoader();
    expect(linesIn(store)).toBe(1);
  });

  // The total of 7,18€ is awaited first, because the refusal depends on the voucher having reached
  // the price. No 'Top up' is offered, since more credit wouldn't lift this refusal.
  test('is refused with a voucher, which a link has brought', async () => {
    await openCheckout('mia', [offers.germanPlan], (store) =>
      store.dispatch(couponAdded({ code: 'SAVE10' })),
    );
    await expectTotal('7,18€');
    await fromCredit();
    await screen.findByText('Discounted offers can’t be paid from credit.');
    expect(screen.queryByRole('button', { name: 'Top up' })).toBeNull();
  });

  test('offers no more credit for a contract, which it can’t pay', async () => {
    await openCheckout('mia', [offers.contract]);
    await untilAnswered();
    await fromCredit();
    await screen.findByText(/^Contracts can’t be paid/);
    expect(screen.queryByRole('button', { name: 'Top up' })).toBeNull();
  });

  // The button is found before the second product is added, and pressed before the new total of
  // 11,98€ has been awaited. The customer has thus agreed to a lower price than the cart now has,
  // and no payment request may go out.
  test('stops when the cart has become dearer than it was shown', async () => {
    await openCheckout('mia', [offers.germanAddOn]);
    await untilAnswered();
    const sent = watch(PAYMENTS);
    await giveFault({ match: 'addProduct', kind: 'slow', ms: 1000 });
    const button = await screen.findByRole('button', { name: 'PAY WITH MY CREDIT' });
    const plan = (await fetchAllOfferDetails(offers.germanPlan))?.[0] as CartPlan;
    await act(() => CartActions.addProductToCart(plan));
    await fireEvent.press(button);
    await expectTotal('11,98€');
    await untilAnswered();
    expect(sent()).toBe(0);
  });
});

describe('the payment host', () => {
  // Answers the route parameters of the payment host along with the store. The parameters stay
  // usable after the host was left, which is why the tests can go back first and deliver the
  // result afterwards.
  async function openHost(before?: (store: Store) => unknown) {
    const store = await openCheckout('freja', [offers.danishPlan], before);
    await pay();
    return { store, host: await findScreen(PaymentsScreen) };
  }

  test('opens although the check for a duplicate fails, with the voucher’s price', async () => {
    const { host } = await openHost(async (store) => {
      store.dispatch(couponAdded({ code: 'SAVE10' }));
      await giveFault({ match: 'duplicate-purchase', kind: 'error', status: 500 });
    });
    expect(host).toMatchObject({ amount: 44.09, couponCode: 'SAVE10' });
  });

  // The result has no `orderId`, so the confirmation falls back on 'PSP7', and its code in small
  // letters counts as paid too. The voucher and the number to bring along must be gone afterwards,
  // or they would slip into the next order.
  test('a paid order shows without a number of its own and without analytics, and leaves nothing for the next', async () => {
    const { store, host } = await openHost(({ dispatch }) => {
      dispatch(couponAdded({ code: 'SAVE10' }));
      dispatch(portInDetails({ msisdn: '4520123499' }));
    });
    // Analytics fail here on purpose: a rejected log must not keep the customer from seeing a paid
    // order. The logged value and discount, 44.09 and 4.91, add up to the 49 before the voucher.
    const log = jest.spyOn(LogsManager.getInstance(), 'log').mockRejectedValue(new Error('Out of reach'));
    await goBack();
    await act(async () => host.onSuccess?.({ resultCode: 'authorised', pspReference: 'PSP7' }));
    expect((await findScreen(PaymentConfirmationScreen)).orderId).toBe('PSP7');
    expect(log).toHaveBeenCalledWith(
      expect.anything(),
      'purchase',
      expect.objectContaining({ value: 44.09, discount: 4.91 }),
    );
    const { cartNew, portIn } = store.getState().oldReducer;
    expect([cartNew.coupon, portIn?.msisdn]).toEqual([undefined, undefined]);
  });

  // As with 'Error' above, an order number next to the result doesn't help: 'Pending' shows as
  // unsuccessful and the basket keeps its line.
  test('a result that is still pending is no payment', async () => {
    const { store, host } = await openHost();
    await goBack();
    await act(async () => host.onSuccess?.({ resultCode: 'Pending', additionalData: { orderId: '1' } }));
    expect((await findScreen(PaymentConfirmationScreen)).orderId).toBe('PAYMENT_UNSUCCESSFUL');
    expect(linesIn(store)).toBe(1);
  });

  // Covers when the request for another try may act. It is made while the confirmation is in
  // front, where nothing may open yet. Going back to the checkout then opens the host, with the
  // card form, as the failed payment was of the type 'scheme'.
  test('opens once for another try, and only when the checkout is back in front', async () => {
    const { host } = await openHost();
    await goBack();
    await act(async () => host.onError?.('Payment failed', 'scheme', true));
    const failure = await findScreen(PaymentConfirmationScreen);
    const memory = TemporaryMemory.getInstance();
    memory.setPaymentOpeningState(true, true);
    await untilAnswered();
    expect(currentScreen().name).toBe(PaymentConfirmationScreen);
    await goBack();
    expect(await findScreen(PaymentsScreen)).toMatchObject({ opensCardForm: true });
    // The same failure asks again while the host is already open. Once the customer goes back,
    // that request must be used up: the checkout stays in front and the opening state is false.
    // Otherwise leaving the host would open it again.
    await act(async () => failure.openPaymentMethod?.());
    await goBack();
    await expectNoLoader();
    await untilAnswered();
    expect([currentScreen().name, memory.getPaymentOpeningState()._value]).toEqual([
      OrderDetailScreen,
      false,
    ]);
  });

  // The message is longer than the words in the title, so it is recognised by a part of it. The
  // checkout stays in front with the pop-up, and no confirmation is opened.
  test('"Not eligible" raises its pop-up in place of a result', async () => {
    const { store, host } = await openHost();
    await goBack();
    await act(async () => host.onError?.('Not eligible for this', 'scheme', true));
    expect([store.getState().oldReducer.globalModalVisible, currentScreen().name]).toEqual([
      true,
      OrderDetailScreen,
    ]);
  });
});

describe('a new customer', () => {
  const buyer = {
    type: 'newUser',
    firstName: 'Ada',
    lastName: 'Byron',
    emailId: 'ada@example.org',
    password: 'Secret1!',
  } as const;

  // Signing in changes the user while the order is being finished. The test waits until the store
  // holds the registered customer and the requests after that are answered, and only then checks
  // that the result is still in front with its order number.
  test('is signed in by the order, and still sees its result', async () => {
    const address = { address1: 'Baker Street', city: 'London', postcode: 'NW1 6XE' };
    const store = await openCheckout({ guestIn: 'GB' }, [offers.britishPlan], addFirstSim(buyer, address));
    await screen.findByText('Ada Byron');
    await pay();
    const host = await findScreen(PaymentsScreen);
    await goBack();
    // The back end answers such an order with a session.
    const { crmId } = await signInAs('noah');
    await act(async () =>
      host.onSuccess?.({ resultCode: 'Authorised', additionalData: { orderId: 'TUV1' } }),
    );
    await waitFor(() =>
      expect(store.getState().oldReducer.userDetails).toMatchObject({ type: 'registeredUser', crmId }),
    );
    await untilAnswered();
    expect(currentScreen()).toMatchObject({ name: PaymentConfirmationScreen, params: { orderId: 'TUV1' } });
    // The whole store is searched as text, so a password left in any part of it that can be
    // written as JSON is found, not just one in the buyer's details.
    expect(JSON.stringify(store.getState())).not.toContain(buyer.password);
  });
});

test('another screen’s session request leaves the buyer alone', async () => {
  const store = await openCheckout('freja', [offers.danishPlan]);
  await untilAnswered();
  const { crmId } = store.getState().oldReducer.userDetails ?? {};
  await act(async () => store.dispatch(getUserSessionRequest()));
  await untilAnswered();
  // If the customer had no `crmId` to begin with, comparing undefined with undefined would pass.
  // 'lost' can't match then, so the test fails instead of proving nothing.
  expect(store.getState().oldReducer.userDetails).toMatchObject({ crmId: crmId || 'lost' });
});

describe('a contract', () => {
  // Paying is pressed while the profile is still a second away, so the checkout has to wait for it
  // before it can ask about the switch. The total shows 24,98€, but the host is asked for 9.99
  // only: the fee is due now, the other 14.99 is not. `pre2postMsisdn` carries the number that
  // switches.
  test('waits for the profile, asks about the switch, and charges the fee', async () => {
    await openCheckout('mia', [offers.contract], () =>
      giveFault({ match: 'getPersonalDetails', kind: 'slow', ms: 1000 }),
    );
    await pay();
    await expectTotal('24,98€');
    await press('Yes, switch');
    expect(await findScreen(PaymentsScreen)).toMatchObject({ amount: 9.99, pre2postMsisdn: '4915510010003' });
  });

  // The toast is watched only after the page has loaded, so a message from loading can't count.
  // The customer is told and stays in the checkout, and the host doesn't open.
  test('is not sold when the profile can’t be had', async () => {
    await openCheckout('mia', [offers.contract], () =>
      giveFault({ match: 'getPersonalDetails', kind: 'error', status: 500 }),
    );
    await untilAnswered();
    const told = jest.spyOn(toast, 'show');
    await pay();
    await press('Yes, switch');
    await waitFor(() => expect(told).toHaveBeenCalled());
    expect(currentScreen().name).toBe(OrderDetailScreen);
  });
});

describe('add-ons of a contract', () => {
  // The fault hits two cart requests and is then used up, so the later try succeeds. Until then
  // there must be no pay button, because without the cart the app can't tell that this add-on
  // renews. After that two quick presses may send one submission only.
  test('a renewing one is never paid by card while the cart can’t be fetched', async () => {
    await openCheckout('jonas', [offers.renewing], () =>
      giveFault({ match: 'getCart', kind: 'error', status: 500, times: 2 }),
    );
    await untilAnswered();
    expect(screen.queryByTestId(TEST_IDS.ORDERDETAILS_PAYNOW_BUTTON)).toBeNull();
    await press(/try again/i);
    const sent = watch('/recurring/submit');
    const button = await payButton();
    await pressTwice(() => fireEvent.press(button));
    expect((await findScreen(PaymentConfirmationScreen)).orderId).toBe('RENEWABLE_BOLTON');
    expect(sent()).toBe(1);
  });

  test('one that goes on the bill leaves nothing behind for the analytics of the next order', async () => {
    await openCheckout('jonas', [offers.oneOff], () => addCartProductToStorage({ id: offers.oneOff }));
    // Shows that the product was stored at all; without this the check at the end would also pass
    // if nothing had ever been written.
    expect(phone.keyValues.has(STORAGE_KEYS.CART_PRODUCTS)).toBe(true);
    await fireEvent.press(
      await screen.findByRole('button', { name: 'Put it on my next bill', disabled: false }),
    );
    await findScreen(PaymentConfirmationScreen);
    await waitFor(() => expect(phone.keyValues.has(STORAGE_KEYS.CART_PRODUCTS)).toBe(false));
  });

  // The result has no `openPaymentMethod`: the bill was the way to pay, so there is no payment
  // form to open for another try. The add-on itself stays in the basket.
  test('one that fails to go on the bill stays in the basket', async () => {
    const store = await openCheckout('jonas', [offers.oneOff]);
    await giveFault({ match: 'pay-with-invoice/submit', kind: 'error', status: 500 });
    await fireEvent.press(
      await screen.findByRole('button', { name: 'Put it on my next bill', disabled: false }),
    );
    const result = await findScreen(PaymentConfirmationScreen);
    expect([result.orderId, result.openPaymentMethod, linesIn(store)]).toEqual([
      'PAYMENT_UNSUCCESSFUL',
      undefined,
      1,
    ]);
  });

  // A failed check counts as a no. The button is there but disabled, and a text says why.
  test('can’t go on the bill without the back end’s word', async () => {
    await openCheckout('jonas', [offers.oneOff], () =>
      giveFault({ match: 'pay-with-invoice/validate', kind: 'error', status: 500 }),
    );
    await screen.findByText(/can’t go on your bill/);
    expect(screen.getByRole('button', { name: 'Put it on my next bill' })).toBeDisabled();
  });
});

// The SIM alone leaves the pay button disabled and asks for a plan. With the plan the amount is 5,
// and name and address come from the profile, as the test enters neither.
test('a free SIM can be paid once it has a plan, and goes to the profile’s address', async () => {
  await openCheckout('emma', [], () => add(generateFreeSimPlanObject('Free SIM'), true));
  expect(await payButton()).toBeDisabled();
  await screen.findByRole('button', { name: 'Choose a plan' });
  await act(() => add(offers.britishPlan, true));
  await screen.findByText('Albion Street, 12, London, SE16 7JQ');
  await pay();
  expect(await findScreen(PaymentsScreen)).toMatchObject({
    amount: 5,
    isOrderFreeSimFlow: true,
    userDetails: { firstName: 'Emma' },
    addresses: [{ address1: 'Albion Street', country: 'GB' }],
  });
});

// Posts to the gateway directly, past the app's own cart actions, as a sale on the website would.
// The app must name the line by what it is and not show 'Webtegoed'.
test('credit that the website sold under a name of its own shows with its price', async () => {
  const product = { sku: 'PAYG_20', name: 'Webtegoed' };
  const productInput = { product, channel: 'Web', country: 'NL' };
  await openCheckout('lotte', [], () => API.post(ADD_TO_CART, { productInput }));
  expect(await screen.findByText('First credit 20')).toBeOnTheScreen();
  expect(screen.getByTestId(TEST_IDS.EXPANDABLEPLAN_LABEL_AMOUNT)).toHaveTextContent('€20');
});

describe('changing the basket', () => {
  const withVoucher = (store: Store) => store.dispatch(couponAdded({ code: 'SAVE10' }));

  // The fault works once, so the same removal fails first and succeeds after that. The voucher has
  // to share the fate of the last line: kept with it, and gone with it.
  test('a removal that fails leaves the last line and its voucher; one that works leaves neither', async () => {
    const store = await openCheckout('emma', [offers.britishAddOn], withVoucher);
    await expectTotal('£2.69');
    await giveFault({ match: 'removeProduct', kind: 'error', status: 500, times: 1 });
    await removeLine('Extra data 3GB');
    await untilAnswered();
    expect([linesIn(store), store.getState().oldReducer.cartNew.coupon?.code]).toEqual([1, 'SAVE10']);
    await removeLine('Extra data 3GB');
    await findScreen(EmptyBasketScreen);
    expect(store.getState().oldReducer.cartNew.coupon).toBeUndefined();
  });

  test('a voucher that can’t be removed comes back', async () => {
    await openCheckout('emma', [offers.britishAddOn], withVoucher);
    await giveFault({ match: 'removeVoucher', kind: 'error', status: 500 });
    await press('Remove voucher');
    await untilAnswered();
    await screen.findByRole('button', { name: 'Remove voucher' });
    await expectTotal('£2.69');
  });

  // Without a fault the gateway itself turns 'NONSENSE' down, and the code is called wrong. With a
  // 503 nobody has judged the code, so the message must speak of the connection; otherwise a
  // customer would throw away a good voucher.
  test.each([
    [undefined, 'This code doesn’t work. Please check it.'],
    [503, 'Unable to connect to the server'],
  ])('a voucher is called wrong only by the gateway itself (%s)', async (status, words) => {
    await openCheckout('emma', [offers.britishAddOn]);
    await untilAnswered();
    if (status) await giveFault({ match: 'evaluateVoucherCoupon', kind: 'error', status });
    const shown = jest.spyOn(toast, 'show');
    await press('I have a voucher');
    await fireEvent.changeText(await screen.findByLabelText('Enter the code'), 'NONSENSE');
    await press('Apply');
    await waitFor(() => expect(shown.mock.lastCall?.[0].text1).toMatch(words));
  });

  async function chooseAmount(amount: string) {
    await press(/^Add credit: /);
    await fireEvent.press(await screen.findByText(amount));
  }

  // The new amount takes the place of the old one instead of joining it. The voucher takes off a
  // tenth, so £10 shows as £9 and £20 as £18; two lines would have come to £27.
  test('another amount is one line, and keeps its voucher', async () => {
    const store = await openCheckout('emma', [generateTopUpPlanObject(10, false, 0)], withVoucher);
    await expectTotal('£9');
    await chooseAmount('£20');
    await expectTotal('£18');
    expect([linesIn(store), currentScreen().name]).toEqual([1, OrderDetailScreen]);
  });

  // With `isDone` the request takes effect and just its reply goes missing. Without it, as in
  // 'when the choice is lost' below, the change never happens.
  const lostReply = { kind: 'lost', isDone: true, times: 1 } as const;

  // The screen has to follow what the gateway's cart really holds, not whether a reply came. The
  // old £10 stays with one message when the change failed; £20 shows without a message when only
  // the reply was lost. The failed add is limited to one time, so a later add in the same change
  // would get through.
  test.each<[string, Fault, amount: string]>([
    ['the old one can’t leave', { match: 'removeProduct', kind: 'error' }, '£10'],
    ['the new one isn’t taken', { match: 'addProduct', kind: 'error', times: 1 }, '£10'],
    ['its reply is lost', { match: 'addProduct', ...lostReply }, '£20'],
  ])('another amount shows as it is when %s', async (_, fault, amount) => {
    await openCheckout('emma', [generateTopUpPlanObject(10, false, 0)]);
    await untilAnswered();
    const shown = jest.spyOn(toast, 'show');
    await giveFault(fault);
    await chooseAmount('£20');
    await untilAnswered();
    await expectTotal(amount);
    await screen.findByRole('button', { name: `Add credit: ${amount}` });
    expect(shown).toHaveBeenCalledTimes(amount === '£10' ? 1 : 0);
  });

  // The delay of 1 ms stands for the ordinary course, so that it fits in the same table. The
  // switch is on at first and gets turned off; it may come back on only if the choice never
  // arrived. `isRecurring` must then agree with what the switch shows.
  test.each<[string, Omit<Fault, 'match'>, renews: boolean]>([
    ['as it was chosen', { kind: 'slow', ms: 1 }, false],
    ['as before, when the choice is lost', { kind: 'lost', times: 1 }, true],
    ['as it was chosen, when the reply is lost', lostReply, false],
  ])('a French plan renews %s, and keeps its voucher', async (_, fault, renews) => {
    await openCheckout('louis', ['140030', '145005'], withVoucher);
    await removeLine('Extra data 5 GB');
    await expectTotal('9€');
    await giveFault({ match: 'setProductAsRecurring', ...fault });
    await fireEvent.press(await screen.findByRole('switch', { checked: true }));
    await untilAnswered();
    await screen.findByRole('switch', { checked: renews });
    await pay();
    expect(await findScreen(PaymentsScreen)).toMatchObject({ amount: 9, isRecurring: renews });
  });

  // A text given as a string has to match in full. With lines for one number it stands alone; once
  // a second number joins, each shows the name of its device too, as in '07700900102  Tablet'.
  test('lines for several numbers say whose they are', async () => {
    const [phone, tablet] = [EMMAS_NUMBER, '447700900102'];
    const plan = (await fetchAllOfferDetails(offers.britishPlan))?.[0] as CartPlan;
    const store = await openCheckout('emma', [{ ...plan, phone: tablet }]);
    await screen.findByText('07700900102');
    expect(screen.queryByText(/^07700900101/)).toBeNull();
    await act(() => add({ ...generateTopUpPlanObject(10, false, 0), phone }));
    await screen.findByText('07700900101  My phone');
    await screen.findByText('07700900102  Tablet');
    expect(linesIn(store)).toBe(2);
  });
});

describe('a replacement SIM', () => {
  test('that is free is ordered without the payment host', async () => {
    await openCheckout('emma', [], addReplacementSim);
    await pay();
    expect((await findScreen(PaymentConfirmationScreen)).orderId).toMatch(/^TUV/);
  });

  // The cart is fetched again after the removal: a line deleted only on the phone would come back
  // with it. The history is compared twice, because the late reply must not bring the checkout
  // back either.
  test('leaves the gateway’s cart when it is removed', async () => {
    const store = await openCheckout('emma', [], addReplacementSim);
    await untilAnswered();
    await removeLine('Replacement SIM');
    await waitFor(() => expect(history()).toEqual([ScreenMap.DashboardScreen]));
    await act(() => CartActions.fetchCartItems(EMMAS_NUMBER));
    await untilAnswered();
    expect([linesIn(store), history()]).toEqual([0, [ScreenMap.DashboardScreen]]);
  });
});

// While the request is lost the app can't know whether the basket is empty, so it must offer
// another try rather than say so. The fault has no limit and lasts until it is deleted, which is
// why that happens before the press.
test.each<[Visitor, string]>([
  ['emma', 'getCart'],
  [{ guestIn: 'GB' }, 'removeVoucher'],
])('%j reads that the basket is empty, once that is known', async (visitor, request) => {
  await openScreen(visitor, OrderDetailScreen, undefined, {
    before: () => giveFault({ match: request, kind: 'lost' }),
  });
  const tryAgain = await screen.findByRole('button', { name: /try again/i });
  expect(currentScreen().name).toBe(OrderDetailScreen);
  await fetch('http://localhost:4400/sandbox/faults', { method: 'DELETE' });
  await fireEvent.press(tryAgain);
  await findScreen(EmptyBasketScreen);
});

// The fault is in place before the page opens, so the first load fails. Once it is deleted, the
// same screen has to recover with its basket and total, without being opened anew.
test('a page that fails offers another try', async () => {
  await giveFault({ match: 'order-details', kind: 'error', status: 500 });
  await openScreen('emma', OrderDetailScreen, undefined, { before: () => add(offers.britishAddOn) });
  await untilAnswered();
  await fetch('http://localhost:4400/sandbox/faults', { method: 'DELETE' });
  await press(/try again/i);
  await expectTotal('£3');
});
