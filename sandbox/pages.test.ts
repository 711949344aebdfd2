import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import { aemMinorTasks } from '@/content/aemMinor';
import { aemOffersRequestTasks } from '@/content/aemOffers';
import { aemPurchaseTasks } from '@/content/aemPurchase';
import { aemUserTasks } from '@/content/aemUser';
import { parseConfigScript } from '@/content/configJs';
import { urlConstants } from '@/gateway/urls';
import type { RequestRecord } from '@/state/requests/requestRecords';
import { offerById } from './core/catalogue';
import { type Country, type Language, languageOf } from './core/customers';
import { features } from './features';
import { esimMigration } from './features/simReplacement/esimMigration';
import { portInPages } from './features/simReplacement/portIn';
import { freeMigration } from './features/sims/freeMigration';
import { sitemap } from './features/site/sitemap';
import { createSandbox } from './sandbox';

const ask = createSandbox();
const get = (path: string) => ask(new Request(`http://localhost${path}`));
const written = features.flatMap(({ pages = {} }) => Object.keys(pages));
const lists = features.flatMap(({ contentData = {} }) => Object.keys(contentData));
const isAnswered = (path: string) =>
  lists.includes(path) || written.includes(path.replace('.model.json', ''));

test('every page of the address table is written', () => {
  const asked = Object.values(urlConstants).flatMap(
    (address) => /^\/en\/([^?]+\.json)/.exec(address)?.[1] ?? [],
  );
  expect(asked.length).toBeGreaterThan(80);
  expect(asked.filter((page) => !isAnswered(page))).toEqual([]);
});

const countries = ['GB', 'DE', 'NL', 'FR', 'DK'] as const;

/** What a content request is sent with, where the address of some page doesn't do. */
const inputs: Record<string, unknown> = {
  FETCH_HELPSCREEN_CONTENT_REQUEST: { url: '/en/help.html' },
  FETCH_INTERNATIONAL_CALL_DATA_REQUEST: { url: '/en/help.html' },
  FETCH_SIM_ONLY_DEALS_DETAIL_CONTENT_REQUEST: '110015',
  FETCH_BOLTONS_DETAIL_CONTENT_REQUEST: '115003',
  FETCH_PRODUCTS_DATA_CONTENT_REQUEST: '110015,115003',
  FETCH_PREPAID_CONTENT_REQUEST: undefined,
  FETCH_CONFIG_CONTENT_REQUEST: undefined,
  FETCH_ROAMING_COUNTRIES_CONTENT_REQUEST: '/en/roaming/roaming-rate-finder.html',
  FETCH_ROAMING_COUNTRY_DATA_CONTENT_REQUEST: {
    offerUrl: '/en/roaming/roaming-rate-finder-results.html',
    country: 'Spain',
    offer: '',
  },
  FETCH_TRAVEL_ESIM_ROAMING_PRODUCTS_REQUEST: {
    url: '/en/roaming/travel-esim.json?country',
    countryCode: 'ES',
  },
};

test.each(countries)('every content record is answered in %s', async (country) => {
  inCountry(country);
  const store = createAppStore();
  const asked: string[] = [];
  const { fetch } = global;
  global.fetch = (input, init) => {
    const [, path] = /:\d+\/[a-z]{2}\/[a-z]{2}\/([^?]+)/.exec(String(input)) ?? [];
    if (path) asked.push(path);
    return fetch(input, init);
  };
  for (const { type } of [...aemUserTasks, ...aemMinorTasks, ...aemPurchaseTasks, ...aemOffersRequestTasks()])
    store.dispatch({ type, payload: type in inputs ? inputs[type] : '/en/help.html' });

  const { aemUser, aemMinor, aemPurchase, aemOffers } = store.getState();
  const slices = { aemUser, aemMinor, aemPurchase, aemOffers };
  const states = () =>
    Object.keys(slices).flatMap((slice) =>
      Object.entries<RequestRecord>(store.getState()[slice as 'aemUser']).flatMap(
        ([key, { status, message }]) =>
          key === 'reload' || status === 'success' ? [] : `${slice}.${key}: ${status} ${message}`,
      ),
    );
  await waitFor(() => expect(states()).toEqual([]), { timeout: 10_000 });
  expect(asked.filter((path) => !isAnswered(path))).toEqual([]);
});

/** Every text of a page, by where it stands. */
const textsOf = (node: unknown, place = ''): [place: string, text: string][] =>
  typeof node === 'string'
    ? [[place, node]]
    : Object.entries(node ?? {}).flatMap(([name, value]) => textsOf(value, `${place}/${name}`));

/** All that the content host of a country says, by name: its pages, the data beside them and the configuration. */
async function contentOf(country: Country, language: Language): Promise<Record<string, unknown>> {
  const site = `/${country.toLowerCase()}`;
  const script = await get(`${site}/content/tuvora${site}/${language}/roveriri.globalConfigs.js`);
  const names = [...lists, ...written.map((page) => `${page}.model.json`)];
  const answers = names.map(async (name) => [name, await (await get(`${site}/${language}/${name}`)).json()]);
  return {
    configuration: parseConfigScript(await script.text()),
    ...Object.fromEntries(await Promise.all(answers)),
  };
}

/** The app opens its own menu for this address. */
const [shopMenu] = sitemap.shop;

test.each(countries)('what the content of %s links to is there', async (country) => {
  const missing = new Set<string>();
  const known = new Map<string, number>();
  for (const [place, text] of textsOf(await contentOf(country, languageOf[country]))) {
    for (const [, target = ''] of text.matchAll(/(?<![\w:/])\/[a-z]{2}\/([\w/-]+)\.html/g))
      if (!written.includes(target) && target !== shopMenu) missing.add(`${target} from ${place}`);
    for (const [file] of text.matchAll(/\/content\/dam\/[\w/-]+\.\w+/g)) {
      const status = known.get(file) ?? (await get(`/${country.toLowerCase()}${file}`)).status;
      known.set(file, status);
      if (status !== 200) missing.add(`${file} from ${place}`);
    }
  }
  expect([...missing]).toEqual([]);
});

test('no French line begins with a sign that belongs to the word before it', async () => {
  const loose = textsOf(await contentOf('FR', 'fr')).filter(([, text]) => / [?!:;%€»]|« /.test(text));
  expect(loose).toEqual([]);
});

/** Texts of three words and more; patterns of dates aren't among them. */
const sentences = (node: unknown) =>
  textsOf(node).flatMap(([place, html]): [place: string, text: string][] => {
    const text = html.replace(/<[^>]*>/g, ' ').trim();
    return /\p{L}+\s+\p{L}+\s+\p{L}+/u.test(text) && /\p{Ll}/u.test(text) ? [[place, text]] : [];
  });

const british = [
  ...Object.keys({ ...freeMigration, ...esimMigration, ...portInPages }),
  'roaming/travel-esim',
  'roaming/travel-esim-shop',
  sitemap.rewards[0],
  sitemap.community[0],
];
const isAbroad = (page: string, country: Country) =>
  page.includes('/p/') && offerById(/\/p\/(\w+)/.exec(page)?.[1])?.country !== country;

test.each(['DE', 'NL', 'FR', 'DK'] as const)('%s speaks its own language everywhere', async (country) => {
  const own = await contentOf(country, languageOf[country]);
  const left = Object.entries(await contentOf(country, 'en')).flatMap(([name, content]) => {
    if (british.includes(name.replace('.model.json', '')) || isAbroad(name, country)) return [];
    const english = new Map(sentences(content));
    return sentences(own[name]).flatMap(([place, text]) =>
      english.get(place) === text ? [`${name}${place}: ${text}`] : [],
    );
  });
  expect(left).toEqual([]);
});
