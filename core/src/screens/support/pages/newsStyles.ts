import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager, roboto } from '@/common/screen/fonts';
import type { TagStyles } from '@/components/html/textLook';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const title = { fontSize: 28, lineHeight: 33, color: COLORS.tuvoraChambray, ...roboto('700') } as const;
const text = { color: Theme.monochromeColors.grey0, ...roboto('400') } as const;

export const newsStyles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    marginTop: 20,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Theme.monochromeColors.white,
  },
  title: { ...title, paddingHorizontal: 20, paddingVertical: 16 },
  heading: { ...title, paddingHorizontal: 20, paddingTop: 20, textAlign: 'center' },
  subHeading: { ...text, paddingHorizontal: 20, paddingTop: 12, fontSize: 20, lineHeight: 24 },
  picture: { width: '100%', maxHeight: 280 },

  promotion: { margin: 20, marginBottom: 0, padding: 16, rowGap: 4, borderWidth: 1, borderRadius: 12 },
  promotionTitle: { ...title, fontSize: 20, lineHeight: 26 },
  promotionText: { ...text, fontSize: 14, lineHeight: 20 },

  textBox: { padding: 20, borderRadius: 16 },
  underOthers: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  text: { ...text, fontSize: 16, lineHeight: 19, textAlign: 'center' },
  button: { alignSelf: 'center', marginBottom: 20 },
  underPicture: { marginTop: 20 },
});

/** For `useReskinStyle`. */
export const newsLooks = {
  title: { text: TextStyles.h4, color: SemanticColors.textHighlight },
  text: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
} satisfies Record<string, ReskinSpec>;

/** @param fontFamily Of headings; else the classic look's. */
export function newsTags(
  fontFamily: string | undefined = FontsManager('700', FontFamily.Chiswick),
): TagStyles {
  const flush = { marginVertical: 0 };
  const heading = (fontSize: number) => ({ ...flush, fontSize, lineHeight: 34, fontFamily });
  return {
    h1: heading(26),
    h2: heading(24),
    h3: heading(22),
    h4: heading(20),
    h5: flush,
    h6: flush,
    p: flush,
  };
}
