import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { testIDForText } from '@/common/screen/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { offerLooks, offerStyles as styles } from './offerStyles';

interface OfferValuesProps {
  /** Its data, or its minutes. */
  data?: string;
  /** What it held before a promotion. */
  oldData?: string;
  amount?: string;
  oldPrice?: string;
  /** In the accent colour. */
  isOldPriceLoud?: boolean;
  /** How long it lasts. */
  days?: string;
  /** Everything at the left. */
  isPacked?: boolean;
  dataStyle?: StyleProp<TextStyle>;
  amountStyle?: StyleProp<TextStyle>;
  daysStyle?: StyleProp<TextStyle>;
  /** Names for tests. */
  ids: { data: string; oldPrice: string; amount: string; days: string; oldData?: string };
}

/** What an offer holds, and what it costs. */
export function OfferValues({
  data,
  oldData,
  amount,
  oldPrice,
  isOldPriceLoud,
  days,
  isPacked,
  dataStyle,
  amountStyle,
  daysStyle,
  ids,
}: OfferValuesProps) {
  const reskin = useReskinStyle();
  const small = reskin(ReskinTypes.font, offerLooks.small);
  return (
    <View style={[styles.values, isPacked && styles.packed]}>
      <View style={styles.dataColumn}>
        {oldData ? (
          <Text testID={ids.oldData} style={[styles.oldData, small]}>
            {oldData}
          </Text>
        ) : null}
        {data ? (
          <Text
            {...testIDForText(ids.data)}
            style={[styles.data, reskin(ReskinTypes.font, offerLooks.data), dataStyle]}
          >
            {data}
          </Text>
        ) : null}
      </View>
      <View style={[styles.prices, isPacked && { alignItems: 'flex-start' }]}>
        {oldPrice ? (
          <Text
            {...testIDForText(ids.oldPrice)}
            style={[styles.oldPrice, small, isOldPriceLoud && styles.loudOldPrice]}
          >
            {oldPrice}
          </Text>
        ) : null}
        {amount || days ? (
          <View style={styles.price}>
            <Text
              {...testIDForText(ids.amount)}
              style={[styles.amount, reskin(ReskinTypes.font, offerLooks.amount), amountStyle]}
            >
              {amount}
            </Text>
            {days ? (
              <Text testID={ids.days} style={[styles.days, small, daysStyle]}>
                {amount ? ` / ${days}` : days}
              </Text>
            ) : null}
          </View>
        ) : null}
      </View>
    </View>
  );
}
