import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render';
import type { TextStyle, ViewStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { SemanticColors } from '@/theme/designTokens';
import { FONTS } from '@/theme/fontTable';
import { ReskinTypes } from '@/theme/reskinTypes';
import { type ReskinResolver, reskinFonts, useReskinStyle } from '@/theme/useReskinStyle';

const titleFont = FontsManager('700', FontFamily.TuvoraSans);
const bodyFont = FontsManager('400', FontFamily.VidododEzez);
/** The design system's own widgets name a family and a weight. */
const brandFamilies: string[] = [FontFamily.VidododEzez, FontFamily.TuvoraSans];

/** The file gives the weight, so no style names one. */
const texts = {
  h1: { fontFamily: titleFont, fontSize: 26, lineHeight: 34 },
  h2: { fontFamily: titleFont },
  h3: { fontFamily: titleFont },
  h4: { fontFamily: titleFont, marginVertical: 0, paddingVertical: 0 },
  p: { fontFamily: bodyFont, fontSize: 14, lineHeight: 20 },
  a: { fontFamily: bodyFont, fontSize: 15 },
};

/** Styles by tag. */
export type TagStyles = Readonly<Record<string, MixedStyleDeclaration | TextStyle | ViewStyle>>;

export interface TextLook {
  /** The whole table in the classic look; in the refreshed one only what it says of tables. */
  tagsStyles?: TagStyles;
  /** Laid over the refreshed look, tag by tag. */
  reskinTags?: TagStyles;
  baseStyle?: MixedStyleDeclaration | TextStyle;
  /** Keeps the classic look, all but its font. */
  isReskinDisabled?: boolean;
}

function refreshedTags(
  reskin: ReskinResolver,
  tagsStyles: MixedStyleRecord,
  reskinTags: MixedStyleRecord | undefined,
  ofSubheadings: MixedStyleDeclaration,
): MixedStyleRecord {
  const heading = { color: reskin(ReskinTypes.color, { color: SemanticColors.textHighlight }) };
  const link = reskin(ReskinTypes.color, { color: SemanticColors.textLink });
  return {
    h1: { ...texts.h1, ...heading, ...reskinTags?.h1 },
    h2: { ...texts.h2, ...ofSubheadings, ...heading, ...reskinTags?.h2 },
    h3: { ...texts.h3, ...ofSubheadings, ...heading, ...reskinTags?.h3 },
    h4: { ...texts.h4, ...heading, ...reskinTags?.h4 },
    p: { ...texts.p, ...reskinTags?.p },
    a: { ...texts.a, color: link, textDecorationColor: link, ...reskinTags?.a },
    table: { ...tagsStyles.table },
    tr: { ...tagsStyles.tr },
    th: { ...tagsStyles.th },
    td: { ...tagsStyles.td },
  };
}

const fontFiles: string[] = Object.values(FONTS);

/** "Roboto-Regular" → "Roboto-Bold": a font that is one file has no bold letters of its own. */
function boldOf(font: string | undefined): string | undefined {
  const bold = font?.replace(/-\w+$/, '-Bold');
  return bold && fontFiles.includes(bold) ? bold : undefined;
}

/** How a text looks: its tags in the look that the content has chosen, and its fonts. */
export function useTextLook(look: TextLook, ofSubheadings: MixedStyleDeclaration = {}) {
  const { baseStyle, isReskinDisabled } = look;
  const tagsStyles = (look.tagsStyles ?? {}) as MixedStyleRecord;
  const reskinTags = look.reskinTags as MixedStyleRecord | undefined;
  const reskin = useReskinStyle(isReskinDisabled);
  const isRefreshed = reskin(ReskinTypes.isEnabled);
  const tags = isRefreshed ? refreshedTags(reskin, tagsStyles, reskinTags, ofSubheadings) : tagsStyles;
  const given = baseStyle?.fontFamily as string | undefined;
  // A text that keeps its own colours and sizes still stands among the refreshed look's letters.
  const hasBrandFont = useReskinStyle()(ReskinTypes.isEnabled);
  const keptFonts = isReskinDisabled ? [...reskinFonts, ...brandFamilies] : reskinFonts;
  const font = hasBrandFont && !(given && keptFonts.includes(given)) ? bodyFont : given;
  const bold = boldOf((tags.p?.fontFamily as string | undefined) ?? font);
  return {
    tagsStyles: tags,
    baseStyle: { ...baseStyle, ...(font && { fontFamily: font }) } as MixedStyleDeclaration,
    /** Set by `allowedHtml` on what is bold within a running text. */
    classesStyles: bold ? { inBold: { fontFamily: bold } } : undefined,
  };
}
