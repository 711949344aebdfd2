/* Content comes as HTML written by many hands. These functions make it fit for a line of text or a card. */

/** White space, in any of its spellings. */
const space = '(?:\\s|&nbsp;|&#160;|<br\\s*/?>)';
const block = '(?:p|h[1-6]|div)';

const emptyBlocks = new RegExp(`<(p|h[1-6]|div)\\b[^>]*>${space}*</\\1>\\s*`, 'gi');
const spaceAtBlockEnd = new RegExp(`${space}+(?=</(?:${block}|span)>)`, 'gi');
const spaceAtBlockStart = new RegExp(`(<${block}\\b[^>]*>)\\s+`, 'gi');
const spaceBetweenTags = />\s+</g;
const lineBreaks = /[\r\n]+/g;

/** The text alone. Of a text without "&amp;", the commonest entities go as well. */
export function removeHtmlTags(html?: string | null, withoutLineBreaks = false): string {
  let text = (html ?? '').replace(/<\/?[^>]+(>|$)/g, '');
  if (withoutLineBreaks) text = text.replace(lineBreaks, '');
  if (text.includes('&amp')) return text.replaceAll('&amp;', '&');
  return text.includes('&nbsp') ? text.replace(/&(nbsp|quot|lt|gt);/g, '') : text;
}

const characters: Partial<Record<string, string>> = {
  nbsp: '\u00a0',
  quot: '"',
  apos: "'",
  lt: '<',
  gt: '>',
  amp: '&',
  euro: '€',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  bdquo: '„',
};

/** Answers nothing for a number that is no character. */
const characterOf = (code: number) => (code <= 0x10ffff ? String.fromCodePoint(code) : undefined);

/** What a browser would show of it, on one line. */
export const plainText = (html?: string | null): string =>
  removeUnwantedLinesAndTagsHtml(html)
    .replace(/<[^>]+>/g, '')
    .replace(
      /&(?:#(x[\da-f]+|\d+)|(\w+));/gi,
      (entity, code, name) => (code ? characterOf(Number(`0${code}`)) : characters[name]) ?? entity,
    );

/** Without line breaks and empty paragraphs. */
export const removeUnwantedLinesAndTagsHtml = (html?: string | null): string =>
  (html ?? '').replace(lineBreaks, '').replace(/<p>(?:\s|&nbsp)*<\/p>/gi, '');

/** Without empty paragraphs, and without white space that a phone would show. */
export const cleanEmptyParagraphs = (html?: string | null): string =>
  (html ?? '')
    .replace(/<p>(?:\s|&nbsp;)*<\/p>\s*/gi, '')
    .replace(spaceBetweenTags, '><')
    .replace(/<p>\s+/g, '<p>')
    .replace(lineBreaks, '');

/** The same for headings and boxes too, and for space at the end of a block. */
export const cleanHtmlSpacing = (html?: string | null): string =>
  (html ?? '')
    .replace(emptyBlocks, '')
    .replace(spaceAtBlockEnd, '')
    .replace(spaceBetweenTags, '><')
    .replace(spaceAtBlockStart, '$1')
    .replace(lineBreaks, '');

/** On one line, so that values can be put in. Makes nothing safe: the renderer does. */
export const sanitizedHtml = (html?: string | null): string =>
  (html ?? '').replace(/\r\n|[\r\n\u2028\u2029]/g, ' ');

export const isHTML = (value: unknown): boolean =>
  typeof value === 'string' && /<\/?[a-z][^>]*>/i.test(value);

export const isSvgXml = (text: string): boolean => /^\s*<svg[\s>]/i.test(text);
