import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';

const { primaryColors, monochromeColors } = Theme;
const bold = FontsManager('700', FontFamily.Roboto);
const words = {
  fontFamily: FontsManager('400', FontFamily.Roboto),
  fontSize: 14,
  lineHeight: 20,
  color: primaryColors.darkChambray,
} as const;

export const autoTopUpStyles = StyleSheet.create({
  card: { maxHeight: '90%', gap: 20, padding: 20, borderRadius: 8, backgroundColor: monochromeColors.white },
  cross: { position: 'absolute', zIndex: 1, top: 12, right: 12 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  form: { gap: 20 },
  header: { alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  title: { ...words, fontFamily: bold, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  description: { ...words, textAlign: 'center' },
  field: { gap: 6 },
  label: { ...words, fontFamily: bold },
  status: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  statusTexts: { flex: 1 },
  active: words,
});

/** For `useReskinStyle`: what the refreshed look makes of the texts. */
export const refreshed = {
  title: { text: TextStyles.h4, color: SemanticColors.textHighlight },
  description: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
  label: { text: TextStyles.largeBody, color: SemanticColors.textStrong },
  active: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
} as const;
