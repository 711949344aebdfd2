import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { dayjs } from '@/common/dates/dayjs';
import { isAndroid } from '@/common/screen/platform';
import { iconMapping } from '@/components/icons/iconMapping';
import { maxDate } from './birthDates';
import { DateInput } from './DateInput';
import { DatePicker } from './DatePicker';
import { DatePickerAndroid } from './DatePickerAndroid';

/** How forms write a date of birth, in every country. */
export const BIRTH_DATE_FORMAT = 'DD/MM/YYYY';

export interface BirthDateFieldProps {
  /** "31/12/1990", or empty. */
  value: string;
  onChange(text: string): void;
  title?: string;
  description?: string;
  errorText?: string;
  /** The block whose words for day, month and year make the hint. */
  texts?: { dayPalceholder?: string; monthPlaceholder?: string; yearPlaceholder?: string };
  /** The whole hint, for a block that has one. */
  placeholder?: string;
  accessibilityIDLabel?: string;
  required?: boolean;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The date of birth of an adult, with the dialog to pick it in. */
export function BirthDateField({
  value,
  onChange,
  texts,
  placeholder,
  required = true,
  editable = true,
  style,
  ...field
}: BirthDateFieldProps) {
  const { t, i18n } = useTranslation();
  const { language } = i18n;
  const [isOpen, setOpen] = useState(false);
  const [turnedTo, setTurnedTo] = useState<Date>();
  const known = dayjs(value, BIRTH_DATE_FORMAT, true);
  const date = known.isValid() && !known.isAfter(maxDate) ? known.toDate() : maxDate;
  const hint = [texts?.dayPalceholder, texts?.monthPlaceholder, texts?.yearPlaceholder];

  const open = () => {
    Keyboard.dismiss();
    setTurnedTo(undefined);
    setOpen(editable);
  };
  const close = () => setOpen(false);
  const confirm = (chosen: Date) => {
    close();
    onChange(dayjs(chosen).format(BIRTH_DATE_FORMAT));
  };

  return (
    <>
      <DateInput
        {...field}
        value={value}
        required={required}
        editable={editable}
        placeholder={placeholder || (hint.every(Boolean) ? hint.join('/') : t('dateHint'))}
        renderRightIcon={iconMapping.CalendarIcon}
        rightIconPress={open}
        viewContainerStyle={style}
      />
      {isAndroid() ? (
        <DatePickerAndroid
          showDatePicker={isOpen}
          date={date}
          locale={language}
          onDateChange={setTurnedTo}
          onConfirm={() => confirm(turnedTo ?? date)}
          onPressCancel={close}
        />
      ) : (
        <DatePicker
          open={isOpen}
          date={date}
          maximumDate={maxDate}
          locale={language}
          onConfirm={confirm}
          onCancel={close}
        />
      )}
    </>
  );
}
