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

const getToday = () => format(new Date(), DATE_FORMAT);

function getMonths(firstDay: string) {
  const first = startOfMonth(parseISO(firstDay));
  return Array.from({ length: MONTHS_AHEAD + 1 }, (_, index) => addMonths(first, index));
}

interface CalendarProps extends Omit<CalendarMonthProps, 'month' | 'firstDay'> {
  /** The weeks before it are left out; default today. */
  firstDay?: string;
  /** Room at the end for what lies over the calendar. */
  paddingBottom?: number;
  /** The day whose month the calendar opens at. */
  opensAt?: string;
}

/** The weeks of a year from now on by months, below each other. */
export function Calendar({ width, theme, renderDay, paddingBottom, opensAt, ...props }: CalendarProps) {
  const [firstDay] = useState(props.firstDay ?? getToday);
  const [months] = useState(() => getMonths(firstDay));
  const [firstShown] = useState(() =>
    Math.max(
      0,
      months.findIndex((month) => opensAt?.startsWith(format(month, 'yyyy-MM'))),
    ),
  );
  const renderMonth = useCallback(
    ({ item }: { item: Date }) => (
      <CalendarMonth month={item} firstDay={firstDay} width={width} theme={theme} renderDay={renderDay} />
    ),
    [firstDay, width, theme, renderDay],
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
