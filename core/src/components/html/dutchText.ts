import { addBaseUrlToImageSrc, extractHeaderAndParagraph } from '@/common/html/build';

/* Texts of the Dutch top-up pages, which bring leftovers of the website's editor and small tables of their own. */

const emptyHeadings = (tag: 'h2' | 'h4') => new RegExp(`<${tag}>(?:\\s|&nbsp;)*</${tag}>`, 'gi');

const isStruck = /class="[^"\n]*strikeThrough/;

/** On the dark ground of a pop-up: inline colours become white, and grounds go. */
const inWhite = (html: string) =>
  html.replace(/(?<=\sstyle=(["'])).*?(?=\1)/gis, (declarations) =>
    declarations.replace(/background-color:[^;]*;?/gi, '').replace(/color:.*$/is, 'color: #ffffff;'),
  );

/** Tidies a text by the first rule that applies to it. Links become plain words. */
export function tidyDutchText(html = '', isInPopup = false): string {
  const text = html.replace(/<\/?a(?:\s[^>]*)?>/gi, '');
  if (emptyHeadings('h4').test(text)) return text.replace(emptyHeadings('h4'), '');
  if (isStruck.test(text)) return text;
  return isInPopup ? inWhite(text) : text.replace(emptyHeadings('h2'), '');
}

export const holdsPicture = (html?: string): boolean => /<img\s[^>]*(?<![\w-])src="/i.test(html ?? '');

/** A word in a capsule, often within a second span, and what the rest of its paragraph says of it. */
const badgeLine = /<span class="capsuleBadge"[^>]*>(.*?)<\/span>(?:(?:(?!<\/p>).)*?<\/span>)?(.*?)<\/p>/g;

/** Takes a block with a heading, paragraphs and perhaps a list of badges apart. */
export function readInfoBlock<Data extends { text?: string }>(data: Data) {
  const text = addBaseUrlToImageSrc(data.text) ?? '';
  const { headerText, paragraphTexts } = extractHeaderAndParagraph(text);
  return {
    /** The same block, whose pictures can be loaded from anywhere. */
    data: { ...data, text },
    headerText,
    paragraphTexts,
    badgeColor: /background-color:\s*([^;"]+)/i.exec(paragraphTexts)?.[1]?.trim(),
    badges: [...paragraphTexts.matchAll(badgeLine)].map(([, badge = '', text = '']) => ({ badge, text })),
  };
}
