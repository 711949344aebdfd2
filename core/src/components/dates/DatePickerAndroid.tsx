import { useState } from 'react';
import { maxDate } from './birthDates';
import { DateDialog } from './DateDialog';

interface DatePickerAndroidProps {
  showDatePicker: boolean;
  /** Where the wheel starts; without it, at the date that it reported last. */
  date?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  locale?: string;
  /** Called at every turn of the wheel. A form keeps the date for the moment of `onConfirm`. */
  onDateChange(date: Date): void;
  /** Called with the latest day of birth of an adult, which holds as long as the wheel was never turned. */
  onConfirm(date: Date): void;
  onPressCancel(): void;
}

const earliestDate = new Date('1900-12-09');

/**
 * The date dialog of forms on Android. Draw it for as long as its form is there, open or not: it remembers the date
 * that the form has kept.
 */
export function DatePickerAndroid({
  showDatePicker,
  date,
  minimumDate = earliestDate,
  maximumDate = maxDate,
  locale,
  onDateChange,
  onConfirm,
  onPressCancel,
}: DatePickerAndroidProps) {
  const [reported, setReported] = useState<Date>();
  return (
    <DateDialog
      isOpen={showDatePicker}
      date={date ?? reported ?? maxDate}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      locale={locale}
      onDateChange={(next) => {
        setReported(next);
        onDateChange(next);
      }}
      onConfirm={() => onConfirm(maxDate)}
      onCancel={onPressCancel}
    />
  );
}
