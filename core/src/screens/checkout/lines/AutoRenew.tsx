import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Config } from '@/common/config/config';
import { formatAmount } from '@/common/format/prices';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { Note, SwitchRow } from './LineCard';
import { useLineTexts } from './lineTexts';
import { type AmountChoice, type AmountEntry, type AutoTopUp, autoTopUp, capChoices } from './topUpChoices';
import { CapRow } from './topUpParts';

interface AutoRenewProps {
  amountList: readonly AmountEntry[];
  defaultSelectedAmount: number;
  defaultSelectedCapAmount?: number;
  autoTopupSetDefault?: boolean;
  autoTopupSwitchCallback?(report: AutoTopUp): void;
  /** A cap was chosen. */
  onSelectedAutoTopupChange(report: AutoTopUp): void;
  onTopUpCapSelected?(cap: number): void;
  style?: StyleProp<ViewStyle>;
}

/** Whether, and how far, the first credit of a free SIM is topped up again. */
export function AutoRenew(props: AutoRenewProps) {
  const texts = useLineTexts();
  const [isOn, setOn] = useFollowedState(props.autoTopupSetDefault ?? false);
  const [wantedCap, setCap] = useFollowedState(props.defaultSelectedCapAmount);
  const caps = capChoices(
    props.defaultSelectedAmount,
    props.amountList,
    (value) => `${value}${Config.countryCurrencySymbol}`,
  );
  const cap = caps.find(({ value }) => value === wantedCap)?.value;

  const turn = (turnsOn: boolean) => {
    setOn(turnsOn);
    props.autoTopupSwitchCallback?.(autoTopUp(turnsOn, cap));
  };
  const chooseCap = ({ value }: AmountChoice) => {
    setCap(value);
    props.onTopUpCapSelected?.(value);
    props.onSelectedAutoTopupChange(autoTopUp(isOn, value));
  };

  return (
    <View style={[styles.block, props.style]}>
      <SwitchRow
        label={texts.topupAutoRenewLabel}
        isOn={isOn}
        onChange={turn}
        labelTestID={TEST_IDS.AUTORENEW_LABEL_TITLE}
        switchTestID={TEST_IDS.AUTORENEW_TOGGLE}
      />
      {isOn && (
        <>
          <Note hasIcon={false} testID={TEST_IDS.AUTORENEW_LABEL_DESC}>
            {getDynamicValues(texts.topupAutoRenewDesc, [formatAmount(cap ?? wantedCap)])}
          </Note>
          <CapRow caps={caps} cap={cap} onChoose={chooseCap} testID={TEST_IDS.AUTORENEW_LABEL_TOPUPITLE} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 12 } });
