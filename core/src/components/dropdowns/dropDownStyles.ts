import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { COLORS, Theme } from '@/theme/palette';

const { darkChambray, lightBlue } = Theme.primaryColors;
const { grey1, grey3, white, black } = Theme.monochromeColors;
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const roboto = { fontFamily: FontsManager('400', FontFamily.Roboto) };

/** Fields that show a choice, and the lists that they open: `SimpleDropDown` in a sheet, `ListDropDown` in the page. */
export const dropDownStyles = StyleSheet.create({
  field: {
    ...row,
    height: 45,
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLORS.tuvoraGrey3,
    backgroundColor: COLORS.tuvoraWhite,
  },
  missing: { borderWidth: 2, borderColor: Theme.secondaryColors.red },
  missingRow: { marginVertical: 10 },
  chosen: { ...row, flex: 1, flexWrap: 'wrap', columnGap: 8 },
  placeholder: { ...roboto, maxWidth: 280, fontSize: 14, color: grey1 },
  chosenText: { ...roboto, flexShrink: 1, fontSize: 14, color: darkChambray },
  icon: { marginRight: 12 },

  // The sheet
  atBottom: { margin: 0, justifyContent: 'flex-end' },
  panel: { overflow: 'hidden', borderRadius: 12, backgroundColor: white },
  panelAtBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  list: { flexGrow: 0, flexShrink: 1 },
  listContent: { paddingVertical: 10 },
  title: { ...roboto, paddingHorizontal: 20, paddingTop: 20, fontSize: 20, fontWeight: '500', color: black },
  entry: {
    ...row,
    minHeight: 48,
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 8,
    justifyContent: 'center',
  },
  besideTick: { paddingLeft: 44, paddingRight: 44 },
  tick: { position: 'absolute', right: 16 },
  entryInMiddle: { justifyContent: 'flex-start', paddingLeft: 20 },
  entryText: { ...roboto, flexShrink: 1, fontSize: 16, color: darkChambray },
  country: { ...row, flex: 1, gap: 12 },
  countryName: { flex: 1 },
  pressed: { backgroundColor: lightBlue },
  separator: { height: 1, backgroundColor: grey3 },

  // The list in the page
  button: {
    ...row,
    height: 50,
    justifyContent: 'space-between',
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey3,
    backgroundColor: white,
  },
  buttonText: { ...roboto, flexShrink: 1, fontSize: 16, color: darkChambray },
  buttonPlaceholder: { opacity: 0.4 },
  buttonTextDisabled: { fontSize: 14, color: grey3 },
  optionIcon: { width: 24, height: 24 },
  otherName: { ...roboto, fontSize: 12, opacity: 0.6, color: darkChambray },
  searchBox: { ...roboto, flex: 1, height: '100%', fontSize: 16, color: darkChambray },
  catcher: { position: 'absolute', top: -1000, bottom: -1000, left: -1000, right: -1000 },
  unfolded: {
    position: 'absolute',
    top: 56,
    left: 0,
    right: 0,
    maxHeight: 240,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey3,
    backgroundColor: white,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.15)',
    overflow: 'hidden',
  },
  noneFound: { ...roboto, padding: 16, textAlign: 'center', color: grey1 },
});
