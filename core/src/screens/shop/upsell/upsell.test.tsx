import { findScreen, openScreen, type Store, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { navigation, showFor } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { GET_EMPTY_CART } from '@/common/constants/contentTypes';
import { TEST_IDS } from '@/components/testIds';
import { fetchCartContentRequest } from '@/content/aemPurchase';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { ShopBuyUpsellingCard } from './ShopBuyUpsellingCard';
import { badgesOf, firstTabOf, offersOfTab, tabsOf, type UpsellContent, validityOf } from './upsellTabs';

describe('the tabs', () => {
  const addOns = { addOnTabLabel: 'Add-ons' };
  const forYou = { customerOffersTabLabel: 'For you' };
  const list = (preSelectedTab?: string) => ({ variant: 'secondary', preSelectedTab });

  test.each<['GB' | 'FR' | 'DK', UpsellContent, string]>([
    ['GB', { ...addOns, preSelectedTab: 'plan' }, 'first_addon'],
    ['DK', addOns, 'second_data'],
    ['DK', { ...addOns, ...list() }, 'first_addon'],
    ['GB', list('data'), 'second_data'],
    ['GB', list('addon'), 'third_plans'],
    ['GB', { ...addOns, ...list('addon') }, 'first_addon'],
    ['GB', { ...addOns, ...list('data') }, 'second_data'],
    ['GB', { ...addOns, ...list('plan') }, 'third_plans'],
    ['GB', { ...forYou, ...list('plan') }, 'third_plans'],
    ['FR', { ...forYou, ...list('plan') }, 'four_plans'],
  ])('in %s with %j open on %s', (country, content, key) => {
    inCountry(country);
    expect(tabsOf(content)[firstTabOf(content)]?.key).toBe(key);
  });

  test('wear their badges by place', () => {
    const texts = { addOnTabBadgeText: 'New', plansTabBadgeText: 'Save' };
    expect(badgesOf(texts)).toEqual([undefined, 'SAVE']);
    expect(badgesOf({ ...texts, ...addOns })).toEqual(['NEW', undefined, 'SAVE']);
  });

  test('hold what the app sells; that for customers holds all', () => {
    const offers = [
      { id: 'app', channels: ['app'] },
      { id: 'all', channels: [] },
      { id: 'web', channels: ['web'] },
      { id: 'none' },
    ];
    const content = { expandablePlanCardProps: offers, expandableCustomerOfferProps: offers };
    expect(offersOfTab('third_plans', content).map(({ id }) => id)).toEqual(['app', 'all']);
    expect(offersOfTab('four_plans', content)).toHaveLength(4);
  });
});

test('a validity without its number is none', () => {
  expect(['Tage', '28 Tage'].map((validity) => validityOf({ validity }))).toEqual([undefined, '28 Tage']);
});

const TITLE = TEST_IDS.SHOPBUYUPSELLING_LABEL_SHOPBUY;
const tab = (name: string | RegExp) => screen.getByRole('tab', { name });
const press = async (name: string, place = 0) => {
  const buttons = await screen.findAllByRole('button', { name });
  await fireEvent.press(buttons[place] as (typeof buttons)[number]);
};
const inCart = (store: Store) =>
  (store.getState().apiPurchase.cart.data.items ?? []).map(({ product }) => product.sku);

async function openBlock(
  name: string,
  where: 'DASHBOARDSCREEN' | 'EMPTYBASKETSCREEN' = ScreenMap.DashboardScreen,
) {
  const store = await openScreen(name, where);
  await screen.findByTestId(TITLE);
  await untilAnswered();
  return store;
}

async function buyFromPopup() {
  await press('Details');
  await press('Add to basket');
}

test.each([
  ['grace', true],
  ['emma', false],
])('in Britain it is for those without a plan: %s, %s', async (name, isShown) => {
  await showFor(name, (page) => (
    <ShopBuyUpsellingCard aemData={page[GET_EMPTY_CART]} navigation={navigation} />
  ));
  expect(Boolean(screen.queryByTestId(TITLE))).toBe(isShown);
});

test('the list reports the plans that it shows, and opens the page of one that has one', async () => {
  const events = jest.spyOn(analyticsSink, 'logEvent');
  const lists = (name: string) =>
    events.mock.calls.filter(([event]) => event === name).map(([, fields]) => fields?.entry_point);
  await openBlock('grace');
  await fireEvent.press(tab('Add-ons'));
  await fireEvent.press(tab(/12 months/));
  await waitFor(() =>
    expect(lists('view_item_list')).toEqual(['dashboard_simo_30day_tile', 'dashboard_simo_12month_tile']),
  );
  await press('Details');
  expect(await findScreen(ScreenMap.BestSimOnlyDealsDetail)).toMatchObject({
    OfferUrl: '/en/best-sim-only-deals/p/112020.html',
    analyticsJourneyName: 'Home Page SIMO Plan (12 months)',
    simoPlanData: { selectedPlanId: '112020', entryPoint: 'dashboard_simo_12month_tile' },
  });
});

test('the carousel opens on its second tab, and keeps a chosen one while its page is fetched again', async () => {
  const store = await openBlock('freja');
  expect(tab('Plans')).toBeSelected();
  await fireEvent.press(tab('Add-ons'));
  await giveFault({ match: 'cart', kind: 'slow', ms: 600, times: 1 });
  await act(async () => store.dispatch(fetchCartContentRequest()));
  expect(tab('Add-ons')).toBeSelected();
  await untilAnswered();
  expect(tab('Add-ons')).toBeSelected();
});

test('in Germany it fetches the add-ons ahead', async () => {
  const store = await openBlock('mia', ScreenMap.EmptyBasketScreen);
  screen.getByText('Nothing in here yet');
  expect(store.getState().aemOffers.addon.status).toBe('success');
});

describe.each([
  ['a card', () => press('Buy')],
  ['the pop-up', buyFromPopup],
])('a buy from %s', (_, buy) => {
  test('shows that it is under way, and reaches the checkout', async () => {
    const store = await openBlock('grace');
    await giveFault({ match: 'addProduct', kind: 'slow', ms: 600, times: 1 });
    await buy();
    await screen.findByRole('progressbar');
    await findScreen(ScreenMap.OrderDetailScreen);
    expect(inCart(store)).toEqual(['110005']);
  });

  test('goes through for a French SIM with days left to register it', async () => {
    const store = await openBlock('chloe', ScreenMap.EmptyBasketScreen);
    await buy();
    await findScreen(ScreenMap.OrderDetailScreen);
    expect(inCart(store)).toEqual(['140005']);
  });

  test('asks for the registration of a French SIM whose days are over', async () => {
    const store = await openBlock('hugo', ScreenMap.EmptyBasketScreen);
    tab('For you');
    await buy();
    await screen.findByText('Register your SIM');
    expect(inCart(store)).toEqual([]);
  });
});

describe('a refused buy from the pop-up', () => {
  async function refuse(fault: { message?: string; code?: string; status?: number }, tabName = '30 days') {
    const store = await openBlock('grace');
    await giveFault({ match: 'addProduct', kind: 'error', ...fault });
    await fireEvent.press(tab(tabName));
    await buyFromPopup();
    return () => store.getState().oldReducer;
  }
  const untilLoaderGone = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());

  test.each([
    ['QUEUEABLE', { queuePlanProductDetails: { queueProduct: { id: '110005' } } }],
    ['NOT_QUEUEABLE', { queuePlanErrorModal: { visible: true, code: 'NOT_QUEUEABLE' } }],
    ['ANYTHING_ELSE', { globalModalVisible: true }],
  ])('of a plan, with %s, opens its pop-up', async (code, opened) => {
    const state = await refuse({ message: 'Refused', code });
    await waitFor(() => expect(state()).toMatchObject(opened));
    await untilLoaderGone();
  });

  test.each([
    ['an add-on', { message: 'Sold out' }, 'Add-ons', '"Sold out"'],
    [
      'a plan for want of an answer',
      { status: 503 },
      '30 days',
      expect.stringContaining('check your internet connection'),
    ],
  ])('of %s is told in a toast', async (_, fault, tabName, text1) => {
    const toasts = jest.spyOn(toast, 'show');
    const state = await refuse(fault, tabName);
    await waitFor(() => expect(toasts).toHaveBeenCalledWith(expect.objectContaining({ text1 })));
    expect(state().globalModalVisible).toBe(false);
    await untilLoaderGone();
  });
});
