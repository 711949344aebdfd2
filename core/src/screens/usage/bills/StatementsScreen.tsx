import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/common/dates/dayjs';
import { Button } from '@/components/buttons/Button';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { CalendarComponent } from '@/components/dates/CalendarComponent';
import { DateInput } from '@/components/dates/DateInput';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { iconMapping } from '@/components/icons/iconMapping';
import { FormPanel } from '@/components/layout/FormPanel';
import { Screen } from '@/components/layout/Screen';
import { TextApart } from '@/components/rows/TextApart';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { useCustomer } from '@/state/user/useCustomer';
import { TextStyles } from '@/theme/designTokens';

const LAST_MONTH = '1';
const periods = [
  { id: LAST_MONTH, name: 'Last Month' },
  { id: '2', name: 'Custom Date' },
];
const ends = ['Start Date', 'End Date'] as const;
type End = (typeof ends)[number];
const actions = ['emailStatment', 'downloadStatement', 'viewStatement'] as const;

/** Collects what statement a customer wants. No back end takes such a request yet, so its buttons do nothing. */
export function StatementsScreen() {
  const { t, i18n } = useTranslation();
  const phone = useCustomer(({ number }) => number);
  const [isCustom, setCustom] = useState(false);
  const [dates, setDates] = useState<Partial<Record<End, string>>>({});
  const [calendarFor, setCalendarFor] = useState<End>();
  const [chosenAction, setChosenAction] = useState<(typeof actions)[number]>('emailStatment');
  const numbers = [{ id: '1', name: phone ?? '', value: phone }];

  return (
    <Screen title={t('statements')} header={{ showActionIcons: true }} ground="tinted">
      <FormPanel>
        <Heading level={1} testID={TEST_IDS.STATEMENTS_LABEL_STATEMENT}>
          {t('statement')}
        </Heading>
        <Question label={t('forWhichPeriodStatment')} testID={TEST_IDS.STATEMENTS_LABEL_PERIOD}>
          <SimpleDropDown
            title={t('forWhichPeriodStatment')}
            list={periods}
            defaultSelectedIndex={0}
            onItemSelected={({ id }) => setCustom(id !== LAST_MONTH)}
          />
          {isCustom && (
            <View style={styles.dates}>
              {ends.map((end) => (
                <DateInput
                  key={end}
                  editable
                  value={dates[end]}
                  placeholder={end}
                  accessibilityIDLabel={end}
                  renderRightIcon={iconMapping.CalendarIcon}
                  rightIconPress={() => setCalendarFor(end)}
                  viewContainerStyle={styles.date}
                />
              ))}
            </View>
          )}
        </Question>
        <Question label={t('mobileNumber')} testID={TEST_IDS.STATEMENTS_LABEL_MOBILENO}>
          <SimpleDropDown
            title={t('mobileNumber')}
            list={numbers}
            defaultSelectedIndex={0}
            onItemSelected={() => {}}
          />
        </Question>
        <Question label={t('wouldYouLikeTo')} testID={TEST_IDS.STATEMENTS_LABEL_LIKETO}>
          <View role="radiogroup" aria-label={t('wouldYouLikeTo')}>
            {actions.map((action) => (
              <ActionRow
                key={action}
                label={t(action)}
                isChosen={action === chosenAction}
                onPress={() => setChosenAction(action)}
              />
            ))}
          </View>
        </Question>
        <View style={styles.buttons}>
          <Button accessibilityID={TEST_IDS.STATEMENTS_BUTTON_CONTINUE}>{t('Continue')}</Button>
          <Button outline accessibilityID={TEST_IDS.STATEMENTS_BUTTON_CANCEL}>
            {t('Cancel')}
          </Button>
        </View>
      </FormPanel>
      {calendarFor && (
        <CalendarComponent
          localeConfig={i18n.language}
          onPressCancel={() => setCalendarFor(undefined)}
          onPressOk={(_, { dateString }) => {
            setDates({ ...dates, [calendarFor]: dayjs(dateString).format('D MMM yyyy') });
            setCalendarFor(undefined);
          }}
        />
      )}
    </Screen>
  );
}

const Question = ({ label, testID, children }: { label: string; testID: string; children: ReactNode }) => (
  <View style={styles.question}>
    <Body bold tone="strong" testID={testID}>
      {label}
    </Body>
    {children}
  </View>
);

const ActionRow = ({ label, isChosen, onPress }: { label: string; isChosen: boolean; onPress(): void }) => (
  <Touchable
    role="radio"
    aria-label={label}
    aria-checked={isChosen}
    testID={`${TEST_IDS.STATEMENTS}${label}${isChosen ? 'enabled' : 'disabled'}`}
    onPress={onPress}
    style={styles.action}
  >
    <TextApart
      radioButton
      radioButtonEnable={isChosen}
      radioOn={iconMapping.RadioOnFuschia}
      leftText={label}
      titleText={{ text: TextStyles.defaultBodyBase }}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  question: { gap: 8 },
  dates: { flexDirection: 'row', gap: 8 },
  date: { flex: 1 },
  action: { minHeight: TOUCH_SIZE, justifyContent: 'center' },
  buttons: { gap: 12 },
});
