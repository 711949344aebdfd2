import { openScreen, untilAnswered, type Visitor } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, screen } from '@testing-library/react-native';
import { fetchAllContentAgain } from '@/content/reload';
import { ScreenMap, type ScreenName } from '@/navigation/routes';
import { changeCountry } from '@/state/user/place';

const texts = () => screen.queryAllByText(/./).map(({ children }) => children.join(''));

const guest = { guestIn: 'GB' } as const;

test.each<[Visitor, ScreenName, params?: object]>([
  [guest, ScreenMap.HomeScreen],
  [guest, ScreenMap.OrderNewSim, {}],
  ['amelia', ScreenMap.FmvnoLandingPage, {}],
  [guest, ScreenMap.EsimMigrationLandingPage, { offerUrl: '/en/roveriri/esim-migration.html' }],
])('what %j reads on %s stays when the page fails the next time', async (visitor, name, ...params) => {
  const store = await openScreen(visitor, name, ...(params as never));
  await untilAnswered();
  const before = texts();
  await giveFault({ match: '.model.json', kind: 'error' });
  await act(async () => store.dispatch(fetchAllContentAgain()));
  await untilAnswered();
  expect(texts()).toEqual(before);
});

test.each([ScreenMap.HomeScreen, ScreenMap.OrderNewSim, ScreenMap.ProductsScreen] as const)(
  'what %s sells isn’t offered in another country, whose page fails',
  async (name) => {
    await openScreen(guest, name);
    await screen.findAllByText('Monthly 15GB');
    await giveFault({ match: '.model.json', kind: 'error' });
    await act(() => changeCountry('DE', { isTried: true }));
    await screen.findByRole('button', { name: 'Try again' });
    expect(texts()).not.toContain('Monthly 15GB');
  },
);
