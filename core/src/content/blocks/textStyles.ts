import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import type { TagStyles } from '@/components/html/textLook';
import { COLORS, Theme } from '@/theme/palette';

const heading = {
  fontFamily: FontsManager('700', FontFamily.Chiswick),
  color: COLORS.tuvoraChambray,
} as const;
const body = { fontFamily: FontsManager('400', FontFamily.Roboto), color: Theme.monochromeColors.grey0 };
const line = { borderColor: Theme.monochromeColors.grey3, borderWidth: 0.5 } as const;

/** Texts between the blocks of a page. */
export const pageTags: TagStyles = {
  h1: { ...heading, fontSize: 28, lineHeight: 34 },
  h2: { ...heading, fontSize: 24, lineHeight: 30 },
  h3: { ...heading, fontSize: 20, lineHeight: 26 },
  h4: { ...heading, fontSize: 18, lineHeight: 24 },
  p: { ...body, fontSize: 16, lineHeight: 24, paddingVertical: 4 },
  li: { ...body, fontSize: 16, lineHeight: 24 },
  table: line,
  th: { ...line, padding: 8 },
  td: { ...line, padding: 8 },
};

/** Texts of the tabs that sell add-ons. */
export const addOnTags: TagStyles = {
  ...pageTags,
  h2: { ...heading, fontSize: 20, lineHeight: 24, marginVertical: 4 },
  h3: { ...heading, fontSize: 18, lineHeight: 22, marginVertical: 4 },
  p: { ...body, fontSize: 16, lineHeight: 22, marginVertical: 4 },
  a: { color: COLORS.tuvoraBlue, textDecorationColor: COLORS.tuvoraBlue },
};

/** Tables of prices and the like. */
export const tableTags: TagStyles = {
  ...pageTags,
  p: { ...body, fontSize: 14, lineHeight: 20, marginVertical: 0 },
  table: { ...line, borderWidth: 1 },
};
