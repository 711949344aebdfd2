import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type Dayjs, dayjs } from '@/common/dates/dayjs';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ROW, WHEEL_HEIGHT, WheelColumn } from './WheelColumn';

export interface DateWheelProps {
  /** Where the wheel starts; followed whenever it changes. */
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  /** Of the months' names, such as "de" or "de-DE"; else the app's. */
  locale?: string;
  onDateChange(date: Date): void;
}

const count = (length: number, first = 1) => Array.from({ length }, (_, index) => String(first + index));

const within = (date: Dayjs, first: Dayjs, last: Dayjs) => {
  if (date.isBefore(first, 'day')) return first;
  return date.isAfter(last, 'day') ? last : date;
};

/** Wheels for day, month and year. A day outside the limits turns back to the nearest one within. */
export function DateWheel({ date, minimumDate, maximumDate, locale, onDateChange }: DateWheelProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const [time, setTime] = useFollowedState(date.getTime());
  const [turn, setTurn] = useState(0);
  const [first, last] = [dayjs(minimumDate), dayjs(maximumDate)];
  const shown = within(dayjs(time), first, last);
  const language = locale?.slice(0, 2);
  const months = count(12, 0).map((month) => {
    const day = dayjs(new Date(2017, Number(month), 1));
    return (language ? day.locale(language) : day).format('MMMM');
  });

  const choose = (wanted: Dayjs) => {
    const next = within(wanted, first, last);
    setTurn(turn + 1);
    if (next.isSame(shown, 'day')) return;
    setTime(next.valueOf());
    onDateChange(next.toDate());
  };

  return (
    <View style={styles.wheels}>
      <View
        style={[styles.band, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}
        pointerEvents="none"
      />
      <WheelColumn
        label={t('day')}
        items={count(shown.daysInMonth())}
        selected={shown.date() - 1}
        onSelect={(index) => choose(shown.date(index + 1))}
        turn={turn}
      />
      <WheelColumn
        label={t('month')}
        items={months}
        selected={shown.month()}
        onSelect={(index) => choose(shown.month(index))}
        turn={turn}
        wide
      />
      <WheelColumn
        label={t('year')}
        items={count(last.year() - first.year() + 1, first.year())}
        selected={shown.year() - first.year()}
        onSelect={(index) => choose(shown.year(first.year() + index))}
        turn={turn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { height: WHEEL_HEIGHT, flexDirection: 'row', paddingHorizontal: 12 },
  band: {
    position: 'absolute',
    left: 12,
    right: 12,
    top: (WHEEL_HEIGHT - ROW) / 2,
    height: ROW,
    borderRadius: 8,
    backgroundColor: Theme.monochromeColors.grey4,
  },
});
