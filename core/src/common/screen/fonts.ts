import { FontFamily } from '@/common/enums/display';
import { FONTS, type FontName } from '@/theme/fontTable';

interface Weights {
  [weight: string]: FontName | undefined;
  /** For every weight that the family has no file for. */
  other?: FontName;
}

const fontFiles: Partial<Record<string, Weights>> = {
  [FontFamily.Chiswick]: { 700: FONTS.ChiswickBold, 600: FONTS.ChiswickBold },
  [FontFamily.Roboto]: { 700: FONTS.RobotoBold, 500: FONTS.RobotoRegular, 400: FONTS.RobotoRegular },
  [FontFamily.VidododEzez]: {
    700: FONTS.VidododEzezBold,
    600: FONTS.VidododEzezSemiBold,
    500: FONTS.VidododEzezMedium,
    other: FONTS.VidododEzezRegular,
  },
  [FontFamily.TuvoraSans]: { other: FONTS.TuvoraSans },
};

/** The font file for a weight, such as "700", of a family. */
export function FontsManager(weight: string | undefined, family: string): FontName | undefined {
  const files = fontFiles[family];
  return (typeof weight === 'string' ? files?.[weight] : undefined) ?? files?.other;
}

/** The font of texts in the classic look. */
export const roboto = (weight: '400' | '500' | '700') => ({
  fontFamily: FontsManager(weight, FontFamily.Roboto),
});
