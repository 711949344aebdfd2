import { findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { show } from '@test/show';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { shopLoggers } from '@/analytics/shopLoggers';
import { inCountry } from '@/common/config/fixtures';
import { TEST_IDS } from '@/components/testIds';
import { moveTo } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { DetailItem } from './DetailItem';
import { priceOf } from './detailContent';
import type { DetailParams } from './detailParams';
import { useDetailLinks } from './useDetailLinks';

const DETAIL = ScreenMap.BestSimOnlyDealsDetail;
const pageOf = (id: string) => `/en/best-sim-only-deals/p/${id}.html`;
const buyButtons = () => screen.queryAllByTestId(TEST_IDS.BUYPLANH_BUTTON_BUYPLAN);
const findOffer = async (name: string) => {
  await screen.findAllByRole('heading', { name });
  await untilAnswered();
};
const pressTab = (name: RegExp) => fireEvent.press(screen.getByRole('tab', { name }));
const selectedTab = (name: RegExp) => screen.getByRole('tab', { name, selected: true });
const buy = () => fireEvent.press(buyButtons()[0] as never);
/** Emma has two numbers, so what she buys arrives at the question for one. */
const bought = () => findScreen(ScreenMap.SimListScreen);

const listOf = (...ids: string[]) => ({
  offers: ids.map((id) => ({ id, planName: id, offerType: 'prepaid' })),
});
const tabsOf = (...lists: string[][]) => ({
  ':itemsOrder': lists.map((_, index) => `item_${index}`),
  ':items': Object.fromEntries(
    lists.map((ids, index) => [`item_${index}`, { ':items': { detailedviewplans: listOf(...ids) } }]),
  ),
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['without a code', undefined, undefined, { price: '10' }],
  ['with a code', 'A', undefined, { price: '8', regular: '10' }],
  ['with a code and a promotion', 'A', '5', { price: '5', regular: '10' }],
  ['with a code without a price', 'B', undefined, { price: '10' }],
  ['with an unknown code', 'C', undefined, { price: '10' }],
])('the price %s', (_, code, appPromotionPrice, shown) => {
  const promoWithDiscount = [{ name: 'A', value: '8' }, { name: 'B' }];
  expect(priceOf({ offer: { cost: '10', appPromotionPrice }, promoWithDiscount }, code)).toEqual(shown);
});

test('a link shows its promotion code’s price, and hands the code to the cart', async () => {
  await openScreen('emma', DETAIL, { OfferUrl: `${pageOf('112050')}?promo=MINUS2` });
  await findOffer('12-Month 50GB');
  expect([selectedTab(/12 months/), screen.getByText('£11 £9 /30 days')]).toBeTruthy();
  await buy();
  expect(await bought()).toMatchObject({ plan: { id: '112050' }, promoCodeFromLink: 'MINUS2' });
});

test.each<[string, DetailParams]>([
  ['a link', { isNotification: true, OfferUrl: pageOf('110015') }],
  [
    'tabs',
    { planDetailDataObject: tabsOf(['110005', '110015'], ['112020', '112050']), index: 1, selectedIndex: 0 },
  ],
  [
    'roaming',
    {
      isRoaming: true,
      day8RoamingUrl: pageOf('110015'),
      day15RoamingUrl: pageOf('112050'),
      selectedIndex: 0,
    },
  ],
])('opened from %s, it buys the variant that shows', async (from, params) => {
  const seen = jest.spyOn(shopLoggers, 'logViewItem');
  const simoPlanData = { selectedPlanId: '110015', startJourneyTouchPoint: 'dashboard' };
  await openScreen('emma', DETAIL, { ...params, simoPlanData });
  await findOffer('Monthly 15GB');
  await pressTab(/12 months/);
  await findOffer('12-Month 50GB');
  expect([selectedTab(/12 months/), ...buyButtons()]).toHaveLength(3);
  expect(seen).toHaveBeenCalledTimes(from === 'roaming' ? 2 : 1);
  await buy();
  expect((await bought()).plan?.id).toBe('112050');
});

test('shows that the purchase is under way', async () => {
  await openScreen('louis', DETAIL, { OfferUrl: pageOf('140030') });
  await screen.findAllByTestId(TEST_IDS.BUYPLANH_BUTTON_BUYPLAN);
  await untilAnswered();
  await giveFault({ match: 'addProduct', kind: 'slow', ms: 600, times: 1 });
  await buy();
  await screen.findByRole('progressbar');
  await findScreen(ScreenMap.OrderDetailScreen);
});

test('an offer of a list has one buy button, and the list may hide the validity', async () => {
  await openScreen('emma', DETAIL, {
    detailedViewPlans: { ...listOf('110005'), hideValidity: true },
    index: 0,
  });
  await findOffer('Monthly 5GB');
  expect([buyButtons().length, screen.queryByText(/30 days/)]).toEqual([1, null]);
});

describe('never sells another offer than its own', () => {
  test('after a failed load', async () => {
    await openScreen('emma', DETAIL, { OfferUrl: pageOf('110005') });
    await findOffer('Monthly 5GB');
    await goBack();
    await giveFault({ match: '110015', kind: 'error', status: 500, times: 1 });
    await goTo(DETAIL, { OfferUrl: pageOf('110015') });
    const retry = await screen.findByRole('button', { name: /try again/i });
    expect(buyButtons()).toEqual([]);
    await fireEvent.press(retry);
    await findOffer('Monthly 15GB');
  });

  test('while a variant loads', async () => {
    await openScreen('emma', DETAIL, { OfferUrl: pageOf('110005') });
    await findOffer('Monthly 5GB');
    await giveFault({ match: '112020', kind: 'slow', ms: 500 });
    await pressTab(/12 months/);
    await buy();
    await findOffer('12-Month 20GB');
    await findScreen(DETAIL);
  });

  test('under a second detail page', async () => {
    await openScreen('emma', DETAIL, { OfferUrl: pageOf('110005') });
    await findOffer('Monthly 5GB');
    await act(async () => moveTo(navigationRef, 'push', DETAIL, { OfferUrl: pageOf('110015') }));
    await findOffer('Monthly 15GB');
    await goBack();
    await findOffer('Monthly 5GB');
    await buy();
    expect((await bought()).plan?.id).toBe('110005');
  });
});

test('a French SIM whose days to register are over buys nothing', async () => {
  const store = await openScreen('hugo', DETAIL, { OfferUrl: pageOf('140030') });
  await screen.findAllByTestId(TEST_IDS.BUYPLANH_BUTTON_BUYPLAN);
  await buy();
  await untilAnswered();
  const { aemOffers, apiPurchase } = store.getState();
  const title = aemOffers.configJs.data.legalRegistration?.legalRegistrationPopupHeading ?? '';
  expect(screen.getByText(title)).toBeVisible();
  expect(apiPurchase.cart.data.items ?? []).toEqual([]);
});

test.each([
  ['about:///en/fair-usage-policy.html', {}, false],
  ['https://elsewhere.example/fair-usage-policy', {}, true],
  ['about:///countryList', { target: '_popup' }, false],
  ['about:///countryList', {}, true],
  ['javascript:alert(1)', {}, false],
])('the link %s %j leaves the app: %s', async (link, attributes, leaves) => {
  inCountry('GB');
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  const { result } = await renderHook(() => useDetailLinks(undefined));
  await act(async () => result.current.onLink({}, link, attributes));
  expect(open.mock.calls.length > 0).toBe(leaves);
});

test('leaves out texts for the website, and a price that the offer doesn’t name', async () => {
  const inputs = { selectedTab: -1, onTab() {}, onBuy() {}, onLink() {} };
  const text = { ':type': 'tuvora/components/text', text: 'On the web', hideUserType: ['tuvora:app_user'] };
  const offer = { ':type': 'tuvora/components/pdpoffers', offer: { planName: 'Bare', validity: '30 days' } };
  await show(
    <>
      <DetailItem item={text} {...inputs} />
      <DetailItem item={offer} {...inputs} />
    </>,
  );
  expect(screen.getByText('Bare')).toBeVisible();
  expect(screen.queryByText(/On the web|0/)).toBeNull();
});
