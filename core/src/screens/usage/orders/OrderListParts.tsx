import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { TOUCH_SIZE } from '@/components/buttons/Touchable';
import { FilterIcon } from '@/components/icons/controls';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { tones } from '@/components/text/tones';
import { TabMapping } from '@/navigation/routes';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Chip } from '../filter/FilterAndSortModal';
import { NumberField } from './NumberField';
import type { OrderTexts } from './orderContent';
import { hasPeriod } from './orderQuery';
import { formatDay } from './TransactionFilter';
import type { OrderHistory } from './useOrderHistory';

interface OrderListHeadProps {
  history: OrderHistory;
  numberHeader: string;
  texts: OrderTexts;
}

/** Says whose orders follow and of which days, and leads to others. */
export function OrderListHead({ history, numberHeader, texts }: OrderListHeadProps) {
  const { t } = useTranslation();
  const isRefreshed = useReskinStyle()(ReskinTypes.isEnabled);
  const { query, options, sections } = history;
  return (
    <View style={styles.head}>
      {!texts.hidePaymentHistoryLabelForApp && (
        <Heading level={2} testID={TEST_IDS.ORDERHISTORY_LABEL_HISTORY}>
          {texts.historyLabel || t('history')}
        </Heading>
      )}
      <NumberField
        title={numberHeader}
        options={options}
        msisdn={query.msisdn}
        testID={TEST_IDS.HISTORY_FILTER_TEXTINPUT_COUNTRYCODE}
        onChoose={history.chooseNumber}
      />
      <View style={styles.row}>
        <Body size="small" tone="muted" testID={TEST_IDS.ORDERHISTORY_LABEL_MONTH} style={styles.wide}>
          {sections?.length ? texts.monthLabel : null}
        </Body>
        <TextIconButton
          size={14}
          textColor={tones.strong.classic}
          textStyle={isRefreshed ? styles.underlined : undefined}
          renderLeftIcon={<FilterIcon width={22} height={20} />}
          accessibilityID={TEST_IDS.HISTORY_TEXTBUTTON_FILTER}
          clickEvent={CLICK_EVENTS.OPEN_ORDER_HISTORY_FILTER_POPUP_SHOW}
          onPress={history.filter.open}
          style={styles.filter}
        >
          {texts.filterLabel || t('Filter')}
        </TextIconButton>
      </View>
      {hasPeriod(query) && (
        <View style={[styles.row, styles.period]}>
          <Chip
            name={`${formatDay(query.startDate)} ${t('untilDate')} ${formatDay(query.endDate)}`}
            onPress={history.clearPeriod}
          />
        </View>
      )}
    </View>
  );
}

export function NoOrders({ texts, onShop }: { texts: OrderTexts; onShop(): void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.notice}>
      <View style={styles.picture}>{iconMapping.NoHistoryIcon}</View>
      <Heading level={2} testID={TEST_IDS.ORDERHISTORY_LABEL_EMPTYTEXT} style={styles.centred}>
        {texts.orderHistoryEmptyLabel || t('EmptyDescr')}
      </Heading>
      <Body testID={TEST_IDS.ORDERHISTORY_LABEL_EMPTYDESC} style={styles.centred}>
        {texts.emptyOrderLabel}
      </Body>
      <Button
        capitalize
        accessibilityID={TEST_IDS.ORDERHISTORY_BUTTON_SHOPNOW}
        clickEvent={TabMapping.RoVeririScreen}
        onPress={onShop}
        style={styles.button}
      >
        {(texts.shopNowCTA || t('Shopnow')).trim()}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 },
  filter: { minHeight: TOUCH_SIZE, paddingRight: 0 },
  underlined: { textDecorationLine: 'underline' },
  period: { marginBottom: 8 },
  notice: { gap: 12, paddingTop: 16 },
  picture: { alignItems: 'center' },
  centred: { textAlign: 'center' },
  button: { marginTop: 8 },
});
