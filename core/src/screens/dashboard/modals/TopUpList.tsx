import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatAmount } from '@/common/format/prices';
import type { RootState } from '@/common/store/stateAccess';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { RightArrowSvg } from '@/components/icons/arrows';
import { Sheet } from '@/components/modal/Sheet';
import { Body } from '@/components/text/Body';
import { Theme } from '@/theme/palette';
import { requestTopUpAmounts } from '../actions/requests';
import { addTopUp } from '../actions/topUp';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** The amounts that credit can be topped up by. */
export function TopUpList() {
  const model = useDashboardModel();
  const { isVisible, amounts, title } = useDashboard(({ topUpListVisible, topUpAmounts, blocks }) => ({
    isVisible: topUpListVisible,
    amounts: topUpAmounts,
    title: blocks.balanceCard?.topupLabel,
  }));
  const close = () => model.set({ topUpListVisible: false });
  return (
    <Sheet isVisible={isVisible} title={title} onClose={close}>
      {amounts.length ? (
        <View>
          {amounts.map(({ key, value }) => (
            <Touchable key={key} onPress={() => addTopUp(model, value)} style={styles.row}>
              <Body bold>{formatAmount(value)}</Body>
              <RightArrowSvg width={14} height={14} />
            </Touchable>
          ))}
        </View>
      ) : (
        <NoAmounts />
      )}
    </Sheet>
  );
}

/** They are on their way, or couldn't be loaded. */
function NoAmounts() {
  const { t } = useTranslation();
  const model = useDashboardModel();
  const isLoading = useSelector(({ apiMinor }: RootState) => apiMinor.topupData.status === 'loading');
  if (isLoading) return <ActivityIndicator aria-label={t('pleaseWait')} style={styles.loading} />;
  return (
    <>
      <Body role="alert">{t('somethingWentWrongPleaseTryAgain')}</Body>
      <Button outline onPress={() => requestTopUpAmounts(model)}>
        {t('tryAgain')}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  loading: { minHeight: 56 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Theme.monochromeColors.grey3,
  },
});
