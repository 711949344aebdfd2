/*
 * Checks the basket's rules against the test gateway: what a new plan replaces, what comes back
 * when it is refused, and what happens when an answer is lost or the customer changes midway.
 * `start` makes a new store, which stands for a restart: the app forgets its cart while the
 * gateway keeps its own. Most tests therefore compare both sides, `atGateway` and `shown`.
 * `giveFault` and `leaveDuring` disturb a chosen request, so they have to be set up just before
 * the change that they are meant for.
 */
import type { Fault } from '@sandbox/core/faults';
import { giveFault, signInAs } from '@test/phone';
import { createAppStore } from '@test/store';
import { Config } from '@/common/config/config';
import { dispatch, getState } from '@/common/store/stateAccess';
import { API } from '@/gateway/graphql/API';
import { GET_CART } from '@/gateway/graphql/documents/cart';
import { clearAllRedux } from '@/gateway/store/oldActions';
import { customer } from '../user/customer';
import { changeCountry } from '../user/place';
import { addToBasket, askForCart, type BasketOptions, buyForNumber, removeFromBasket } from './basket';
import { CartActions } from './CartActions';
import { type CartPlan, generateFreeSimPlanObject, generateTopUpPlanObject } from './cartPlans';
import { plansInCart } from './cartRules';

/**
 * `small` and `large` are both prepaid, so one replaces the other. `addOn` is of another kind and
 * can stay beside them.
 */
const small: CartPlan = { id: '110015', planName: 'Monthly 15GB', offerType: 'prepaid', cost: '7' };
const large: CartPlan = { id: '110030', planName: 'Monthly 30GB', offerType: 'prepaid', cost: '10' };
const addOn: CartPlan = { id: '115010', planName: 'Extra data 10GB', offerType: 'bolton', cost: '6' };
const topUp = generateTopUpPlanObject(10);
const [phone, tablet, other] = ['447700900101', '447700900102', '447700900171'];

/** Starts the app, which remembers no basket of who has no number. */
async function start(name: string | undefined, msisdn: string[] | null) {
  // Calling `start` again within a test empties what the app shows, and leaves the gateway's
  // basket alone.
  createAppStore();
  if (!name) return;
  await signInAs(name);
  customer.signedIn({ email: `${name}@tuvora.example`, msisdn });
}

/**
 * Sends `phone` in every test, also where a guest or another customer is there.
 */
const atGateway = async () =>
  (await API.get(GET_CART, { msisdn: phone })).getCart.items.map(({ product }) => product.name);
/**
 * Gives the app's own names, which can differ from the gateway's: the same top-up is `topUp` here
 * and `Top-up10` there.
 */
const shown = () => plansInCart().map(({ planName }) => planName);

/**
 * Answers the kind of the refusal, or `undefined` when the plan is in the basket.
 */
const add = async (plan: CartPlan, options?: BasketOptions) => (await addToBasket(plan, options))?.kind;

beforeEach(() => {
  // Some tests switch to another country, which would otherwise carry over into the next one.
  Config.countryCode = 'GB';
});

test.each<[who: string, name: string | undefined, numbers: string[] | null]>([
  ['a customer', 'emma', [phone, tablet]],
  ['somebody without a number', 'noah', null],
  ['a guest', undefined, null],
])('%s pays for one plan, whatever was lost before', async (_, name, numbers) => {
  await start(name, numbers);
  // `isDone` has the gateway carry out the addition although its reply is lost: the small plan is
  // there, and the app has to find that out.
  await giveFault({ match: 'addProduct', kind: 'lost', isDone: true, times: 1 });
  await add(small);
  expect(await add(large)).toBeUndefined();
  expect([await atGateway(), shown()]).toEqual([['Monthly 30GB'], ['Monthly 30GB']]);

  // The gateway still holds the large plan, and the new store doesn't show it. Adding it again has
  // to end as a success with one line, not two.
  await start(name, numbers);
  expect(await add(large)).toBeUndefined();
  expect(await add(topUp)).toBeUndefined();
  expect([await atGateway(), shown()]).toEqual([
    ['Monthly 30GB', 'Top-up10'],
    ['Monthly 30GB', 'topUp'],
  ]);
});

test.each([
  ['is refused', { kind: 'error', message: 'No', code: 'NO' }, 'other'],
  ['never arrives', { kind: 'lost' }, 'noAnswer'],
] as const)('a plan that %s leaves the one before it', async (_, fault, refusal) => {
  await start('emma', [phone, tablet]);
  await add({ ...small, phone: tablet });
  // Set after the first plan is in, and for one request: putting that plan back is an `addProduct`
  // request too, and has to get through.
  await giveFault({ match: 'addProduct', times: 1, ...fault });
  expect(await add(large)).toBe(refusal);
  expect(await atGateway()).toEqual(['Monthly 15GB']);
  // The number comes back with the line. `tablet` was chosen for the small plan, while the refused
  // one named no number.
  expect(plansInCart()).toMatchObject([{ planName: 'Monthly 15GB', phone: tablet }]);
});

test('a guest whose gateway won’t tell the basket is sold what it says is there', async () => {
  await start(undefined, null);
  // Without a number, `refresh` learns the cart by taking off a voucher. This refusal is a decided
  // one, so what the app shows counts as the truth.
  await giveFault({ match: 'removeVoucher', kind: 'error', message: 'No voucher.', code: 'NO_VOUCHER' });
  await giveFault({ match: 'addProduct', kind: 'lost', isDone: true, times: 1 });
  // The plan did arrive, but neither the reply nor `refresh` tells of it, so the app can only say
  // that there was no answer.
  expect(await add(small)).toBe('noAnswer');
  // Now the gateway says that the plan is there. A second try says the same, and no id was kept by
  // which to take the line out, so `showUnheard` shows the plan as the customer meant it.
  expect(await add(small)).toBe('inBasket');
  expect(shown()).toEqual(['Monthly 15GB']);
});

describe('a plan for a further SIM', () => {
  const freeSim = generateFreeSimPlanObject('Free Sim');

  test('brings the SIM, and leaves with it', async () => {
    await start('emma', [phone]);
    const order = async () => {
      await add(topUp);
      // The basket has no new SIM, so `addWithSim` sends the SIM first and then the plan. The
      // top-up, which was for the customer's own number, leaves.
      await add(small, { isFreeSimOrder: true });
      expect(await atGateway()).toEqual(['Free Sim', 'Monthly 15GB']);
    };
    await order();
    // Bought for the customer's own number, the add-on shares no basket with a new SIM, so the SIM
    // and its plan both go.
    await add(addOn);
    expect(await atGateway()).toEqual(['Extra data 10GB']);
    await order();
    // Names the SIM alone; `withCompanions` adds the plan that was bought for it.
    await removeFromBasket(freeSim);
    expect(await atGateway()).toEqual([]);
    await order();
    await add(freeSim, { isMigration: true });
    expect(await atGateway()).toEqual(['Free Sim']);
  });

  test.each<[string, CartPlan, Fault | undefined, string | undefined, string[]]>([
    [
      'is refused with its SIM',
      small,
      { match: 'addProduct', kind: 'error', message: 'No', code: 'NO' },
      'other',
      ['Top-up10'],
    ],
    ['is refused after its SIM', { ...small, id: '1' }, undefined, 'other', ['Top-up10']],
    [
      'comes though the SIM’s reply is lost',
      small,
      { match: 'addProduct', kind: 'lost', isDone: true },
      undefined,
      ['Free Sim', 'Monthly 15GB'],
    ],
  ])('%s', async (_, plan, fault, refusal, basket) => {
    await start('emma', [phone]);
    await add(topUp);
    // Hits the SIM's request, as that is the first addition after the top-up. The case without a
    // fault uses the id `1`, which the gateway itself refuses once the SIM is in; the SIM is then
    // taken out again.
    if (fault) await giveFault({ times: 1, ...fault });
    expect(await add(plan, { isFreeSimOrder: true })).toBe(refusal);
    // After a refusal the top-up is back, for it had left to make room for the SIM.
    expect(await atGateway()).toEqual(basket);
  });
});

test.each([
  [
    'somebody without a number',
    'noah',
    ['Free Sim', 'Extra data 10GB', 'Monthly 30GB', 'Top-up10'],
    ['Extra data 10GB', 'Monthly 30GB', 'Top-up10', 'Free Sim'],
  ],
  ['a guest, who tops up another number,', undefined, ['Top-up10'], ['Free Sim']],
])('%s keeps a first SIM beside what comes later', async (_, name, toppedUp, ordered) => {
  await start(name, null);
  const freeSim = generateFreeSimPlanObject('Free Sim');
  // `large` takes the place of `small`, while the SIM and the add-on stay: four additions leave
  // three lines.
  for (const plan of [freeSim, small, addOn, large]) await add(plan);
  expect(await atGateway()).toEqual(['Free Sim', 'Extra data 10GB', 'Monthly 30GB']);
  await add(topUp);
  expect(shown()).toHaveLength(4);
  // A guest is asked for whom, and may go back.
  if (!name) await buyForNumber('07700900102');
  // A guest who has named a number loses what was for a new SIM, and the top-up remains. Somebody
  // signed in without a number keeps all four lines.
  expect(await atGateway()).toEqual(toppedUp);
  await add(freeSim);
  // The order counts in this comparison: for Noah the SIM now comes last. For the guest it
  // replaces the top-up.
  expect(await atGateway()).toEqual(ordered);
});

test('a Dutch bundle takes the place of another, and shares no basket with a contract', async () => {
  // Set before `start`, since the owner of a basket is noted together with the country.
  Config.countryCode = 'NL';
  await start('bram', ['31612345004']);
  const bundle = (id: string, planName: string) => ({ id, planName, offerType: 'BUNDLE' });
  await add(bundle('130010', 'Prepaid 10 GB'));
  await add(bundle('130004', 'Prepaid 4 GB'));
  expect(await atGateway()).toEqual(['Prepaid 4 GB']);
  await add({ id: '131008', planName: 'Sim Only 8 GB', offerType: 'postpaid' });
  expect(await atGateway()).toEqual(['Sim Only 8 GB']);
  // Credit and a contract exclude each other. `linesReplacedBy` gives no list then, so the refusal
  // comes before anything is taken out or sent, and the contract stays.
  expect(await add({ id: 'TUVORAONE_10', planName: '10', offerType: 'PAY_AS_YOU_GO' })).toBe('incompatible');
  await add(bundle('130010', 'Prepaid 10 GB'));
  expect(await atGateway()).toEqual(['Prepaid 10 GB']);
});

test('a contract may have several extras that renew', async () => {
  Config.countryCode = 'DE';
  await start('jonas', ['4915510010002']);
  const extra = (id: string) => ({
    id,
    offerType: 'bolton',
    boltonSetting: { renewablePurchaseAllowed: true },
  });
  await add(extra('126300'));
  await add(extra('126505'));
  // Asking anew also takes out lines that `outdatedLines` names, so both extras have to pass that
  // check as well.
  await askForCart();
  expect(plansInCart()).toHaveLength(2);
});

test('a line keeps its number over a restart', async () => {
  await start('emma', [phone, tablet]);
  // The second of Emma's numbers, so that a line which fell back on the first would be noticed.
  await add({ ...small, phone: tablet });
  await start('emma', [phone, tablet]);
  await askForCart();
  expect(plansInCart()).toMatchObject([{ planName: 'Monthly 15GB', phone: tablet }]);
});

describe('a change whose customer leaves', () => {
  /** They do so while the gateway is about to answer this request. */
  function leaveDuring(request: string, leave: () => Promise<unknown>) {
    const send = global.fetch;
    global.fetch = async (to, init) => {
      if (!`${to} ${init?.body}`.includes(request)) return send(to, init);
      // Put back before anything is sent: the requests that `leave` makes pass freely, and one
      // match is held up at most.
      global.fetch = send;
      const answer = send(to, init);
      // The request is already on its way, but its answer is held until the customer has gone.
      // `allSettled` lets a failure of either pass here; one of the request reaches the caller
      // through `answer`.
      await Promise.allSettled([answer, leave()]);
      return answer;
    };
  }

  async function becomeIsla() {
    dispatch(clearAllRedux());
    await signInAs('isla');
    customer.signedIn({ email: 'isla@tuvora.example', crmId: 'isla', msisdn: [other] });
    // Goes past the queue of changes and isn't awaited, so Isla's cart is asked for while Emma's
    // change is still under way.
    void CartActions.fetchCartItems(other);
  }

  test.each([
    ['removeProduct', () => add(large)],
    ['addProduct', () => Promise.allSettled([add(topUp), askForCart(), removeFromBasket(addOn)])],
    [
      'getCart',
      async () => {
        // The large plan never arrives, so `refresh` sends the `getCart` during which Emma leaves.
        // The small plan, already taken out, must not be put back into Isla's basket.
        await giveFault({ match: 'addProduct', kind: 'lost', times: 1 });
        await add(large);
      },
    ],
  ])('leaves the basket of the next one as it is: %s', async (request, begin) => {
    await start('isla', [other]);
    // Isla holds the same add-on as Emma, so a removal that Emma began and that ran too late would
    // empty this basket.
    await add(addOn);
    await start('emma', [phone, tablet]);
    await add(small);
    await add(addOn);
    leaveDuring(request, becomeIsla);
    await begin();
    // Waits for its turn behind the changes still queued, and then asks for whoever is there,
    // which is Isla.
    await askForCart();
    expect([await atGateway(), shown()]).toEqual([['Extra data 10GB'], ['Extra data 10GB']]);
  });

  test('leaves that of another country empty', async () => {
    await start(undefined, null);
    leaveDuring('addProduct', () => changeCountry('DE'));
    // The first is stopped after its own request. The second noted the old country when it began,
    // so it fails at the start of its turn and sends nothing.
    expect(await Promise.all([add(small), add(addOn)])).toEqual(['signedOut', 'signedOut']);
    expect(shown()).toEqual([]);
  });
});

test('a guest’s line of before a restart is told whole, though the gateway only says that it is there', async () => {
  Config.countryCode = 'NL';
  // `cost` and `amount` differ on purpose: the price below has to be 10, not 1000.
  const credit = { id: 'TUVORAONE_10', planName: '10', offerType: 'PAY_AS_YOU_GO', cost: 1000, amount: '10' };
  await start(undefined, null);
  await add(credit);
  await start(undefined, null);
  await giveFault({ match: 'removeVoucher', kind: 'error', message: 'None.', code: 'voucher_not_found' });
  // The gateway says twice that the credit is there. Its id was kept before the restart, so
  // `takeOutUnheard` removes the line, and the third try adds it anew with a full answer.
  await add(credit);
  const [line] = plansInCart();
  expect(getState().apiPurchase.cart.data.items).toMatchObject([{ product: { priceAfterDiscount: 10 } }]);
  // Works because the line has the gateway's item id; one from `showUnheard` would have an empty
  // id.
  await removeFromBasket(line as CartPlan);
  expect(await atGateway()).toEqual([]);
});

test('a plan that the content no longer describes shows by its name, and can be taken out', async () => {
  await start('emma', [phone]);
  await add(small);
  await start('emma', [phone]);
  await giveFault({ match: 'roveriri.offer', kind: 'null' });
  await askForCart();
  // `cost` is the number 7 here, while `small` has the string `'7'`, and the comparison tells them
  // apart.
  expect(plansInCart()).toMatchObject([{ planName: 'Monthly 15GB', offerType: 'prepaid', cost: 7 }]);
  await removeFromBasket(plansInCart()[0] as CartPlan);
  expect(await atGateway()).toEqual([]);
});
