/*
 * Dispatches the cart's requests to an app store and checks what they leave in `apiPurchase.cart`:
 * the status, the gateway's lines and the plans that show them. Each test calls `open` for a store
 * of its own and acts through the helpers it returns. Where requests must overlap, `holdAnswer`
 * swaps `global.fetch` before the request is dispatched; the test awaits `held`, does what should
 * come in between, then calls `release`. Where nothing may change, a test waits a fixed time
 * before it looks.
 */
import { giveFault } from '@test/phone';
import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { fetchPromotionContentRequest } from '@/content/aemOffers';
import type { AddProductInput } from '@/gateway/graphql/documents/cart';
import { CLEAR_ALL } from '@/gateway/store/oldActionTypes';
import {
  addToCartRequest,
  clearCart,
  evaluateCouponOnCartRequest,
  fetchCartItemsRequest,
  removeCouponOnCartRequest,
  removeFromCartRequest,
  updateProductAsRecurringRequest,
} from '../apiPurchase';
import { type CartPlan, generateFreeSimPlanObject, generateTopUpPlanObject } from './cartPlans';

const MSISDN = '447700900001';
const monthly: CartPlan = { id: '110015', planName: 'Monthly 15GB', offerType: 'prepaid', cost: '7.00' };
const addOn: CartPlan = { id: '115010', planName: 'Extra data 10GB', offerType: 'bolton', cost: '6.00' };
const topUp = generateTopUpPlanObject(10, false, 0);

/** Keeps back the next answer to an operation, though the gateway has carried it out. */
function holdAnswer(operation: string) {
  const { fetch } = global;
  // A promise runs its executor at once, so `release` is already the real resolver when it is
  // returned.
  let release = () => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  const held = new Promise<void>((arrived) => {
    global.fetch = async (input, init) => {
      // The request goes out before anything is held, so the kept answer shows the gateway as it
      // was then, whatever is sent later.
      const response = await fetch(input, init);
      if (!String(init?.body).includes(operation)) return response;
      // Put back before the wait: one answer is held, and a repeat of the same operation passes
      // freely.
      global.fetch = fetch;
      arrived();
      await released;
      return response;
    };
  });
  return { held, release };
}

/**
 * For outcomes that must not happen. `waitFor` would pass at once on a state that already holds.
 */
const pause = () => new Promise((done) => setTimeout(done, 50));

function open() {
  const store = createAppStore();
  const cart = () => store.getState().apiPurchase.cart;
  const settled = (status = 'success') => waitFor(() => expect(cart().status).toBe(status));
  const add = (plan: CartPlan, told = {}) => {
    const product: AddProductInput['product'] = {
      sku: plan.id,
      name: plan.description ?? plan.planName ?? '',
    };
    store.dispatch(addToCartRequest({ variables: { productInput: { product } }, plan, ...told }));
  };
  const remove = (plan: CartPlan, told = {}) => {
    // The line's id is looked up when `remove` is called, so the plan must be in the stored cart
    // by then; otherwise the request carries an empty id.
    const line = cart().data.items?.find(({ product }) => product.sku === plan.id);
    store.dispatch(removeFromCartRequest({ variables: { itemId: line?.id ?? '' }, plan, ...told }));
  };
  const fetchCart = () => store.dispatch(fetchCartItemsRequest({ msisdn: MSISDN }));
  const shown = () => cart().data.offerDetails?.map(({ planName }) => planName);
  return { store, cart, settled, add, remove, fetchCart, shown };
}

// The comma becomes a point, so '7,005' is read as 7.005 and reported as 7.01. A null cost turns
// into the text 'null', which is no number, and the event then goes out without a value.
it.each([
  ['7,005', 7.01],
  [null, undefined],
  ['', undefined],
])('reports a plan that costs %j with the value %s', async (cost, value) => {
  const log = jest.spyOn(LogsManager.getInstance(), 'log');
  const { settled, add } = open();
  add({ ...monthly, cost: cost as string });
  await settled();
  const [, event, parameters] = log.mock.lastCall ?? [];
  expect([event, parameters?.value]).toEqual(['add_to_cart', value]);
});

it('shows each line of the cart, and tells callers how their request ended', async () => {
  const { cart, settled, add, remove, shown } = open();
  const told = jest.fn();
  add(monthly, { onAddProductSuccess: told });
  await settled();
  expect(told).toHaveBeenCalledWith(monthly);
  expect(cart()).toMatchObject({
    message: 'Successfully added product to the cart.',
    data: { cartId: expect.any(String), items: [{ product: { sku: '110015' } }] },
  });

  add(topUp);
  await waitFor(() => expect(shown()).toEqual(['Monthly 15GB', 'topUp']));
  add(topUp, { onAddProductFailure: told });
  await settled('failure');
  expect(told).toHaveBeenLastCalledWith(expect.objectContaining({ kind: 'inBasket' }));

  remove(monthly, { onSuccessP: told });
  await settled();
  expect(told).toHaveBeenLastCalledWith(monthly);
  expect(shown()).toEqual(['topUp']);
  // An answer replaces the cart's data as a whole, and only an addition's answer brings a
  // `cartId`, so the removal drops it.
  expect(cart().data.cartId).toBeUndefined();
});

// `follow` catches what a callback throws, so the stored success stands and the failure callback
// isn't run in its place.
it('keeps a good cart though a callback fails', async () => {
  const { cart, settled, add } = open();
  const onAddProductFailure = jest.fn();
  add(monthly, {
    onAddProductSuccess: () => {
      throw new Error('The screen has gone.');
    },
    onAddProductFailure,
  });
  await settled();
  await pause();
  expect(cart().status).toBe('success');
  expect(onAddProductFailure).not.toHaveBeenCalled();
});

it('applies and removes vouchers, with the words of their promotion', async () => {
  const { store, cart, settled, add } = open();
  store.dispatch(fetchPromotionContentRequest());
  add(monthly);
  await settled();
  // The promotion's text is read from the store when the voucher's answer is handled. If the
  // promotions came later, the plan would get no `promotionMessage`.
  await waitFor(() => expect(store.getState().aemOffers.promotions.status).toBe('success'));

  const apply = (couponCode: string, told: object) => {
    const evaluateVoucherCouponInput = { channel: 'App', country: 'GB', couponCode, service: 'Mobile' };
    store.dispatch(
      evaluateCouponOnCartRequest({ variables: { evaluateVoucherCouponInput }, couponCode, ...told }),
    );
  };
  const onAddCouponFailure = jest.fn(() => expect(cart().status).toBe('loading'));
  apply('NONSENSE', { onAddCouponFailure });
  await settled('failure');
  expect(onAddCouponFailure).toHaveBeenCalledWith('This voucher code is not valid.', 'refused');

  const onAddCouponSuccess = jest.fn();
  apply('SAVE10', { onAddCouponSuccess });
  await settled();
  expect(onAddCouponSuccess).toHaveBeenCalledWith('SAVE10', {
    evaluateVoucherCoupon: expect.objectContaining({ promotionId: 'voucher-save-10' }),
  });
  // The plan is the one given to `add`, kept with its own fields and now tied to its line; only
  // the message is new.
  expect(cart().data).toEqual({
    items: [expect.objectContaining({ promotionId: 'voucher-save-10' })],
    offerDetails: [expect.objectContaining({ ...monthly, promotionMessage: '10% off your first payment' })],
  });

  const removeCouponSuccess = jest.fn();
  store.dispatch(
    removeCouponOnCartRequest({ variables: { cart_id: '1', msisdn: MSISDN }, removeCouponSuccess }),
  );
  await settled();
  expect(removeCouponSuccess).toHaveBeenCalled();
  expect(cart().data.items?.[0]?.promotionId).toBeNull();
});

it('fetches the cart with a plan for each line, whoever put it there', async () => {
  const { store, cart, settled, add, fetchCart, shown } = open();
  fetchCart();
  // The cart is idle from the start, so only a wait shows that an empty answer leaves it so.
  await pause();
  expect(cart()).toMatchObject({ status: 'idle', data: { items: [], offerDetails: [] } });

  for (const plan of [monthly, topUp, generateFreeSimPlanObject('Free Sim')]) {
    add(plan);
    await settled();
  }
  // Empties the app's cart but not the gateway's, so the plans below must be built from the
  // fetched lines alone.
  store.dispatch(clearCart());
  fetchCart();
  await settled();
  // Offers of the content come first, then the app's own plans in the order of `makers`: credit
  // before the free SIM.
  expect(shown()).toEqual(['Monthly 15GB', 'topUp', 'Free Sim']);

  const line = cart().data.items?.[1]?.id ?? '';
  store.dispatch(
    updateProductAsRecurringRequest({ item_id: line, msisdn: MSISDN, recurring: true, topUpCap: 0 }),
  );
  await settled();
  expect(cart().data.offerDetails?.[1]).toMatchObject({ planName: 'topUp', recurring: true });
});

describe('requests that overtake one another', () => {
  it('never puts an older cart over a newer one', async () => {
    const { add, settled, fetchCart, shown, cart } = open();
    add(monthly);
    await settled();
    const answer = holdAnswer('getCart');
    fetchCart();
    await answer.held;
    add(addOn);
    await waitFor(() => expect(shown()).toHaveLength(2));
    answer.release();
    // Only a fetch writes `cartData`. The held answer knew one line, so two lines here mean that
    // the cart was read again after the addition.
    await waitFor(() => expect(cart().data.cartData?.items).toHaveLength(2));
    expect(shown()).toEqual(['Monthly 15GB', 'Extra data 10GB']);
  });

  it('leaves an emptied cart empty', async () => {
    const { store, add, settled, fetchCart, cart } = open();
    add(monthly);
    await settled();
    const answer = holdAnswer('getCart');
    fetchCart();
    await answer.held;
    store.dispatch(clearCart());
    answer.release();
    await pause();
    // `clearCart` made the status idle, and a fetch that finds it idle when it ends stores
    // nothing.
    expect(cart()).toMatchObject({ status: 'idle', data: { items: [], offerDetails: [] } });
  });

  it('shows a line whose addition was overtaken', async () => {
    const { add, shown } = open();
    const answer = holdAnswer('addProduct');
    add(monthly);
    await answer.held;
    // Dispatched while the first answer is held, so that the first addition is overtaken and its
    // result isn't stored.
    add(addOn);
    answer.release();
    // The second answer lists both lines, but only 'Extra data 10GB' has a plan at hand.
    // `plansFrom` keeps that one first and appends the plan it fetches for the monthly line, hence
    // the reversed order.
    await waitFor(() => expect(shown()).toEqual(['Extra data 10GB', 'Monthly 15GB']));
  });

  it('tells everyone who waits for a removal', async () => {
    const { add, remove, settled, cart } = open();
    add(monthly);
    await settled();
    add(addOn);
    await waitFor(() => expect(cart().data.items).toHaveLength(2));
    const onSuccessP = jest.fn();
    remove(monthly, { onSuccessP });
    // The first removal is overtaken by this one, yet its callback is still due: a removal reports
    // success for every fate except a sign-out.
    remove(addOn, { onSuccessP });
    await waitFor(() => expect(onSuccessP).toHaveBeenCalledTimes(2));
    await waitFor(() => expect(cart().data.items).toHaveLength(0));
  });
});

it.each([
  ['nothing', undefined],
  ['nothing of its lines', ['items']],
])('keeps its lines when an answer says %s, which the screen tells in its own words', async (_, fields) => {
  const { add, remove, settled, cart } = open();
  add(monthly);
  await settled();
  const onFailureP = jest.fn();
  await giveFault({ match: 'removeProduct', kind: 'null', fields });
  remove(monthly, { onFailureP });
  // Without a list of lines `linesOf` throws an `ApiError` with no words, and the failure leaves
  // the stored lines alone.
  await waitFor(() => expect(onFailureP).toHaveBeenCalledWith(expect.objectContaining({ message: '' })));
  expect(cart().data.items).toHaveLength(1);
});

it('gives the next customer nothing of the last one', async () => {
  const { store, add, remove, settled, cart } = open();
  add(monthly);
  await settled();
  const [onAddProductSuccess, onSuccessP, onFailureP] = [jest.fn(), jest.fn(), jest.fn()];
  const answer = holdAnswer('addProduct');
  add(addOn, { onAddProductSuccess });
  // Waits behind the held addition, so the customer is gone before its turn comes. It must then
  // end in `onFailureP`, since something may be waiting for the removal, whereas the addition
  // tells its caller nothing.
  remove(monthly, { onSuccessP, onFailureP });
  await answer.held;
  store.dispatch({ type: CLEAR_ALL });
  answer.release();
  await waitFor(() => expect(onFailureP).toHaveBeenCalled());
  await pause();
  expect(cart()).toMatchObject({ status: 'idle', data: { items: [], offerDetails: [] } });
  expect(onAddProductSuccess).not.toHaveBeenCalled();
  expect(onSuccessP).not.toHaveBeenCalled();
});
