import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { FONTS } from '@/theme/fontTable';
import { COLORS, Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const { darkChambray, tuvoraBlue, tuvoraChambray } = Theme.primaryColors;
const { grey1, grey3, grey4, white } = Theme.monochromeColors;

/** The usage history: its tabs, its entries, and what belongs to them. */
export const styles = StyleSheet.create({
  block: { marginBottom: 16 },

  heading: { marginHorizontal: 20, marginTop: 24 },
  title: { fontFamily: FONTS.TuvoraSans, fontSize: 28, lineHeight: 34, color: tuvoraChambray },
  dashboardTitle: { fontSize: 20, lineHeight: 26, color: tuvoraBlue },
  description: { fontSize: 14, lineHeight: 20, marginTop: 4, marginBottom: 0, color: darkChambray },
  divider: { height: 1, marginHorizontal: 20, marginTop: 16 },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    marginHorizontal: 20,
    marginTop: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tuvoraBlue,
    backgroundColor: white,
  },
  infoText: { flex: 1, fontSize: 14, lineHeight: 20, color: darkChambray, ...roboto('400') },

  tabRow: { flexDirection: 'row', alignItems: 'center', marginVertical: 16 },
  settingsRow: { marginTop: 0, marginBottom: 12 },
  tabBar: { flex: 1 },
  boxedTabBar: { marginHorizontal: 20, borderRadius: 12, backgroundColor: white },
  tabs: { flexGrow: 1, paddingHorizontal: 10 },
  tab: { flexGrow: 1, minWidth: 110, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  narrowTab: { minWidth: 85 },
  tabText: { fontSize: 16, lineHeight: 24, color: grey1, ...roboto('500') },
  chosenTabText: { color: tuvoraChambray, ...roboto('700') },
  tabLine: { height: 3, alignSelf: 'stretch', marginHorizontal: 12, borderRadius: 2 },
  chosenTabLine: { backgroundColor: tuvoraBlue },
  half: { opacity: 0.5 },

  settings: {
    padding: 10,
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: grey3,
    backgroundColor: white,
  },
  besideTabs: { marginLeft: 8, marginRight: 20 },
  badge: {
    position: 'absolute',
    top: -5,
    right: -5,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 8,
    backgroundColor: COLORS.tuvoraFuschiaDark,
  },
  badgeText: { color: white, ...roboto('700') },

  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    marginHorizontal: 20,
    marginBottom: 12,
    paddingVertical: 16,
    paddingLeft: 8,
    paddingRight: 16,
    borderRadius: 12,
    backgroundColor: white,
  },
  tilePicture: { minWidth: 40, alignItems: 'center' },
  tileDrawing: { marginHorizontal: 8 },
  tileBitmap: { width: 70, height: 50 },
  tileOverlay: { position: 'absolute', right: 0 },
  tileBadge: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: grey4,
  },
  tileTexts: { flex: 1, rowGap: 2 },
  tileLine: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  tileStrong: { fontSize: 16, lineHeight: 22, color: darkChambray, ...roboto('700') },
  /** On a narrow phone the date goes below, whole. */
  tileFootLine: { flexWrap: 'wrap' },
  tileMain: { maxWidth: '80%', flexShrink: 1 },
  tileWeak: { fontSize: 14, lineHeight: 20, color: grey1, ...roboto('400') },
  tileDate: { flexGrow: 1, textAlign: 'right' },

  offPanel: { alignItems: 'center', justifyContent: 'center', rowGap: 12, marginHorizontal: 20 },
  empty: { marginHorizontal: 20, marginVertical: 24 },
  offText: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: darkChambray, ...roboto('400') },

  link: { alignSelf: 'center', minHeight: 44 },
  linkText: { fontSize: 16, color: tuvoraChambray, ...roboto('700') },
  underlined: { textDecorationLine: 'underline' },
  survey: { fontSize: 14, color: tuvoraChambray, textDecorationLine: 'underline', ...roboto('500') },
  button: { marginHorizontal: 20, marginTop: 4, marginBottom: 8 },

  format: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 52 },
  line: { height: 1 },
});

/** For `useReskinStyle`. */
export const looks = {
  title: { text: TextStyles.titleSection, color: SemanticColors.textHighlight },
  body: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
  weak: { text: TextStyles.largeBody, color: SemanticColors.textWeak },
  strong: { text: TextStyles.titleScreen, color: SemanticColors.textStrong },
  tab: { text: TextStyles.titleBody, color: SemanticColors.textWeak },
  chosenTab: { text: TextStyles.largeBody, color: SemanticColors.textHighlight },
  tabLine: { color: SemanticColors.bgBrand },
  card: { color: SemanticColors.containerBg },
  badge: { color: SemanticColors.buttonPrimaryBg },
  badgeText: { text: TextStyles.labelSmall, color: SemanticColors.buttonPrimaryText },
  link: { text: TextStyles.buttonBase, color: SemanticColors.textLink },
} satisfies Record<string, ReskinSpec>;
