/*
 * Checks the card list first by itself and then inside the landing page. The first block renders
 * it with hand-made groups and looks at which cards are open and which offers reach the callbacks.
 * The second opens the whole screen for a named customer and judges the outcome by the cart in the
 * store.
 */
import { findScreen, openScreen } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { show } from '@test/show';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import type { OfferDetail } from '@/content/offerDetails';
import { ScreenMap } from '@/navigation/routes';
import { ProductCardList } from './ProductCardList';
import type { ProductGroup } from './productGroups';

/**
 * The one name becomes id, title and description, so a test can trace an offer from the screen to
 * a callback. The extra facts come last, so an explicit undefined for the channels also replaces
 * the default.
 */
const offer = (name: string, more?: OfferDetail): OfferDetail => ({
  id: name,
  planName: name,
  channels: ['app'],
  descriptionItems: [{ text: `All of ${name}` }],
  ...more,
});
const cta = (label: string, mode: string, display: string) => ({
  mode,
  button: { label, platform: { display } },
});
/**
 * The third button is for the web, and the first test below expects it to stay out of the app's
 * cards.
 */
const group = (label: string, ...offers: OfferDetail[]): ProductGroup => ({
  label,
  offers,
  productCardCtas: [
    cta('Details', 'popup', 'all'),
    cta('Buy', 'buy', 'app'),
    cta('Order on the web', 'buy', 'web'),
  ],
});

/**
 * Waits for the element to appear and fails if several match, so a press on "Buy" also demands
 * that just one such button is on screen.
 */
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press(await screen.findByRole(role, { name }));
/**
 * A card counts as open if its description is rendered. "All of " has seven characters, so the
 * slice leaves the bare name.
 */
const openCards = () => screen.queryAllByText(/^All of/).map(({ props }) => props.children.slice(7));

describe('the list', () => {
  beforeEach(() => inCountry('GB'));

  test('has one card open, the first of each group, and shows only what is for the app', async () => {
    // An empty list of channels lets an offer through, while a missing one hides it just as one
    // for the web alone does.
    const items = [
      group(
        'Month',
        offer('Web', { channels: ['web'] }),
        offer('S'),
        offer('M', { channels: [] }),
        offer('None', { channels: undefined }),
      ),
      group('Year', offer('L'), offer('XL')),
    ];
    await show(<ProductCardList data={{ tabs: { items } }} />);
    expect(openCards()).toEqual(['S']);
    expect(screen.queryByText(/^(Web|None|Order on the web)$/)).toBeNull();
    await press('M');
    expect(openCards()).toEqual(['M']);
    await press('Month');
    // The second card was open in the group before, so finding "L" shows that a change of group
    // goes back to the first card.
    await press('Year', 'radio');
    await waitFor(() => expect(openCards()).toEqual(['L']));
  });

  test('keeps its selector over a group without offers, and is gone when none has any', async () => {
    // Holds nothing for the app. As the first group it is the chosen one, so the selector has to
    // be there without any cards for the press on "Plans" to work.
    const forWeb = group('Phones', offer('Web', { channels: ['web'] }));
    const list = (...tabs: ProductGroup[]) => (
      <ProductCardList data={{ tabs }} isPrimary={false} isCollapsible={false} />
    );
    const { rerender } = await show(list(forWeb, group('Plans', offer('S'), offer('M'))));
    await press('Plans', 'radio');
    expect(openCards()).toEqual(['S', 'M']);
    // The new content has no offer that could be shown in any group, so not even the selector may
    // remain.
    await rerender(list(forWeb));
    expect(screen.toJSON()).toBeNull();
  });

  test('proposes a paired offer from a card, but not from the pop-up', async () => {
    const onBuyPress = jest.fn();
    const bought = () => onBuyPress.mock.calls.map(([{ id }]) => id);
    // Pairs S with M. Buying S from its card brings up the proposal, and taking it must report M
    // alone.
    const alternateOfferFragmentBean = { alternateProduct: offer('M'), alternatePlanCtaLabel: 'Take M' };
    const data = {
      tabs: { items: [group('Month', offer('S', { alternateOfferFragmentBean }))] },
      buttonLabel: 'Order',
    };
    await show(<ProductCardList data={data} onBuyPress={onBuyPress} />);
    await press('Buy');
    await press('Take M');
    await waitFor(() => expect(bought()).toEqual(['M']));
    await press('Details');
    // The same offer S is now ordered from its details, so it is reported directly, without the
    // proposal in between.
    await press('Order');
    await waitFor(() => expect(bought()).toEqual(['M', 'S']));
  });

  test('leaves the details of an offer with a page to its caller', async () => {
    const onShowPress = jest.fn();
    const items = [group('Month', offer('S'), offer('M', { detailsLink: '/en/m.html' }))];
    await show(<ProductCardList data={{ tabs: { items } }} onShowPress={onShowPress} />);
    // M has to be opened first. The 1 expected below is its place among the cards, counted from 0.
    await press('M');
    await press('Details');
    expect(onShowPress).toHaveBeenCalledWith(expect.objectContaining({ id: 'M' }), 1);
  });
});

describe('the landing page', () => {
  test('sells its offers, after a failure by trying again', async () => {
    // Fails just the first request for the listing, so that the second try gets through.
    const before = () => giveFault({ match: 'productlisting', kind: 'error', status: 500, times: 1 });
    const store = await openScreen('freja', ScreenMap.ProductLandingScreen, undefined, { before });
    await press(/try again/i);
    await screen.findByText('What customers say');
    await press('Buy');
    await findScreen(ScreenMap.OrderDetailScreen);
    // The cart is read from the store, as reaching the order screen alone doesn't show which
    // product was added.
    expect(store.getState().apiPurchase.cart.data.items).toMatchObject([{ product: { sku: '150005' } }]);
  });

  test('sells nothing for a French SIM whose days to register are over', async () => {
    const store = await openScreen('hugo', ScreenMap.ProductLandingScreen);
    await screen.findByText('What customers say');
    // The press must lead to the request to register and not to the order screen, leaving the cart
    // without items; a cart that has no list at all counts as empty too.
    await press('Buy');
    await screen.findByText('Register your SIM');
    expect(store.getState().apiPurchase.cart.data.items ?? []).toEqual([]);
  });
});
