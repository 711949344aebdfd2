import { StyleSheet } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { scale, smallDevieScale } from '@/common/screen/scale';
import { Theme } from '@/theme/palette';

const { fuschia } = Theme.secondaryColors;
const { white } = Theme.monochromeColors;
const price = { fontSize: 14, fontFamily: FontsManager('400', FontFamily.Roboto) };
const middleRow = { flexDirection: 'row', alignItems: 'center' } as const;

export const styles = StyleSheet.create({
  row: { ...middleRow, justifyContent: 'space-between', gap: 8 },
  left: middleRow,
  column: { flexShrink: 1 },
  firstLine: { ...middleRow, flexWrap: 'wrap' },
  leftText: { flexShrink: 1 },
  indent: { marginLeft: 10 },
  oldPrice: {
    marginRight: 10,
    textDecorationLine: 'line-through',
    textDecorationStyle: 'solid',
    textDecorationColor: fuschia,
  },
  /** Where the pill goes below its title, it begins where the title does. */
  besidePill: { columnGap: 10 },
  pill: {
    marginRight: 5,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 30,
    backgroundColor: fuschia,
  },
  pillText: {
    color: white,
    fontSize: smallDevieScale(13),
    fontFamily: FontsManager('700', FontFamily.Roboto),
  },
  activation: { ...middleRow, justifyContent: 'space-between', marginBottom: 10, marginStart: 10 },
  activationText: { ...price, flex: 1, minWidth: scale(110) },
  activationPrice: price,
});
