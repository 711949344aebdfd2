import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render';

/** How large the renderer draws headings, as a part of the text's size. */
const headingSizes = { h1: 2, h2: 1.5, h3: 1.17, h4: 1 };

const TEXT_SIZE = 14;

/**
 * Room between the lines of a text whose styles don't say: a browser, and Android, set them far too close. A style
 * that names a line height keeps it.
 */
export function withLineHeights(baseStyle: MixedStyleDeclaration = {}, tagsStyles: MixedStyleRecord = {}) {
  const size = Number(baseStyle.fontSize ?? TEXT_SIZE);
  const headings = Object.entries(headingSizes).map(([tag, part]) => {
    const own = tagsStyles[tag];
    return [tag, { lineHeight: Math.round(Number(own?.fontSize ?? size * part) * 1.25), ...own }];
  });
  const { p } = tagsStyles;
  return {
    baseStyle: { lineHeight: Math.round(size * 1.4), ...baseStyle },
    tagsStyles: {
      ...tagsStyles,
      ...(p?.fontSize && { p: { lineHeight: Math.round(Number(p.fontSize) * 1.4), ...p } }),
      ...Object.fromEntries(headings),
    } as MixedStyleRecord,
  };
}
