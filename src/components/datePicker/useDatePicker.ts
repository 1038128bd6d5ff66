/*
 * Gives a calendar its sizes, its text styles and its tap handler. The sizes follow from the width
 * of the safe area frame, or a share of it, while a tapped day goes with the current range through
 * `getNextRange` to `setDates`. The hook stores no dates: the caller owns them and has to pass the
 * new ones back in, or the next tap builds on the old range.
 */
import { useCallback, useMemo } from 'react';
import type { TextStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import {
  designStandards,
  ScaledStyleSheet,
  type SpacingName,
  scaleParser,
  standardsParser,
} from '@/components/theme';
import { type DateRange, getNextRange } from './getNextRange';

const MAX_WIDTH = 450;
const CELL_GAPS_WIDTH = 30;

export interface CalendarTheme {
  month: TextStyle;
  weekday: TextStyle;
  day: TextStyle;
  disabledDay: TextStyle;
}

const fontSize = (text: string) => ({ fontSize: scaleParser(text) });

/**
 * The hook memoises the result for as long as it is mounted. The theme thus keeps its identity and
 * gives memoised days and months no reason to redraw.
 */
const getTheme = (): CalendarTheme => ({
  month: { ...styles.month, ...fontSize('16@ms0.3') },
  weekday: { ...styles.weekday, ...fontSize('12@ms0.3') },
  day: { ...styles.day, ...fontSize('14@ms0.3') },
  disabledDay: styles.disabledDay,
});

/** Wider space than a calendar can use becomes equal margins. */
export function getCalendarSizes(frameWidth: number, sidePadding: number) {
  // An `outer` of 600 gives an `inner` of 450, sides of 75, a calendar of 450 and cells of (450 -
  // 30) / 7 = 60.
  const outer = Math.min(designStandards.tabletConstraint, frameWidth - 2 * sidePadding);
  const inner = Math.min(outer, MAX_WIDTH);
  // Where nothing is left to share out, the small spacing still remains on both sides, so the
  // calendar then ends up narrower than `inner`.
  const side = Math.max((outer - inner) / 2, standardsParser('small'));
  const calendarWidth = outer - 2 * side;
  // `cellWidth` is less than a column, which takes a full seventh of `calendarWidth`. `DatePicker`
  // uses it as the height of the band behind a day.
  return { side, calendarWidth, cellWidth: Math.round((calendarWidth - CELL_GAPS_WIDTH) / 7) };
}

interface DatePickerOptions extends DateRange {
  setDates(range: { startDate: string; endDate: string }): unknown;
  externalSidePadding?: SpacingName;
  /** The part of the screen's width that is the calendar's. */
  widthShare?: number;
}

/** What all calendars for a stay have in common: their sizes, their look and what a tap means. */
export function useDatePicker({
  startDate,
  endDate,
  setDates,
  externalSidePadding = 'mediumLarge',
  widthShare = 1,
}: DatePickerOptions) {
  const { width } = useSafeAreaFrame();
  const sidePadding = standardsParser(externalSidePadding);
  const { side, calendarWidth, cellWidth } = useMemo(
    () => getCalendarSizes(width * widthShare, sidePadding),
    [width, widthShare, sidePadding],
  );
  // Holds the range that the tap extends, so it has to be rebuilt when either date changes.
  const handleCalendarUpdate = useCallback(
    ({ dateString }: { dateString: string }) => {
      setDates(getNextRange({ startDate, endDate }, dateString));
    },
    [startDate, endDate, setDates],
  );
  return {
    calendarWidth,
    cellWidth,
    calendarHeight: scaleParser('308@mvs0.3'),
    theme: useMemo(getTheme, []),
    datePickerStyle: useMemo(() => [styles.calendar, { paddingHorizontal: side }], [side]),
    handleCalendarUpdate,
  };
}

const styles = ScaledStyleSheet.create({
  month: { color: '$colors-baseBrown', fontFamily: 'Montserrat-SemiBold', fontWeight: '600' },
  weekday: { color: '$colors-baseGray', fontFamily: 'Montserrat-Medium', fontWeight: '500' },
  day: { color: '$colors-baseBrown', fontFamily: 'Montserrat-SemiBold', fontWeight: '600' },
  disabledDay: { color: '$colors-baseGrayLight' },
  calendar: {
    borderBottomWidth: '1@s',
    borderBottomColor: '$colors-baseTint',
    backgroundColor: '$colors-baseWhite',
  },
});
