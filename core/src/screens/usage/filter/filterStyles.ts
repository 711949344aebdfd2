import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';

const { darkChambray } = Theme.primaryColors;
const { grey1, grey3, whiteGhost } = Theme.monochromeColors;

/** The filter of the usage history. */
export const filterStyles = {
  ...StyleSheet.create({
    label: { marginBottom: 6, fontSize: 14, lineHeight: 20, color: grey1, ...roboto('500') },

    inRow: { marginBottom: 0 },
    clear: { paddingHorizontal: 0 },

    applied: { rowGap: 8 },
    appliedRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 8,
      minHeight: 36,
      paddingHorizontal: 12,
      borderRadius: 18,
      backgroundColor: whiteGhost,
    },
    chipText: { fontSize: 14, lineHeight: 20, color: darkChambray, ...roboto('400') },
    chipIcon: { width: 14, height: 14 },

    // Each list unfolds over what follows it.
    topField: { zIndex: 2 },
    secondField: { zIndex: 1 },
    /** The dialogue ends soon after the field. */
    shortList: { maxHeight: 144 },
    dates: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginBottom: 8 },
    dateField: { flexGrow: 1, flexBasis: 130 },
    dateButton: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: 8,
      minHeight: 48,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: grey3,
    },
    dateText: { flexShrink: 1, fontSize: 14, color: darkChambray, ...roboto('400') },
    locked: { opacity: 0.4, pointerEvents: 'none' },

    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 8,
      marginHorizontal: 20,
      marginTop: 16,
    },
    barTitle: { flex: 1, fontSize: 16, lineHeight: 22, color: darkChambray, ...roboto('700') },
    barButton: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 8,
      minHeight: 44,
      paddingHorizontal: 14,
      borderWidth: 1,
      borderRadius: 22,
      borderColor: grey3,
      backgroundColor: Theme.monochromeColors.white,
    },
    barButtonText: { fontSize: 14, color: darkChambray, ...roboto('500') },
    dot: {
      position: 'absolute',
      top: 0,
      right: 4,
      width: 10,
      height: 10,
      borderRadius: 5,
      backgroundColor: Theme.secondaryColors.red,
    },
  }),
  /** For `useReskinStyle`. */
  chipLook: { color: SemanticColors.bgHighlight },
};
