/*
 * Connects the two date fields of the form with the calendar. The dates live in the form, not in
 * local state: a tap goes to `handleCalendarUpdate`, which works out the next stay and hands it to
 * `setDates`, and the changed form values then restyle the days. The segments show the same two
 * values, above the calendar or beside it on a low screen.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { useCallback, useLayoutEffect, useState } from 'react';
import { useForm, useFormActions } from '@/components/form/useForm';
import { useInsetsPadding, useIsLow } from '@/components/hooks';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { Calendar } from './Calendar';
import { CalendarDay } from './CalendarDay';
import { DATE_FORMAT, END_DATE_ID, START_DATE_ID } from './constants';
import { SegmentedDisplay } from './SegmentedDisplay';
import { selectedStatus } from './selection';
import { useDatePicker } from './useDatePicker';

const DEFAULT_PADDING_BOTTOM = 48;

interface DatePickerProps {
  /** The day before the first one that can be chosen; default today. */
  minDate?: string;
  /** Space below the calendar. */
  paddingBottom?: number;
  title?: string;
  /**
   * As `yyyy-MM-dd`; a date in another form matches no day.
   */
  blockedDates?: string[];
}

/**
 * Shared, so that the default keeps its identity. A new `[]` at each render would rebuild
 * `renderDay` and redraw the memoised months.
 */
const noDates: string[] = [];

/**
 * `2027-06-30` gives `2027-07-01`. Without a date, or with an empty text, it counts from now and
 * gives tomorrow.
 */
const getDayAfter = (date?: string) => format(addDays(date ? parseISO(date) : new Date(), 1), DATE_FORMAT);

/** Chooses the days of a stay for the form around. */
export function DatePicker({
  minDate,
  paddingBottom = DEFAULT_PADDING_BOTTOM,
  title,
  blockedDates = noDates,
}: DatePickerProps) {
  const { header } = useInsetsPadding();
  const isLow = useIsLow();
  const { setHeaderOptions } = useFormActions();
  const { value: startDate, setValue: setStartDate } = useForm<string>(START_DATE_ID);
  const { value: endDate, setValue: setEndDate } = useForm<string>(END_DATE_ID);
  // Worked out once at mount: a later change of `minDate`, or midnight going by, doesn't move it.
  const [firstDay] = useState(() => getDayAfter(minDate));

  // A layout effect runs before the screen is painted, so the header doesn't first show without
  // its title.
  useLayoutEffect(() => {
    setHeaderOptions?.({ title, hideShadow: true });
  }, [title, setHeaderOptions]);

  const setDates = useCallback(
    (range: { startDate: string; endDate: string }) => {
      // Both fields are written on each tap, because a new start comes with an empty `endDate`
      // that has to clear the old one.
      setStartDate(range.startDate);
      setEndDate(range.endDate);
    },
    [setStartDate, setEndDate],
  );
  // On a low screen the calendar is sized for half the width, which leaves the rest to the
  // segments.
  const { calendarWidth, calendarHeight, cellWidth, theme, datePickerStyle, handleCalendarUpdate } =
    useDatePicker({
      startDate,
      endDate,
      setDates,
      widthShare: isLow ? 0.5 : 1,
    });
  // The dates must be among the dependencies: the months are memoised and show a new choice
  // because this function changes.
  const renderDay = useCallback(
    (day: string) => {
      // With June 9 to 11 chosen, a blocked June 10 can still be tapped, while a blocked June 20
      // can't. A day before `firstDay` stays disabled even if it is selected.
      const selection = selectedStatus({ dateString: day, startDate, endDate });
      return (
        <CalendarDay
          day={day}
          size={cellWidth}
          theme={theme}
          selection={selection}
          // A stay may span full days, which then belong to it.
          disabled={day < firstDay || (!selection && blockedDates.includes(day))}
          onPress={handleCalendarUpdate}
        />
      );
    },
    [startDate, endDate, firstDay, blockedDates, cellWidth, theme, handleCalendarUpdate],
  );

  return (
    <View style={[styles.screen, isLow && styles.sideBySide, { paddingTop: header, paddingBottom }]}>
      <View style={isLow && styles.fill}>
        <SegmentedDisplay startDate={startDate} endDate={endDate} />
      </View>
      <View style={isLow ? styles.beside : [styles.below, datePickerStyle]}>
        <Calendar
          opensAt={startDate}
          width={calendarWidth}
          monthHeight={calendarHeight}
          theme={theme}
          renderDay={renderDay}
        />
      </View>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  screen: { flex: 1, backgroundColor: '$colors-baseWhite' },
  fill: { flex: 1 },
  sideBySide: { flexDirection: 'row' },
  beside: { paddingRight: '@mediumLarge' },
  below: { flex: 1, alignSelf: 'center', marginTop: '@mediumLarge' },
});
