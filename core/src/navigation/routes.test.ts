import { ScreenMap, type ScreenName, TabMapping } from './routes';
import type { Place } from './routeTable';
import { routesIn, screens } from './stacks';

const places = [...'CDHMSR'] as Place[];

test.each([
  ['screen', Object.values(ScreenMap)],
  ['tab', Object.values(TabMapping)],
])('each %s has a name of its own, in any letter case', (_, names) => {
  const plain = names.map((name) => name.toLowerCase());
  expect(plain.filter((name, index) => plain.indexOf(name) !== index)).toEqual([]);
});

test('each screen stands in a navigator', () => {
  const placed = places.flatMap(routesIn);
  expect(Object.values(ScreenMap).filter((name) => !placed.includes(name))).toEqual([]);
});

// The second takes the place of the first, or goes back to it, which works only within one navigator.
test.each<[ScreenName, ScreenName]>([
  [ScreenMap.WebViewerScreen, ScreenMap.PaymentConfirmationScreen],
  [ScreenMap.OrderDetailScreen, ScreenMap.PaymentConfirmationScreen],
  [ScreenMap.OrderDetailScreen, ScreenMap.EmptyBasketScreen],
  [ScreenMap.PaymentsScreen, ScreenMap.WebViewerScreen],
  [ScreenMap.UserPaymentMethodScreen, ScreenMap.ChangeBankPaymentVerification],
  [ScreenMap.PersonalDetailsScreenNL, ScreenMap.AddressScreenNl],
])('wherever %s can open, %s can too', (first, second) => {
  const lacking = places.filter(
    (place) => routesIn(place).includes(first) && !routesIn(place).includes(second),
  );
  expect(lacking).toEqual([]);
});

test('every screen loads', async () => {
  const broken = await Promise.all(
    Object.entries(screens).map(async ([name, { preload }]) => ((await preload()) ? [] : [name])),
  );
  expect(broken.flat()).toEqual([]);
}, 120_000);
