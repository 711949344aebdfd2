import { urlConstants } from '@/gateway/urls';
import { offerById } from './core/catalogue';
import { languageOf } from './core/customers';
import { features } from './features';
import { britishPages } from './features/simPages/britishPages';
import { createSandbox } from './sandbox';

const ask = createSandbox();
const written = features.flatMap(({ pages = {} }) => Object.keys(pages));
const read = async (site: string, language: string, page: string): Promise<unknown> =>
  (await ask(new Request(`http://localhost/${site}/${language}/${page}.model.json`))).json();

test('every page of the address table is written', () => {
  const asked = Object.values(urlConstants).flatMap(
    (address) => /^\/en\/([^?]+)\.model\.json/.exec(address)?.[1] ?? [],
  );
  // This one is a plain list, not a page.
  const lists = ['cart/prepaid-order-details.topups'];
  expect(asked.length).toBeGreaterThan(80);
  expect(asked.filter((page) => !written.includes(page) && !lists.includes(page))).toEqual([]);
});

/** Texts of three words and more, by where they stand; patterns of dates aren't among them. */
function sentences(node: unknown, place = ''): [place: string, text: string][] {
  if (typeof node === 'string') {
    const text = node.replace(/<[^>]*>/g, ' ');
    return /\p{L}+\s+\p{L}+\s+\p{L}+/u.test(text) && /\p{Ll}/u.test(text) ? [[place, text.trim()]] : [];
  }
  if (typeof node !== 'object' || node === null) return [];
  return Object.entries(node).flatMap(([name, value]) => sentences(value, `${place}/${name}`));
}

const british = [...Object.keys(britishPages), 'roaming/travel-esim'];
const isAbroad = (page: string, country: string) =>
  page.includes('/p/') && offerById(page.split('/').pop())?.country !== country;

test.each(['DE', 'NL', 'FR', 'DK'] as const)('%s speaks its own language on every page', async (country) => {
  const site = country.toLowerCase();
  const left: string[] = [];
  for (const page of written.filter((name) => !british.includes(name) && !isAbroad(name, country))) {
    const english = new Map(sentences(await read(site, 'en', page)));
    for (const [place, text] of sentences(await read(site, languageOf[country], page)))
      if (english.get(place) === text) left.push(`${page}${place}: ${text}`);
  }
  expect(left).toEqual([]);
});
