import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { useCallback, useLayoutEffect, useState } from 'react';
import { useForm, useFormActions } from '@/components/form/useForm';
import { useInsetsPadding } from '@/components/hooks';
import { List } from '@/components/list';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { CalendarMonth } from './CalendarMonth';
import { DATE_FORMAT, END_DATE_ID, START_DATE_ID } from './constants';
import { getDayMark } from './dayMarks';
import { SegmentedDisplay } from './SegmentedDisplay';
import { useDatePicker } from './useDatePicker';

const MONTHS_AHEAD = 12;
const DEFAULT_PADDING_BOTTOM = 48;

interface DatePickerProps {
  /** The day before the first one that can be chosen; default today. */
  minDate?: string;
  /** Space below the calendar. */
  paddingBottom?: number;
  title?: string;
  blockedDates?: string[];
}

const noDates: string[] = [];
const getMonthKey = (month: Date) => format(month, DATE_FORMAT);

function getCalendarRange(minDate?: string) {
  const today = new Date();
  const firstMonth = startOfMonth(today);
  return {
    months: Array.from({ length: MONTHS_AHEAD + 1 }, (_, index) => addMonths(firstMonth, index)),
    firstDay: format(addDays(minDate ? parseISO(minDate) : today, 1), DATE_FORMAT),
  };
}

/** Chooses the days of a stay for the form around. */
export function DatePicker({
  minDate,
  paddingBottom = DEFAULT_PADDING_BOTTOM,
  title,
  blockedDates = noDates,
}: DatePickerProps) {
  const { header } = useInsetsPadding();
  const { setHeaderOptions } = useFormActions();
  const { value: startDate, setValue: setStartDate } = useForm<string>(START_DATE_ID);
  const { value: endDate, setValue: setEndDate } = useForm<string>(END_DATE_ID);
  const [{ months, firstDay }] = useState(() => getCalendarRange(minDate));

  useLayoutEffect(() => {
    setHeaderOptions?.({ title, hideShadow: true });
  }, [title, setHeaderOptions]);

  const setDates = useCallback(
    (range: { startDate: string; endDate: string }) => {
      setStartDate(range.startDate);
      setEndDate(range.endDate);
    },
    [setStartDate, setEndDate],
  );
  const { calendarWidth, calendarHeight, theme, datePickerStyle, handleCalendarUpdate } = useDatePicker({
    startDate,
    endDate,
    setDates,
  });
  const getMark = useCallback(
    (day: string) => getDayMark(day, { startDate, endDate, minDate: firstDay, blockedDates }),
    [startDate, endDate, firstDay, blockedDates],
  );
  const renderMonth = useCallback(
    ({ item }: { item: Date }) => (
      <CalendarMonth
        month={item}
        height={calendarHeight}
        theme={theme}
        getMark={getMark}
        onDayPress={handleCalendarUpdate}
      />
    ),
    [calendarHeight, theme, getMark, handleCalendarUpdate],
  );

  return (
    <View.Column flex backgroundColor="$colors-baseWhite" style={{ paddingTop: header, paddingBottom }}>
      <SegmentedDisplay startDate={startDate} endDate={endDate} />
      <View.Column flex alignSelf="center" marginTop="mediumLarge" style={datePickerStyle}>
        <View style={[styles.list, { width: calendarWidth }]}>
          <List data={months} renderItem={renderMonth} keyExtractor={getMonthKey} />
        </View>
      </View.Column>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ list: { flex: 1 } });
