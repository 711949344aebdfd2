import { giveFault } from '@test/phone';
import { navigation, opened, show } from '@test/show';
import { createAppStore } from '@test/store';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { aemOffersActions } from '@/content/aemOffers';
import { enableLoginBellAnimation } from '@/gateway/store/oldActions';
import { toast } from '@/platform/screen/toast';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { apiMinorActions } from '@/state/apiMinor';
import { apiPurchaseActions } from '@/state/apiPurchase';
import { Header, type HeaderProps } from './Header';

/**
 * Replaced before each test. The helpers below read it when they are called, so they always meet
 * the current one.
 */
let store: ReturnType<typeof createAppStore>;
const events = jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);
// Has to give a promise, since the bell's hook calls `catch` on the result.
jest.spyOn(Image, 'prefetch').mockResolvedValue(true);

beforeEach(() => {
  inCountry('GB');
  store = createAppStore();
  // The spy is shared by all tests, so without this the search test would also find the presses of
  // earlier ones.
  events.mockClear();
});

/**
 * Waits inside `act`, so that a header already on the screen has drawn the new content before the
 * next expectation.
 */
const setConfig = (data: object) =>
  act(async () => store.dispatch(aemOffersActions.fetchConfigContentSuccess({ data })));

const showHeader = (props: HeaderProps) => show(<Header navigation={navigation} {...props} />, store);
/**
 * Gives null for a missing button, which lets tests assert its absence. `press` needs the button
 * to exist.
 */
const button = (name: string | RegExp) => screen.queryByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name)!);

it('shows a title, or the brand where there is none', async () => {
  const { rerender } = await showHeader({ title: 'Help', showBack: true });
  expect(screen.getByRole('heading')).toHaveTextContent('Help');
  expect(button('Back')).toBeTruthy();
  // The back button goes although `showBack` is still set: `hideMenuBack` wins.
  await rerender(<Header showBack hideMenuBack />);
  expect([screen.queryByRole('heading'), button('Back')]).toEqual([null, null]);
  expect(screen.getByTestId('iconWhiteTuvoraSmall')).toBeTruthy();
});

const migrationSim = { sku: '99999999', flow: 'FMVNO_FLOW' };
/**
 * The two parts are independent: the number of offers becomes the count on the button, while the
 * products only decide whether the cart holds nothing but a migration's SIM. So `cart(2)` counts 2
 * without any items.
 */
const cart = (count: number, ...products: object[]) => ({
  items: products.map((product) => ({ product })),
  offerDetails: Array.from({ length: count }, (_, id) => ({ id })),
});

// A null name means that no button is expected. A replaced SIM sets the count to 1 whatever the
// cart holds, so two plans still read "Basket: 1". Credit beside a migration's SIM brings the
// button back, with both offers counted.
it.each<
  [string, Country, cart: object, isSimSwapped: boolean, name: string | null, route?: string | undefined]
>([
  ['an empty cart in Britain', 'GB', cart(0), false, null, undefined],
  ['an empty cart elsewhere', 'DE', cart(0), false, 'Basket', 'EMPTYBASKETSCREEN'],
  ['two plans', 'GB', cart(2), false, 'Basket: 2', 'ORDERDETAILS'],
  ['a SIM that is replaced', 'GB', cart(2), true, 'Basket: 1', 'ORDERDETAILS'],
  ['the SIM of a migration', 'DE', cart(1, migrationSim), false, null, undefined],
  ['such a SIM and credit', 'GB', cart(2, migrationSim, { sku: '10' }), false, 'Basket: 2', 'ORDERDETAILS'],
])('leads to the cart with %s', async (_, country, data, isSimSwapped, name, route) => {
  inCountry(country);
  store.dispatch(apiPurchaseActions.fetchCartItemsSuccess({ data }));
  if (isSimSwapped) {
    // Only the presence of the product matters to the count, not its content.
    store.dispatch(apiMinorActions.addSimSwapProductSuccess({ data: { addSimSwapProduct: { id: 1 } } }));
  }
  await showHeader({ showActionIcons: true, screenType: 'DASHBOARDSCREEN' });
  // The pattern also matches a name with a count, so no form of the button can slip through.
  if (!name) return expect(button(/Basket/)).toBeNull();
  await press(name);
  const entryPoint = 'dashboard_basket_button';
  expect(opened).toEqual([
    { name: route, params: { simoPlanDataEntryPoints: { firstEntryPoint: entryPoint, entryPoint } } },
  ]);
});

it('returns from a message to the messages where guests have them, else as its screen says', async () => {
  const goBack = jest.fn();
  await showHeader({ showBack: true, isInboxNotification: true, onBackPress: goBack });
  await press('Back');
  expect(goBack).toHaveBeenCalledTimes(1);
  // The header stays mounted and only the content changes. The count of 1 below proves that the
  // second press no longer calls `goBack`.
  await setConfig({ enablePushNotificationForNonLoggedIn: true });
  await press('Back');
  expect([goBack.mock.calls.length, opened]).toEqual([
    1,
    [{ name: 'NotificationInboxScreen', params: { unReadNotification: undefined, isNotification: true } }],
  ]);
});

it('rings the bell after a sign-in while messages are unread, and shows the icons of the content', async () => {
  // The order matters: the header takes the first icon for help, the second for the bell and the
  // third for the cart.
  const appHeader = [
    { icon: '/help.png', link: '/en/help.html', appNavigationType: 'help', iconAltText: 'Help centre' },
    { icon: '/bell.png', animationIcon: '/ringing.png' },
  ];
  await showHeader({
    showActionIcons: true,
    showHelpIcon: true,
    showNotification: true,
    unReadNotification: 3,
    playNotificationBellAnimation: true,
  });
  await setConfig({ appHeader });
  // Collects file names in the order they are drawn, so the expectations check position as well as
  // presence.
  const pictures = () => JSON.stringify(screen.toJSON()).match(/[a-z]+\.png/g);
  expect(pictures()).toEqual(['help.png', 'bell.png']);

  // Must come before the dispatch, because the bell's timer starts as soon as it rings.
  jest.useFakeTimers();
  await act(async () => store.dispatch(enableLoginBellAnimation(true)));
  expect(pictures()).toEqual(['help.png', 'ringing.png']);
  // Long enough for either platform: the bell stops after 3000 ms on iOS and after 4000 ms
  // elsewhere.
  await act(async () => jest.advanceTimersByTime(4000));
  jest.useRealTimers();
  expect(pictures()).toEqual(['help.png', 'bell.png']);

  const followed: unknown[] = [];
  followLink.fill((link, details) => void followed.push([link, details?.appNavigationLink]));
  await press('Help centre');
  await press('My Messages: 3');
  // The bell is missing here because it opens its screen by navigation, not as a link.
  expect(followed).toEqual([['/en/help.html', 'help']]);
  expect(opened).toEqual([{ name: 'NotificationInboxScreen', params: { unReadNotification: 3 } }]);

  // All that have no button yet stand in for the list of the navigation, which is empty here.
  const longer = [...appHeader, { icon: '/cart.png' }, { icon: '/community.png' }];
  // Without the flag only the first icon becomes a link, so the community icon is left out.
  await setConfig({ appHeader: longer });
  expect(pictures()).toEqual(['help.png', 'bell.png']);
  // The cart's picture still doesn't show: it belongs to the cart button, which is hidden in
  // Britain while the cart is empty.
  await setConfig({ appHeader: longer, appFeatureFlags: { showAppHeaderFromAppNav: true } });
  expect(pictures()).toEqual(['help.png', 'community.png', 'bell.png']);
});

describe('the search of the site', () => {
  const search = (text: string) =>
    fireEvent.changeText(screen.getByTestId('dropDownSearchTextInputSelectOption'), text);

  beforeEach(async () => {
    await showHeader({ showActionIcons: true });
    await press('Search here');
  });

  it('finds pages while the customer types, and opens the one that is picked', async () => {
    const followed: unknown[] = [];
    followLink.fill((link, details) => void followed.push([link, details?.header]));
    await search('top up');
    await fireEvent.press(await screen.findByText('Top up your credit'));
    expect(followed).toEqual([[expect.stringContaining('.html'), 'Top up your credit']]);
    // The first event comes from the press in `beforeEach` that opened the search, the second from
    // the picked page.
    expect(events.mock.calls.map(([, { click_text }]: Dynamic) => click_text)).toEqual([
      'searchIconHeader',
      'Top up your credit',
    ]);
  });

  it('keeps the answer to the last text, whichever comes last', async () => {
    const { fetch } = global;
    // Does nothing until the request for "top" is held back; then it becomes the function that
    // releases it.
    let answerFirst = () => {};
    global.fetch = async (input, init) => {
      // Holds only the older request. The one for "t" passes straight through, so the answers
      // arrive in reverse order.
      if (String(input).endsWith('q=top')) await new Promise<void>((resolve) => (answerFirst = resolve));
      return fetch(input, init);
    };
    await search('top');
    await search('t');
    await screen.findByText('Monthly 5GB');
    await act(async () => answerFirst());
    // Throws if the late answer to "top" has replaced the list.
    screen.getByText('Monthly 5GB');
  });

  it.each([
    ['fails', { kind: 'error', status: 500 }],
    ['answers with a page', { kind: 'broken' }],
  ] as const)('says when it %s, and not that there is nothing', async (_, fault) => {
    // The toast draws nothing here, so the message found on the screen must come from the list
    // itself.
    const showToast = jest.spyOn(toast, 'show').mockReturnValue(undefined);
    await giveFault({ match: 'globalsearch', ...fault });
    await search('top');
    const failure = 'Something went wrong. Please try again.';
    await screen.findByText(failure);
    expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ text1: failure }));
    expect(screen.queryByText('No results found')).toBeNull();
  });
});
