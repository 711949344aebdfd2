import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const { darkChambray, tuvoraChambray } = Theme.primaryColors;
const { grey3, grey4, white } = Theme.monochromeColors;

export const referralStyles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    marginBottom: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: white,
  },
  header: { paddingVertical: 16, paddingLeft: 16, paddingRight: 20 },
  closeRow: { flexDirection: 'row', alignItems: 'flex-start', paddingLeft: 16 },
  close: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  picture: { marginHorizontal: 0, marginBottom: 0 },
  body: { paddingHorizontal: 16, paddingBottom: 20, rowGap: 16 },
  spaced: { paddingTop: 20 },

  title: { fontSize: 18, lineHeight: 24, color: tuvoraChambray, ...roboto('700') },
  inRow: { flex: 1, paddingTop: 14 },
  centred: { textAlign: 'center', alignSelf: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: darkChambray, ...roboto('400') },
  html: { paddingHorizontal: 0, fontSize: 14, lineHeight: 20, color: darkChambray },

  /** On the pages that are about the programme. */
  panel: { rowGap: 16, padding: 20, backgroundColor: tuvoraChambray },
  /** On a narrow phone the button goes below the text. */
  panelRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 16,
  },
  panelText: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
  onPanel: { paddingHorizontal: 0, fontSize: 14, lineHeight: 20, color: white },
  /** In some countries the button has the panel's colour. */
  joinOnPanel: { borderWidth: 1, borderColor: white },
  joinBeside: { minWidth: 102, height: 45, paddingHorizontal: 16 },
  join: { alignSelf: 'stretch' },
  joinCentred: { alignSelf: 'center', minWidth: 180, paddingHorizontal: 24 },

  linkRow: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: grey3,
    overflow: 'hidden',
  },
  linkField: {
    flex: 1,
    justifyContent: 'center',
    alignSelf: 'stretch',
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  link: { fontSize: 12, color: darkChambray, ...roboto('400') },
  copy: {
    minWidth: 92,
    minHeight: 48,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.tuvoraFuschiaDark,
  },
  copyText: { fontSize: 14, color: white, ...roboto('700') },
  /** Until the link is here. */
  off: { opacity: 0.6 },

  targets: { flexDirection: 'row', justifyContent: 'space-around' },
  target: { alignItems: 'center', rowGap: 6, minWidth: 64, minHeight: 56, paddingVertical: 4 },
  targetIcon: { alignItems: 'center', justifyContent: 'center' },
  ownIcon: { backgroundColor: grey4 },
  targetLabel: { fontSize: 12, lineHeight: 16, color: darkChambray, ...roboto('400') },
});

/** For `useReskinStyle`. */
export const referralLooks = {
  card: { color: SemanticColors.containerBg },
  title: { text: TextStyles.h5, color: SemanticColors.textHighlight },
  text: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
  label: { text: TextStyles.labelDefault, color: SemanticColors.textBody },
  button: { color: SemanticColors.buttonPrimaryBg },
  buttonText: { text: TextStyles.buttonBase, color: SemanticColors.buttonPrimaryText },
  field: { color: SemanticColors.borderWeak, borderRadius: 100 },
} satisfies Record<string, ReskinSpec>;
