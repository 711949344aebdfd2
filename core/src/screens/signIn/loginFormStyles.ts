import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

/** Of the forms that sign a customer in. */
export const loginFormStyles = StyleSheet.create({
  container: { gap: 24, paddingBottom: 8 },
  card: { marginTop: 0, marginHorizontal: 20 },
  fields: { gap: 20, paddingHorizontal: 20 },
  heading: { ...roboto('700'), fontSize: 26, lineHeight: 32, color: Theme.primaryColors.darkChambray },
  link: { alignSelf: 'flex-start', minHeight: 24, paddingHorizontal: 0 },
  linkText: { ...roboto('500') },
  underlined: { textDecorationLine: 'underline' },
  loginButton: { height: 48 },
  registerLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    gap: 6,
  },
  registerText: { ...roboto('400'), fontSize: 15, color: COLORS.tuvoraGrey0 },

  biometricBanner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLORS.tuvoraGrey3,
  },
  biometricPressed: { opacity: 0.6 },
  biometricIcon: { width: 28, height: 28 },
  biometricText: { ...roboto('500'), flexShrink: 1, fontSize: 16, color: Theme.primaryColors.darkChambray },

  /* Two tabs over a form: who has an account, and who hasn't. */
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: COLORS.tuvoraGrey3 },
  tab: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  activeTab: { borderBottomWidth: 3, borderBottomColor: Theme.primaryColors.tuvoraBlue },
  tabText: { ...roboto('500'), fontSize: 16, color: COLORS.tuvoraGrey1 },
  activeTabText: { ...roboto('700'), color: Theme.primaryColors.darkChambray },
});

/** What the refreshed look puts over them. */
export const loginFormReskin = {
  heading: { text: TextStyles.h4, color: SemanticColors.textBrand },
  text: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
  link: { text: TextStyles.buttonBase, color: SemanticColors.textLink },
  biometricBanner: { color: SemanticColors.borderSelected, borderRadius: 100 },
  activeTab: { color: SemanticColors.borderSelected },
  activeTabText: { text: TextStyles.labelDefault, color: SemanticColors.textStrong },
} satisfies Record<string, ReskinSpec>;
