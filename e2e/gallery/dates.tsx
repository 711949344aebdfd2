import { useState } from 'react';
import { Button, View } from 'react-native';
import { getDisabledWeekends } from '@/common/dates/calendars';
import { dayjs } from '@/common/dates/dayjs';
import { formatDateBill } from '@/common/dates/formatDates';
import { CalendarComponent } from '@/components/dates/CalendarComponent';
import { DateInput } from '@/components/dates/DateInput';
import { DatePickerAndroid } from '@/components/dates/DatePickerAndroid';
import { iconMapping } from '@/components/icons/iconMapping';
import { showGallery } from './gallery';

const icon = iconMapping.CalendarIcon;

/** As the forms use it: the last turn of the wheel counts, or else what Confirm brings. */
function DateOfBirth() {
  const [isOpen, setOpen] = useState(false);
  const [turned, setTurned] = useState<Date>();
  const [value, setValue] = useState('');
  return (
    <View>
      <DateInput
        title="Geburtsdatum"
        required
        description="Du musst mindestens 18 Jahre alt sein."
        value={value}
        renderRightIcon={icon}
        rightIconPress={() => setOpen(true)}
      />
      <DatePickerAndroid
        showDatePicker={isOpen}
        locale="de-DE"
        onDateChange={setTurned}
        onConfirm={(date) => {
          setValue(formatDateBill(turned ?? date, 'DD/MM/YYYY'));
          setOpen(false);
        }}
        onPressCancel={() => setOpen(false)}
      />
    </View>
  );
}

function Calendar({ name, inputs }: { name: string; inputs: object }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Button title={name} onPress={() => setOpen(true)} />
      {isOpen && (
        <CalendarComponent
          {...inputs}
          onPressOk={() => setOpen(false)}
          onPressCancel={() => setOpen(false)}
        />
      )}
    </View>
  );
}

const inAMonth = dayjs().add(30, 'day').format('YYYY-MM-DD');

showGallery('Dates', [
  ['Date of birth', DateOfBirth],
  [
    'States of the field',
    () => (
      <View style={{ gap: 12 }}>
        <DateInput value="01/02/1990" renderRightIcon={icon} headingText="From" />
        <DateInput value="01/02/1990" renderRightIcon={icon} editable={false} />
        <DateInput renderRightIcon={icon} errorText="Please enter date of birth" />
      </View>
    ),
  ],
  ['Calendar up to today', () => <Calendar name="History" inputs={{ clicked: 'from' }} />],
  [
    'Calendar without weekends',
    () => (
      <Calendar
        name="Wechseltag"
        inputs={{
          localeConfig: 'de',
          monthFormat: 'MMMM yyyy',
          minDate: dayjs().format('YYYY-MM-DD'),
          maxDate: inAMonth,
          isWeekendDisable: true,
          newMarkedDates: getDisabledWeekends(dayjs(), inAMonth),
          continueButtonLable: 'weiter',
          cancelButtonLable: 'abbrechen',
          continueButtonDisabledStyle: { opacity: 0.7 },
        }}
      />
    ),
  ],
]);
