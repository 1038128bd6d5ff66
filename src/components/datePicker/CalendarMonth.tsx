/*
 * Splits a month into rows of seven cells and draws them under a title, or beside it when
 * `sideWidth` is above zero. How a day looks is left to `renderDay`, which gets the day as
 * `yyyy-MM-dd` text. `CalendarMonth` is memoised, so `renderDay` and `theme` must keep their
 * identity between renders, or the months on screen are drawn again.
 */
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import chunk from 'lodash/chunk';
import { memo, type ReactNode, useMemo } from 'react';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { DATE_FORMAT, WEEKDAY_NAMES } from './constants';
import { DatePickerHeader } from './DatePickerHeader';
import type { CalendarTheme } from './useDatePicker';

export interface CalendarMonthProps {
  /** Its first day. */
  month: Date;
  /**
   * In the same form as the days, because the two are compared as texts.
   */
  today: string;
  /** Of the seven columns together. */
  width: number;
  /** The room for the title beside the days. With none it stands above them. */
  sideWidth: number;
  /** The least height, for an even row of months. */
  monthHeight?: number;
  theme: CalendarTheme;
  renderDay(day: string): ReactNode;
}

/** The days of a month by weeks, with gaps where a week belongs to its neighbours. */
export function getWeeks(month: Date): (string | null)[][] {
  // `month` has to be the first day, since both the interval and the gaps in front are counted
  // from it.
  const days = eachDayOfInterval({ start: month, end: endOfMonth(month) });
  // `getDay()` is 0 on Sunday, which makes it the number of gaps: March 1, 2027 is a Monday and
  // gets one.
  const cells = [...Array(month.getDay()).fill(null), ...days.map((day) => format(day, DATE_FORMAT))];
  // March 2027 has 1 + 31 = 32 cells, 4 over a full week, so 3 gaps follow. The outer `% 7` turns
  // 7 into 0 for a month that ends on a Saturday, which would else get a row of gaps.
  const gapsAtEnd = (7 - (cells.length % 7)) % 7;
  return chunk([...cells, ...Array(gapsAtEnd).fill(null)], 7);
}

/**
 * Hidden from screen readers, as the label of a `CalendarDay` names its weekday. Aligned to the
 * end so that the names stand above the days when titles take up room at the side.
 */
export function Weekdays({ width, theme }: Pick<CalendarMonthProps, 'width' | 'theme'>) {
  return (
    <View.Row aria-hidden alignSelf="flex-end" marginBottom="small">
      {WEEKDAY_NAMES.map((name) => (
        <Text.BodyXSmall
          key={name}
          textAlign="center"
          fontColor="$colors-baseGray"
          maxFontSizeMultiplier={1}
          style={[theme.weekday, { width: width / 7 }]}
        >
          {name}
        </Text.BodyXSmall>
      ))}
    </View.Row>
  );
}

export const CalendarMonth = memo(function CalendarMonth({
  month,
  today,
  width,
  sideWidth,
  monthHeight,
  theme,
  renderDay,
}: CalendarMonthProps) {
  const weeks = useMemo(() => getWeeks(month), [month]);
  // A gap still gets a cell of full width, which keeps the days below their weekdays.
  const renderWeek = (week: (string | null)[], row: number) => (
    <View.Row key={row}>
      {week.map((day, column) => (
        <View key={column} style={{ width: width / 7 }}>
          {day && renderDay(day)}
        </View>
      ))}
    </View.Row>
  );
  // A week stays while one of its days is `today` or later, so its first days may already be over.
  if (sideWidth > 0) {
    return (
      <View.Row style={styles.besideTitle}>
        <DatePickerHeader
          date={month}
          maxFontSizeMultiplier={1}
          style={[theme.day, styles.sideTitle, { width: sideWidth }]}
        />
        <View>{weeks.filter((week) => week.some((day) => day && day >= today)).map(renderWeek)}</View>
      </View.Row>
    );
  }
  return (
    <View.Column paddingBottom="mediumLarge" style={{ minHeight: monthHeight }}>
      <DatePickerHeader date={month} style={theme.month} />
      <Weekdays width={width} theme={theme} />
      {weeks.map(renderWeek)}
    </View.Column>
  );
});

const styles = ScaledStyleSheet.create({
  besideTitle: { borderTopWidth: 1, borderTopColor: '$colors-baseGrayLight' },
  sideTitle: { lineHeight: '17@ms0.3', paddingTop: '@small', marginBottom: 0 },
});
