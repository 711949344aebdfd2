import { getConfiguredURL } from '@/common/links/contentAddress';

/** ("Plans", "h2") → "<h2>Plans</h2>". Without a tag the text stays as it is. */
export const addHeaderTagWithText = (text: string, tag?: string): string =>
  tag ? `<${tag}>${text}</${tag}>` : text;

const entities: Partial<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** A value that is no HTML, such as a name of the back end, made fit to stand in a text that is. */
export const escapeHtml = (value: unknown): string =>
  String(value ?? '').replace(/[&<>"]/g, (sign) => entities[sign] ?? sign);

export const createBulletinList = (items?: string[]) =>
  items && `<ul>\n${items.map((item) => `<li>${item}</li>`).join('')}</ul>\n`;

/** Takes a text apart into its first heading and its paragraphs. */
export const extractHeaderAndParagraph = (html: string) => ({
  headerText: /<h2\b[^>]*>(.*?)<\/h2>/.exec(html)?.[1] ?? '',
  paragraphTexts: html.match(/<p\b[^>]*>.*?<\/p>/g)?.join('') ?? '',
});

/** Gives pictures that the content site holds their whole address. */
export const addBaseUrlToImageSrc = (html?: string): string | undefined =>
  html?.replace(
    /<img\s+([^>]*?)(?<![\w-])src="([^"]*)"/g,
    (_, before: string, source: string) => `<img ${before}src="${getConfiguredURL(source)}"`,
  );

/** For HTML inside a card, which has margins of its own. */
export const commonTagStylesRemovingMargin = () =>
  Object.fromEntries(['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'p'].map((tag) => [tag, { margin: 0 }]));

const marginNames = { mt: 'marginTop', mb: 'marginBottom', ml: 'marginLeft', mr: 'marginRight' } as const;

/** Margins that an editor chose: "m-mt=16px m-mb=8px" → { marginTop: 16, marginBottom: 8 }. */
export const getValuesAppliedStyle = (
  applied = '',
): { [Name in (typeof marginNames)[keyof typeof marginNames]]?: number } =>
  Object.fromEntries(
    Object.entries(marginNames).flatMap(([key, name]) => {
      const pixels = new RegExp(`m-${key}=(\\d+)px`).exec(applied)?.[1];
      return pixels ? [[name, Number(pixels)]] : [];
    }),
  );
