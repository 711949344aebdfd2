/*
 * Draws a top-up card whose amounts are a strip of radio buttons, with auto top-up below them once
 * an amount is chosen. Amount, cap and switch are local state that follows the props; AutoRenew is
 * given these values and answers through turn and chooseCap. Each handler updates the state, calls
 * the optional callbacks and then hands the complete line to onSelectedItem. An amount of 0 means
 * that none is chosen yet.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { APP_CONFIG, Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { formatAmount } from '@/common/format/prices';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Theme } from '@/theme/palette';
import { AutoRenew } from './AutoRenew';
import { Separator } from './LineCard';
import { useLineTexts } from './lineTexts';
import { type AmountEntry, type AutoTopUp, autoTopUp, type TopUpSelection, usualCap } from './topUpChoices';
import { AmountButton, LargeAmount, TopUpFrame } from './topUpParts';

interface TopupSelectionCardProps {
  amountList?: readonly AmountEntry[];
  /* The line as the cart holds it. The card shows a choice at once, and these again whenever they change. */
  defaultSelectedAmount?: number;
  defaultSelectedCapAmount?: number;
  defaultAutoTopUpFlag?: boolean;
  bannerText?: string;
  /** The line as it is to be, after any change. The two below only tell what led to it. */
  onSelectedItem(selection: TopUpSelection): void;
  /**
   * Gets AutoRenew's report just as it came, for a turn of the switch as well as for a chosen cap.
   */
  onAutoTopUpCapChange?(report: AutoTopUp): void;
  onTopUpCapSelected?(cap: number): void;
  onTopUpRemoved(): void;
  style?: StyleProp<ViewStyle>;
}

const testIDs = {
  banner: TEST_IDS.TOPUPCREDIT_LABEL_BANNERTEXT,
  title: TEST_IDS.TOPUPCREDIT_LABEL_CREDITLABEL,
  remove: TEST_IDS.TOPUP_CREDIT_SELECT_TEXTBUTTON_REMOVE,
};

/** The first credit of a free SIM. */
export function TopupSelectionCard(props: TopupSelectionCardProps) {
  const { amountList = [], onSelectedItem } = props;
  const { topUpCreditLabel, topUpRecommendedLabel } = useLineTexts();
  // With 0 the card shows no auto top-up, and no button is marked unless the list has an entry of
  // 0.
  const [amount, setAmount] = useFollowedState(props.defaultSelectedAmount || 0);
  const [cap, setCap] = useFollowedState(props.defaultSelectedCapAmount);
  const [isOn, setOn] = useFollowedState(props.defaultAutoTopUpFlag ?? false);

  // A new amount discards the earlier cap and proposes three times itself. With auto top-up off,
  // pressing 20 tells onTopUpCapSelected 60, yet the selection carries a cap of 0, because
  // autoTopUp drops the cap while the flag is false.
  const chooseAmount = (entry: AmountEntry) => {
    const proposed = usualCap(entry.amount);
    setAmount(entry.amount);
    setCap(proposed);
    props.onTopUpCapSelected?.(proposed);
    onSelectedItem({ topUpValue: entry.amount, ...autoTopUp(isOn, proposed), deSelectData: entry });
  };
  // Only the flag is taken from the report; the cap is worked out anew from the amount. Turning on
  // at 20 therefore hands on 60, even if the cap was 80 before, and turning off hands on 0.
  const turn = (report: AutoTopUp) => {
    setOn(report.autoTopUpFlag);
    setCap(usualCap(amount));
    props.onAutoTopUpCapChange?.(report);
    onSelectedItem({ topUpValue: amount, ...autoTopUp(report.autoTopUpFlag, usualCap(amount)) });
  };
  // Spreads the report over the selection, so cap and flag both come from AutoRenew. The local
  // switch state is not touched here.
  const chooseCap = (report: AutoTopUp) => {
    setCap(report.topUpCapValue);
    props.onAutoTopUpCapChange?.(report);
    onSelectedItem({ topUpValue: amount, ...report });
  };

  // AutoRenew needs three things: the toggle in APP_CONFIG, an amount above 0 and a country other
  // than NL. Where no cap is set, or it is 0, it starts from once the amount. The buttons are
  // keyed by amount, so two entries with the same amount would clash.
  return (
    <TopUpFrame
      bannerText={props.bannerText}
      onRemove={props.onTopUpRemoved}
      removeEvent={CLICK_EVENTS.TOPUP_REMOVED}
      testIDs={testIDs}
      style={props.style}
      besideTitle={<LargeAmount amount={amount} testID={TEST_IDS.TOPUPCREDIT_LABEL_AMOUNT} />}
      tag={
        topUpRecommendedLabel ? (
          <View style={styles.tag}>
            <Body
              size="tiny"
              bold
              testID={TEST_IDS.TOPUPCREDIT_LABEL_RECOMMENDEDLABEL}
              style={styles.tagText}
            >
              {topUpRecommendedLabel}
            </Body>
          </View>
        ) : null
      }
    >
      <Separator />
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={topUpCreditLabel}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.amounts}
      >
        {amountList.map((entry) => (
          <AmountButton
            key={entry.amount}
            label={formatAmount(entry.amount)}
            isChosen={entry.amount === amount}
            onPress={() => chooseAmount(entry)}
            testID={TEST_IDS.TOPUPCREDITSELECTION_BUTTON_ITEM}
            style={styles.amount}
          />
        ))}
      </ScrollView>
      {APP_CONFIG.autoRenewToggleShow && amount > 0 && Config.countryCode !== NL && (
        <AutoRenew
          amountList={amountList}
          defaultSelectedAmount={amount}
          defaultSelectedCapAmount={cap || amount}
          autoTopupSetDefault={isOn}
          autoTopupSwitchCallback={turn}
          onSelectedAutoTopupChange={chooseCap}
          onTopUpCapSelected={props.onTopUpCapSelected}
        />
      )}
    </TopUpFrame>
  );
}

const { darkGreen, newLightGreen } = Theme.secondaryColors;

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: newLightGreen },
  tagText: { color: darkGreen },
  // To the card's edges, where a cut button tells that there are more.
  strip: { marginHorizontal: -16 },
  amounts: { flexGrow: 1, gap: 8, paddingHorizontal: 16 },
  amount: { flexGrow: 1, minWidth: 64 },
});
