import { giveFault } from '@test/phone';
import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { inCountry } from '@/common/config/fixtures';
import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import type { OfferContext } from '../blockPage';
import { addTopUp } from './addTopUp';
import { buyFromHero, onBuyPressCall } from './buyOffer';
import { onPressDetailsCall, orderFreeSim } from './offerPages';

const NUMBER = '447700900001';
const monthly = {
  id: '110015',
  planName: 'Monthly 15GB',
  offerType: 'prepaid',
  cost: '7.00',
  detailsLink: '/en/monthly.html',
};
const withPage = { ...monthly, buyPrepaidLink: '/en/prepaid/monthly.html' };
const freeData = { id: '115003', planName: 'Extra data 3GB', offerType: 'bolton', cost: '0' };

/** A customer on a page that sells something. */
function open(msisdns = [NUMBER], user: Dynamic = { type: 'registeredUser' }) {
  const store = createAppStore();
  store.dispatch(updateUser({ phone: msisdns[0], msisdns, planType: 'prepaid', ...user }));
  const pages: [string, Dynamic?][] = [];
  const navigation = {
    getState: () => undefined,
    dispatch: ({ payload }: Dynamic) =>
      pages.push([payload.name ?? payload.routes[0].name, payload.params ?? {}]),
  };
  const on = (identifier: string, params: OfferContext['params'] = {}): OfferContext => ({
    navigation,
    identifier,
    params,
  });
  const inCart = () => store.getState().apiPurchase.cart.data.items?.map(({ product }) => product.name);
  return { store, navigation, pages, on, inCart };
}

let events: [string, Dynamic][];
beforeEach(() => {
  inCountry('GB');
  Config.msisdnCount = 5;
  events = [];
  jest
    .spyOn(analyticsSink, 'logEvent')
    .mockImplementation(async (...event) => void events.push(event as never));
});
const reported = (name: string) => events.find(([event]) => event === name)?.[1];

it('buys an offer: it is in the cart, and the checkout opens', async () => {
  const { pages, on, inCart } = open();
  onBuyPressCall(on(ScreenMap.ProductsScreen))(monthly);
  await waitFor(() => expect(pages[0]?.[0]).toBe(ScreenMap.OrderDetailScreen));
  expect(inCart()).toEqual(['Monthly 15GB']);
});

it('sells a free add-on wherever it stands, and leaves it to a screen that has checks of its own', async () => {
  const { pages, on, inCart } = open();
  onBuyPressCall(on(ScreenMap.AddOnScreen))(freeData);
  await waitFor(() => expect(inCart()).toEqual(['Extra data 3GB']));

  const onBuyPress = jest.fn();
  const before = pages.length;
  onBuyPressCall({ ...on(ScreenMap.ProductsScreen), onBuyPress })(freeData);
  expect(onBuyPress).toHaveBeenCalledWith({ plan: freeData, plansObject: undefined });
  expect(inCart()).toEqual(['Extra data 3GB']);
  expect(pages).toHaveLength(before);
});

it('gives an account without a number one first', () => {
  const { pages, on, inCart } = open([]);
  const userSessionResponse = { data: { getSessionStatus: { msisdn: null } } };
  for (const buy of [onBuyPressCall, buyFromHero]) {
    buy({ ...on(ScreenMap.ProductsScreen), userSessionResponse })(monthly);
  }
  expect(pages.map(([name]) => name)).toEqual([ScreenMap.HomeScreen, ScreenMap.HomeScreen]);
  expect(inCart()).toEqual([]);
});

describe('a plan with a page of its own', () => {
  it.each([
    [
      'the shop',
      ScreenMap.ProductsScreen,
      {},
      ['shopnow_12month', 'shopnow_30day'],
      'Shop Now (30-Day Plan)',
    ],
    [
      'an order of a SIM',
      ScreenMap.OrderNewSim,
      { startJourneyTouchPoint: 'dashboard', floatingMenuType: undefined },
      ['dashboard_addsim_banner', 'dashboard_addsim_banner'],
      '',
    ],
    [
      'a change of plan',
      ScreenMap.ChangePlanPrepaidScreen,
      { startJourneyTouchPoint: 'dashboard', floatingMenuType: undefined },
      ['manage_change_plan', 'manage_change_plan'],
      '',
    ],
  ])('opens it from %s', async (_, screen, params, [firstEntryPoint, entryPoint], analyticsJourneyName) => {
    const { pages, on } = open();
    onBuyPressCall(on(screen, { floatingMenuType: 'shop', planState: 1, ...params }))(withPage);
    expect(pages).toEqual([
      [
        ScreenMap.BestSimOnlyDealsDetail,
        expect.objectContaining({
          OfferUrl: withPage.buyPrepaidLink,
          isNotification: true,
          isOrderFreeSimFlow: screen === ScreenMap.OrderNewSim,
          analyticsJourneyName,
          simoPlanData: expect.objectContaining({
            selectedPlanIndexEntry: 0,
            selectedPlanId: monthly.id,
            firstEntryPoint,
            entryPoint,
          }),
        }),
      ],
    ]);
    await waitFor(() => expect(reported('select_item')).toBeDefined());
    expect(reported('shopnow_plan_view')?.plan_type).toBe(analyticsJourneyName ? '30-Day Plan' : undefined);
  });
});

it('shows what an offer holds: on the British page of offers, elsewhere on its own', () => {
  const links = jest.fn();
  followLink.fill(links);
  const { pages, on } = open();
  const context = { ...on(ScreenMap.ChangePlanPrepaidScreen), plansObject: { offers: [monthly] } };
  onPressDetailsCall(context)(monthly, 2);
  onPressDetailsCall({ ...context, identifier: ScreenMap.OrderNewSim })(monthly, 2);
  expect(pages).toEqual([
    [ScreenMap.BestSimOnlyDealsDetail, expect.objectContaining({ OfferUrl: monthly.detailsLink, index: 2 })],
    [
      ScreenMap.BestSimOnlyDealsDetail,
      expect.objectContaining({ detailedViewPlans: context.plansObject, isOrderFreeSimFlow: true }),
    ],
  ]);
  // Product cards have no list that the page could look the offer up in.
  onPressDetailsCall({ ...on(ScreenMap.ProductsScreen), plansObject: { tabs: [] } })(monthly, 2);
  expect(pages[2]?.[1]).toMatchObject({ OfferUrl: monthly.detailsLink, isNotification: true });
  inCountry('NL');
  onPressDetailsCall({ ...context, identifier: ScreenMap.OrderNewSim })(monthly, 2);
  expect(pages).toHaveLength(3);
  const forNewSim = expect.objectContaining({ isOrderFreeSimFlow: true });
  expect(links).toHaveBeenCalledWith(monthly.detailsLink, forNewSim);
});

describe('credit', () => {
  const buy = (navigation: Dynamic, staysInShop = false) =>
    addTopUp({ amount: 10 }, {}, staysInShop, navigation, () => {});

  it.each([
    ['a customer', { type: 'registeredUser' }, ScreenMap.OrderDetailScreen],
    ['a guest', { type: 'guest' }, ScreenMap.OrderDetailScreen],
    ['someone unknown', { type: undefined }, ScreenMap.LoginScreen],
  ])('for %s is in the cart before the next page opens', async (_, user, screen) => {
    const { store, navigation, pages, inCart } = open([NUMBER], user);
    buy(navigation);
    await waitFor(() => expect(pages[0]?.[0]).toBe(screen));
    expect(inCart()).toEqual(['Top-up10']);
    if (!user.type) expect(store.getState().oldReducer.currentFlow).toBe('top_up_flow');
  });

  it('can be tried again after a lost connection, and isn’t said to be refused', async () => {
    const said = jest.spyOn(toast, 'show').mockImplementation(() => {});
    await giveFault({ match: 'addProduct', kind: 'error', status: 503 });
    const { store, navigation } = open();
    buy(navigation);
    await waitFor(() => expect(said).toHaveBeenCalled());
    expect(store.getState().oldReducer.globalModalVisible).toBe(false);
  });

  it('waits for the choice of a number, but not to be put into the cart', async () => {
    const { navigation, pages, inCart } = open([NUMBER, '447700900002']);
    buy(navigation);
    expect(pages).toMatchObject([[ScreenMap.SimListScreen, { plan: { cost: expect.anything() } }]]);
    expect(inCart()).toEqual([]);
    buy(navigation, true);
    await waitFor(() => expect(inCart()).toEqual(['Top-up10']));
    expect(pages).toHaveLength(1);
  });
});

it('offers a free SIM to new customers only', () => {
  const said = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const { store, navigation, pages } = open();
  const slide = { isSimChoiceFlow: { isFreeSim: true }, getItNowErrorMessage: 'You have one' };
  orderFreeSim(navigation)(slide);
  expect(said).toHaveBeenCalledWith(expect.objectContaining({ text1: 'You have one' }));
  expect(pages).toEqual([]);
  store.dispatch(updateUser());
  orderFreeSim(navigation)(slide);
  expect(pages).toEqual([[ScreenMap.SimPortChoiceScreen, slide.isSimChoiceFlow]]);
});
