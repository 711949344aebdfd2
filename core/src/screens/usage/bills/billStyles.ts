import { StyleSheet } from 'react-native';
import { TOUCH_SIZE } from '@/components/buttons/Touchable';
import { COLORS } from '@/theme/palette';

/** The bills screen. Its frame and its pop-ups bring their own look. */
export const styles = StyleSheet.create({
  container: { flex: 1 },
  scrollViewStyle: { paddingBottom: 0 },
  selectedMsisdnStyle: { paddingHorizontal: 6 },
  nextBillHeaderContainer: { marginBottom: 5 },
  titleStyle: { fontSize: 25 },
  nextBill: { marginHorizontal: 0, marginBottom: 0 },
  marginBottom: { marginBottom: 50 },
  gotoTopContainerStyle: {
    position: 'absolute',
    right: 5,
    bottom: 30,
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOUCH_SIZE / 2,
    backgroundColor: COLORS.tuvoraWhite,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.24)',
  },
});
