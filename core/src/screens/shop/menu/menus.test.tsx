import { findScreen, goTo, openScreen } from '@test/openScreen';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { ScreenMap } from '@/navigation/routes';
import { consentManager } from '@/platform/vendors/consentManager';
import { submenuTarget } from './submenuTarget';

const { AddOnScreen, PostPaidScreen, PostPaidScreenNL, ProductsScreen, TopUpScreenNl } = ScreenMap;

afterEach(() => jest.restoreAllMocks());

test.each([
  [
    'NL',
    'Menu',
    'prepaid',
    '/nl/beltegoed-opwaarderen.html',
    TopUpScreenNl,
    { url: '/en/mobile-app/beltegoed-opwaarderen.model.json' },
  ],
  ['NL', 'Add On', 'postpaid', '/nl/extra.html', TopUpScreenNl, { url: '/nl/extra.html' }],
  ['DE', 'Add On', 'prepaid', '/de/a.html', AddOnScreen, { OfferUrl: '/en/a.html' }],
  ['DE', 'Menu', 'add_on', '/de/a.html', AddOnScreen, { OfferUrl: '/en/a.html' }],
  ['DE', 'Menu', 'postpaid', '/de/vertrag.html', PostPaidScreen, { title: 'Menu' }],
  ['NL', 'Menu', 'products', '/nl/vertrag.html', PostPaidScreenNL, { title: 'Menu' }],
  [
    'DE',
    'Menu',
    'bolton_on_demand',
    '/de/a.html',
    ProductsScreen,
    { OfferUrl: '/en/a.html', productType: 'FREE_BOLTON' },
  ],
  [
    'DK',
    'Menu',
    'prepaid',
    '/da/da/a.html',
    ProductsScreen,
    { OfferUrl: '/en/da/a.html', title: 'Menu', targetMboxName: [] },
  ],
  ['DK', 'Menu', 'prepaid', undefined, undefined, undefined],
])(
  'in %s under "%s", the entry %s %s opens %s',
  (country, header, appNavigationLink, url, opened, params) => {
    const target = submenuTarget({ appNavigationLink, url }, { country, header, language: 'en' });
    expect([target?.screen, target?.params]).toEqual([opened, params]);
  },
);

describe('the phones shop', () => {
  const open = () => openScreen('emma', ScreenMap.PhonesScreen, { url: 'https://phones.example/all' });

  test('loads once the consent is known, and only web pages', async () => {
    let answer = (_script: string) => {};
    jest.spyOn(consentManager, 'webViewScript').mockReturnValue(new Promise((give) => (answer = give)));
    await open();
    expect(screen.queryByTestId('web-view')).toBeNull();
    await act(async () => answer('var OTExternalConsent = {}'));
    const { props } = await screen.findByTestId('web-view');
    expect(props).toMatchObject({
      source: { uri: 'https://phones.example/all?utm_source=Tuvora&utm_medium=mobile_app' },
      injectedJavaScriptBeforeContentLoaded: expect.stringContaining('window.OTExternalConsent = {};'),
      originWhitelist: ['*'],
    });

    const opened = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
    const loaded = ['https://a.example', 'tel:123', 'file:///etc', 'intent://x'].filter((url) =>
      props.mayLoad(url),
    );
    expect([loaded, opened.mock.calls]).toEqual([['https://a.example'], [['tel:123']]]);
  });

  test('loads without the consent when that doesn’t come', async () => {
    jest.spyOn(consentManager, 'webViewScript').mockReturnValue(new Promise(() => {}));
    await open();
    expect((await screen.findByTestId('web-view')).props.injectedJavaScriptBeforeContentLoaded).toBe('');
  });
});

test('the shop’s tab closes the shop, and opens it at its menu', async () => {
  await openScreen('emma', ScreenMap.DashboardScreen);
  const pressTab = () => fireEvent.press(screen.getByRole('tab', { name: 'Shop' }));
  await pressTab();
  await fireEvent.press(await screen.findByText('30-day plans'));
  await findScreen(ProductsScreen);
  // A page over the tabs leads to one in the shop.
  await goTo(ScreenMap.WebViewScreen, { url: '' });
  await goTo(ScreenMap.Language);
  await findScreen(ScreenMap.Language);
  for (const page of [
    ScreenMap.DashboardScreen,
    ScreenMap.QuickFloatingMenuScreen,
    ScreenMap.DashboardScreen,
  ]) {
    await pressTab();
    await findScreen(page);
  }
});

test('the menu invites to the survey that the content has for it', async () => {
  const survey = { flow: 'AppShopMenu', surveyURL: 'https://surveys.example/shop' };
  const agree = () => {
    consentManager.updatePurposeConsent('C0004', true);
    consentManager.saveConsent('preferencesSave');
  };
  const body = JSON.stringify({ surveyConfigs: { enabledFlows: [survey] } });
  await fetch('http://localhost:4400/services/configuration', { method: 'POST', body });
  await openScreen('emma', ScreenMap.QuickFloatingMenuScreen, undefined, { before: agree });
  await fireEvent.press(await screen.findByRole('button', { name: 'Yes, sure' }));
  expect(await findScreen(ScreenMap.SurveyScreen)).toMatchObject(survey);
});
