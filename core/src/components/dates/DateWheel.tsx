import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type Dayjs, dayjs } from '@/common/dates/dayjs';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ROW, WHEEL_HEIGHT, WheelColumn, type WheelColumnRef } from './WheelColumn';

export interface DateWheelRef {
  /** Takes what the wheels show, also while they turn. `onDateChange` hears of it. */
  stop(): void;
}

export interface DateWheelProps {
  /** Where the wheel starts; followed whenever it changes. */
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  /** Of the months' names, such as "de" or "de-DE"; else the app's. */
  locale?: string;
  onDateChange(date: Date): void;
  ref?: Ref<DateWheelRef>;
}

const count = (length: number, first = 1) => Array.from({ length }, (_, index) => String(first + index));

const within = (date: Dayjs, first: Dayjs, last: Dayjs) => {
  if (date.isBefore(first, 'day')) return first;
  return date.isAfter(last, 'day') ? last : date;
};

/** Wheels for day, month and year. A day outside the limits turns back to the nearest one within. */
export function DateWheel({ date, minimumDate, maximumDate, locale, onDateChange, ref }: DateWheelProps) {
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

  // Two wheels may come to rest before the first one's date is drawn.
  const latest = useRef(shown);
  useLayoutEffect(() => {
    latest.current = shown;
  });
  const choose = (wanted: Dayjs) => {
    const next = within(wanted, first, last);
    setTurn((turns) => turns + 1);
    if (next.isSame(latest.current, 'day')) return;
    latest.current = next;
    setTime(next.valueOf());
    onDateChange(next.toDate());
  };

  const day = useRef<WheelColumnRef>(null);
  const month = useRef<WheelColumnRef>(null);
  const year = useRef<WheelColumnRef>(null);
  useImperativeHandle(ref, () => ({
    stop() {
      if (!day.current || !month.current || !year.current) return;
      const start = latest.current
        .date(1)
        .year(first.year() + year.current.stop())
        .month(month.current.stop());
      // They may show the 31st of a month that has no such day.
      choose(start.date(Math.min(day.current.stop() + 1, start.daysInMonth())));
    },
  }));

  return (
    <View style={styles.wheels}>
      <View
        style={[styles.band, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}
        pointerEvents="none"
      />
      <WheelColumn
        ref={day}
        label={t('day')}
        items={count(shown.daysInMonth())}
        selected={shown.date() - 1}
        onSelect={(index) => choose(latest.current.date(index + 1))}
        turn={turn}
      />
      <WheelColumn
        ref={month}
        label={t('month')}
        items={months}
        selected={shown.month()}
        onSelect={(index) => choose(latest.current.month(index))}
        turn={turn}
        wide
      />
      <WheelColumn
        ref={year}
        label={t('year')}
        items={count(last.year() - first.year() + 1, first.year())}
        selected={shown.year() - first.year()}
        onSelect={(index) => choose(latest.current.year(first.year() + index))}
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
