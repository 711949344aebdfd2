import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { ScreenMap } from '@/navigation/routes';

interface NumberSelectionProps {
  phoneNumberList?: readonly string[];
  /** Gets none when none was chosen. */
  onContinueButtonPress(number: string | undefined): void;
  onConfirmationCheckChange?(isChecked: boolean): void;
  hideConfirmation?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Numbers to choose one from, and the consent to marketing. */
export function NumberSelection({
  phoneNumberList = [],
  onContinueButtonPress,
  onConfirmationCheckChange,
  hideConfirmation,
  style,
}: NumberSelectionProps) {
  const [chosen, setChosen] = useState<string>();
  const [isConfirmed, setConfirmed] = useState(false);
  const confirm = (isChecked: boolean) => {
    setConfirmed(isChecked);
    onConfirmationCheckChange?.(isChecked);
  };

  return (
    <View style={[styles.selection, style]}>
      <Heading level={1} testID={TEST_IDS.NUMBERSELECTION_LABEL_TITLE}>
        Choose a number from below
      </Heading>
      <View style={styles.numbers}>
        {phoneNumberList.map((number, index) => (
          <Button
            key={index}
            accessibilityID={TEST_IDS.NUMBERSELECTION_BUTTON_ITEM}
            clickEvent={ScreenMap.PersonalDetailsScreen}
            outline={number !== chosen}
            onPress={() => setChosen(number)}
          >
            {number}
          </Button>
        ))}
      </View>
      {!hideConfirmation && (
        <TVCheckBox
          accessibilityID={`${TEST_IDS.NUMBER_SELECTION_CONFIRMATION_CHECK}${isConfirmed}`}
          onCheckChanged={confirm}
        >
          I confirm that I want to receive personalised marketing materials from Tuvora.
        </TVCheckBox>
      )}
      <Button
        accessibilityID={TEST_IDS.NUMBERSELECTION_BUTTON_CONTINUE}
        clickEvent={ScreenMap.PersonalDetailsScreen}
        onPress={() => onContinueButtonPress(chosen)}
      >
        Continue
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ selection: { gap: 20 }, numbers: { gap: 12 } });
