import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { type SemanticColor, SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { styles } from './success/successCardStyles';

interface CardButtonProps {
  label?: string;
  onPress?(): void;
  outline?: boolean;
  /** In the classic look. */
  outlineColor?: string;
  transparent?: boolean;
  lightMode?: boolean;
  disabled?: boolean;
  capitalize?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  accessibilityID?: string;
  clickEvent?: string;
  callButtonClickEvent?: boolean;
  click_screen?: string;
}

interface Colors {
  fill?: SemanticColor;
  line: SemanticColor;
  label: SemanticColor;
}

const { buttonPrimaryBg, buttonPrimaryText, buttonOutlineSecondaryBorder, containerBg } = SemanticColors;

const filled = {
  onBrand: { fill: containerBg, line: containerBg, label: buttonOutlineSecondaryBorder },
  onWhite: { fill: buttonPrimaryBg, line: buttonPrimaryBg, label: buttonPrimaryText },
} satisfies Record<string, Colors>;

const outlined = {
  onBrand: { line: containerBg, label: buttonPrimaryText },
  onWhite: { line: buttonOutlineSecondaryBorder, label: buttonOutlineSecondaryBorder },
  onWhiteAsPrimary: { line: buttonPrimaryBg, label: buttonPrimaryBg },
} satisfies Record<string, Colors>;

/** A button of the result card, in the colours that stand out from the card's own. */
export function CardButton({
  label,
  outline = false,
  lightMode = false,
  style,
  textStyle,
  ...inputs
}: CardButtonProps) {
  const reskin = useReskinStyle();
  const isBritish = reskin(ReskinTypes.isGBReskinEnabled);
  const ground = lightMode || isBritish ? 'onWhite' : 'onBrand';
  const looksPrimary = isBritish || (lightMode && reskin(ReskinTypes.reskinSecondaryVariant));
  const colors: Colors = outline ? outlined[looksPrimary ? 'onWhiteAsPrimary' : ground] : filled[ground];
  return (
    <Button
      {...inputs}
      outline={outline}
      reskinViewStyle={[
        styles.button,
        style,
        colors.fill
          ? reskin(ReskinTypes.bg, { color: colors.fill })
          : reskin(ReskinTypes.general, { backgroundColor: Theme.monochromeColors.transparent }),
        reskin(ReskinTypes.border, { color: colors.line }),
      ]}
      reskinTextStyle={[
        textStyle,
        reskin(ReskinTypes.font, { text: TextStyles.buttonBrandCta, color: colors.label }),
      ]}
    >
      {label}
    </Button>
  );
}
