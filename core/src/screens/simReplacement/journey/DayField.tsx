import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, View } from 'react-native';
import {
  ESIM_MIGRATION_CALENDAR_MONTH_FORMAT,
  PORT_IN_DATE_FORMAT,
  YEAR_HOLIDAY_DATE_FORMAT,
} from '@/common/constants/dateFormats';
import { MaxDateForPortinVerify } from '@/common/constants/limits';
import { type DayMarks, getDisabledWeekends, getFirstAvailableDate } from '@/common/dates/calendars';
import { type Dayjs, dayjs } from '@/common/dates/dayjs';
import { formatUtcDay, normalizedFormat } from '@/common/dates/formatDates';
import { CalendarComponent } from '@/components/dates/CalendarComponent';
import { DateInput } from '@/components/dates/DateInput';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';

interface OpenDays {
  /** The first day that can be chosen, in whatever zone it is given; tomorrow without it. */
  earliest?: Dayjs;
  /** Days that are closed besides the weekends. */
  closedDays?: DayMarks;
}

interface DayFieldProps
  extends OpenDays,
    Pick<
      ComponentProps<typeof DateInput>,
      'title' | 'description' | 'required' | 'placeholder' | 'accessibilityIDLabel'
    > {
  /** The chosen day as the back end takes it: "2025-03-14T00:00:00.000Z". */
  value?: string;
  onChange(day: string): void;
  /** How the page's content writes a date, for a country without a form of its own. */
  dateFormat?: string;
}

/** The day on which a number moves: a working day of the next thirty, chosen from a calendar. */
export function DayField({ value, onChange, dateFormat, earliest, closedDays, ...field }: DayFieldProps) {
  const countryFormat = useConfigJs((config) => config.dateFormats?.UK_FULL_DATE_FORMAT);
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };
  return (
    <View testID={TEST_IDS.SELECT_CONVENIENT_DATE_TEXTINPUT}>
      <DateInput
        {...field}
        value={formatUtcDay(value, countryFormat || normalizedFormat(dateFormat) || PORT_IN_DATE_FORMAT)}
        renderRightIcon={iconMapping.CalendarIcon}
        rightIconPress={open}
      />
      {isOpen && (
        <DayCalendar
          earliest={earliest}
          closedDays={closedDays}
          onClose={() => setOpen(false)}
          onChange={onChange}
        />
      )}
    </View>
  );
}

interface DayCalendarProps extends OpenDays, Pick<DayFieldProps, 'onChange'> {
  onClose(): void;
}

/** Drawn anew at each opening, so its days are counted from the day it is then. */
function DayCalendar({ earliest, closedDays, onClose, onChange }: DayCalendarProps) {
  const { t, i18n } = useTranslation();
  const [today] = useState(() => dayjs());
  const first = earliest ?? today.add(1, 'day');
  const last = today.add(MaxDateForPortinVerify, 'day');
  const marks = { ...getDisabledWeekends(today, last), ...closedDays };
  return (
    <CalendarComponent
      isWeekendDisable
      localeConfig={i18n.language}
      monthFormat={ESIM_MIGRATION_CALENDAR_MONTH_FORMAT}
      currentDate={getFirstAvailableDate(first, last, marks)}
      minDate={first.format(YEAR_HOLIDAY_DATE_FORMAT)}
      maxDate={last.format(YEAR_HOLIDAY_DATE_FORMAT)}
      newMarkedDates={marks}
      cancelButtonLable={t('cancelButton')}
      continueButtonLable={t('continueLabel')}
      onPressCancel={onClose}
      onPressOk={(_, { timestamp }) => {
        onClose();
        onChange(new Date(timestamp).toISOString());
      }}
    />
  );
}
