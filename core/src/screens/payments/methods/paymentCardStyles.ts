import { StyleSheet } from 'react-native';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export const paymentCardStyles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.lightGrey1,
    backgroundColor: COLORS.tuvoraWhite,
  },
  /** A card that is one line to press. */
  button: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  /** Takes the room that the rest of its line leaves. */
  wide: { flex: 1 },
  shrinks: { flexShrink: 1 },
  disabled: { opacity: 0.4 },
  defaultLabel: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.secondaryColors.lightGreen,
    backgroundColor: `${Theme.secondaryColors.lightGreen}26`,
  },
});

/** The white box of a method or a notice, in either look. */
export function usePaymentCard() {
  const reskin = useReskinStyle();
  return [paymentCardStyles.card, reskin(ReskinTypes.border, { color: SemanticColors.borderWeak })];
}
