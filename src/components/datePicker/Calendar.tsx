import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { useCallback, useState } from 'react';
import { useIsLow } from '@/components/hooks';
import { List } from '@/components/list';
import { scaleParser } from '@/components/theme';
import { View } from '@/components/view';
import { CalendarMonth, type CalendarMonthProps, Weekdays } from './CalendarMonth';
import { DATE_FORMAT } from './constants';

const MONTHS_AHEAD = 12;

const formatDay = (date: Date) => format(date, DATE_FORMAT);

const getMonths = (today: string) =>
  Array.from({ length: MONTHS_AHEAD + 1 }, (_, index) => addMonths(startOfMonth(parseISO(today)), index));

interface CalendarProps extends Omit<CalendarMonthProps, 'month' | 'today' | 'sideWidth'> {
  /** Room at the end for what lies over the calendar. */
  paddingBottom?: number;
  /** The day whose month the calendar opens at. */
  opensAt?: string;
}

/**
 * The months of a year from the current one on, below each other. A phone on its side needs all its height for days:
 * there the titles stand beside the months, the weekdays once above them all, and weeks that are over are left out.
 */
export function Calendar({ paddingBottom, opensAt, width, monthHeight, theme, renderDay }: CalendarProps) {
  const sideWidth = useIsLow() ? scaleParser('88@ms0.3') : 0;
  const [today] = useState(() => formatDay(new Date()));
  const [months] = useState(() => getMonths(today));
  const [firstShown] = useState(() =>
    Math.max(
      0,
      months.findIndex((month) => opensAt?.startsWith(format(month, 'yyyy-MM'))),
    ),
  );
  const renderMonth = useCallback(
    ({ item }: { item: Date }) => (
      <CalendarMonth
        month={item}
        today={today}
        width={width}
        sideWidth={sideWidth}
        monthHeight={monthHeight}
        theme={theme}
        renderDay={renderDay}
      />
    ),
    [today, width, sideWidth, monthHeight, theme, renderDay],
  );
  return (
    <View.Column flex alignSelf="center" style={{ width: sideWidth + width }}>
      {sideWidth > 0 && <Weekdays width={width} theme={theme} />}
      <List
        data={months}
        renderItem={renderMonth}
        keyExtractor={formatDay}
        initialScrollIndex={firstShown}
        contentContainerStyle={{ paddingBottom }}
      />
    </View.Column>
  );
}
