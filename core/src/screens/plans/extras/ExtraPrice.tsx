import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/common/format/prices';
import { CardText } from '@/components/cards/CardText';
import { costOptimize } from '@/screens/shop/prices/offerPriceUtils';
import type { ShownExtra } from './shownExtras';

const price = (cents: number) => formatAmount(costOptimize(cents));

/** What an extra costs, behind what it would without the contract's discount. */
export function ExtraPrice({ cost, newCost }: Pick<ShownExtra, 'cost' | 'newCost'>) {
  if (!newCost || newCost === cost) return <CardText look="quiet">{price(cost)}</CardText>;
  return (
    <View style={styles.prices}>
      <CardText look="quiet" style={styles.old}>
        {price(cost)}
      </CardText>
      <CardText look="strong">{price(newCost)}</CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', gap: 8 },
  old: { textDecorationLine: 'line-through' },
});
