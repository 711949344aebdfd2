import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const { darkBlue, darkChambray, tuvoraChambray } = Theme.primaryColors;
const { darkGreen, darkFuschia, turquoise, red } = Theme.secondaryColors;
const { grey0, grey1, grey3, white } = Theme.monochromeColors;

/** The card of a number, the list that it opens into, and the rows of both. */
export const simStyles = StyleSheet.create({
  screen: { marginHorizontal: 20, marginTop: 20, marginBottom: 16 },
  card: { borderRadius: 12, backgroundColor: white, overflow: 'hidden' },
  pressed: { opacity: 0.6 },

  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, paddingLeft: 16, paddingVertical: 12 },
  icon: { width: 24, height: 24, marginRight: 12, alignItems: 'center', justifyContent: 'center' },
  info: { flex: 1, paddingRight: 16 },
  nameLine: { flexDirection: 'row', flexWrap: 'wrap' },
  numberLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  simName: { fontSize: 13, lineHeight: 18, color: grey1, ...roboto('400') },
  status: { fontSize: 13, lineHeight: 18, ...roboto('500') },
  good: { color: darkGreen },
  bad: { color: darkFuschia },
  number: { fontSize: 16, color: darkChambray, ...roboto('700') },
  nickname: { fontSize: 14, color: grey0, ...roboto('400') },
  nicknameLink: { fontSize: 14, color: tuvoraChambray, textDecorationLine: 'underline', ...roboto('500') },
  nicknameControl: { minHeight: 24, justifyContent: 'center' },
  arrow: { width: 52, alignItems: 'center', justifyContent: 'center' },
  arrowControl: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },

  badge: {
    maxWidth: 130,
    flexDirection: 'row',
    columnGap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 10,
    backgroundColor: turquoise,
  },
  badgeColumn: { flexDirection: 'column' },
  badgeText: { fontSize: 12, color: darkChambray, ...roboto('400') },
  badgeAmount: { fontSize: 14, color: darkChambray, ...roboto('700') },

  listHeader: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingVertical: 12 },
  listTitle: { fontSize: 16, color: darkChambray, ...roboto('700') },
  listSubtitle: { fontSize: 14, lineHeight: 20, marginTop: 2, color: grey0, ...roboto('400') },
  separator: { height: 1, backgroundColor: grey3 },
  choice: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  choiceArea: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingLeft: 16,
    paddingVertical: 10,
  },
  choiceTexts: { flexShrink: 1, marginLeft: 12 },
  besideChoice: { flexShrink: 1, maxWidth: '46%', flexDirection: 'row', alignItems: 'center' },
  atTheEnd: { marginLeft: 'auto', paddingLeft: 12 },
  besideText: { flexShrink: 1, textAlign: 'right' },
  control: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  greyed: { opacity: 0.5 },
  blockedTexts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  blocked: { fontSize: 13, lineHeight: 18, color: red, ...roboto('500') },
  blockedMark: {
    margin: 1,
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: red,
    alignItems: 'center',
    justifyContent: 'center',
  },
  blockedBar: { width: 10, height: 2, backgroundColor: red },
  repay: { minHeight: 36, height: 36, marginRight: 12, paddingHorizontal: 14 },
  repayText: { fontSize: 14 },

  footer: { padding: 16, rowGap: 12 },
  footerText: { fontSize: 14, lineHeight: 20, color: grey0, ...roboto('400') },
  warning: { flexDirection: 'row', columnGap: 8 },

  menu: { paddingVertical: 4, paddingHorizontal: 0, borderRadius: 12, minWidth: 220 },
  menuEntry: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  menuText: { flexShrink: 1, fontSize: 14, color: darkChambray, ...roboto('500') },
  menuLine: { height: 1, marginHorizontal: 16, backgroundColor: grey3 },

  tip: { padding: 12, borderRadius: 10, backgroundColor: darkBlue },
  tipText: { fontSize: 14, lineHeight: 20, color: white, ...roboto('400') },
});

const { defaultBodyBase, smallBody, titleBody, largeBody, smallLinks } = TextStyles;
const { textStrong, textBody, borderSuccessStrong, textError, textLink, iconLink } = SemanticColors;

/** For `useReskinStyle`: what the refreshed look makes of them. */
export const simLooks = {
  card: { color: SemanticColors.containerBg },
  strong: { text: largeBody, color: textStrong },
  body: { text: defaultBodyBase, color: textBody },
  small: { text: smallBody, color: textBody },
  /** The green of texts is too light for small letters on white. */
  good: { text: titleBody, color: borderSuccessStrong },
  bad: { text: titleBody, color: textError },
  link: { text: smallLinks, color: textLink },
  badge: { color: SemanticColors.bgHighlight },
  separator: { color: SemanticColors.borderWeak },
  icon: { color: iconLink, old: tuvoraChambray },
  onTip: { color: iconLink, old: white },
  highlight: { color: SemanticColors.iconHighlight, old: tuvoraChambray },
} satisfies Record<string, ReskinSpec>;
