import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GET_POSTPAID_PREVIOUS_BILL } from '@/common/constants/contentTypes';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { ProductInfoHeader } from '@/components/rows/ProductInfoHeader';
import { TEST_IDS } from '@/components/testIds';
import type { Bill } from '@/gateway/graphql/documents/dashboard';
import type { Navigation } from '@/navigation/moveTo';
import type { BillsContent } from './billContent';
import { newestFirst } from './billRules';
import { styles as screen } from './billStyles';
import { type MonthDownloadProps, PreviousBillCard } from './PreviousBillCard';

interface PreviousBillsProps extends MonthDownloadProps {
  billData?: Bill[] | null;
  navigation: Navigation;
  aemContentPostPaidBill?: BillsContent;
  style?: StyleProp<ViewStyle>;
}

const AT_A_TIME = 2;

/** The invoices, newest first, a few more at each press. */
export function PreviousBillsCardComponent({
  billData,
  aemContentPostPaidBill,
  style,
  ...card
}: PreviousBillsProps) {
  const { t } = useTranslation();
  const [count, setCount] = useState(AT_A_TIME);
  const bills = newestFirst(billData);
  const texts = aemContentPostPaidBill?.data?.[GET_POSTPAID_PREVIOUS_BILL];
  if (!bills.length) return null;

  return (
    <View style={style}>
      <ProductInfoHeader
        textStrong
        title={texts?.title || 'Previous invoices'}
        titleTextStyle={screen.titleStyle}
        style={screen.nextBillHeaderContainer}
      />
      <View style={styles.list}>
        {bills.slice(0, count).map((bill, position) => (
          <PreviousBillCard
            key={position}
            {...card}
            listItem={bill}
            previousBillsData={texts}
            header={aemContentPostPaidBill}
          />
        ))}
        {bills.length > count && (
          <Button
            outline
            transparent
            capitalize
            accessibilityID={TEST_IDS.PREVIOUSBILL_BUTTON_LOADMORE}
            clickEvent={CLICK_EVENTS.LOAD_MORE_BILLS}
            onPress={() => setCount(count + AT_A_TIME)}
          >
            {texts?.ctaLoadMoreLabel || t('loadMore')}
          </Button>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 15 } });
