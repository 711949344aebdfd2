import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';

export const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: '2.5%' },
  text: { flex: 1, marginLeft: 15, fontSize: 12, fontFamily: FontsManager('400', FontFamily.Roboto) },
  richLabel: { flex: 1, marginLeft: 15 },
  checkbox: { width: 22, height: 22, marginRight: 10, borderRadius: 5 },
  animatedView: { width: 22, height: 22, borderWidth: 2, borderRadius: 6 },
});
