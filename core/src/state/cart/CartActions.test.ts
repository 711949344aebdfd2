/*
 * Drives `CartActions` against the test gateway and compares two views of the cart: what the
 * gateway holds, by `atGateway`, and what the app shows, by `plansInCart`. Every test begins with
 * Emma signed in, Great Britain as the country and a new store. `giveFault` makes chosen requests
 * fail or stay without an answer, to show that changes take turns and that one which fails doesn't
 * block the next.
 */
import { giveFault, signInAs } from '@test/phone';
import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { API } from '@/gateway/graphql/API';
import { GET_CART } from '@/gateway/graphql/documents/cart';
import { clearAllRedux, updateUser } from '@/gateway/store/oldActions';
import { addSimSwapProductRequest } from '../apiMinor';
import { fetchCartItemsRequest } from '../apiPurchase';
import { CartActions } from './CartActions';
import { type CartPlan, generateFreeSimTopUpPlanObject, generateTopUpPlanObject } from './cartPlans';
import { plansInCart } from './cartRules';

const msisdn = '447700900101';
const monthly: CartPlan = { id: '110015', planName: 'Monthly 15GB', offerType: 'prepaid', cost: '7.00' };
const topUp = (amount: number) => generateTopUpPlanObject(amount, false, 0);

/** Whether the plan was added. */
const add = (plan: CartPlan) =>
  new Promise<boolean>((end) => {
    // Either callback settles the promise. An error that `addToBasket` throws calls neither, so
    // the promise would stay pending until the test times out.
    void CartActions.addProductToCart(
      plan,
      () => end(true),
      () => end(false),
    );
  });

/**
 * Asks the gateway directly and leaves the store out, so a cart that the app merely believes in
 * can't pass.
 */
const atGateway = async () =>
  (await API.get(GET_CART, { msisdn })).getCart.items.map(({ product }) => product.name);

let store: ReturnType<typeof createAppStore>;

beforeEach(async () => {
  await signInAs('emma');
  Config.countryCode = 'GB';
  store = createAppStore();
  // Plans here name no number, so `addToBasket` takes this one from the store.
  store.dispatch(updateUser({ type: 'registeredUser', phone: msisdn, msisdns: [msisdn] }));
});

afterEach(() => jest.useRealTimers());

describe('changes that start together', () => {
  it('leave one top-up, the last, and each hears of its end', async () => {
    // All three begin before the first has ended. They run in turn: 5 goes in, 10 replaces it, 20
    // replaces that. Each caller still hears `true`, for its own plan did arrive.
    expect(await Promise.all([add(topUp(5)), add(topUp(10)), add(topUp(20))])).toEqual([true, true, true]);
    expect(await atGateway()).toEqual(['Top-up20']);
  });

  it('go on after one has failed', async () => {
    await add(monthly);
    await giveFault({ match: 'removeProduct', kind: 'error', times: 1 });
    // `allSettled`, because the removal is meant to reject; `Promise.all` would reject with it and
    // hide how the addition ended.
    const [removal, addition] = await Promise.allSettled([CartActions.removeProduct(monthly), add(topUp(5))]);
    expect([removal.status, addition]).toEqual(['rejected', { status: 'fulfilled', value: true }]);
    expect(await atGateway()).toEqual(['Monthly 15GB', 'Top-up5']);
  });

  it('wait no more than 30 s for a lost answer', async () => {
    await add(monthly);
    await giveFault({ match: 'removeProduct', kind: 'silent', times: 1 });
    // With `advanceTimers` the fake clock also moves with real time, so that code which waits on
    // timers goes on between the jumps below.
    jest.useFakeTimers({ advanceTimers: true });
    const onLost = jest.fn();
    // The handler is attached at once: the rejection comes while the timers are being advanced,
    // and would otherwise count as unhandled.
    CartActions.removeProduct(monthly).catch(onLost);
    const addition = add(topUp(5));
    await jest.advanceTimersByTimeAsync(20_000);
    // After 20 s the removal still holds its turn, so the top-up hasn't been sent. Another 10 s
    // reach the limit of 30 s, and the addition goes on.
    expect(await atGateway()).toEqual(['Monthly 15GB']);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await addition).toBe(true);
    expect(onLost).toHaveBeenCalled();
  });

  it('add nothing once the customer has signed out', async () => {
    // Not awaited: `addToBasket` notes the owner synchronously, so the sign-out below falls
    // between the start of the change and its first request.
    const addition = add(topUp(5));
    store.dispatch(clearAllRedux());
    expect(await addition).toBe(false);
    expect(await atGateway()).toEqual([]);
  });
});

it('finds the top-up of a free SIM by its name, and takes it for no other line', async () => {
  await add(generateFreeSimTopUpPlanObject(10, false, 0));
  store.dispatch(fetchCartItemsRequest({ msisdn }));
  await waitFor(() => expect(store.getState().apiPurchase.cart.data.cartData).toBeDefined());
  // No line matches this plan by item id or by id, so the removal throws before it sends anything.
  await expect(CartActions.removeProduct(monthly)).rejects.toThrow();
  expect(await atGateway()).toHaveLength(1);

  // `map` also passes an index and the array, which `removeFromBasket` ignores. The removals start
  // together and take turns.
  await Promise.all(plansInCart().map(CartActions.removeProduct));
  expect(await atGateway()).toEqual([]);
});

it('shows Dutch credit as one line, which another amount replaces', async () => {
  Config.countryCode = 'NL';
  await add({ id: 'TUVORAONE_10', planName: '10', offerType: 'PAY_AS_YOU_GO' });
  await add({ id: 'TUVORAONE_20', planName: '20', offerType: 'PAY_AS_YOU_GO' });
  expect(plansInCart()).toMatchObject([{ id: 'TUVORAONE_20', displayType: 'Top_Up_tuvoraone' }]);
});

describe('a replacement SIM', () => {
  const replacement = () => store.getState().apiMinor.addSimSwapProduct;
  beforeEach(async () => {
    store.dispatch(
      addSimSwapProductRequest({
        variable: { productInput: { msisdn, product: { sku: 'ESIM', name: 'SIM Replacement' } } },
        selectedSim: { selectedSimType: 'ESIM', msisdn },
      }),
    );
    // The removal looks for the SIM among the items of this answer, so it has to be in the store
    // first.
    await waitFor(() => expect(replacement().status).toBe('success'));
  });

  it('leaves the gateway’s cart when something else is bought', async () => {
    await add(monthly);
    expect(replacement().status).toBe('idle');
    expect(await atGateway()).toEqual(['Monthly 15GB']);
  });

  it('is given up even where its removal fails', async () => {
    await giveFault({ match: 'removeProduct', kind: 'error' });
    // `dropSimReplacement` catches the failed removal, marks the cart as unsure and still resets
    // the request to idle.
    await CartActions.removeSimReplacement();
    expect(replacement().status).toBe('idle');
  });
});
