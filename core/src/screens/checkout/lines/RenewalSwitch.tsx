/*
 * Draws the labelled switch for a plan's renewal with its explanation below. The position is local
 * state that starts from isRecurring and follows it, so the switch needn't wait for the cart to
 * answer.
 */
import { StyleSheet, View } from 'react-native';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { TEST_IDS } from '@/components/testIds';
import { Note, SwitchRow } from './LineCard';
import { useLineTexts } from './lineTexts';

interface RenewalSwitchProps {
  isRecurring: boolean;
  onChange?(isRecurring: boolean): void;
}

/** Lets the buyer say whether a plan renews. It turns at once. */
export function RenewalSwitch({ isRecurring, onChange }: RenewalSwitchProps) {
  const { autoRenewLabel, prepaidAutoRenewDesc } = useLineTexts();
  const [isOn, setOn] = useFollowedState(isRecurring);
  // Moves the switch first and then tells the caller, if there is one. Without onChange the switch
  // still turns, but nobody hears of it.
  const turn = (recurring: boolean) => {
    setOn(recurring);
    onChange?.(recurring);
  };
  return (
    <View style={styles.block}>
      <SwitchRow
        label={autoRenewLabel}
        isOn={isOn}
        onChange={turn}
        labelTestID={TEST_IDS.AUTORENEW_LABEL_TITLE}
        switchTestID={TEST_IDS.TOGGLE_PLANCHECKOUTCARD}
      />
      <Note hasIcon={false} testID={TEST_IDS.AUTORENEW_LABEL_DESC}>
        {prepaidAutoRenewDesc}
      </Note>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 } });
