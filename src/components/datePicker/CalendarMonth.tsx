import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import chunk from 'lodash/chunk';
import { memo, type ReactNode, useMemo } from 'react';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { DATE_FORMAT, WEEKDAY_NAMES } from './constants';
import { DatePickerHeader } from './DatePickerHeader';
import type { CalendarTheme } from './useDatePicker';

export interface CalendarMonthProps {
  /** Its first day. */
  month: Date;
  /** Of the seven columns together. */
  width: number;
  /** The least height, for an even row of months. */
  monthHeight?: number;
  /** The weeks before it are left out. */
  firstDay?: string;
  theme: CalendarTheme;
  renderDay(day: string): ReactNode;
}

/** The days of a month by weeks, with gaps where a week belongs to its neighbours. */
export function getWeeks(month: Date): (string | null)[][] {
  const days = eachDayOfInterval({ start: month, end: endOfMonth(month) });
  const cells = [...Array(month.getDay()).fill(null), ...days.map((day) => format(day, DATE_FORMAT))];
  const gapsAtEnd = (7 - (cells.length % 7)) % 7;
  return chunk([...cells, ...Array(gapsAtEnd).fill(null)], 7);
}

export const CalendarMonth = memo(function CalendarMonth({
  month,
  width,
  monthHeight,
  firstDay = '',
  theme,
  renderDay,
}: CalendarMonthProps) {
  const weeks = useMemo(
    () => getWeeks(month).filter((week) => week.some((day) => day && day >= firstDay)),
    [month, firstDay],
  );
  const cell = { width: width / 7 };
  return (
    <View.Column alignItems="center" paddingBottom="mediumLarge" style={{ minHeight: monthHeight }}>
      <DatePickerHeader date={month} style={theme.month} />
      <View.Row aria-hidden marginBottom="small">
        {WEEKDAY_NAMES.map((name) => (
          <Text.BodyXSmall
            key={name}
            textAlign="center"
            fontColor="$colors-baseGray"
            maxFontSizeMultiplier={1}
            style={[theme.weekday, cell]}
          >
            {name}
          </Text.BodyXSmall>
        ))}
      </View.Row>
      {weeks.map((week, row) => (
        <View.Row key={row}>
          {week.map((day, column) => (
            <View key={column} style={cell}>
              {day && renderDay(day)}
            </View>
          ))}
        </View.Row>
      ))}
    </View.Column>
  );
});
