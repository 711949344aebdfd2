import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';

const { primaryColors, monochromeColors } = Theme;
const words = { ...roboto('400'), fontSize: 14, lineHeight: 20, color: primaryColors.darkChambray } as const;

export const styles = StyleSheet.create({
  list: { marginHorizontal: 20 },
  card: {
    padding: 16,
    marginBottom: 16,
    gap: 16,
    borderRadius: 12,
    backgroundColor: monochromeColors.white,
  },
  noAddOns: { marginBottom: 16, backgroundColor: monochromeColors.white },

  header: { gap: 4 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 },
  name: {
    ...roboto('700'),
    flexShrink: 1,
    fontSize: 20,
    lineHeight: 26,
    color: primaryColors.tuvoraChambray,
  },
  infoIcon: { paddingTop: 4 },
  renewalRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  renewal: { ...words, color: monochromeColors.grey1 },
  linkText: {
    ...words,
    ...roboto('700'),
    textDecorationLine: 'underline',
    color: primaryColors.tuvoraChambray,
  },
  link: { paddingHorizontal: 0 },

  allowances: { gap: 14 },
  allowance: { gap: 6 },
  allowanceLine: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  allowanceIcon: { width: 20, height: 20, opacity: 0.8 },
  allowanceName: { ...words, flexShrink: 1 },
  allowanceText: { ...words, flex: 1, textAlign: 'right' },
  amount: { ...roboto('700'), fontSize: 16 },
  disabled: { color: monochromeColors.grey2 },
  blocked: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Theme.secondaryColors.yellow,
    backgroundColor: Theme.secondaryColors.lightYellow,
  },
  blockedText: { ...words, flex: 1 },

  notices: { gap: 8 },
  changeNotice: {
    marginHorizontal: 0,
    marginTop: 0,
    backgroundColor: Theme.secondaryColors.lightSaffron,
  },
  alert: { alignItems: 'flex-start', gap: 12 },

  renew: { gap: 16 },
  line: { height: 1, backgroundColor: `${primaryColors.tuvoraBlue}4D` },
  renewRow: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  renewTexts: { flex: 1, gap: 2 },
  renewTitle: { ...words, ...roboto('700'), color: primaryColors.tuvoraChambray },
  renewText: words,
});

/** For `useReskinStyle`: what the refreshed look makes of the texts. */
export const refreshed = {
  name: { text: TextStyles.h4, color: SemanticColors.textHighlight },
  quiet: { text: TextStyles.smallBody, color: SemanticColors.textWeak },
  body: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
  strong: { text: TextStyles.largeBody, color: SemanticColors.textStrong },
  link: { text: TextStyles.buttonBase, color: SemanticColors.textLink },
} as const;
