import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { portInDetails } from '@/gateway/store/oldActions';

interface ChoiceButtonsProps {
  titleText: string;
  positiveButtonText: string;
  negativeButtonText: string;
  onPositiveButtonPress(): void;
  onNegativeButtonPress(): void;
  setDefaultPositiveSelected?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A question about the buyer's number. The second answer means a new one, so a number to bring is forgotten. */
export function ChoiceButtons({
  titleText,
  positiveButtonText,
  negativeButtonText,
  onPositiveButtonPress,
  onNegativeButtonPress,
  setDefaultPositiveSelected = false,
  style,
}: ChoiceButtonsProps) {
  const dispatch = useDispatch();
  const [isPositive, setPositive] = useState(setDefaultPositiveSelected);
  const agree = () => {
    setPositive(true);
    onPositiveButtonPress();
  };
  const decline = () => {
    setPositive(false);
    onNegativeButtonPress();
    dispatch(portInDetails({}));
  };

  return (
    <View style={[styles.question, style]}>
      <Heading level={1} testID={TEST_IDS.CHOICEBUTTONS_LABEL_TITLE} style={styles.title}>
        {titleText}
      </Heading>
      <Button
        accessibilityID={TEST_IDS.SIMPORT_CHOICE_BUTTON_YES}
        capitalize
        outline={!isPositive}
        onPress={agree}
      >
        {positiveButtonText}
      </Button>
      <Button
        accessibilityID={TEST_IDS.SIMPORT_CHOICE_BUTTON_NO}
        capitalize
        outline={isPositive}
        onPress={decline}
      >
        {negativeButtonText}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { flexGrow: 1, justifyContent: 'center', gap: 16 },
  title: { marginBottom: 12, textAlign: 'center' },
});
