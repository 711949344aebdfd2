import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/common/format/prices';
import { Touchable } from '@/components/buttons/Touchable';
import { RightArrowSvg } from '@/components/icons/arrows';
import { Sheet } from '@/components/modal/Sheet';
import { Body } from '@/components/text/Body';
import { Theme } from '@/theme/palette';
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
      <View>
        {amounts.map(({ key, value }) => (
          <Touchable key={key} onPress={() => addTopUp(model, value)} style={styles.row}>
            <Body bold>{formatAmount(value)}</Body>
            <RightArrowSvg width={14} height={14} />
          </Touchable>
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Theme.monochromeColors.grey3,
  },
});
