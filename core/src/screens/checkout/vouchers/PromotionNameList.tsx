import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type Amount, formatAmount } from '@/common/format/prices';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { LineCard, lineStyles } from '../lines/LineCard';

interface PromotionEntry {
  id?: string;
  appPromotionName?: string;
  discount?: Amount;
}

const nothingOff: Amount[] = [0, '0', ''];

interface PromotionNameListProps {
  promotionList: readonly PromotionEntry[];
  style?: StyleProp<ViewStyle>;
}

/** The promotions of the offers in the cart, with what each takes off. */
export function PromotionNameList({ promotionList, style }: PromotionNameListProps) {
  return (
    <LineCard style={style}>
      {promotionList.map(({ id, appPromotionName, discount }) => (
        <View key={id ?? appPromotionName} testID={TEST_IDS.PROMOTIONSUMMARY} style={lineStyles.row}>
          <Body bold tone="strong" style={lineStyles.wide}>
            {appPromotionName}
          </Body>
          <Body bold tone="strong">
            {nothingOff.includes(discount) ? '' : formatAmount(discount)}
          </Body>
        </View>
      ))}
    </LineCard>
  );
}
