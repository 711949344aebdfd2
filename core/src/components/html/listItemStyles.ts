import type { TextStyle } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { verticalScale } from '@/common/screen/scale';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const paragraph = {
  fontFamily: FontsManager('400', FontFamily.Roboto),
  fontSize: 14,
  color: COLORS.tuvoraChambray,
  marginRight: 20,
};

const looks = {
  container: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  iconStyle: { padding: 2 },
  descContainer: { flex: 1, marginLeft: 10 },
  titleStyle: { color: COLORS.tuvoraWhite, paddingRight: verticalScale(8) },
  boldTitle: { fontFamily: FontsManager('700', FontFamily.Roboto) },
  /** Of a text with HTML: the whole, its links, its paragraphs. */
  benefitLabel: paragraph,
  aStyle: { color: COLORS.tuvoraBlue, textDecorationColor: COLORS.tuvoraBlue },
  pStyle: { ...paragraph, marginVertical: 0 },
  underline: { textDecorationLine: 'underline' },
} satisfies Record<string, TextStyle>;

const reskins = {
  reskinList: { text: TextStyles.buttonBrandCta, color: SemanticColors.textStrong },
  reskinOnDark: { text: TextStyles.buttonBrandCta, color: SemanticColors.textOnDark },
  reskinParagraph: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
  reskinLink: { text: TextStyles.defaultBodyBase, color: SemanticColors.textLink },
  reskinLinkColor: { color: SemanticColors.textLink },
  reskinLinkHighlightColor: { color: SemanticColors.iconHighlight },
} satisfies Record<string, ReskinSpec>;

/** A row with a tick. */
export const styles = { ...looks, ...reskins };
