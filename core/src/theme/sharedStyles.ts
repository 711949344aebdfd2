import type { ImageStyle, TextStyle } from 'react-native';
import { FontFamily, type InputStatusType } from '@/common/enums/display';
import { FontsManager, roboto } from '@/common/screen/fonts';
import { scale } from '@/common/screen/scale';
import { base } from './baseStyles';
import { SemanticColors, TextStyles } from './designTokens';
import { COLORS, Theme } from './palette';
import type { ReskinSpec } from './reskinTypes';

const { primaryColors, secondaryColors, monochromeColors } = Theme;

const middleRow = { flexDirection: 'row', alignItems: 'center' } as const;
const thinBorder = { borderColor: COLORS.tuvoraGrey3, borderWidth: 0.7, borderRadius: 12 };

const inputBorder = (
  borderColor: string,
  borderWidth: number,
  borderRadius: number,
  backgroundColor: string,
) => ({
  borderColor,
  borderWidth,
  borderRadius,
  backgroundColor,
});

/** The box of a text input by its state: thicker and on white while in use or judged. */
export const stylesInputField = {
  default: inputBorder(COLORS.tuvoraGrey3, 0.7, 12, COLORS.tuvoraInputDefaultBG),
  disabled: inputBorder(COLORS.tuvoraGrey3, 0.7, 12, COLORS.tuvoraGrey4),
  active: inputBorder(COLORS.tuvoraDarkTurquoise, 1.5, 10, COLORS.tuvoraWhite),
  success: inputBorder(COLORS.tuvoraSuccessGreen, 1.5, 10, COLORS.tuvoraWhite),
  fail: inputBorder(COLORS.tuvoraErrorRed, 1.5, 10, COLORS.tuvoraWhite),
  info: inputBorder(COLORS.tuvoraWarningYellow, 0.7, 12, COLORS.tuvoraInputDefaultBG),
  clear: inputBorder(COLORS.clear, 0, 12, COLORS.tuvoraInputDefaultBG),
} satisfies Record<(typeof InputStatusType)[keyof typeof InputStatusType], object>;

interface Look extends TextStyle {
  resizeMode?: ImageStyle['resizeMode'];
}

const texts = {
  name: {
    fontSize: 16,
    color: primaryColors.tuvoraChambray,
    fontFamily: FontsManager('700', FontFamily.Chiswick),
  },
  expirationStyle: { fontSize: 12, color: monochromeColors.grey1, ...roboto('400') },
  subTitle: { fontSize: 12, paddingTop: 5, ...roboto('400') },
  bold: { ...roboto('700'), fontSize: 14 },
  amountContainer: { textAlign: 'right', fontSize: 20, ...roboto('500') },
  planStyle: { ...roboto('400'), color: primaryColors.darkChambray, fontSize: 14 },
  planStyle2: { flex: 1, height: '100%', alignItems: 'flex-start' },
  headingTextStyle: {
    fontSize: 20,
    fontWeight: base.mediumTextWeight,
    color: COLORS.tuvoraChambray,
    marginVertical: 15,
  },
  titleTextStyle: { fontSize: 16, fontWeight: '700', color: COLORS.tuvoraBlack, marginBottom: 4 },
  asteriskTitleTextStyle: { fontSize: 20, fontWeight: '500', color: COLORS.tuvoraFuschia, marginBottom: 4 },
  descTextStyle: { fontSize: 14, fontWeight: '400', color: COLORS.tuvoraGrey1, marginBottom: 15 },
  activeAddStyle: {
    fontSize: 20,
    color: COLORS.tuvoraNavy,
    ...roboto('500'),
    marginBottom: 20,
    marginTop: 15,
  },
  onManagePress: { fontSize: 16, ...roboto('700') },
  allowanceUtldStyle: {
    alignSelf: 'flex-end',
    textAlign: 'right',
    flex: 1,
    color: primaryColors.darkChambray,
  },
  allowanceCommonStyle: { flex: 1, height: '100%', alignItems: 'flex-end', marginLeft: 10 },
  queuedTextViewStyle: { backgroundColor: secondaryColors.saffron, paddingStart: 10 },
  queuedTextStyle: { fontSize: 12, color: primaryColors.darkChambray, paddingRight: 15 },
  planChangeAlertText: { color: primaryColors.darkChambray },
  portinBonusHeaderContainerViewStyle: { marginBottom: 10 },
  marginBottom: { marginBottom: 10 },
  underline: { textDecorationLine: 'underline' },
} satisfies Record<string, Look>;

const autoRenewAndAddons = {
  renewableAddonHeaderRow: { ...middleRow, flexWrap: 'wrap' },
  renewableAddonCta: { marginLeft: 10 },
  renewableAddonCtaText: {
    fontSize: 14,
    textDecorationLine: 'underline',
    ...roboto('700'),
    paddingRight: 2,
  },
  renewableAddonAlert: { marginTop: 5, marginBottom: 10 },
  renewableAddonUndoCta: { alignSelf: 'flex-start', marginTop: 12, paddingHorizontal: 0 },
  cancellationModalDescStlye: { margin: 20 },
  autoRenewBorder: {
    marginVertical: 20,
    height: 1,
    opacity: 0.3,
    backgroundColor: primaryColors.tuvoraBlue,
  },
  autoRenewContainer: { flexDirection: 'row' },
  toggleSwitchContainer: { alignItems: 'flex-end', alignSelf: 'center' },
  autoRenewTitleTextStyle: { fontSize: 14, color: primaryColors.tuvoraChambray, ...roboto('700') },
  autoRenewDescStyle: { fontSize: 14, color: primaryColors.darkChambray, ...roboto('400') },
  detailsContainer: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', paddingBottom: 8 },
  flexStyle: { flex: 1 },
  flexDirection: { flex: 1, ...middleRow },
  borderContainer: {
    flex: 1,
    ...middleRow,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: `${primaryColors.tuvoraBlue}33`,
  },
  border: { width: '100%', padding: 15 },
  disabledRoamingDataInfoContainer: {
    flexDirection: 'row',
    gap: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: secondaryColors.yellow,
    backgroundColor: secondaryColors.lightYellow,
    paddingHorizontal: scale(12),
    paddingVertical: scale(8),
    marginTop: scale(8),
    marginBottom: scale(12),
  },
  disabledRoamingDataColor: { color: monochromeColors.grey2 },
  disabledRoamingDataInfoText: {
    flex: 1,
    ...roboto('400'),
    fontSize: scale(14),
    color: primaryColors.darkChambray,
  },
  iconContainer: { marginLeft: 3, padding: 5, alignSelf: 'center' },
  outlineInfoView: { marginTop: 8 },
} satisfies Record<string, Look>;

const inputsAndCards = {
  container: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    height: 45,
    ...thinBorder,
    backgroundColor: COLORS.tuvoraInputDefaultBG,
  },
  cardContainer: {
    backgroundColor: COLORS.tuvoraWhite,
    borderRadius: 12,
    padding: 15,
    marginBottom: 17,
  },
  cardHeader: { ...middleRow, width: '100%' },
  iconStyle: { width: 15, height: 15, resizeMode: 'contain', alignSelf: 'center' },
  iconContainerStyle: { justifyContent: 'center', alignItems: 'center', padding: 2, marginLeft: 5 },
  leftIconContainerStyle: {
    justifyContent: 'center',
    alignItems: 'center',
    padding: 2,
    marginLeft: 0,
    marginRight: 5,
  },
  inputTextStyle: {
    flex: 1,
    fontSize: 14,
    ...roboto('400'),
    color: COLORS.tuvoraNavy,
    fontWeight: 'normal',
  },
  dateInputTextStyle: {
    fontSize: 14,
    ...roboto('400'),
    color: COLORS.tuvoraNavy,
    fontWeight: 'normal',
    lineHeight: 20,
    width: '70%',
  },
  errorWithoutShowTextLengthContainer: { paddingTop: 8, flexDirection: 'row' },
  errorContainerWithShowTextLength: { paddingTop: 2, flexDirection: 'row' },
  errorContainer: { width: '100%', flexDirection: 'row', paddingTop: 10 },
  errorTextStyle: { flex: 1, fontSize: 14, fontWeight: '400', color: COLORS.tuvoraErrorRed, marginLeft: 5 },
  textIconButtonStyle: { marginLeft: 10 },
  textEditIconButtonStyle: { justifyContent: 'flex-end', paddingRight: 0 },
  lengthCounterContainer: { marginTop: 2, alignItems: 'flex-end' },
  lengthCounterTextStyle: { fontSize: 14, fontWeight: '400', color: COLORS.tuvoraGrey2 },
  passwordMask: { fontFamily: FontFamily.AsteriskMask, fontSize: 8, letterSpacing: 1.5 },
} satisfies Record<string, Look>;

/** For `useReskinStyle`: what the refreshed look makes of the elements above. */
const reskins = {
  rightIconStyle: { color: SemanticColors.textLink },
  autoRenewLabelStyle: { text: TextStyles.smallBody, color: SemanticColors.textWeak },
  reskinAutoRenewLabel: { text: TextStyles.largeBody, color: SemanticColors.textBrand },
  reskinAutoRenewDesc: { text: TextStyles.defaultBodyBase, color: SemanticColors.textStrong },
  reskinDescWeak: { text: TextStyles.defaultBodyBase, color: SemanticColors.textWeak },
  reskinIconColor: { color: SemanticColors.iconHighlight, old: secondaryColors.fuschia },
  reskinLink: { text: TextStyles.labelDefault, color: SemanticColors.iconLink },
  reskinIcon: { color: SemanticColors.iconLink },
  reskinInfoIcon: { color: SemanticColors.iconHighlight, old: primaryColors.tuvoraBlue },
  reskinInput: { text: TextStyles.smallBody, color: SemanticColors.textStrong },
  reskinErrorInput: { text: TextStyles.smallBody, color: SemanticColors.textError },
  reskinTierIcon: { color: SemanticColors.buttonPrimaryBg },
  reskinInfo: { text: TextStyles.smallBody, color: SemanticColors.textBody },
  reskinInputTitle: { text: TextStyles.labelDefault, color: SemanticColors.textBody },
  reskinError: { text: TextStyles.defaultBodyBase, color: SemanticColors.textError },
  reskinBorder: { color: SemanticColors.borderWeak, borderRadius: 12 },
  reskinErrorView: { color: SemanticColors.borderError, borderRadius: 12 },
  reskinErrorBg: { color: SemanticColors.bgErrorSubtle },
  reskinSuccess: { color: SemanticColors.borderSuccess },
} satisfies Record<string, ReskinSpec>;

/** Styles that screens and widgets of the classic look share. */
export const styles = {
  ...texts,
  ...autoRenewAndAddons,
  /** Tag styles for HTML. */
  renewableAddonAlertTagStyles: { p: { margin: 0, padding: 0 } },
  ...inputsAndCards,
  ...reskins,
};
