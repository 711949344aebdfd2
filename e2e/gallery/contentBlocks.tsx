import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { getAEMBaseURL, setAEMURL } from '@/common/config/countrySettings';
import * as types from '@/common/constants/contentTypes';
import { changeLanguage } from '@/common/locales/language';
import type { Dynamic } from '@/common/types/dynamic';
import { SnackBarHost } from '@/components/toasts/SnackBarHost';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { processAEMJSONArray } from '@/content/pageReaders';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import '@/screens/contentBlocks';
import { store } from '@/store';
import { showGallery } from './gallery';

/* `?country=DE&language=de` shows the pages of another country. */
const query = new URLSearchParams(window.location.search);
const country = query.get('country') ?? 'GB';
const language = query.get('language') ?? 'en';

const navigation: Dynamic = {
  getState: () => ({ index: 0, routes: [{ name: ScreenMap.ProductsScreen }] }),
  dispatch: console.log,
  isFocused: () => true,
  addListener: () => () => {},
  getParent: () => undefined,
};

const OnPage = ({ children }: { children: ReactNode }) => (
  <NavigationContext.Provider value={navigation}>
    <View style={{ marginHorizontal: -16, paddingVertical: 16, backgroundColor: '#f6f3f1' }}>{children}</View>
  </NavigationContext.Provider>
);

const draw = (array: Dynamic[], screen: string, params?: object) => (
  <OnPage>
    {renderAEMUI({ status: 'success', data: { array } }, navigation, screen, undefined, undefined, params)}
  </OnPage>
);

/** A page of the sandbox, as the given screen shows it. */
function Page({ path, screen }: { path: string; screen: string }) {
  const [blocks, setBlocks] = useState<Dynamic[]>([]);
  useEffect(() => {
    fetch(`${getAEMBaseURL(country)}/${language}/${path}.model.json`)
      .then((answer) => answer.json())
      .then((page) => setBlocks(processAEMJSONArray(page)));
  }, [path]);
  return draw(blocks, screen);
}

/** Between them they hold every type of block. */
const pages: [title: string, path: string, screen: string][] = [
  ['The front of the shop', 'home', ''],
  ['The dashboard', 'roveriri', ScreenMap.DashboardScreen],
  ['An empty basket', 'cart/empty-cart', ScreenMap.EmptyBasketScreen],
  ['Plans', 'prepaid', ScreenMap.ProductsScreen],
  ['Add-ons', 'prepaid/datenvolumen-minuten-aufladen', ScreenMap.AddOnScreen],
  ['Offers in the refreshed look', 'brand-refresh-page/productlisting-en', ScreenMap.ProductsScreen],
  ['Abroad', 'roaming/roaming-rate-finder', ScreenMap.RoamingRateFinderScreen],
  ['Help', 'hilfe/kontakt-kundenservice', 'HelpScreen'],
  ['News', 'newsletter', ScreenMap.NewsLetterScreen],
  ['Leaving', 'roveriri/profile/delete-your-account', ''],
];

const text = (html: string, more: object = {}) => ({ ':type': types.GET_TEXT_DATA, text: html, ...more });
const sample =
  '<h2>Good to know</h2><p>Your number stays <b>yours</b>. <a href="/en/help.html">How it works</a></p>';
const table =
  '<table><tr><th>Country</th><th>Minute</th></tr><tr><td>Spain</td><td>5p</td></tr><tr><td>Turkey</td><td>9p</td></tr></table>';

async function show() {
  Config.countryCode = country;
  setAEMURL(country);
  await changeLanguage(language);
  store.dispatch(updateUser({ showfor: ['prepaid'] }));
  store.dispatch(fetchConfigContentRequest({ country: country.toLowerCase() }));
  showGallery('Blocks of content pages', [
    ...pages.map(([title, path, screen]): [string, ComponentType] => [
      title,
      () => <Page path={path} screen={screen} />,
    ]),
    ['A text', () => draw([text(sample + table)], ScreenMap.ProductsScreen)],
    ['in the middle', () => draw([text(sample, { textalignment: 'center' })], ScreenMap.NewsLetterScreen)],
    [
      'in white',
      () =>
        draw(
          [text('<h2 style="color:#fff">Summer is here</h2>', { backgroundColorHexCode: '#b4186c' })],
          ScreenMap.ProductsScreen,
        ),
    ],
    [
      'over tabs',
      () => draw([text(sample, { boxBgColor: '#e7ebff' })], ScreenMap.AddOnScreen, { tabs: true }),
    ],
    ['A table', () => draw([{ ':type': types.GET_INFORMATIVETABLE, text: table }], '')],
    [
      'Before a trip',
      () =>
        draw(
          [{ ':type': types.ROAMINGRATESFINDER, rlhDescription: '<p>In the EU you pay nothing extra.</p>' }],
          '',
        ),
    ],
    [
      'A broken block between others',
      () =>
        draw(
          [text('<p>Before</p>'), { ':type': types.GET_USP, uspList: 5 }, text('<p>After</p>')],
          ScreenMap.ProductsScreen,
        ),
    ],
    ['Messages', SnackBarHost],
  ]);
}
void show();
