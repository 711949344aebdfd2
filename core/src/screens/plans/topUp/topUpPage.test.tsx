import { findScreen, goBack, goTo, openScreen, type Store, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { readHeight } from '@/common/links/pageHeight';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { checkUserEligibilityRequest } from '@/state/apiUser';
import { pricesOf } from './PackageList';
import { boxHeightOf } from './TopUpModal';
import { displayTypeOf, type JoinedOffer, showsButton, showsText } from './topUpOffers';

const { TopUpScreenNl, TopupScreenDashBoard, OrderDetailScreen } = ScreenMap;

describe('rules', () => {
  test.each([
    ['P_A1YG10', 'Free_Sim_Top_Up'],
    ['TUVORAONE_PAYG', 'Free_Sim_Top_Up'],
    ['TuvoraOne_20', 'Top_Up_tuvoraone'],
    ['130010', 'NL_BUNDLE'],
  ])('%s is sold as %s', (id, type) => expect(displayTypeOf(id)).toBe(type));

  test.each([
    [{ cost: '3' }, '12', undefined],
    [{ badgeText: 'Sale' }, '12', undefined],
    [{ badgeText: 'Sale', cost: '5', oldCost: '5.00' }, '5', undefined],
    [{ badgeText: 'Sale', cost: '5', oldCost: '8' }, '5', '8'],
  ])('the row %j costs %s, once %s', (row, price, oldPrice) => {
    const shown = pricesOf(row, { cost: 1200 } as JoinedOffer);
    expect([shown.price, shown.oldPrice].map((text) => text?.replace(/\D/g, ''))).toEqual([price, oldPrice]);
  });

  test('what is meant for the website stays out', () => {
    const links = ['', '/nl/a#12.html', '/nl/a#.html', '/nl/a.html#12', undefined];
    expect(links.map((link) => showsButton({ link }))).toEqual([false, false, false, true, true]);
    const texts = [
      {},
      { textalignment: undefined },
      { id: 'text-f6ca7fe288' },
      { text: 'Snel zelf regelen!' },
    ];
    const shown = texts.map((text) => showsText({ textalignment: 'left', ...text }));
    expect(shown).toEqual([true, false, false, false]);
  });

  test.each([
    ['200', 250],
    ['301', 900],
    ['Infinity', 300],
    ['-5', 300],
    ['{}', 300],
  ])('a page that reports %s gets %d points', (message, height) => {
    expect(boxHeightOf(readHeight(message), 1000)).toBe(height);
  });
});

const choose = async (offerId: string) =>
  fireEvent.press(await screen.findByTestId(`nlTopupButton${offerId}`));
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const inCart = (store: Store) =>
  store.getState().apiPurchase.cart.data.items?.map(({ product }) => product.sku) ?? [];

test('credit that is pressed twice goes into the cart once, and chosen again opens the checkout again', async () => {
  const store = await openScreen('lotte', TopUpScreenNl, undefined);
  const button = await screen.findByTestId('nlTopupButtonTUVORAONE_20');
  await giveFault({ match: 'checkUserEligibility', kind: 'slow', ms: 1500, times: 1 });
  const sent = jest.spyOn(store, 'dispatch');
  await pressTwice(() => fireEvent.press(button));
  await findScreen(OrderDetailScreen);
  expect(sent.mock.calls.filter(([{ type }]) => type === 'CHECK_USER_ELIGIBILITY_REQUEST')).toHaveLength(1);
  await goBack();
  await choose('TUVORAONE_20');
  await findScreen(OrderDetailScreen);
  expect(inCart(store)).toEqual(['TUVORAONE_20']);
});

test.each([TopUpScreenNl, TopupScreenDashBoard])('%s sells an add-on through its pop-up', async (page) => {
  const store = await openScreen('lotte', page, undefined);
  await untilAnswered();
  await choose('135001');
  await press(/^Buy for €3/);
  await findScreen(OrderDetailScreen);
  expect(inCart(store)).toEqual(['135001']);
});

test('the failure of one try doesn’t follow the next into the checkout', async () => {
  await openScreen('lotte', TopUpScreenNl, undefined);
  await giveFault({ match: 'addProduct', kind: 'error', status: 500, times: 1 });
  await choose('TUVORAONE_10');
  await screen.findByText(/Something went wrong/i);
  const hideToast = jest.spyOn(toast, 'hide');
  await choose('TUVORAONE_10');
  await findScreen(OrderDetailScreen);
  expect(hideToast).toHaveBeenCalled();
});

test('an add-on without a bundle is refused, and leaves no pop-up behind for the next offer', async () => {
  const store = await openScreen('tess', TopUpScreenNl, undefined);
  await choose('135001');
  await screen.findByText('A plan first');
  await press(/^close$/i);
  await choose('TUVORAONE_10');
  await findScreen(OrderDetailScreen);
  expect(inCart(store)).toEqual(['TUVORAONE_10']);
});

test('an extra that the contract has already is explained by its pop-up', async () => {
  await openScreen('sanne', TopUpScreenNl, { url: '/en/mobile-app/abonnement-extras.html' });
  await choose('136001');
  await screen.findByText('You already have this one');
});

test('a "yes" for another screen buys nothing, and its own waits for the customer’s return', async () => {
  const store = await openScreen('lotte', TopUpScreenNl, undefined);
  await screen.findByText('Credit 10');
  await giveFault({ match: 'checkUserEligibility', kind: 'slow', ms: 500, times: 1 });
  await choose('TUVORAONE_10');
  await goTo(ScreenMap.ActivePlansScreen);
  await act(async () => store.dispatch(checkUserEligibilityRequest({ productId: '130004' })));
  await untilAnswered();
  expect(inCart(store)).toEqual([]);
  await goBack();
  await findScreen(OrderDetailScreen);
  expect(inCart(store)).toEqual(['TUVORAONE_10']);
});

test('credit is bought although the check fails; a row without an offer has no price and buys nothing', async () => {
  await giveFault({ match: 'getPrepaidOffers', kind: 'error', status: 500 });
  await giveFault({ match: 'checkUserEligibility', kind: 'error', status: 500 });
  const store = await openScreen({ guestIn: 'NL' }, TopUpScreenNl, undefined);
  await choose('130004');
  // The home page beneath has a card of this name too.
  const row = screen.getAllByLabelText('Prepaid 4 GB').find((one) => within(one).queryByText('Choose'))!;
  expect(within(row).queryByText(/€/)).toBeNull();
  expect(store.getState().apiUser.checkUserEligibility.payload).toEqual({});
  await choose('TUVORAONE_10');
  await findScreen(OrderDetailScreen);
});

test('a button of the plain page opens its link beside it, and the page stays as it was', async () => {
  await openScreen('lotte', TopupScreenDashBoard, undefined);
  await press('All add-ons');
  expect((await findScreen(TopUpScreenNl)).url).toBe('/en/mobile-app/aanvullende-bundels.html');
  await screen.findByText('World minutes 100');
  await goBack();
  await untilAnswered();
  expect(screen.getByText('Credit 10')).toBeVisible();
});

test('a page that fails can be tried again', async () => {
  await giveFault({ match: 'abonnement-extras', kind: 'error', status: 500, times: 1 });
  await openScreen('sanne', TopUpScreenNl, { url: '/en/mobile-app/abonnement-extras.html' });
  await press('Try again');
  await screen.findByText('Double speed');
});
