/*
 * Holds the styles of a plan's card, from its header and allowance rows to its notices. Many
 * parents space their children by `gap`, so a part that isn't rendered leaves no hole behind.
 */
import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { scale } from '@/common/screen/scale';
import { Theme } from '@/theme/palette';

const { monochromeColors, secondaryColors } = Theme;

/**
 * Two pairs of numbers must change together. `badges` takes back with `scale(-8)` the `columnGap`
 * of `scale(8)` in `title`, and `end` takes back with a margin of -14 the room its padding of 14
 * adds, so the touch area grows without pushing away what follows.
 */
export const styles = StyleSheet.create({
  card: { gap: 16 },
  noAddOns: {
    marginHorizontal: 20,
    marginBottom: 16,
    borderColor: secondaryColors.darkTurquoise,
    backgroundColor: monochromeColors.white,
  },

  header: { gap: 4 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: scale(8),
    rowGap: 4,
  },
  name: { flexShrink: 1 },
  // Each badge keeps off what is before it; in a line of their own, they begin where the name does.
  badges: { marginLeft: scale(-8) },
  infoIcon: { paddingTop: 4 },
  renewalRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  // Fingers reach it from below: right above it is the button that explains the add-on.
  end: { paddingBottom: 14, marginBottom: -14 },

  allowances: { gap: 14 },
  allowance: { gap: 6 },
  allowanceLine: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  allowanceIcon: { width: 20, height: 20, opacity: 0.8 },
  allowanceName: { flexShrink: 1 },
  allowanceText: { flex: 1, textAlign: 'right' },
  amount: { ...roboto('700'), fontSize: 16 },
  disabled: { color: monochromeColors.grey2 },
  blocked: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: secondaryColors.yellow,
    backgroundColor: secondaryColors.lightYellow,
  },
  blockedText: { flex: 1 },

  notices: { gap: 8 },
  changeNotice: { marginHorizontal: 0, marginTop: 0, backgroundColor: secondaryColors.lightSaffron },
  alert: { alignItems: 'flex-start', gap: 12 },
  renew: { gap: 16 },
});
