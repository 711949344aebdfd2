import { GB, NL } from '@/common/constants/countries';
import { getConfigJs } from '@/common/store/configJs';
import { Theme } from '@/theme/palette';

const { primaryColors, secondaryColors } = Theme;

const pink = {
  button: secondaryColors.fuschia,
  disabled: secondaryColors.lightFuschia,
  main: secondaryColors.fuschia,
};
const blue = {
  button: primaryColors.tuvoraChambray,
  disabled: primaryColors.lightChambray,
  main: primaryColors.tuvoraBlue,
};

/** The colours of a country's main buttons. Its content may choose others. */
export function CTAColor(country: string | undefined) {
  const colors = country === GB || country === NL ? pink : blue;
  const { ctaButtonColor, disabledCtaButtonColor } = getConfigJs();
  return {
    buttonColor: (ctaButtonColor || colors.button) as string,
    disabledColor: (disabledCtaButtonColor || colors.disabled) as string,
    mainColor: colors.main as string,
  };
}
