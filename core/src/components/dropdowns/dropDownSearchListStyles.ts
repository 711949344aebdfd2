import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const font = (fontSize: number, weight: '400' | '700' = '700') => ({
  fontSize,
  fontFamily: FontsManager(weight, FontFamily.Roboto),
});
const roundedTop = { borderTopLeftRadius: 12, borderTopRightRadius: 12 };
const row = { flexDirection: 'row', alignItems: 'center' } as const;

export const dropDownSearchListStyles = StyleSheet.create({
  // The closed field
  inputFieldContainer: { backgroundColor: COLORS.tuvoraInputDefaultBG },
  /** Lies over the field, so that a press anywhere opens the list. */
  inputFieldCoverContainer: { ...StyleSheet.absoluteFill },

  // The sheet
  modalStyle: { margin: 0, justifyContent: 'flex-end' },
  sheet: { justifyContent: 'flex-end', ...roundedTop },
  modalContainer: { height: '95%', overflow: 'hidden', ...roundedTop },
  headerContainer: {
    ...row,
    minHeight: 50,
    paddingLeft: 15,
    paddingVertical: 8,
    backgroundColor: COLORS.tuvoraBlue,
  },
  headerTexts: { flex: 1 },
  titleTextStyleModel: { ...font(16), color: COLORS.tuvoraWhite },
  asteriskTitleTextStyle: { fontSize: 20, color: COLORS.tuvoraFuschia },
  descTextStyleModel: { ...font(12, '400'), color: COLORS.tuvoraWhite },
  /** As large as a finger. */
  closeIconContainer: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  searchContainer: { ...row, paddingRight: 15, paddingVertical: 10, backgroundColor: COLORS.tuvoraBlue },
  inputViewContainer: { flex: 1 },

  // The results
  results: { flex: 1, backgroundColor: COLORS.tuvoraWhite },
  list: { flex: 1 },
  modalText: { ...row, gap: 10, minHeight: 52, paddingHorizontal: 15, paddingVertical: 8 },
  pressed: { backgroundColor: COLORS.tuvoraGrey4 },
  listTitleTextStyle: { ...font(14), flex: 1, color: COLORS.tuvoraChambray },
  listTitleTextSelectedStyle: { ...font(15), flex: 1, color: COLORS.tuvoraChambray },
  hlStyle: { height: 0.5, marginHorizontal: 15 },
  noResultContainer: { ...row, gap: 10, minHeight: 52, paddingHorizontal: 15, paddingVertical: 8 },
  noResultTitleTextStyle: { ...font(14), flex: 1, color: COLORS.tuvoraGrey1 },
  loading: { marginTop: 24 },
});

/** What the refreshed look makes of them. */
export const reskins = {
  reskinNoResult: { text: TextStyles.smallBody, color: SemanticColors.textWeak },
  reskinInputBg: { color: SemanticColors.bgBrand },
  reskinTitle: { text: TextStyles.smallBody, color: SemanticColors.textBrand },
  reskinIconBg: { color: SemanticColors.bgHighlight },
  reskinError: { color: SemanticColors.iconError },
  reskinErrorBg: { color: SemanticColors.bgErrorStrong },
} satisfies Record<string, ReskinSpec>;
