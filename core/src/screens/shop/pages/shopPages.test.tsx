import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  openScreen,
  type Store,
  untilAnswered,
} from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { updateBestSimOnlySelectedTabIndexRequest } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { checkUserEligibilityRequest } from '@/state/apiUser';
import { CartActions } from '@/state/cart/CartActions';
import type { CartPlan } from '@/state/cart/cartPlans';
import { introductionOf } from './addOnPage';

const PLANS = { OfferUrl: '/en/prepaid.html' };
const ADD_ONS = '/en/prepaid/datenvolumen-minuten-aufladen.html';
const FREE = { OfferUrl: '/en/sim-only/data-on-demand.html', productType: 'FREEBOLTON' };

const buy = async (id: string) =>
  fireEvent.press(await screen.findByTestId(TEST_IDS.BUYPLAN_BUTTON_BUYNOW + id));
const selectedTab = (name: string) => screen.findByRole('tab', { name, selected: true });
const basket = (store: Store) =>
  store.getState().apiPurchase.cart.data?.offerDetails?.map(({ id }) => id) ?? [];
const storedTab = (index: number) => ({
  before: (store: Store) => store.dispatch(updateBestSimOnlySelectedTabIndexRequest(index)),
});

describe('a page of offers', () => {
  test.each([
    [1, '12 months', '12-Month 20GB'],
    [2, '30 days', 'Monthly 5GB'],
  ])('with the stored tab %p opens on %p', async (index, tab, plan) => {
    await openScreen('emma', ScreenMap.ProductsScreen, PLANS, storedTab(index));
    await selectedTab(tab);
    await screen.findByText(plan);
    expect(screen.queryByText('Web special 8GB')).toBeNull();
  });

  test('that fails shows no other page’s offers, and can be tried again', async () => {
    await openScreen('mia', ScreenMap.ProductsScreen, PLANS);
    await screen.findByText('Prepaid M');
    await goBack();
    await giveFault({ match: 'data-on-demand', kind: 'error', status: 500, times: 1 });
    await goTo(ScreenMap.ProductsScreen, FREE);
    const again = await screen.findByRole('button', { name: /try again/i });
    expect(screen.queryByText('Prepaid M')).toBeNull();
    await fireEvent.press(again);
    await screen.findByText('Data on demand 1 GB');
  });

  test('keeps its tab for a customer who comes back, even when it can’t be refreshed', async () => {
    const store = await openScreen('emma', ScreenMap.ProductsScreen, PLANS);
    await fireEvent.press(await screen.findByRole('tab', { name: '12 months' }));
    await goTo(ScreenMap.AddOnScreen, { OfferUrl: ADD_ONS });
    await selectedTab('Data');
    await giveFault({ match: 'prepaid.model', kind: 'error', status: 500 });
    await goBack();
    await waitFor(() => expect(store.getState().aemOffers.prepaid.status).toBe('failure'));
    await selectedTab('12 months');
  });
});

describe('a free add-on', () => {
  test('that the number may have goes on to the choice of a number, and only on its own answer', async () => {
    const store = await openScreen('jonas', ScreenMap.ProductsScreen, FREE);
    await buy('126001');
    expect((await findScreen(ScreenMap.SimListScreen)).plan?.id).toBe('126001');
    await goBack();
    await act(async () => store.dispatch(checkUserEligibilityRequest({ productId: '121010' })));
    await untilAnswered();
    expect(currentScreen().name).toBe(ScreenMap.ProductsScreen);
  });

  test('that is refused leaves the basket as it was', async () => {
    const before = async () =>
      CartActions.addProductToCart((await fetchAllOfferDetails('121010'))?.[0] as CartPlan);
    const store = await openScreen('mia', ScreenMap.ProductsScreen, FREE, { before });
    const filled = basket(store);
    expect(filled).toHaveLength(1);
    await buy('126001');
    await screen.findByText('First a plan, then the add-on');
    await waitFor(() => expect(basket(store)).toEqual(filled));
  });

  test.each([
    ['mia', 'First a plan, then the add-on'],
    ['lukas', 'Let’s have a quick word'],
  ])('is refused to %s: %s', async (name, title) => {
    const store = await openScreen(name, ScreenMap.ProductsScreen, FREE);
    await buy('126001');
    await screen.findByText(title);
    expect(basket(store)).toEqual([]);
  });

  test.each([ScreenMap.ProductsScreen, ScreenMap.AddOnScreen])(
    'is checked inside a tab of %s too',
    async (name) => {
      const store = await openScreen('lukas', name, { OfferUrl: ADD_ONS });
      await buy('126001');
      await screen.findByText('Let’s have a quick word');
      expect(basket(store)).toEqual([]);
    },
  );

  test('ends in the general failure after an answer without a verdict', async () => {
    const store = await openScreen('jonas', ScreenMap.ProductsScreen, FREE);
    await giveFault({ match: 'checkUserEligibility', kind: 'null', fields: ['eligible'] });
    await buy('126001');
    await waitFor(() => expect(store.getState().oldReducer.globalModalVisible).toBe(true));
  });

  test('can be tried again after an outage, and isn’t said to be refused', async () => {
    const store = await openScreen('jonas', ScreenMap.ProductsScreen, FREE);
    await giveFault({ match: 'checkUserEligibility', kind: 'error' });
    await buy('126001');
    await screen.findByRole('heading', { name: 'Something went wrong. Please try again.' });
    expect(store.getState().oldReducer.globalModalVisible).toBe(true);
    expect(screen.queryByText(/^This plan isn’t available/)).toBeNull();
  });
});

describe('in France', () => {
  test('who is too late to register is asked to, before any proposal', async () => {
    const store = await openScreen('hugo', ScreenMap.ProductsScreen, PLANS);
    const heading =
      store.getState().aemOffers.configJs.data.legalRegistration?.legalRegistrationPopupHeading ?? '';
    await buy('140005');
    await screen.findByText(heading);
    expect(screen.queryByText(/^Keep /)).toBeNull();
    expect(basket(store)).toEqual([]);
  });

  test('who has days left can buy', async () => {
    const store = await openScreen('chloe', ScreenMap.ProductsScreen, PLANS);
    await buy('140030');
    await waitFor(() => expect(basket(store)).toEqual(['140030']));
  });

  test('a customer is told that the plan for newcomers is not for them', async () => {
    const store = await openScreen('louis', ScreenMap.ProductsScreen, PLANS);
    const title = store.getState().aemOffers.configJs.data.alertMessageTitleExistingCustomer ?? '';
    await buy('140050');
    await screen.findByText(title);
  });
});

describe('the page of add-ons', () => {
  test.each([
    ['?activeTab=travel', 'Travel'],
    ['?activeTab=unknown', 'Data'],
    ['', 'Data'],
  ])('with %p opens on %p, whatever tab the plans had', async (query, tab) => {
    await openScreen('mia', ScreenMap.AddOnScreen, { OfferUrl: ADD_ONS + query }, storedTab(1));
    await selectedTab(tab);
  });

  test.each(['mia', 'louis'])('shows %s the introduction once', async (name) => {
    await openScreen(name, ScreenMap.AddOnScreen, { OfferUrl: ADD_ONS });
    await screen.findByText(/^Extra data/);
    expect(screen.getAllByText('A little extra')).toHaveLength(1);
  });

  test.each(['lotte', 'freja'])('asks nothing for %s, and doesn’t wait', async (name) => {
    const store = await openScreen(name, ScreenMap.AddOnScreen, { OfferUrl: ADD_ONS });
    await untilAnswered();
    expect(store.getState().aemOffers.addon.status).toBe('idle');
    expect(screen.queryByRole('progressbar')).toBeNull();
    expect(screen.queryByRole('button', { name: /try again/i })).toBeNull();
  });

  test('leaves offers, and texts that a tab has too, out of the introduction', () => {
    const block = (type: string, fields?: object) => ({ ':type': `tuvora/components/${type}`, ...fields });
    const text = (words: string) => block('text', { text: words });
    const tabs = block('tabs', { ':items': { first: { ':items': { note: text(' Twice ') } } } });
    const before = [text('Hello'), text('Twice'), block('detailedviewplans')];
    expect(introductionOf([...before, tabs, text('After')])).toEqual([text('Hello')]);
    expect(introductionOf(before)).toEqual([]);
  });
});
