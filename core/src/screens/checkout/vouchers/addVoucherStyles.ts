import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { COLORS } from '@/theme/palette';

/** The same with the entry open or closed, so that nothing below it jumps. */
const HEIGHT = 56;
const RADIUS = 12;

export const addVoucherStyles = StyleSheet.create({
  strip: {
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: RADIUS,
    backgroundColor: COLORS.tuvoraWhite,
  },
  title: { flex: 1 },
  code: { flexShrink: 1, textAlign: 'right' },
  entry: { alignItems: 'stretch', gap: 0, paddingHorizontal: 0, paddingVertical: 0 },
  field: {
    ...roboto('400'),
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 16,
    borderTopLeftRadius: RADIUS,
    borderBottomLeftRadius: RADIUS,
    fontSize: 16,
    color: COLORS.tuvoraNavy,
  },
  apply: { width: 128, borderRadius: RADIUS, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
});
