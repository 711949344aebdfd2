import { StyleSheet } from 'react-native';
import { COLORS } from '@/theme/palette';

/** Of the screens that hold a sign-in form. */
export const loginScreenStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.tuvoraWhite },
  page: { flexGrow: 1 },
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 104,
    paddingVertical: 32,
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
  },
  backButton: {
    position: 'absolute',
    left: 12,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 0,
  },
  loginArea: { flexGrow: 1, paddingTop: 24, backgroundColor: COLORS.tuvoraWhite },
  version: { marginTop: 'auto', paddingVertical: 20 },
  modal: { margin: 0, alignItems: 'center' },
  successCard: { width: '90%' },
});
