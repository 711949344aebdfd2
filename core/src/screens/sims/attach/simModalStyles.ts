import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const { darkChambray } = Theme.primaryColors;

/** The cards that link another number. */
export const simModalStyles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    maxHeight: '100%',
    borderRadius: 8,
    backgroundColor: Theme.monochromeColors.white,
  },
  content: { padding: 20 },
  close: { position: 'absolute', right: 0, top: 0, zIndex: 1 },
  icon: { alignItems: 'center', marginBottom: 12 },
  title: {
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    marginBottom: 8,
    color: darkChambray,
    ...roboto('700'),
  },
  html: { paddingHorizontal: 0, textAlign: 'center', fontSize: 16, lineHeight: 24 },
  field: { marginTop: 20 },
  smallPrint: { paddingHorizontal: 0, fontSize: 14, lineHeight: 20 },
  button: { marginTop: 20 },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginTop: 8, paddingHorizontal: 10 },
  linkText: { fontSize: 16, textDecorationLine: 'underline', color: COLORS.tuvoraFuschiaDark },
  numberRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 16, lineHeight: 24, color: darkChambray, ...roboto('400') },
  numberStrong: roboto('700'),
});

/** For `useReskinStyle`. */
export const simModalLooks = {
  title: { text: TextStyles.titleScreen, color: SemanticColors.textBrand },
  body: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
  strong: { text: TextStyles.largeBody, color: SemanticColors.textStrong },
  link: { text: TextStyles.titleBody },
} satisfies Record<string, ReskinSpec>;
