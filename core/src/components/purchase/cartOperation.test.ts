/*
 * Checks how plans combine in the cart and where a purchase leads afterwards. Each test calls open
 * for a new store with a signed-in prepaid user and a recording navigation, then acts through
 * CartActions or cartOperation. Neither is handed the store, so results are read from the store
 * that open returned and from its list of pages. Refusals are staged with giveFault, which has to
 * come before the purchase it should hit.
 */
import { giveFault } from '@test/phone';
import { createAppStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { getConfigJs } from '@/common/store/configJs';
import type { Dynamic } from '@/common/types/dynamic';
import { useSnackBar } from '@/components/toasts/SnackBar';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import {
  type CartPlan,
  generateFreeSimPlanObject,
  generateFreeSimTopUpPlanObject,
  generateTopUpPlanObject,
} from '@/state/cart/cartPlans';
import { cartOperation } from './cartOperation';

const monthly: CartPlan = { id: '110015', planName: 'Monthly 15GB', offerType: 'prepaid', cost: '7.00' };
const bigger: CartPlan = { id: '110030', planName: 'Monthly 30GB', offerType: 'prepaid', cost: '10.00' };
const data: CartPlan = { id: '115010', planName: 'Extra data 10GB', offerType: 'bolton', cost: '6.00' };
/**
 * The cost of '0' is what sets this add-on apart from the paid one; the table below expects it to
 * leave when a top-up arrives.
 */
const free: CartPlan = { id: '115003', planName: 'Extra data 3GB', offerType: 'bolton', cost: '0' };
const contract: CartPlan = { id: '112050', planName: '12-Month 50GB', offerType: 'postpaid', cost: '11' };
const topUp = generateTopUpPlanObject(10, false, 0);
const NUMBER = '447700900001';

/**
 * Passing two numbers is how a test gets a customer who must choose one; the first also becomes
 * the user's phone.
 */
function open(msisdns = [NUMBER]) {
  const store = createAppStore();
  store.dispatch(updateUser({ type: 'registeredUser', phone: msisdns[0], msisdns, planType: 'prepaid' }));
  // A function, not a value, because the cart has to be read anew after each change.
  const cart = () => store.getState().apiPurchase.cart;
  const inCart = () => cart().data.items?.map(({ product }) => product.name);
  const pages: [string, object?][] = [];
  // Stands in for the real navigation: each dispatched action is kept as a pair of screen name and
  // params, so pages[0][0] is the first screen opened.
  const navigation = {
    getState: () => undefined,
    dispatch: ({ payload }: Dynamic) => pages.push([payload.name, payload.params]),
  };
  return { store, cart, inCart, pages, navigation };
}

// Set anew each time, because some tests switch the country to DE.
beforeEach(() => {
  Config.countryCode = 'GB';
  Config.msisdnCount = 5;
});

/**
 * Resolves in both outcomes: undefined when the plan was added, the refusal's message when not. A
 * test can thus compare the result without catching. If neither callback came, the promise would
 * stay open and the test would time out.
 */
const add = (plan: CartPlan, isFreeSimOrder = false) =>
  new Promise<string | undefined>((end) => {
    const added = () => end(undefined);
    void CartActions.addProductToCart(plan, added, end, false, undefined, false, isFreeSimOrder);
  });

describe('a plan that joins the cart', () => {
  const freeSim = { ...generateFreeSimPlanObject('Free Sim'), planName: 'Free Sim' };
  // Each row gives a name, the plans already in the cart, the plan that joins, and the names left
  // in order. For example, monthly then bigger, both prepaid, leaves only 'Monthly 30GB', while a
  // top-up and an add-on both stay.
  it.each<[string, CartPlan[], CartPlan, string[]]>([
    ['takes the place of another of its kind', [monthly], bigger, ['Monthly 30GB']],
    ['stands beside others', [topUp], data, ['Top-up10', 'Extra data 10GB']],
    ['sends away what is free', [free], topUp, ['Top-up10']],
    ['sends a free SIM away', [freeSim], monthly, ['Monthly 15GB']],
    [
      'leaves a free SIM its credit',
      [freeSim],
      generateFreeSimTopUpPlanObject(10),
      ['Free Sim', 'Top up your credit'],
    ],
    ['clears the cart for a contract', [monthly], contract, ['12-Month 50GB']],
  ])('%s', async (_, before, plan, after) => {
    const { inCart } = open();
    // Added one after another and checked each time, so a failed setup shows here and not as a
    // puzzling final cart.
    for (const earlier of before) expect(await add(earlier)).toBeUndefined();
    expect(await add(plan)).toBeUndefined();
    expect(inCart()).toEqual(after);
  });

  it('is refused beside a contract', async () => {
    const { inCart } = open();
    await add(contract);
    // Asks only that some words come back, so the message may be reworded freely.
    expect(await add(topUp)).toMatch(/\w/);
    expect(inCart()).toEqual(['12-Month 50GB']);
  });
});

describe('buying', () => {
  it('leads to the checkout, or first to the choice of a number', async () => {
    const one = open();
    await cartOperation(monthly, one.navigation);
    await waitFor(() => expect(one.pages).toHaveLength(1));
    expect(one.pages[0]?.[0]).toBe(ScreenMap.OrderDetailScreen);

    const two = open([NUMBER, '447700900002']);
    await cartOperation(monthly, two.navigation);
    expect(two.pages).toMatchObject([[ScreenMap.SimListScreen, { plan: monthly }]]);
    // An idle cart shows that nothing was sent before the number is chosen.
    expect(two.cart().status).toBe('idle');
  });

  it('goes on to the checkout where the page has no words for an add-on in the cart', async () => {
    const { navigation, pages } = open();
    await cartOperation(data, navigation, { viewCartLabel: 'Open basket' });
    await waitFor(() => expect(pages).toHaveLength(1));
    expect(pages[0]?.[0]).toBe(ScreenMap.OrderDetailScreen);
  });

  it('says what an add-on in the cart costs, promotion included', async () => {
    const { navigation } = open();
    const { result } = await renderHook(useSnackBar);
    // The plan costs 6.00 and its promotion 4.50; the label's {0} must be filled with the latter.
    const promoted = { ...data, appPromotionPrice: '4.50' };
    await act(async () => cartOperation(promoted, navigation, { addedtoCartLabel: 'For {0}' }));
    await waitFor(() => expect(result.current?.text).toBe('For £4.50'));
  });

  it('takes two quick presses for one', async () => {
    const { store, navigation, pages } = open();
    const sent = jest.spyOn(store, 'dispatch');
    // Both calls start before either has finished, which is the case of a double press. Awaiting
    // them in turn would test something else.
    await Promise.all([cartOperation(monthly, navigation), cartOperation(monthly, navigation)]);
    await waitFor(() => expect(pages).toHaveLength(1));
    expect(sent.mock.calls.filter(([{ type }]) => type === 'ADD_TO_CART_REQUEST')).toHaveLength(1);
  });

  it('asks a guest for a number', async () => {
    const { store, navigation, pages } = open();
    // Without an argument the signed-in user is replaced, which makes the customer a guest.
    store.dispatch(updateUser());
    await cartOperation(monthly, navigation);
    await waitFor(() => expect(pages).toHaveLength(1));
    expect(pages[0]?.[0]).toBe(ScreenMap.SimPortChoiceScreen);
  });

  it.each<[Country, string, object]>([
    ['GB', 'leads to the checkout', [ScreenMap.OrderDetailScreen, undefined]],
    ['DE', 'is explained', [undefined, 'ALREADY_EXISTS']],
  ])('%s: a renewing add-on that is in the cart %s', async (country, _, outcome) => {
    const { store, navigation, pages } = open();
    const renewing = { ...data, boltonSetting: { renewablePurchaseAllowed: true } };
    // The configuration is loaded as DE for both rows, so the renewal switch is on in each. The
    // country of the row is set only afterwards, which leaves it as the one difference between
    // them.
    inCountry('DE');
    store.dispatch(fetchConfigContentRequest());
    await waitFor(() => expect(getConfigJs().applicationConfigs?.enableRenewableBoltonPurchase).toBe(true));
    inCountry(country);
    await giveFault({ match: 'addProduct', kind: 'error', message: 'Item already exists' });
    await cartOperation(renewing, navigation);
    // One comparison covers page and error code: GB expects a page and no error, DE the reverse.
    // The staged fault carries only a message, no code.
    expect([pages[0]?.[0], store.getState().oldReducer.globalModalError?.code]).toEqual(outcome);
  });

  // Pairs the code of the refusal with the store field that must be filled. The fields hold
  // different kinds of values, so the check is only for truthy.
  it.each([
    ['QUEUEABLE', 'queuePlanProductDetails'],
    ['NOT_QUEUEABLE', 'queuePlanErrorModal'],
    ['OTHER', 'globalModalVisible'],
  ] as const)('explains a refusal with %s in its own pop-up', async (code, field) => {
    const { store, navigation } = open();
    await giveFault({ match: 'addProduct', kind: 'error', message: 'No', code });
    await cartOperation(monthly, navigation);
    await waitFor(() => expect(store.getState().oldReducer[field]).toBeTruthy());
  });

  it('tells a contract customer why an add-on can’t be had', async () => {
    const { store, navigation } = open();
    // Spreads the present details so that only the plan type changes and the number stays.
    store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails, planType: 'postpaid' }));
    store.dispatch(fetchConfigContentRequest());
    await waitFor(() => expect(getConfigJs().applicationConfigs).toBeDefined());
    const message = 'You are not eligible to purchase this product';
    await giveFault({ match: 'addProduct', kind: 'error', message, code: 'NOT_ELIGIBLE' });
    // Switched after the configuration has arrived, so that it is loaded under GB and the purchase
    // alone runs as DE.
    Config.countryCode = 'DE';
    await cartOperation(data, navigation);
    await waitFor(() =>
      expect(store.getState().oldReducer.globalModalError).toMatchObject({ code: 'NOT_ELIGIBLE' }),
    );
  });
});
