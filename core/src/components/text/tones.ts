import { type SemanticColor, SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';

const { primaryColors, secondaryColors, monochromeColors } = Theme;

/** What a text's colour means, and the colour for it in the classic and in the refreshed look. */
export const tones = {
  plain: { classic: primaryColors.darkChambray, refreshed: SemanticColors.textBody },
  strong: { classic: primaryColors.darkChambray, refreshed: SemanticColors.textStrong },
  muted: { classic: monochromeColors.grey1, refreshed: SemanticColors.textWeak },
  brand: { classic: primaryColors.tuvoraChambray, refreshed: SemanticColors.textBrand },
  highlight: { classic: primaryColors.tuvoraChambray, refreshed: SemanticColors.textHighlight },
  link: { classic: COLORS.tuvoraFuschiaDark, refreshed: SemanticColors.textLink },
  error: { classic: secondaryColors.red, refreshed: SemanticColors.textError },
  // `textSuccess` is too pale to read on white.
  success: { classic: secondaryColors.darkGreen, refreshed: SemanticColors.borderSuccessStrong },
  onDark: { classic: monochromeColors.white, refreshed: SemanticColors.textOnDark },
} satisfies Record<string, { classic: string; refreshed: SemanticColor }>;

export type Tone = keyof typeof tones;
