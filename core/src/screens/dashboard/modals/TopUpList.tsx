import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { formatAmount } from '@/common/format/prices';
import { roboto } from '@/common/screen/fonts';
import { RightArrowSvg } from '@/components/icons/arrows';
import { CrossSVG } from '@/components/icons/signs';
import { Modal, sheetProps } from '@/components/modal/Modal';
import { CloseControl } from '@/components/popups/CloseControl';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { addTopUp } from '../actions/topUp';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

/** The amounts that credit can be topped up by. */
export function TopUpList() {
  const reskin = useReskinStyle();
  const model = useDashboardModel();
  const { isVisible, amounts, title } = useDashboard(({ topUpListVisible, topUpAmounts, blocks }) => ({
    isVisible: topUpListVisible,
    amounts: topUpAmounts,
    title: blocks.balanceCard?.topupLabel,
  }));
  const close = () => model.set({ topUpListVisible: false });
  return (
    <Modal {...sheetProps(isVisible, close)} style={styles.atBottom}>
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text
            role="heading"
            style={[
              styles.title,
              reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textHighlight }),
            ]}
          >
            {title}
          </Text>
          <CloseControl onPress={close}>
            <CrossSVG width={16} height={16} />
          </CloseControl>
        </View>
        <FlatList
          data={amounts}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => (
            <Pressable
              role="button"
              onPress={() => addTopUp(model, item.value)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <Text
                style={[
                  styles.amount,
                  reskin(ReskinTypes.font, { text: TextStyles.titleBody, color: SemanticColors.textStrong }),
                ]}
              >
                {formatAmount(item.value)}
              </Text>
              <RightArrowSvg width={14} height={14} />
            </Pressable>
          )}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  atBottom: { margin: 0, justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '75%',
    paddingTop: 20,
    paddingBottom: 28,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Theme.monochromeColors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginBottom: 8,
    paddingHorizontal: 20,
  },
  title: {
    flex: 1,
    fontFamily: FONTS.TuvoraSans,
    fontSize: 22,
    lineHeight: 28,
    color: Theme.primaryColors.tuvoraBlue,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    marginHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Theme.monochromeColors.grey3,
  },
  pressed: { opacity: 0.6 },
  amount: { ...roboto('500'), fontSize: 17, lineHeight: 24, color: Theme.primaryColors.darkChambray },
});
