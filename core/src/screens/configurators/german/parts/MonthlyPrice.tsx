import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Price } from '@/screens/configurators/widgets/ChoiceRow';

interface MonthlyPriceProps {
  price: string;
  oldPrice?: string;
  /** "/ month". */
  label?: string;
  /** Begins the names for tests. */
  testID: string;
}

/** The price at the end of a plan's card. */
export function MonthlyPrice({ price, oldPrice, label, testID }: MonthlyPriceProps) {
  return (
    <View style={styles.price}>
      {oldPrice ? (
        <Body size="small" tone="muted" style={styles.struck}>
          {oldPrice}
        </Body>
      ) : null}
      <Price price={price} testID={testID + TEST_IDS.TEXT_CURRENT_PLAN_PRICE} />
      {label ? (
        <Body size="tiny" tone="muted" testID={testID + TEST_IDS.TEXT_CURRENT_PLAN_DURATION}>
          {label}
        </Body>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
});
