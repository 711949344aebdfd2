import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager, roboto } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const display = { fontFamily: FontsManager('700', FontFamily.Chiswick) };
const { darkChambray, tuvoraChambray } = Theme.primaryColors;
const { red } = Theme.secondaryColors;
const { grey0, grey1, grey3, red0, white } = Theme.monochromeColors;

/** An offer on a card or in a pop-up: its name, what it holds and what it costs. */
export const offerStyles = StyleSheet.create({
  card: { borderRadius: 12, borderWidth: 1, borderColor: grey3, backgroundColor: white, overflow: 'hidden' },
  strongFrame: { borderWidth: 3, borderColor: COLORS.dashboardBannerBg },
  body: { flexGrow: 1, padding: 16, rowGap: 12 },
  pressed: { opacity: 0.6 },

  strip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: COLORS.tuvoraFuschiaDark,
  },
  strongStrip: { backgroundColor: COLORS.dashboardBannerBg },
  strongStripText: { fontSize: 16, ...display },
  stripText: { fontSize: 14, textAlign: 'center', color: white, ...roboto('700') },

  /** The card lies over its foot. */
  band: {
    minHeight: 50,
    marginBottom: -30,
    paddingTop: 8,
    paddingBottom: 38,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: COLORS.dashboardBannerBg,
  },
  bandOverEdge: {
    zIndex: 1,
    minHeight: 36,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingTop: 8,
    paddingBottom: 8,
    paddingHorizontal: 20,
    borderRadius: 24,
  },

  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: tuvoraChambray,
  },
  tagText: { fontSize: 12, color: tuvoraChambray, ...roboto('700') },

  titleRow: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, color: darkChambray, ...roboto('700') },
  beside: { flex: 0 },
  expired: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 10, backgroundColor: red0 },
  expiredText: { fontSize: 12, color: red, ...roboto('500') },

  values: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', columnGap: 12 },
  packed: { justifyContent: 'flex-start' },
  dataColumn: { flexShrink: 1 },
  data: { fontSize: 26, lineHeight: 32, color: tuvoraChambray, ...display },
  oldData: { fontSize: 14, color: grey1, textDecorationLine: 'line-through', ...roboto('400') },
  prices: { flexShrink: 1, alignItems: 'flex-end' },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'flex-end' },
  days: { fontSize: 14, color: grey0, ...roboto('400') },
  amount: { fontSize: 24, lineHeight: 32, color: darkChambray, ...display },
  plainAmount: roboto('700'),
  loudOldPrice: { fontSize: 18, color: COLORS.tuvoraFuschiaDark },
  oldPrice: { fontSize: 16, color: grey1, textDecorationLine: 'line-through', ...roboto('400') },
  text: { fontSize: 14, lineHeight: 20, color: grey0, ...roboto('400') },

  listTitle: { fontSize: 16, lineHeight: 22, color: darkChambray, ...roboto('700') },
  list: { marginHorizontal: 0, marginTop: 0 },
  listRows: { marginTop: 0 },
  expandedRows: { marginTop: 8 },
  document: { alignSelf: 'flex-start', minHeight: 28, paddingHorizontal: 0 },
  documentText: { fontSize: 14, textDecorationLine: 'underline', color: tuvoraChambray },
  allowances: { rowGap: 10 },
  allowance: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  allowanceText: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: darkChambray, ...roboto('400') },

  line: { height: 1, backgroundColor: grey3 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  details: { minHeight: 44, paddingHorizontal: 0 },
  detailsText: { fontSize: 16, color: tuvoraChambray },
  wide: { alignSelf: 'stretch' },
  buy: { flexShrink: 1, minWidth: 140, paddingHorizontal: 20 },

  // In a pop-up
  sheetHeader: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingTop: 8 },
  sheetTitle: { flex: 1, fontSize: 20, lineHeight: 26, color: darkChambray, ...display },
  close: { width: 52, height: 48, alignItems: 'center', justifyContent: 'center' },
  sheetScroll: { flexGrow: 0, flexShrink: 1 },
  sheetBody: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 24, rowGap: 16 },
  html: { paddingHorizontal: 0, fontSize: 16, lineHeight: 24 },
  section: { paddingLeft: 0, paddingRight: 0, paddingVertical: 14 },
});

const { textStrong, textBody, textHighlight, textBrand, textOnDark, textError, textLink } = SemanticColors;
const { titleSection, largeBody, smallBody, defaultBodyBase, titleBody, h4, h5 } = TextStyles;

/** For `useReskinStyle`: what the refreshed look makes of them. */
export const offerLooks = {
  card: { color: SemanticColors.containerBg },
  frame: { color: SemanticColors.containerBorder },
  strip: { color: SemanticColors.surfaceBrandStrong },
  onStrip: { text: titleBody, color: textOnDark },
  tag: { color: SemanticColors.borderSelected },
  tagText: { text: largeBody, color: textHighlight },
  title: { text: titleSection, color: textStrong },
  sheetTitle: { text: h4, color: textHighlight },
  expired: { color: SemanticColors.bgErrorSubtle },
  expiredText: { text: largeBody, color: textError },
  data: { text: h5, color: textHighlight },
  amount: { text: titleSection, color: textBrand },
  small: { text: smallBody, color: textBody },
  text: { text: defaultBodyBase, color: textBody },
  link: { text: largeBody, color: textLink },
  line: { color: SemanticColors.borderWeak },
} satisfies Record<string, ReskinSpec>;
