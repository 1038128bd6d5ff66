import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import chunk from 'lodash/chunk';
import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { CalendarDay } from './CalendarDay';
import { DATE_FORMAT, WEEKDAY_NAMES } from './constants';
import { DatePickerHeader } from './DatePickerHeader';
import type { DayMark } from './dayMarks';
import type { CalendarTheme } from './useDatePicker';

export interface CalendarMonthProps {
  /** Its first day. */
  month: Date;
  height: number;
  theme: CalendarTheme;
  getMark(day: string): DayMark;
  onDayPress(day: { dateString: string }): void;
}

const MAX_WEEKS = 6;
const HEADER_SHARE = 0.28;

/** The days of a month by weeks, with gaps where a week belongs to its neighbours. */
export function getWeeks(month: Date): (string | null)[][] {
  const days = eachDayOfInterval({ start: month, end: endOfMonth(month) });
  const cells = [...Array(month.getDay()).fill(null), ...days.map((day) => format(day, DATE_FORMAT))];
  const gapsAtEnd = (7 - (cells.length % 7)) % 7;
  return chunk([...cells, ...Array(gapsAtEnd).fill(null)], 7);
}

export const CalendarMonth = memo(function CalendarMonth({
  month,
  height,
  theme,
  getMark,
  onDayPress,
}: CalendarMonthProps) {
  const weeks = useMemo(() => getWeeks(month), [month]);
  const daySize = (height * (1 - HEADER_SHARE)) / MAX_WEEKS;
  return (
    <View style={{ height }}>
      <DatePickerHeader date={month} style={theme.month} />
      <View.Row aria-hidden>
        {WEEKDAY_NAMES.map((name) => (
          <Text.BodyXSmall
            key={name}
            flex={1}
            textAlign="center"
            maxFontSizeMultiplier={1}
            style={theme.weekday}
          >
            {name}
          </Text.BodyXSmall>
        ))}
      </View.Row>
      {weeks.map((week, row) => (
        <View.Row key={row}>
          {week.map((day, column) =>
            day ? (
              <CalendarDay
                key={day}
                day={day}
                mark={getMark(day)}
                size={daySize}
                theme={theme}
                onPress={onDayPress}
              />
            ) : (
              <View key={column} style={styles.gap} />
            ),
          )}
        </View.Row>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ gap: { flex: 1 } });
