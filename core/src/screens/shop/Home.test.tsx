import { findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View, type ViewInstance } from 'react-native';
import { changeLanguage } from '@/common/locales/language';
import { TEST_IDS } from '@/components/testIds';
import { fetchAllContentAgain } from '@/content/reload';
import { ScreenMap } from '@/navigation/routes';

const openHome = (guestIn: 'GB' | 'DE' | 'NL' | 'FR' | 'DK') => openScreen({ guestIn }, ScreenMap.HomeScreen);

test.each([
  ['GB', true],
  ['DE', true],
  ['NL', true],
  ['FR', false],
  ['DK', true],
] as const)('a guest in %s finds the shop, and buys its first offer', async (country, hasRating) => {
  const store = await openHome(country);
  for (const text of ['See all plans', 'In every plan', 'Ordered in five minutes', 'Priya N.']) {
    await screen.findByText(text);
  }
  await untilAnswered();
  expect(Boolean(screen.queryByText('18,342'))).toBe(hasRating);

  await fireEvent.press(screen.getByRole('button', { name: 'Get this deal' }));
  await findScreen(ScreenMap.SimPortChoiceScreen);
  expect(store.getState().apiPurchase.cart.data.items).toHaveLength(1);
});

test('in another language it is fetched again, and ticks off just the pages that it fetched', async () => {
  const store = await openHome('DE');
  await screen.findByText('Get this deal');
  await act(async () => {
    await changeLanguage('de');
    store.dispatch(fetchAllContentAgain());
  });
  await screen.findByText('Jetzt sichern');
  const { data } = store.getState().aemMinor.reload;
  expect(data).toEqual(
    expect.arrayContaining(['/de/home.model.json', '/de/cart/personal-details.model.json']),
  );
  expect(data).not.toContain('/de/roveriri/preview.model.json');
});

test('a page that fails can be tried again', async () => {
  await giveFault({ match: '/home.model.json', kind: 'error', status: 500, times: 1 });
  await openHome('GB');
  await fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  await screen.findByTestId(TEST_IDS.HERO_RIBBON_SVG);
});

test('the deal is repeated while its ribbon is out of sight, and on no other page', async () => {
  let top = 400;
  jest
    .spyOn(View.prototype as ViewInstance, 'measureInWindow')
    .mockImplementation((answer) => answer(20, top, 120, 38));
  const store = await openHome('GB');
  const isShown = () => store.getState().Minor.showDealStickyBanner.show;
  const scrollTo = async (y: number) => {
    top = y;
    await act(() => new Promise((done) => setTimeout(done, 250)));
  };
  await screen.findByText('50% off');
  await scrollTo(400);
  expect(isShown()).toBe(false);
  await scrollTo(20);
  await waitFor(() => expect(screen.getAllByText('50% off')).toHaveLength(2));

  // A covered page is measured anywhere.
  await goTo(ScreenMap.NetworkChangeScreen);
  await scrollTo(400);
  await scrollTo(0);
  expect(isShown()).toBe(false);

  await goBack();
  await scrollTo(400);
  await scrollTo(5000);
  await waitFor(() => expect(isShown()).toBe(true));
});
