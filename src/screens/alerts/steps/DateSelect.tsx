import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { useCallback, useState } from 'react';
import { standardsParser } from '@/components';
import { Calendar, CalendarDay, DATE_FORMAT, START_DATE_ID, useDatePicker } from '@/components/datePicker';
import { useForm } from '@/components/form/useForm';

interface DateSelectProps {
  /** The day before the first one that can be chosen; default today. */
  minDate?: string;
  /** How many days from today the last one that can be chosen lies. */
  maxDays: number;
  blockedDates?: string[];
  /** Room for what lies over the end of the calendar. */
  paddingBottom?: number;
}

const noDates: string[] = [];

/** The first and the last day to choose from. Days in this form compare as texts, whatever the time zone. */
export const getSelectableDays = (minDate: string | undefined, maxDays: number, now = new Date()) => [
  format(addDays(minDate ? parseISO(minDate) : now, 1), DATE_FORMAT),
  format(addDays(now, maxDays), DATE_FORMAT),
];

/** Chooses one day for the form around. */
export function DateSelect({
  minDate,
  maxDays,
  blockedDates = noDates,
  paddingBottom = 2.8 * standardsParser('xxLarge'),
}: DateSelectProps) {
  const { value: startDate, setValue } = useForm<string>(START_DATE_ID);
  const [[firstDay, lastDay]] = useState(() => getSelectableDays(minDate, maxDays));
  const setDates = useCallback((range: { startDate: string }) => setValue(range.startDate), [setValue]);
  const { calendarWidth, cellWidth, theme, handleCalendarUpdate } = useDatePicker({
    startDate,
    // A stay that is complete begins anew with each tap.
    endDate: startDate,
    setDates,
  });
  const renderDay = useCallback(
    (day: string) => (
      <CalendarDay
        day={day}
        size={cellWidth}
        theme={theme}
        selection={day === startDate ? 'selected' : undefined}
        disabled={day < firstDay || day > lastDay || blockedDates.includes(day)}
        onPress={handleCalendarUpdate}
      />
    ),
    [startDate, firstDay, lastDay, blockedDates, cellWidth, theme, handleCalendarUpdate],
  );
  return (
    <Calendar
      opensAt={startDate}
      width={calendarWidth}
      theme={theme}
      renderDay={renderDay}
      paddingBottom={paddingBottom}
    />
  );
}
