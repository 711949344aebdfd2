import { useState } from 'react';
import { PanResponder, StyleSheet, Text, View } from 'react-native';
import { type Dayjs, dayjs } from '@/common/dates/dayjs';
import { Touchable } from '@/components/buttons/Touchable';
import { RightArrowBoldSvg } from '@/components/icons/arrows';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** A pressed day. */
export interface CalendarDay {
  /** "2025-03-05" */
  dateString: string;
  day: number;
  /** From 1. */
  month: number;
  year: number;
  /** Midnight UTC. */
  timestamp: number;
}

export interface DayMark {
  selected?: boolean;
  disabled?: boolean;
  disableTouchEvent?: boolean;
  selectedColor?: string;
  selectedTextColor?: string;
  textColor?: string;
}

interface MonthCalendarProps {
  /** A day of the month that shows first. */
  firstShown?: Date | string;
  /** The first and the last day that can be pressed. */
  minDate?: Date | string;
  maxDate?: Date | string;
  /** By "2025-03-05". */
  marks: Record<string, DayMark>;
  /** Of the names of months and weekdays. */
  language: string;
  monthFormat: string;
  onDayPress(day: CalendarDay): void;
  testID?: string;
}

const DAY = 'YYYY-MM-DD';
/** Weeks start on Monday. */
const weekdayOf = (day: Dayjs) => (day.day() + 6) % 7;
const aMonday = dayjs('2017-01-02');

const recordOf = (day: Dayjs): CalendarDay => ({
  dateString: day.format(DAY),
  day: day.date(),
  month: day.month() + 1,
  year: day.year(),
  timestamp: Date.UTC(day.year(), day.month(), day.date()),
});

/** One month at a time, turned by arrows or a swipe. */
export function MonthCalendar({
  firstShown,
  minDate,
  maxDate,
  marks,
  language,
  monthFormat,
  onDayPress,
  testID,
}: MonthCalendarProps) {
  const reskin = useReskinStyle();
  const [month, setMonth] = useState(() => dayjs(firstShown).startOf('month'));
  const shown = month.locale(language);
  const hasEarlier = !minDate || dayjs(minDate).isBefore(month);
  const hasLater = !maxDate || dayjs(maxDate).isAfter(month.endOf('month'));

  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 20 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => {
      if (dx > 40 && hasEarlier) setMonth(month.subtract(1, 'month'));
      if (dx < -40 && hasLater) setMonth(month.add(1, 'month'));
    },
  });
  const weekdayColor = reskin(ReskinTypes.color, {
    color: SemanticColors.textHighlight,
    old: Theme.primaryColors.darkChambray,
  });

  return (
    <View testID={testID} {...swipe.panHandlers}>
      <View style={[styles.header, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand })]}>
        <Arrow month={shown.subtract(1, 'month')} isBack isEnabled={hasEarlier} onPress={setMonth} />
        <Text
          role="heading"
          aria-live="polite"
          style={[styles.month, reskin(ReskinTypes.font, { text: TextStyles.largeBody })]}
        >
          {shown.format(monthFormat)}
        </Text>
        <Arrow month={shown.add(1, 'month')} isEnabled={hasLater} onPress={setMonth} />
      </View>
      <View role="radiogroup" aria-label={shown.format(monthFormat)} style={styles.days}>
        {Array.from({ length: 7 }, (_, weekday) => (
          <Text
            key={weekday}
            aria-hidden
            style={[
              styles.cell,
              styles.text,
              { color: weekdayColor },
              reskin(ReskinTypes.font, { text: TextStyles.largeBody }),
            ]}
          >
            {aMonday.add(weekday, 'day').locale(language).format('ddd')}
          </Text>
        ))}
        <View style={{ width: `${(weekdayOf(month) * 100) / 7}%` }} />
        {Array.from({ length: month.daysInMonth() }, (_, index) => {
          const day = shown.date(index + 1);
          const isOut =
            (minDate && day.isBefore(minDate, 'day')) || (maxDate && day.isAfter(maxDate, 'day')) || false;
          return (
            <Day
              key={index}
              day={day}
              mark={marks[day.format(DAY)] ?? {}}
              isOut={isOut}
              onPress={() => onDayPress(recordOf(day))}
            />
          );
        })}
      </View>
    </View>
  );
}

interface ArrowProps {
  month: Dayjs;
  isBack?: boolean;
  isEnabled: boolean;
  onPress(month: Dayjs): void;
}

const Arrow = ({ month, isBack = false, isEnabled, onPress }: ArrowProps) => (
  <Touchable
    aria-label={month.format('MMMM YYYY')}
    disabled={!isEnabled}
    onPress={() => onPress(month)}
    style={[styles.arrow, isBack && { transform: [{ scaleX: -1 }] }, { opacity: isEnabled ? 1 : 0.35 }]}
  >
    <RightArrowBoldSvg stroke={Theme.monochromeColors.white} />
  </Touchable>
);

function Day({ day, mark, isOut, onPress }: { day: Dayjs; mark: DayMark; isOut: boolean; onPress(): void }) {
  const reskin = useReskinStyle();
  const { grey3, white } = Theme.monochromeColors;
  const { darkChambray, tuvoraBlue } = Theme.primaryColors;
  const color = (token: (typeof SemanticColors)[keyof typeof SemanticColors], old: string) =>
    reskin(ReskinTypes.color, { color: token, old });
  const chosenColor = color(SemanticColors.buttonPrimaryBg, tuvoraBlue);

  const isClosed = isOut || Boolean(mark.disabled);

  const textColor = () => {
    if (mark.selected) return mark.selectedTextColor || white;
    if (isClosed) return mark.textColor || color(SemanticColors.textWeak, grey3);
    if (mark.textColor) return mark.textColor;
    return day.isSame(dayjs(), 'day') ? chosenColor : color(SemanticColors.textStrong, darkChambray);
  };

  return (
    <Touchable
      aria-label={day.format('dddd, D MMMM YYYY')}
      role="radio"
      aria-checked={Boolean(mark.selected)}
      disabled={isOut || Boolean(mark.disableTouchEvent)}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.day, mark.selected && { backgroundColor: mark.selectedColor || chosenColor }]}>
        <Text
          style={[
            styles.text,
            isClosed && styles.closed,
            { color: textColor() },
            reskin(ReskinTypes.font, { text: isClosed ? TextStyles.smallBody : TextStyles.largeBody }),
          ]}
        >
          {day.date()}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: Theme.primaryColors.tuvoraBlue,
  },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  month: { fontSize: 20, fontWeight: '500', color: Theme.monochromeColors.white },
  days: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingTop: 12 },
  cell: { width: `${100 / 7}%`, alignItems: 'center' },
  text: { fontSize: 14, fontWeight: '700', textAlign: 'center' },
  closed: { fontWeight: '400' },
  day: {
    width: 44,
    height: 44,
    maxWidth: '100%',
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
