import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { type ReskinSpec, ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { styles } from './successCardStyles';

type Words = Record<'title' | 'description' | 'info' | 'skip', ReskinSpec>;

const onBrand: Words = {
  title: { text: TextStyles.h3, color: SemanticColors.buttonPrimaryText },
  description: { text: TextStyles.defaultBodyBase, color: SemanticColors.buttonPrimaryText },
  info: { text: TextStyles.defaultBodyBase, color: SemanticColors.buttonPrimaryText },
  skip: { text: TextStyles.buttonBrandCta, color: SemanticColors.buttonPrimaryText },
};

const onWhite: Words = {
  title: { text: TextStyles.h3, color: SemanticColors.textHighlight },
  description: { text: TextStyles.smallBody, color: SemanticColors.textBody },
  info: { text: TextStyles.smallBody, color: SemanticColors.textBody },
  skip: { text: TextStyles.buttonBrandCta, color: SemanticColors.buttonPrimaryBg },
};

export interface SuccessCardTone {
  /** A white card. */
  lightMode?: boolean;
  /** Title and description as on a white card, for a caller that gives the card a light ground. */
  darkTitle?: boolean;
}

/**
 * How the result card looks: navy in the classic look, in the brand's colour in the refreshed one, and white in the
 * United Kingdom or where the caller wants it so.
 */
export function useSuccessCardLook({ lightMode = false, darkTitle = false }: SuccessCardTone) {
  const reskin = useReskinStyle();
  const isRefreshed = reskin(ReskinTypes.isEnabled);
  const isBritish = reskin(ReskinTypes.isGBReskinEnabled);
  const isWhite = lightMode || isBritish;
  const words = isWhite ? onWhite : onBrand;
  const headWords = darkTitle ? onWhite : words;
  const inkOnWhite = { color: Theme.primaryColors.darkChambray };

  return {
    isWhite,
    panel: (own: StyleProp<ViewStyle>): StyleProp<ViewStyle> => [
      styles.panel,
      reskin(ReskinTypes.bg, { color: SemanticColors.bgBrandStrong }),
      own,
      lightMode && { backgroundColor: Theme.monochromeColors.white },
      isBritish && reskin(ReskinTypes.bg, { color: SemanticColors.containerBg }),
    ],
    /** The classic colour of texts: callers lay their own over it. */
    ink: isWhite ? inkOnWhite : undefined,
    word: (role: keyof Words): TextStyle =>
      reskin(ReskinTypes.font, (role === 'title' || role === 'description' ? headWords : words)[role]),
    /** Of texts that bring their own styles. */
    textColor: isWhite
      ? reskin(ReskinTypes.color, { color: SemanticColors.textBody, old: inkOnWhite.color })
      : COLORS.tuvoraWhite,
    statusIcon: reskin(ReskinTypes.color, {
      color: isWhite ? SemanticColors.iconSuccess : SemanticColors.iconOnDark,
      old: isWhite ? Theme.secondaryColors.green : undefined,
    }),
    /** Of the "i" before a note, where its own colour is the card's. */
    noteIcon: isRefreshed && !isWhite ? COLORS.tuvoraWhite : undefined,
    /** Of the mark on a warning sign, where the sign is white. */
    failedMark: isRefreshed && !isWhite ? inkOnWhite.color : undefined,
    failedIcon: reskin(ReskinTypes.color, {
      color: isWhite ? SemanticColors.iconError : SemanticColors.iconOnDark,
      old: isWhite ? Theme.secondaryColors.red : undefined,
    }),
  };
}
