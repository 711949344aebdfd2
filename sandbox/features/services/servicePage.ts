import type { Language } from '@sandbox/core/customers';
import type { Context } from 'hono';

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

/** A page of an outside service, plain and readable at phone size. */
export const servicePage = (context: Context, { title, language = 'en', body, style = '' }: ServicePage) =>
  context.html(`<!doctype html><html lang="${language}"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(title)}</title>
<style>body{margin:0;padding:24px;font:400 16px/24px system-ui,sans-serif;color:#14171f;background:#fff}
h1{font-size:22px;line-height:28px;margin:0 0 12px}h2{font-size:18px;line-height:24px;margin:24px 0 8px}
a{color:#0b5fd6}img{max-width:100%}
button{min-height:44px;padding:0 20px;border:0;border-radius:22px;background:#0b5fd6;color:#fff;font:inherit;
font-weight:600;cursor:pointer}
@media (width<600px) and (not (pointer:coarse)){*{scrollbar-width:none}}${style}</style></head><body>${body}</body></html>`);
