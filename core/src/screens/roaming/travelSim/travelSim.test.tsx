import { currentScreen, findScreen, goBack, goTo, openScreen } from '@test/openScreen';
import { navigation, opened, show } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Config } from '@/common/config/config';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import * as toasts from '@/common/errors/toasts';
import { ScreenMap } from '@/navigation/routes';
import { productTexts } from './productTexts';
import { TravelSimProductContainer } from './TravelSimProductContainer';
import type { TravelEsimContent } from './travelSimContent';

const spain = { country: 'Spain', country_code: 'ES', slug: 'spain & more' };

afterEach(() => jest.restoreAllMocks());

test.each([
  ['GB', '£12.99', '£9.00', '£0.00'],
  ['NL', '€12,99', '€9,00', '€0,00'],
  ['DE', '12,99€', '9,00€', '0,00€'],
  ['FR', '12.99€', '9.00€', '0.00€'],
  ['DK', '12,99 kr.', '9,00 kr.', '0,00 kr.'],
] satisfies [Country, ...string[]][])('in %s a product costs %s, or %s', (country, price, cheaper, free) => {
  inCountry(country);
  const textsOf = (cost?: number, discountedCost?: number) =>
    productTexts({ cost, discountedCost }, spain, {});
  expect(textsOf(1299, 900)).toMatchObject({ actualPrice: price, promotionPrice: cheaper });
  expect(textsOf(undefined, 0)).toMatchObject({ actualPrice: free, promotionPrice: undefined });
});

test.each([
  [{ data: 2048, dataUnit: 'MB', reportingName: 'Week', validity: 7 }, ['Week', '2GB', ['7 days']]],
  [{ data: '1536', dataUnit: 'MB' }, ['Spain', '1.5GB', [' days']]],
  [{ dataUnit: 'GB' }, ['Spain', '0GB', [' days']]],
])('%j says %j', (product, texts) => {
  const { title, dataText, descriptions } = productTexts(product, spain, { validityMessage: '{0} days' });
  expect([title, dataText, descriptions]).toEqual(texts);
});

describe('a card', () => {
  const open = async (travelEsimCta: TravelEsimContent['travelEsimCta']) => {
    inCountry('GB');
    const content = { travelEsimCta: { text: 'Look', ...travelEsimCta }, buyButtonLink: '/en/buy.html' };
    await show(
      <TravelSimProductContainer
        aemContent={content}
        selectedCountry={spain}
        navigation={navigation}
        travelProducts={[{ productId: 1 }, { productId: 2 }]}
        previousParams={{ offerUrl: '/en/results.html' }}
      />,
    );
    await fireEvent.press(screen.getAllByRole('button', { name: 'Look' })[1]!);
  };

  test('opens the page for the country in the app, where the content says so', async () => {
    await open({ ctaLink: '/en/esim/{0}.html', appNavigationType: 'webViewInApp' });
    expect(opened).toEqual([
      {
        name: ScreenMap.TravelSimComparisonScreen,
        params: {
          url: `${Config.aemUrl}/en/esim/spain%20%26%20more.html`,
          headerTitle: '',
          buyPlanButtonLink: '/en/buy.html',
          previousParams: { offerUrl: '/en/results.html' },
        },
      },
    ]);
  });

  test('else opens it outside, and says when that can’t be', async () => {
    const said = jest.spyOn(toasts, 'showToast');
    const gone = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
    await open({ destinationLink: 'https://esim.example/{0}', ctaLink: '/never.html' });
    expect(gone).toHaveBeenCalledWith('https://esim.example/spain%20%26%20more');
    expect([opened, said.mock.calls]).toEqual([[], []]);

    await open({ ctaLink: 'javascript:go()', appNavigationType: 'webViewInApp' });
    await waitFor(() => expect(said).toHaveBeenCalledTimes(1));
    expect([opened, gone.mock.calls.length]).toEqual([[], 1]);
  });
});

test('the buttons of the comparison lead to the shop, and back to the results', async () => {
  const gone = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
  await openScreen('emma', ScreenMap.RoamingRateFinderResultScreen, { selectedCountry: spain });
  const previousParams = { selectedCountry: spain, offerUrl: '/en/results.html' };
  const url = `${Config.aemUrl}/en/esim.html?country=spain`;
  await goTo(ScreenMap.TravelSimComparisonScreen, { url, buyPlanButtonLink: '/en/buy.html', previousParams });

  const view = await screen.findByTestId('web-view');
  expect(view.props.source.uri).toBe(`${url}&header=false&footer=false&downloadApp=false`);
  const press = (data: string) => act(async () => view.props.onMessage({ nativeEvent: { data } }));
  for (const id of ['travel-esim-button', 'travel-learn-more-button', 'Roveriri-Addons']) await press(id);
  const shop = `${Config.aemUrl}/en/buy.html`;
  expect([gone.mock.calls.flat(), currentScreen().name]).toEqual([
    [shop, shop],
    ScreenMap.TravelSimComparisonScreen,
  ]);

  await press('roveriri-addons');
  expect(await findScreen(ScreenMap.RoamingRateFinderResultScreen)).toEqual({
    ...previousParams,
    fromTravelComparisonScreen: true,
  });
  await goBack();
  expect(currentScreen().name).not.toBe(ScreenMap.RoamingRateFinderResultScreen);
});
