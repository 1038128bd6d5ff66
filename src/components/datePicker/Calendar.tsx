import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { useCallback, useState } from 'react';
import { List } from '@/components/list';
import { CalendarMonth, type CalendarMonthProps } from './CalendarMonth';
import { DATE_FORMAT } from './constants';

const MONTHS_AHEAD = 12;

const getMonthKey = (month: Date) => format(month, DATE_FORMAT);

function getMonths(firstDay?: string) {
  const first = startOfMonth(firstDay ? parseISO(firstDay) : new Date());
  return Array.from({ length: MONTHS_AHEAD + 1 }, (_, index) => addMonths(first, index));
}

interface CalendarProps extends Omit<CalendarMonthProps, 'month'> {
  /** Room at the end for what lies over the calendar. */
  paddingBottom?: number;
  /** The day whose month the calendar opens at. */
  opensAt?: string;
}

/** The months of a year from the current one on, below each other. */
export function Calendar({
  paddingBottom,
  opensAt,
  width,
  monthHeight,
  firstDay,
  theme,
  renderDay,
}: CalendarProps) {
  const [months] = useState(() => getMonths(firstDay));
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
        width={width}
        monthHeight={monthHeight}
        firstDay={firstDay}
        theme={theme}
        renderDay={renderDay}
      />
    ),
    [width, monthHeight, firstDay, theme, renderDay],
  );
  return (
    <List
      data={months}
      renderItem={renderMonth}
      keyExtractor={getMonthKey}
      initialScrollIndex={firstShown}
      contentContainerStyle={{ paddingBottom }}
    />
  );
}
