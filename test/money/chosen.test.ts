/*
 * Chooses something for one number, lets something else happen, then pays and checks that the
 * purchase landed on the number chosen first. The tests inside `describe.each` run once for each
 * entry of `happenings`; the ones after it cover single situations. Where the purchase itself is
 * checked, `holdingsOf` takes a snapshot of the sandbox after the choice has settled and before
 * the payment, and `changesSince` tells what the payment added. Where the request matters more
 * than its outcome, `nextPayment` catches its body instead. `untilAnswered` stands between the
 * steps so that a late reply can't blur which step caused a change.
 */
import { walletOf } from '@sandbox/core/wallet';
import { expectTotal, offers, pay, press } from '@test/checkout';
import { findScreen, goBack, goTo, logIn, openScreen, type Store, untilAnswered } from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signOut } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { updateIsESIMSelected, updateTempAddressOrderNewSim } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { addSimSwapProductRequest } from '@/state/apiMinor';
import { addToBasket, type BasketOptions } from '@/state/cart/basket';
import { type CartPlan, generateFreeSimPlanObject, generateTopUpPlanObject } from '@/state/cart/cartPlans';
import { selectNumber } from '@/state/user/selectedNumber';
import { changesSince, holdingsOf } from './holdings';

/* Something is chosen for an order, and something else happens before it is paid: what was chosen is ordered. */

const offer = async (id: string) => (await fetchAllOfferDetails(id))?.[0] as CartPlan;
/**
 * With `false` and 0 there is no automatic top-up and no cap, so buying this leaves a single
 * `paid` line and no `tops up` line in the holdings.
 */
const credit = (amount: number) => generateTopUpPlanObject(amount, false, 0);

/**
 * The selection changes state that mounted screens render from, so it runs inside `act` to have
 * them updated before the next step.
 */
const select = (msisdn: string) => act(() => selectNumber(msisdn, 'account'));

/**
 * Takes a plan or the promise of one, so rows can hand over `offer(...)` and `credit(...)` alike.
 * `phone` is written after the spread: when it is left out, the line goes in with `phone:
 * undefined`, even if the plan brought a number of its own.
 */
async function put(plan: CartPlan | Promise<CartPlan>, phone?: string, options?: BasketOptions) {
  const line = await plan;
  // `addToBasket` answers with undefined when the line went in. Checking it here makes a refused
  // line fail at once, not later as a puzzling difference in the holdings.
  expect(await act(() => addToBasket({ ...line, phone }, options))).toBeUndefined();
}

/** What may come between a choice and its payment. */
const happenings: Record<string, (customer: string, other: string) => Promise<unknown>> = {
  'another number is selected': (_, other) => select(other),
  'the app starts anew': (customer) => openScreen(customer, ScreenMap.DashboardScreen),
  // The same customer comes back, so the second number plays no part. The choice has to outlast
  // the end of the session.
  async 'the customer signs out and in'(customer) {
    await act(() => signOut());
    await logIn(customer);
  },
};

/** Up to the checkout, which the customer leaves again. */
async function orderReplacement({ dispatch }: Store) {
  // Passed to `openScreen` as `before`, which hands it the store. The number is given in the
  // request itself, so the order doesn't depend on which number is selected.
  const msisdn = '4915510010002';
  const product = { sku: 'lost/stolen', name: 'SIM Replacement', simSwapReason: 'Lost' };
  const variable = { productInput: { msisdn, product } };
  dispatch(addSimSwapProductRequest({ variable, selectedSim: { selectedSimType: 'ESIM', msisdn } }));
  await untilAnswered();
  await goTo(ScreenMap.OrderDetailScreen);
  // The checkout has to be really shown, and its requests answered, before the customer goes back.
  // Leaving earlier would test an order that never reached the basket.
  await screen.findByText('Your basket');
  await untilAnswered();
  await goBack();
}

/** The body of the payment that is sent next. */
function nextPayment(): Promise<Dynamic> {
  // The promise's function runs at once, so `fetch` is already replaced when this returns. Call it
  // before the press that pays and await the result after it; awaiting it first would wait forever
  // for a request that nobody sends.
  const { fetch: send } = globalThis;
  return new Promise((found) => {
    globalThis.fetch = (to, init) => {
      // The `$` keeps longer paths out: `adyen/payments/details` passes through without being
      // taken for the payment.
      if (/adyen\/payments$/.test(`${to}`)) {
        // The real `fetch` is put back at the first match, so just one body is caught and later
        // requests go their normal way.
        globalThis.fetch = send;
        found(JSON.parse(`${init?.body}`));
      }
      // The request is still sent, the caught one too, so the app gets its reply and carries on as
      // usual.
      return send(to, init);
    };
  });
}

async function payByStoredCard() {
  // `pay` leads from the basket to the payment, where the stored card needs one more press. The
  // wait for an order number, `TUV` and a digit, matters to the callers: they read the sandbox
  // right afterwards, and before the confirmation the order might not be there yet.
  await pay();
  await fireEvent.press(await screen.findByTestId(TEST_IDS.PAYMENTMODAL_BUTTON_PAY));
  await waitFor(() => expect(screen.getByText(/TUV\d/)).toBeOnTheScreen());
}

/**
 * Each row holds a title, the customer, what is bought, the number it is for, another number of
 * the same customer, and the expected changes without their number. The purchase is a function so
 * that offers are fetched inside the running test, not while the tests are being collected.
 * Changes are compared in order, and `holdingsOf` lists what numbers have before what was paid, so
 * `renews` stands before `paid`.
 */
const rows: [string, string, () => CartPlan | Promise<CartPlan>, string, string, string[]][] = [
  ['an add-on', 'thijs', () => offer('135001'), '31612345082', '31612345083', ['paid 3 for Extra data 1 GB']],
  ['credit', 'emma', () => credit(15), '447700900102', '447700900101', ['paid 15 for topUp']],
  [
    'a plan',
    'emma',
    () => offer(offers.britishPlan),
    '447700900102',
    '447700900101',
    ['renews 110005', 'paid 5 for Monthly 5GB'],
  ],
];

describe.each(Object.entries(happenings))('when %s', (_when, happen) => {
  test.each(rows)(
    '%s of %s is for the number that was chosen',
    async (_, name, line, phone, other, order) => {
      await openScreen(name, ScreenMap.DashboardScreen);
      await select(phone);
      await put(line(), phone);
      await happen(name, other);
      await untilAnswered();
      // The basket line is already part of this snapshot. It is gone after the payment, but
      // `changesSince` doesn't report that, so only the purchase remains.
      const before = holdingsOf(world());
      await goTo(ScreenMap.OrderDetailScreen);
      await payByStoredCard();
      // For the add-on of thijs this expects exactly `31612345082 paid 3 for Extra data 1 GB`. A
      // line for 31612345083, or one line too many, fails the test.
      expect(changesSince(before, world())).toEqual(order.map((held) => `${phone} ${held}`));
    },
  );

  // Nothing is paid here: the total in the basket already shows which number the price was worked
  // out for.
  test('a contract costs what it costs for its number', async () => {
    await openScreen('clara', ScreenMap.DashboardScreen);
    await select('4915510010081');
    await put(offer(offers.contract), '4915510010081');
    await happen('clara', '4915510010083');
    await untilAnswered();
    await goTo(ScreenMap.OrderDetailScreen);
    // With a contract already, there would be no fee.
    await expectTotal('24,98€');
  });

  test('a SIM goes to whom it was ordered for, as what it was ordered', async () => {
    const store = await openScreen('mia', ScreenMap.DashboardScreen);
    // Neither line has a number, since the SIM is yet to come. Both carry `isFreeSimOrder`, which
    // ties the plan to the SIM order and not to a number mia already has.
    await put(generateFreeSimPlanObject('Free Sim'), undefined, { isFreeSimOrder: true });
    await put(offer(offers.germanPlan), undefined, { isFreeSimOrder: true });
    const address = { address1: 'Domstraße', address2: '1', city: 'Köln', postcode: '50668' };
    // The recipient is deliberately not the customer who is logged in. Otherwise the test couldn't
    // tell the details of the order from those of the account.
    const lena = { txtFirstName: 'Lena', txtLastName: 'Vogt' };
    await act(() => {
      store.dispatch(updateIsESIMSelected(true));
      store.dispatch(updateTempAddressOrderNewSim(address, lena, true, true));
    });
    await happen('mia', '4915510010003');
    await untilAnswered();
    await goTo(ScreenMap.OrderDetailScreen);
    const payment = nextPayment();
    await press(/with my credit/i);
    const { simType, additional_body_data: buyer } = await payment;
    // Details and addresses travel as JSON text within the body and have to be parsed first.
    // `toMatchObject` ignores further fields, but arrays must agree in length, so exactly one
    // address may be sent.
    expect([simType, JSON.parse(buyer.personalDetails), JSON.parse(buyer.addresses)]).toMatchObject([
      'ESIM',
      { firstName: 'Lena' },
      [{ city: 'Köln' }],
    ]);
  });

  test('a replaced SIM is the one that was chosen', async () => {
    await openScreen('jonas', ScreenMap.DashboardScreen, undefined, { before: orderReplacement });
    await happen('jonas', '4915510010001');
    await untilAnswered();
    await goTo(ScreenMap.OrderDetailScreen);
    // The basket shows the number in its national form, with 0 in place of 49: 4915510010002
    // becomes 015510010002. Waiting for it makes sure that the replacement is back in the basket
    // before the payment starts.
    await screen.findByText('015510010002');
    const payment = nextPayment();
    await pay();
    expect(await payment).toMatchObject({ msisdn: '4915510010002', simType: 'ESIM' });
  });

  test('a SIM replacement that was given up is not ordered with something else', async () => {
    await openScreen('jonas', ScreenMap.DashboardScreen, undefined, { before: orderReplacement });
    await happen('jonas', '4915510010001');
    await untilAnswered();
    await put(offer(offers.oneOff));
    // `holdingsOf` covers the baskets of all customers, so the one expected entry also rules out a
    // leftover replacement line.
    const basket = holdingsOf(world()).filter((held) => held.startsWith('basket'));
    expect(basket).toEqual([`basket: ${offers.oneOff}`]);
  });
});

test('a look into the basket is no choice of its number for all else', async () => {
  await openScreen('emma', ScreenMap.DashboardScreen);
  await select('447700900102');
  await put(credit(10), '447700900102');
  // From here on the selected number and the number in the basket differ. The checkout must show
  // the £10 of the first without selecting it again.
  await select('447700900101');
  await goTo(ScreenMap.OrderDetailScreen);
  await expectTotal('£10');
  await untilAnswered();
  await goBack();
  // Added without a number, so it goes to whichever is selected. Had the look into the basket
  // changed the selection, the plan would renew for 447700900102.
  await put(offer(offers.britishPlan));
  const before = holdingsOf(world());
  await goTo(ScreenMap.OrderDetailScreen);
  await payByStoredCard();
  expect(changesSince(before, world())).toContain('447700900101 renews 110005');
});

test('an order from a tab that its number lacks is confirmed there, and leads home to that number', async () => {
  await openScreen('clara', ScreenMap.DashboardScreen);
  await put(offer(offers.germanAddOn), '4915510010081');
  await select('4915510010083');
  await fireEvent.press(await screen.findByRole('tab', { name: 'Bills' }));
  await untilAnswered();
  // Several mounted elements may have a label that starts with Basket, so the last one found is
  // pressed.
  await fireEvent.press((await screen.findAllByRole('button', { name: /^Basket/ })).at(-1)!);
  await payByStoredCard();
  await press('Go to My Tuvora');
  await findScreen(ScreenMap.DashboardScreen);
  // This is 4915510010081, for which the order was made, although 4915510010083 was selected when
  // the basket was opened.
  expect(await screen.findByText('015510010081')).toBeOnTheScreen();
});

test.each([
  ['mia', '4915510010003', () => credit(15), 'paid 15 for topUp'],
  ['sanne', '31612345001', () => offer('135001'), 'paid 3 for Extra data 1 GB'],
  ['emma', '447700900102', () => credit(15), 'paid 15 for topUp'],
])('%s buys for %s while nobody can tell what it holds', async (name, phone, line, order) => {
  // The fault has to be in place before the screen opens, so that even the first load fails. The
  // purchase then has only the number given to `put` to go by.
  await giveFault({ match: 'getDashboardData', kind: 'error', status: 500 });
  await openScreen(name, ScreenMap.DashboardScreen);
  await put(line(), phone);
  const before = holdingsOf(world());
  await goTo(ScreenMap.OrderDetailScreen);
  await payByStoredCard();
  expect(changesSince(before, world())).toEqual([`${phone} ${order}`]);
});

test('nothing is sold before anybody knows how the number is billed', async () => {
  for (const match of ['getDashboardData', 'pp-dunning-status'])
    await giveFault({ match, kind: 'error', status: 500 });
  await openScreen('mia', ScreenMap.DashboardScreen);
  await put(credit(15));
  await goTo(ScreenMap.OrderDetailScreen);
  const tryAgain = await screen.findByRole('button', { name: /try again/i });
  // Emptying the list in place lifts both faults, so the press on the button that follows gets
  // real answers. The payment after it shows that the same basket can still be bought.
  world().faults.length = 0;
  await fireEvent.press(tryAgain);
  await payByStoredCard();
});

test.each([
  ['4915510010083', 'postpaid', 'paypal', 'PSP'],
  ['4915510010082', 'prepaid', undefined, ''],
])(
  'what %s owes is repaid for that number, whichever is selected',
  async (phone, planType, method, prefix) => {
    let orderId: string | null = null;
    await openScreen('clara', ScreenMap.OrderHistoryScreen, undefined, {
      // Runs before the screen opens, so the order history is loaded with the order already marked
      // as owed. It also keeps the order's id, which the expected payment reference is built from:
      // `PSP` and the id for the postpaid number, the bare id for the prepaid one.
      before() {
        const { orders } = walletOf(world(), world().customerByEmail('clara@tuvora.example')!);
        const owed = orders.find(({ msisdn }) => msisdn === phone)!;
        Object.assign(owed, { success: false, isRepayAllowed: true, paymentStatus: 'REPAYMENT_REQUIRED' });
        orderId = owed.orderId;
      },
    });
    await fireEvent.press(await screen.findByTestId(TEST_IDS.ORDERHISTORY_BUTTON_REPAY));
    expect(await findScreen(ScreenMap.PaymentsScreen)).toMatchObject({
      paymentReference: `${prefix}${orderId}`,
      method,
      userDetails: { phone, planType },
      portIn: { msisdn: phone },
    });
  },
);
