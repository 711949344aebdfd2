import { ScreenMap, TabMapping } from './routes';
import { type Place, routeTable } from './routeTable';
import { routesIn } from './stacks';

const names = Object.values(ScreenMap);
const plain = (list: string[]) => new Set(list.map((name) => name.toLowerCase()));

test('each screen has a name of its own, and each navigator the screens that it should', () => {
  expect(plain(names).size).toBe(124);
  expect(plain(Object.values(TabMapping)).size).toBe(19);
  expect(Object.keys(routeTable)).toEqual(Object.keys(ScreenMap));

  const counts = Object.fromEntries([...'CDHMSR'].map((place) => [place, routesIn(place as Place).length]));
  // Over the tabs there are also the two names that open the tabs themselves.
  expect(counts).toEqual({ C: 83, D: 106, H: 74, M: 92, S: 89, R: 76 - 2 });
});

test('every screen loads', async () => {
  const broken = await Promise.all(
    Object.entries(routeTable).map(async ([key, { load }]) => ((await load()) ? [] : [key])),
  );
  expect(broken.flat()).toEqual([]);
}, 120_000);
