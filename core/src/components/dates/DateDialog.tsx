import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { getConfigJs } from '@/common/store/configJs';
import { Touchable } from '@/components/buttons/Touchable';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { DateWheel, type DateWheelProps, type DateWheelRef } from './DateWheel';

interface DateDialogProps extends Omit<DateWheelProps, 'onDateChange' | 'ref'> {
  isOpen: boolean;
  title?: string;
  confirmText?: string;
  cancelText?: string;
  onDateChange?(date: Date): void;
  /** Given the date on the wheel. The caller closes the dialog. */
  onConfirm(date: Date): void;
  /** Also called by the back button and a press beside the dialog. */
  onCancel(): void;
}

/** A date wheel in a pop-up. It starts at `date` each time it opens. */
export function DateDialog({ isOpen, title, ...dialog }: DateDialogProps) {
  const { t } = useTranslation();
  const heading = title || getConfigJs().generalLabels?.selectDateLabel || t('selectDate');
  return (
    <PlanPopup
      content
      name={heading}
      isVisible={isOpen}
      onClose={() => isOpen && dialog.onCancel()}
      modalStyle={styles.layer}
    >
      <OpenDialog {...dialog} title={heading} />
    </PlanPopup>
  );
}

function OpenDialog({
  title,
  confirmText,
  cancelText,
  onDateChange,
  onConfirm,
  onCancel,
  ...wheel
}: Omit<DateDialogProps, 'isOpen'>) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const [chosen, setChosen] = useState(wheel.date);
  const wheels = useRef<DateWheelRef>(null);
  // Counted, because a form keeps what `onDateChange` says of the last turn, and has to know it first.
  const [confirms, setConfirms] = useState(0);
  useEffect(() => {
    if (confirms) onConfirm(chosen);
  }, [confirms]);
  const { cancelLabel, confirmLabel } = getConfigJs().generalLabels ?? {};
  const divider = [styles.divider, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })];
  const highlight = { color: SemanticColors.textHighlight };
  const buttons = [
    {
      label: cancelText || cancelLabel || t('cancelButton'),
      testID: TEST_IDS.DATEPICKER_TEXT_CANCEL,
      press: onCancel,
    },
    {
      label: confirmText || confirmLabel || t('confirmButton'),
      testID: TEST_IDS.DATEPICKER_TEXT_CONFIRM,
      press() {
        wheels.current?.stop();
        setConfirms(confirms + 1);
      },
    },
  ];

  return (
    <View style={styles.box}>
      <Text
        testID={TEST_IDS.DATEPICKER_LABEL_SELECTDATE}
        role="heading"
        style={[styles.title, reskin(ReskinTypes.font, { text: TextStyles.titleSection, ...highlight })]}
      >
        {title}
      </Text>
      <View style={divider} />
      <DateWheel
        {...wheel}
        ref={wheels}
        date={chosen}
        onDateChange={(date) => {
          setChosen(date);
          onDateChange?.(date);
        }}
      />
      <View style={divider} />
      <View style={styles.buttons}>
        {buttons.map(({ label, testID, press }) => (
          <Touchable key={testID} onPress={press} style={styles.button}>
            <Text
              testID={testID}
              style={[
                styles.buttonText,
                reskin(ReskinTypes.font, { text: TextStyles.labelDefault, ...highlight }),
              ]}
            >
              {label}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'center', margin: 20 },
  box: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 420,
    borderRadius: 10,
    backgroundColor: Theme.monochromeColors.white,
  },
  title: { paddingVertical: 16, fontSize: 15, textAlign: 'center' },
  divider: { height: 1, backgroundColor: Theme.primaryColors.lightBlue },
  buttons: { minHeight: 50, flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 8 },
  button: { minHeight: 50, justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { fontSize: 18, fontWeight: '500', color: Theme.primaryColors.tuvoraBlue },
});
