import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Language } from '@sandbox/core/customers';
import type { Context } from 'hono';
import { wordMark } from '@/components/icons/brandShapes';
import { primitiveColorTokens } from '@/theme/colorTokens';

export const escapeHtml = (text: unknown): string =>
  String(text ?? '').replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

const languages: Language[] = ['en', 'de', 'nl', 'fr', 'da'];

/** The language that a service was asked for: "de", "de-DE", else English. */
export const languageOfCall = (asked: string | undefined): Language =>
  languages.find((known) => asked?.toLowerCase().startsWith(known)) ?? 'en';

interface ServicePage {
  title: string;
  language?: Language;
  /** HTML. */
  body: string;
  style?: string;
}

const pageWith = (
  context: Context,
  { title, language = 'en', body, style = '' }: ServicePage,
  look: string,
) =>
  context.html(`<!doctype html><html lang="${language}"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(title)}</title>
<style>${look}
@media (width<600px) and (not (pointer:coarse)){*{scrollbar-width:none}}${style}</style></head><body>${body}</body></html>`);

const plainLook = `body{margin:0;padding:24px;font:400 16px/24px system-ui,sans-serif;color:#14171f;background:#fff}
h1{font-size:22px;line-height:28px;margin:0 0 12px}h2{font-size:18px;line-height:24px;margin:24px 0 8px}
a{color:#0b5fd6}img{max-width:100%}
button{min-height:44px;padding:0 20px;border:0;border-radius:22px;background:#0b5fd6;color:#fff;font:inherit;
font-weight:600;cursor:pointer}`;

/** A page of an outside service, plain and readable at phone size. */
export const servicePage = (context: Context, page: ServicePage) => pageWith(context, page, plainLook);

const { brand, neutral, white, 'think-pink': pink, ...others } = primitiveColorTokens;
const colors = {
  ground: neutral['neutral-100'],
  card: white.white,
  text: others['black-600'],
  strong: others['black-900'],
  frame: others['black-400'],
  brand: brand['primary-brand-900'],
  highlight: brand['primary-brand-600'],
  button: pink['think-pink-600'],
  'button-in-use': pink['think-pink-700'],
};
const ownLook = `:root{${Object.entries(colors)
  .map(([name, { $value }]) => `--${name}:${$value}`)
  .join(';')}}
${readFileSync(join(__dirname, 'ownPages.css'), 'utf8')}`;

const fonts = [
  ['Vanilla Sans', '500', '/services/fonts/VidododEzez-Medium.ttf'],
  ['Vanilla Sans', '600', '/services/fonts/VidododEzez-SemiBold.ttf'],
  ['Tuvora Sans', '700', '/services/fonts/TuvoraSans-Bold.ttf'],
];

/** The app covers a page until all of its style sheet has come, fonts too. A script brings them without that wait. */
const fontScript = `<script>for (const [name, weight, file] of ${JSON.stringify(fonts)}) fetch(file)
.then((answer) => answer.arrayBuffer())
.then((font) => document.fonts.add(new FontFace(name, font, { weight })))
.catch(() => {});</script>`;

/** The brand's name, for the head of pages that open outside the app. */
export const brandHead = `<svg role="img" aria-label="Tuvora" width="81" height="17" viewBox="${wordMark.viewBox}" fill="none"
stroke="currentColor" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"><path d="${wordMark.line}"/>
<circle cx="${wordMark.head.x}" cy="${wordMark.head.y}" r="4.3" fill="currentColor" stroke="none"/></svg>`;

interface OwnPage extends ServicePage {
  /** HTML of the bar above, which pages in the app leave to it. */
  head?: string;
}

/** A page of our own website, which looks like the app around it. */
export const ownPage = (context: Context, { body, head, ...page }: OwnPage) =>
  pageWith(
    context,
    { ...page, body: `${fontScript}${head ? `<header>${head}</header>` : ''}<main>${body}</main>` },
    ownLook,
  );
