/*
 * Drives the checkout through lost, empty, late and refused replies, and checks that no order is
 * charged twice, lost or shown to the wrong customer. A test opens the checkout with a seeded
 * cart, sets a fault or wraps `fetch`, pays through the screens, then reads the current screen,
 * its params or the store. The order matters: a fault or a watch counts only for requests sent
 * after it is set, so it stands just before the step it is meant for.
 */
import {
  add,
  addFirstSim,
  addReplacementSim,
  expectNoLoader,
  expectTotal,
  linesIn,
  offers,
  openCheckout,
  PAYMENTS,
  pay,
  press,
  watch,
} from '@test/checkout';
import { phone } from '@test/device/_phone';
import { currentScreen, findScreen, goBack, goTo, logIn, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signOut } from '@/common/slots';
import { TEST_IDS } from '@/components/testIds';
import { API } from '@/gateway/graphql/API';
import { ADD_TO_CART } from '@/gateway/graphql/documents/cart';
import { couponAdded, updateUser } from '@/gateway/store/oldActions';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { crashReports } from '@/platform/vendors/crashReports';
import { monitoring } from '@/platform/vendors/monitoring';
import { generateTopUpPlanObject } from '@/state/cart/cartPlans';

/* What may go wrong on the way of the money, with the real payment screen and the real result. */

const { OrderDetailScreen, PaymentsScreen, PaymentConfirmationScreen, EmptyBasketScreen } = ScreenMap;
/**
 * Takes the place of an order id in the params of the result screen. Real ids begin with TUV in
 * these tests.
 */
const FAILED = 'PAYMENT_UNSUCCESSFUL';

/** Comes between the app and the sandbox for each request whose address or body has a text. Answers those requests. */
function intercept(text: RegExp, answer: (send: () => Promise<Response>) => Promise<Response>) {
  // Whatever `fetch` is at this moment gets wrapped, so calls may be nested. Give `text` no `g`
  // flag: `test` would then remember its position from one request to the next.
  const real = globalThis.fetch;
  const seen: string[] = [];
  globalThis.fetch = (to, request) => {
    const send = () => real(to, request);
    if (!text.test(String(to)) && !text.test(String(request?.body))) return send();
    // Noted before the answer, so the list grows as soon as a request is made, even if its reply
    // is held back. Callers keep this same array and see later entries.
    seen.push(String(request?.body));
    return answer(send);
  };
  return seen;
}

/** The back end does what it is asked, and its reply never arrives. */
const loseReplies = (match: string) => giveFault({ match, kind: 'lost', isDone: true });

/** Keeps payments on their way until `release`. */
function holdPayments() {
  const gate = Promise.withResolvers<void>();
  // The request goes through first and only its reply waits, so the back end has already taken the
  // payment while the app still knows nothing of it.
  const sent = intercept(/adyen\/payments$/, async (send) => {
    const reply = await send();
    await gate.promise;
    return reply;
  });
  return {
    // Exactly one: a second payment sent meanwhile would fail the wait.
    untilSent: () => waitFor(() => expect(sent).toHaveLength(1)),
    release: () => act(async () => gate.resolve()),
  };
}

/**
 * Waits for the result screen, then reads its param, so it also proves that a result was shown.
 */
const orderId = async () => (await findScreen(PaymentConfirmationScreen)).orderId;
const tryAgain = () => press(/^try again$/i);
const fromCredit = () => press('PAY WITH MY CREDIT');

async function payByCard(number: string) {
  await press('Card');
  const entries = {
    'Card number': number,
    'Expiry date': '0399',
    'Security code': '737',
    'Name on card': 'A B',
  };
  for (const [label, text] of Object.entries(entries)) {
    await fireEvent.changeText(await screen.findByLabelText(label), text);
  }
  // Asks for a digit after "Pay", which finds the button that carries the amount.
  await press(/^Pay .*\d/);
}

/**
 * Stands in for a tap in the web view, which doesn't render its page here: loads the page, takes
 * the address of its "Pay" link and offers it to the view as the next one to load.
 */
async function agreeAtBank() {
  const view = await screen.findByTestId('web-view');
  const page = await (await fetch(view.props.source.uri)).text();
  const [, url] = /href="([^"]+)">Pay</.exec(page) ?? [];
  await act(async () => view.props.mayLoad(url));
}

afterEach(() => jest.restoreAllMocks());

describe('a payment whose reply is lost', () => {
  // The first payment went through on the back end and only its reply was lost. Another try asks
  // for the cart first, finds it ordered and ends at the empty basket, so the count stays at one.
  test('is not opened again once it has become an order', async () => {
    await openCheckout('freja', [offers.danishPlan]);
    const charges = watch(PAYMENTS);
    await loseReplies(PAYMENTS);
    await pay();
    await payByCard('4111111111111111');
    expect(await orderId()).toBe(FAILED);
    await tryAgain();
    await findScreen(EmptyBasketScreen);
    expect(charges()).toBe(1);
  });

  // Here the loss comes one step later, when the outcome of the bank's page is sent on. Going back
  // must lead to the empty basket, not to a checkout that can be paid again.
  test('after the bank’s page is told, and not offered again', async () => {
    await openCheckout('freja', [offers.danishPlan]);
    await loseReplies('payments/details');
    await pay();
    await payByCard('4000000000003220');
    await agreeAtBank();
    expect(await orderId()).toBe(FAILED);
    await goBack();
    await findScreen(EmptyBasketScreen);
  });

  test('is given up in the end, and the next one goes through', async () => {
    await openCheckout('mia', [offers.germanAddOn]);
    await untilAnswered();
    let isSilent = true;
    // A promise that never settles: no reply and no error either, so only a time limit in the app
    // can end the payment.
    intercept(/adyen\/payments$/, (send) => (isSilent ? new Promise(() => {}) : send()));
    // Switched on only once the checkout has settled, and off again before the result is read,
    // since waiting for screens needs real time. The 121 seconds pass at once, and the failure
    // must have come by then.
    jest.useFakeTimers();
    await fromCredit();
    await act(() => jest.advanceTimersByTimeAsync(121_000));
    jest.useRealTimers();
    expect(await orderId()).toBe(FAILED);
    isSilent = false;
    await goBack();
    // The attempt that was given up must also have freed the buttons, or the next press would do
    // nothing.
    await expectNoLoader();
    await fromCredit();
    expect(await orderId()).toMatch(/^TUV/);
  });
});

describe('a reply that says nothing is no success', () => {
  test('of a card payment', async () => {
    await openCheckout('freja', [offers.danishPlan]);
    // The request succeeds and its body is valid JSON, but it holds no outcome. That must count as
    // a failure.
    intercept(/adyen\/payments$/, async () => new Response('null'));
    await pay();
    await payByCard('4111111111111111');
    expect(await orderId()).toBe(FAILED);
  });

  test.each([
    ['renewing', '/recurring/submit', { orderId: FAILED }],
    ['free', '/submit-order', { successCtaLink: expect.stringContaining('not-added') }],
  ] as const)('of a %s add-on', async (kind, match, result) => {
    const store = await openCheckout('jonas', [offers[kind]]);
    await giveFault({ match, kind: 'broken' });
    await pay();
    expect(await findScreen(PaymentConfirmationScreen)).toMatchObject(result);
    // The add-on must still be in the cart after the failure, so that it can be ordered again.
    expect(linesIn(store)).toBe(1);
  });
});

describe('a cart that is not what the checkout shows', () => {
  test('since another phone has added to it is shown anew before another try', async () => {
    await openCheckout('freja', [offers.danishPlan]);
    await pay();
    await findScreen(PaymentsScreen);
    // Goes straight to the back end, as another phone would, so the store of this app doesn't
    // learn of it.
    await API.post(ADD_TO_CART, { productInput: { product: { sku: '50', name: 'Top-up 50' } } });
    await payByCard('4111111111111111');
    // Starts after the first payment sheet has opened, so a count of 0 means that the new try
    // stopped at the checkout with its new total and opened no sheet.
    const opened = watch('/paymentMethods');
    await tryAgain();
    await expectTotal('99,-');
    await expectNoLoader();
    expect([currentScreen().name, opened()]).toEqual([OrderDetailScreen, 0]);
  });

  test('since the reply to a voucher was lost is charged at the gateway’s price', async () => {
    await openCheckout('freja', [offers.danishPlan]);
    await untilAnswered();
    let losses = 1;
    intercept(/evaluateVoucherCoupon/, async (send) => {
      const reply = await send();
      // Only the first reply is lost: 1 > 0 throws and leaves 0, and the next call finds 0 > 0
      // false. The back end has applied the voucher by then, so the payment must carry the lower
      // amount though the app was never told.
      if (losses-- > 0) throw new TypeError('Network request failed');
      return reply;
    });
    await press('I have a voucher');
    await fireEvent.changeText(await screen.findByLabelText('Enter the code'), 'SAVE10');
    await press('Apply');
    await untilAnswered();
    await pay();
    expect(await findScreen(PaymentsScreen)).toMatchObject({ amount: 44.09, couponCode: 'SAVE10' });
  });

  test('since it changed behind the payment sheet is shown anew when that is closed', async () => {
    await openCheckout('freja', [offers.danishPlan]);
    await pay();
    // The sheet has to be fully open before the cart changes, or the change could be picked up on
    // the way in.
    await screen.findByRole('button', { name: 'Card' });
    await API.post(ADD_TO_CART, { productInput: { product: { sku: '50', name: 'Top-up 50' } } });
    await press('CLOSE');
    await expectTotal('99,-');
  });

  test('since it grew during the check for a duplicate is not paid unseen', async () => {
    await openCheckout('freja', [offers.danishPlan]);
    const gate = Promise.withResolvers<void>();
    // Unlike in `holdPayments`, the request itself waits here, not just its reply. The top-up
    // joins the cart during that gap, and once the gate opens the app must stay on the checkout
    // with the new total.
    const checks = intercept(/duplicate-purchase/, (send) => gate.promise.then(send));
    await pay();
    await waitFor(() => expect(checks).toHaveLength(1));
    await act(() => add(generateTopUpPlanObject(50, false, 0)));
    await act(async () => gate.resolve());
    await untilAnswered();
    await expectTotal('99,-');
    expect(currentScreen().name).toBe(OrderDetailScreen);
  });
});

test('a voucher stays in sight while it lowers the total, though that of a link can’t be checked', async () => {
  const store = await openCheckout('freja', [offers.danishPlan], ({ dispatch }) =>
    dispatch(couponAdded({ code: 'SAVE10' })),
  );
  await screen.findByRole('button', { name: 'Remove voucher' });
  await goBack();
  // The second code arrives while the first is applied, and its check will fail with a 500. The
  // payment must still carry the first code and its reduced amount.
  await act(async () => store.dispatch(couponAdded({ code: 'FROMLINK' })));
  await giveFault({ match: 'evaluateVoucherCoupon', kind: 'error', status: 500 });
  await goTo(OrderDetailScreen);
  await screen.findByRole('button', { name: 'Remove voucher' });
  await untilAnswered();
  await pay();
  expect(await findScreen(PaymentsScreen)).toMatchObject({ amount: 44.09, couponCode: 'SAVE10' });
});

test('a replacement SIM whose order fails stays in the basket for another try', async () => {
  await openCheckout('emma', [], addReplacementSim);
  // With `times: 1` the fault hits the first order alone, so the second try can succeed.
  await giveFault({ match: PAYMENTS, kind: 'error', status: 500, times: 1 });
  await pay();
  expect(await orderId()).toBe(FAILED);
  await tryAgain();
  // Polls the params, since the failed result was shown on a screen of the same name: finding the
  // screen alone could read the old id.
  await waitFor(async () =>
    expect(currentScreen().params).toMatchObject({ orderId: expect.stringMatching(/^TUV/) }),
  );
});

// The counterpart of the test above: there the back end refused the order, here it took it, so
// another try must find an empty basket and send nothing.
test('a replacement SIM whose reply is lost is not ordered again', async () => {
  await openCheckout('emma', [], addReplacementSim);
  const orders = watch(PAYMENTS);
  await loseReplies(PAYMENTS);
  await pay();
  await tryAgain();
  await findScreen(EmptyBasketScreen);
  expect(orders()).toBe(1);
});

describe('while a payment is on its way', () => {
  test('a customer who went to another tab still sees its result, however they spell their address', async () => {
    // Stores the address with a capital letter, which must not make the customer look like someone
    // else when the payment returns.
    await openCheckout('mia', [offers.germanAddOn], ({ dispatch, getState }) =>
      dispatch(updateUser({ ...getState().oldReducer.userDetails, emailId: 'Mia@tuvora.example' })),
    );
    const payment = holdPayments();
    await fromCredit();
    await payment.untilSent();
    await goTo(ScreenMap.DashboardScreen);
    await untilAnswered();
    await payment.release();
    expect(await orderId()).toMatch(/^TUV/);
  });

  test('a sign-out leaves its result to nobody else', async () => {
    const store = await openCheckout('mia', [offers.germanAddOn]);
    const payment = holdPayments();
    await fromCredit();
    await payment.untilSent();
    await act(() => signOut());
    await findScreen(ScreenMap.UserLogin);
    // A marker in the next customer's cart. Completing the order would dispatch `couponRemoved`,
    // so finding the code afterwards shows that the late result was dropped.
    await act(async () => store.dispatch(couponAdded({ code: 'NEXT' })));
    await payment.release();
    await untilAnswered();
    expect([currentScreen().name, store.getState().oldReducer.cartNew.coupon?.code]).toEqual([
      ScreenMap.UserLogin,
      'NEXT',
    ]);
  });
});

/**
 * Both tests add a password, and a new user with a password is what makes a paid order open an
 * account.
 */
const newcomer = {
  type: 'newUser',
  firstName: 'Ada',
  lastName: 'Byron',
  emailId: 'ada@example.org',
} as const;
const address = { address1: 'Strøget', city: 'København', postcode: '1160' };

test('a guest’s late payment is not finished in the account that has signed in meanwhile', async () => {
  const store = await openCheckout(
    { guestIn: 'DK' },
    [offers.danishPlan],
    addFirstSim({ ...newcomer, password: 'Secret1!' }, address),
  );
  const payment = holdPayments();
  await pay();
  await payByCard('4111111111111111');
  await payment.untilSent();
  await goTo(ScreenMap.UserLogin);
  await logIn('freja');
  // Taken before the release: neither the screen nor the signed-in customer may change when the
  // guest's payment comes back.
  const before = [currentScreen().name, store.getState().oldReducer.userDetails?.crmId];
  await payment.release();
  await untilAnswered();
  expect([currentScreen().name, store.getState().oldReducer.userDetails?.crmId]).toEqual(before);
});

test('a payment is for the number that the checkout shows, whichever has been selected since', async () => {
  const tablet = '447700900102';
  await openCheckout('emma', [{ ...generateTopUpPlanObject(10, false, 0), phone: tablet }]);
  await screen.findByText('07700900102');
  const checks = intercept(new RegExp(`duplicate-purchase.*${tablet}`), (send) => send());
  const payments = intercept(/adyen\/payments$/, (send) => send());
  await pay();
  await fireEvent.press(await screen.findByTestId(TEST_IDS.PAYMENTMODAL_BUTTON_PAY));
  await orderId();
  // The first pattern counts only checks that name the tablet's number. The payments are spread
  // into the list, so a second one would make it too long and fail the test as well.
  expect([checks.length, ...payments.map((body) => JSON.parse(body).msisdn)]).toEqual([1, tablet]);
});

test('a session that has expired fails the payment, and another try leads to the login', async () => {
  await openCheckout('freja', [offers.danishPlan]);
  await pay();
  await findScreen(PaymentsScreen);
  await untilAnswered();
  // Both must fail: the payment, and the cart request with which another try begins. The latter is
  // what leads to the login.
  for (const match of [PAYMENTS, 'getCart']) await giveFault({ match, kind: 'error', status: 401 });
  await payByCard('4111111111111111');
  await tryAgain();
  await findScreen(ScreenMap.UserLogin);
});

/** All that the kits that watch over the app are told. */
function hearReports() {
  const calls = [analyticsSink, crashReports, monitoring].flatMap((kit) =>
    Object.keys(kit).map((name) => jest.spyOn(kit as Record<string, (...given: never[]) => unknown>, name)),
  );
  // An `Error` turns into `{}` in JSON, which would hide anything in its message, so its stack is
  // taken as text.
  const readable = (given: unknown) => (given instanceof Error ? given.stack : given);
  return () => calls.flatMap(({ mock }) => mock.calls.flat().map(readable));
}

test('a new customer’s password and card go to the payment alone, and the phone knows them as signed in', async () => {
  const [password, card] = ['Secret1!x', '4111111111111111'];
  const others: unknown[] = [];
  // Has to listen before the checkout opens, or early reports would be missed.
  const reports = hearReports();
  const real = globalThis.fetch;
  globalThis.fetch = (to, request) => {
    if (!String(to).endsWith(PAYMENTS)) others.push(String(to), request?.body);
    return real(to, request);
  };
  const store = await openCheckout(
    { guestIn: 'DK' },
    [offers.danishPlan],
    addFirstSim({ ...newcomer, password }, address),
  );
  await pay();
  // This card is refused, which puts a second number through the failure path, with its reports
  // and result params, before the good one is tried.
  await payByCard('4000000000000069');
  await tryAgain();
  await payByCard(card);
  await waitFor(() => expect(store.getState().oldReducer.userDetails?.type).toBe('registeredUser'));
  await untilAnswered();
  const kept = [store.getState(), navigationRef.getRootState(), [...phone.keyValues], [...phone.keychain]];
  const traces = JSON.stringify([others, kept, reports()]);
  // Shows that the traces really hold reports. Without it, the next check would also pass on an
  // empty record.
  expect(traces).toContain('transaction_id');
  // Keeps the values that were found rather than a yes or no, so a failure names the one that got
  // out.
  expect([password, card, '4000000000000069'].filter((secret) => traces.includes(secret))).toEqual([]);
  expect(phone.keyValues.get('IS_USER_LOGIN')).toBe('true');
});
