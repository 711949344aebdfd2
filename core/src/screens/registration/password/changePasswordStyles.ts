import { StyleSheet } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { COLORS } from '@/theme/palette';

/** The classic look of the form. Ground and header are those of `Screen`. */
export const changePasswordStyles = StyleSheet.create({
  personalContainer: { gap: 0 },
  personalText: { marginBottom: 20 },
  nameInputLast: { marginBottom: 20 },
  inputTitle: { ...roboto('700'), fontSize: 16, color: COLORS.tuvoraBlack },
  inputTitleEmail: { ...roboto('500'), color: COLORS.tuvoraNavy },
  asterikStyle: { fontSize: 16 },
  buttonContainer: { marginTop: 4 },
  buttonBg: { marginTop: 12, backgroundColor: COLORS.tuvoraWhite },
});
