/*
 * Holds the looks of outlined information boxes: the frame, the texts inside it and the base style
 * for HTML content. Two frames share one outline and differ only in their padding.
 */
import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';

const { primaryColors, secondaryColors } = Theme;

/**
 * Spread into both boxes, so a change of border or direction reaches the two alike. The const
 * assertion keeps 'row' and 'center' as literal types, which the style sheet requires.
 */
const box = {
  flexDirection: 'row',
  alignItems: 'center',
  borderWidth: 1,
  borderRadius: 10,
  borderColor: secondaryColors.saffron,
} as const;

export const styles = StyleSheet.create({
  box: { ...box, padding: 10 },
  /** For texts that bring their own space. */
  flushBox: { ...box, paddingHorizontal: 10, paddingVertical: 12 },
  text: { flexShrink: 1, marginHorizontal: 10, lineHeight: 20, color: primaryColors.darkChambray },
  html: { marginHorizontal: 10 },
  linkLabel: {
    marginTop: 10,
    marginHorizontal: 10,
    fontFamily: FontsManager('700', FontFamily.Roboto),
    textDecorationLine: 'underline',
    color: primaryColors.darkChambray,
  },
  column: { flex: 1, marginStart: 10 },
});

/** The start of every HTML text in a box. */
export const htmlText = {
  fontFamily: FontsManager('400', FontFamily.Roboto),
  fontSize: 12,
  lineHeight: 17,
  color: primaryColors.darkChambray,
} as const;

/**
 * A pair of text style and colour token for the refreshed look, not a style to put on a component
 * directly.
 */
export const refreshedText = { text: TextStyles.smallBody, color: SemanticColors.textBody };
