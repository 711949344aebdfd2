import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CANCELLATION_DATE_DISPLAY_FORMAT } from '@/common/constants/dateFormats';
import {
  getMaximumCancellationDate,
  getMinimumCancellationDate,
  isPreferredDateValid,
} from '@/common/dates/contractDates';
import { dayjs } from '@/common/dates/dayjs';
import { removeHtmlTags } from '@/common/html/clean';
import { Touchable } from '@/components/buttons/Touchable';
import { DateDialog } from '@/components/dates/DateDialog';
import { RadioButtonList } from '@/components/dropdowns/RadioButtonList';
import { Icon } from '@/components/icons/Icon';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { FieldLabel } from '@/components/tooltips/FieldLabel';
import { SemanticColors } from '@/theme/designTokens';
import { useTheme } from '@/theme/ThemeProvider';
import { resolveSemanticColor } from '@/theme/useReskinStyle';
import { resolveSheetIcon } from './CancellationSheet';
import { type DateModalContent, rowsOf } from './cancellationContent';
import { CancellationDateOption } from './cancellationForm';
import { Field, Hint, Title, WideButton } from './parts';

interface CancellationDateModalProps {
  isVisible: boolean;
  content?: DateModalContent;
  /** The first day on which the contract can end. */
  possibleEndDate?: string;
  dateOption: CancellationDateOption;
  preferredDate?: Date;
  onSelectOption(option: CancellationDateOption): void;
  onSelectPreferredDate(date: Date): void;
  onConfirm(): void;
  onClose(): void;
}

/** Asks for the contract's last day: the first that is possible, or a later one. */
export function CancellationDateModal(props: CancellationDateModalProps) {
  const { isVisible, content = {}, possibleEndDate, dateOption, preferredDate, onClose } = props;
  const { bottomSheet: looks } = useTheme().components;
  const { bottom } = useSafeAreaInsets();
  const calendarIcon = resolveSheetIcon(content);
  const isPreferred = dateOption === CancellationDateOption.PREFERRED;
  const isValid = isPreferredDateValid(preferredDate, possibleEndDate);
  const isTooEarly = isPreferred && preferredDate !== undefined && !isValid;

  return (
    <Modal name={content.title?.text} isVisible={isVisible} onClose={onClose} style={styles.atBottom}>
      <View testID={TEST_IDS.CANCELLATION_DATE_MODAL_CONTAINER} style={[looks.container, styles.sheet]}>
        <View style={[looks.handleContainerStyle, styles.middle]}>
          <View style={looks.handleIndicator} />
        </View>
        <ScrollView
          bounces={false}
          contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 24) }]}
        >
          <View style={styles.middle}>
            {calendarIcon ? (
              <CachedSvgUri uri={calendarIcon} width={44} height={44} />
            ) : (
              <Icon name="calendar" size={44} />
            )}
          </View>
          <Title>{content.title?.text}</Title>
          <Field>
            <FieldLabel
              label={content.cancellationDateSubTitle}
              tooltip={removeHtmlTags(content.cancellationDateSubTitleTooltip, true)}
              accessibilityID={TEST_IDS.CANCELLATION_DATE_FIELD_LABEL}
            />
            <RadioButtonList
              data={rowsOf(CancellationDateOption, content.cancellationDateOptions)}
              selectedValue={dateOption}
              onSelect={props.onSelectOption}
              accessibilityIDPrefix={TEST_IDS.CANCELLATION_DATE_OPTION_PREFIX}
            />
            {isPreferred && (
              <DayField
                label={content.cancellationDateSubTitle}
                day={preferredDate}
                isWrong={isTooEarly}
                onChoose={props.onSelectPreferredDate}
              />
            )}
            {isTooEarly && (
              <Hint isError text={content.errors?.invalid} testID={TEST_IDS.CANCELLATION_DATE_ERROR} />
            )}
          </Field>
          <View style={styles.buttons}>
            <WideButton
              disabled={isPreferred && !isValid}
              onPress={props.onConfirm}
              accessibilityID={TEST_IDS.CANCELLATION_DATE_MODAL_CONFIRM}
            >
              {content.buttons?.primaryCta?.label}
            </WideButton>
            <WideButton
              isSecondary
              onPress={onClose}
              accessibilityID={TEST_IDS.CANCELLATION_DATE_MODAL_CLOSE}
            >
              {content.buttons?.secondaryCta?.label}
            </WideButton>
          </View>
        </ScrollView>
      </View>
    </Modal>
  );
}

interface DayFieldProps {
  label?: string;
  day?: Date;
  isWrong: boolean;
  onChoose(day: Date): void;
}

/** Shows the chosen day, and opens a wheel that reaches from tomorrow to ten years from now. */
function DayField({ label, day, isWrong, onChoose }: DayFieldProps) {
  const { semantic } = useTheme().colors;
  const [isPicking, setPicking] = useState(false);
  const [{ first, last }] = useState(() => ({
    first: getMinimumCancellationDate(),
    last: getMaximumCancellationDate(),
  }));
  const text = day ? dayjs(day).format(CANCELLATION_DATE_DISPLAY_FORMAT) : '';
  const borderColor = resolveSemanticColor(
    semantic,
    isWrong ? SemanticColors.textError : SemanticColors.textWeak,
  );

  return (
    <>
      <Touchable
        aria-label={[label, text].filter(Boolean).join(': ')}
        onPress={() => setPicking(true)}
        testID={TEST_IDS.CANCELLATION_DATE_OPTION}
        style={[styles.day, { borderColor }]}
      >
        <Body tone={isWrong ? 'error' : 'plain'}>{text}</Body>
        <Icon name="calendar" size={22} />
      </Touchable>
      <DateDialog
        isOpen={isPicking}
        date={day ?? first}
        minimumDate={first}
        maximumDate={last}
        onCancel={() => setPicking(false)}
        onConfirm={(picked) => {
          setPicking(false);
          onChoose(dayjs(picked).isBefore(first) ? first : picked);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  atBottom: { margin: 0, justifyContent: 'flex-end' },
  sheet: { maxHeight: '90%', overflow: 'hidden', borderColor: 'transparent' },
  middle: { alignItems: 'center' },
  content: { gap: 16, paddingHorizontal: 20, paddingTop: 8 },
  buttons: { gap: 12, marginTop: 8 },
  day: {
    width: 180,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
  },
});
