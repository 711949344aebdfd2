import type { Context } from 'hono';
import { noteAppLanguage } from './appLanguage';
import type { Country, Language } from './customers';
import type { ContentNode, Env, Feature, PageContext } from './feature';
import { component, page } from './pages';
import { type Texts, textIn } from './texts';

const countries = { gb: 'GB', de: 'DE', nl: 'NL', fr: 'FR', dk: 'DK' } as const satisfies Record<
  string,
  Country
>;
export type Site = keyof typeof countries;
export const sites = Object.keys(countries) as Site[];
const languages: Language[] = ['en', 'de', 'nl', 'fr', 'da'];

function contextOf(context: Context<Env>, site: Site, language: string): PageContext {
  const spoken = languages.find((known) => known === language) ?? 'en';
  const say = (texts: Texts) => textIn(spoken, texts);
  const { origin, searchParams } = new URL(context.req.url);
  return {
    country: countries[site],
    language: spoken,
    say,
    sayAll: (fields) =>
      Object.fromEntries(Object.entries<Texts>(fields).map(([name, texts]) => [name, say(texts)])) as Record<
        keyof typeof fields,
        string
      >,
    query: searchParams,
    origin,
    world: context.get('world'),
    customer: context.get('customer'),
  };
}

const isRecord = (value: unknown): value is ContentNode =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays a part over a record, field by field, and answers the record. */
export function merge(into: ContentNode, from: ContentNode): ContentNode {
  for (const [key, value] of Object.entries(from)) {
    const known = into[key];
    into[key] = isRecord(known) && isRecord(value) ? merge({ ...known }, value) : value;
  }
  return into;
}

/** A page that nobody wrote: it says so, so that a link into the blue still leads somewhere. */
const unwrittenPage = ({ say }: PageContext, path: string) => {
  const title = (path.split('/').pop() ?? '')
    .replace(/[-_]/g, ' ')
    .replace(/^./, (letter) => letter.toUpperCase());
  const text = say([
    'We are still writing this page. Our help pages answer most questions in the meantime.',
    'Diese Seite entsteht gerade. Unsere Hilfeseiten beantworten bis dahin die meisten Fragen.',
    'Aan deze pagina werken we nog. Onze hulppagina’s beantwoorden intussen de meeste vragen.',
    'Cette page est en cours de rédaction. Nos pages d’aide répondent déjà à la plupart des questions.',
    'Vi skriver stadig på denne side. Vores hjælpesider svarer på de fleste spørgsmål imens.',
  ]);
  return page(title, [component('text', { text: `<p>${text}</p>` })]);
};

/** The content host of the five countries: pages, data beside them, and the global configuration. */
export function contentHost(features: Feature[]) {
  const pages = Object.assign({}, ...features.map((feature) => feature.pages ?? {})) as NonNullable<
    Feature['pages']
  >;
  const data = Object.assign({}, ...features.map((feature) => feature.contentData ?? {})) as NonNullable<
    Feature['contentData']
  >;

  return (context: Context<Env>, site: Site, path: string): Response | Promise<Response> | undefined => {
    const [, file, document] = /^\/+(?:content\/dam\/tuvora\/(.+)|([\w-]+\.pdf))$/.exec(path) ?? [];
    const media = file ?? document;
    if (media) return features.map(({ files }) => files?.(media)).find(Boolean);
    const script = /^\/content\/tuvora\/[a-z]{2}\/([a-z]{2})\/roveriri\.globalConfigs\.js$/.exec(path);
    if (script) {
      const about = contextOf(context, site, script[1] ?? 'en');
      noteAppLanguage(about.world, about.language);
      const configuration = features.reduce<ContentNode>(
        (whole, feature) => merge(whole, feature.configuration?.(about) ?? {}),
        {},
      );
      return new Response(`var tuvoraGlobalConfigs =${JSON.stringify(configuration)};\n`, {
        headers: { 'content-type': 'text/javascript; charset=utf-8' },
      });
    }
    // A fragment is a part of pages with an address of its own, always in the German tree.
    const [, language, name] =
      /^\/(?:content\/experience-fragments\/tuvora\/de\/)?([a-z]{2})\/(.+)$/.exec(path) ?? [];
    if (!language || !name) return undefined;
    const about = contextOf(context, site, language);
    const answer = data[name];
    if (answer) return context.json(answer(about));
    const [, pagePath] = /^(.+)\.model\.json$/.exec(name) ?? [];
    if (!pagePath) return undefined;
    return context.json(pages[pagePath]?.(about) ?? unwrittenPage(about, pagePath));
  };
}
