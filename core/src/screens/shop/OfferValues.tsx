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
  /** How long it lasts. */
  days?: string;
  dataStyle?: StyleProp<TextStyle>;
  amountStyle?: StyleProp<TextStyle>;
  /** Names for tests. */
  ids: { data: string; oldPrice: string; amount: string; days: string; oldData?: string };
}

/** What an offer holds, and what it costs. */
export function OfferValues({
  data,
  oldData,
  amount,
  oldPrice,
  days,
  dataStyle,
  amountStyle,
  ids,
}: OfferValuesProps) {
  const reskin = useReskinStyle();
  const small = reskin(ReskinTypes.font, offerLooks.small);
  return (
    <View style={styles.values}>
      <View style={styles.dataColumn}>
        {oldData ? (
          <Text testID={ids.oldData} style={[styles.oldData, small]}>
            {oldData}
          </Text>
        ) : null}
        <Text
          {...testIDForText(ids.data)}
          style={[styles.data, reskin(ReskinTypes.font, offerLooks.data), dataStyle]}
        >
          {data}
        </Text>
      </View>
      <View style={styles.prices}>
        {oldPrice ? (
          <Text {...testIDForText(ids.oldPrice)} style={[styles.oldPrice, small]}>
            {oldPrice}
          </Text>
        ) : null}
        {amount || days ? (
          <Text style={[styles.price, small]}>
            <Text
              {...testIDForText(ids.amount)}
              style={[styles.amount, reskin(ReskinTypes.font, offerLooks.amount), amountStyle]}
            >
              {amount}
            </Text>
            {days ? <Text testID={ids.days}>{` / ${days}`}</Text> : null}
          </Text>
        ) : null}
      </View>
    </View>
  );
}
