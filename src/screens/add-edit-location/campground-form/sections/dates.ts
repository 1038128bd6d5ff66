/*
 * Defines the sections for the season and for the check-in and checkout times, along with the
 * formatters of their summary rows. Both store ISO date strings, of which the season shows only
 * month and day and the times only the hour and minutes. Values pass through `parse` first, so a
 * missing or malformed one leaves its row empty.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { SectionConfig, SummaryRow } from './SectionConfig';

/**
 * `parseISO` answers a malformed string with an Invalid Date instead of throwing, but `format`
 * throws on one. That is why validity is checked here, before any formatting.
 */
function parse(value: unknown): Date | undefined {
  const date = typeof value === 'string' ? parseISO(value) : undefined;
  return date && isValid(date) ? date : undefined;
}

/** May 01 */
export function toSeasonDay(value: unknown): string | undefined {
  // `MMMM` is the full name of the month and `dd` pads the day to two digits.
  const date = parse(value);
  return date && format(date, 'MMMM dd');
}

/** 3 P.M., 11:30 A.M. */
export function toHour(value: unknown): string | undefined {
  const date = parse(value);
  // Full hours drop their minutes: 15:00 gives "3 p.m." and 11:30 gives "11:30 a.m.", before both
  // are put in capitals.
  return date && format(date, date.getMinutes() === 0 ? 'h aaaa' : 'h:mm aaaa').toUpperCase();
}

/**
 * The switch wins over stored dates: while `season` is true both rows read the same, even if a
 * start or end is still among the values.
 */
const seasonRow = (label: string, id: string): SummaryRow => ({
  label,
  accessor: (values) => (values.season === true ? 'Year Around' : toSeasonDay(values[id])),
});

export const season: SectionConfig = {
  id: 'season',
  summary: {
    title: 'Season Open & Close',
    placeholder: 'Most campgrounds open and close on a specific day of a month.',
    content: [seasonRow('Season Open', 'seasonStart'), seasonRow('Season Close', 'seasonEnd')],
  },
  formConfig: {
    name: 'seasonGroup',
    type: 'group',
    label: 'Season Open & Close',
    children: [
      { name: 'season', type: 'switch', label: 'This campground is open Year Round' },
      {
        name: 'seasonRange',
        type: 'dateTimeRange',
        startId: 'seasonStart',
        startLabel: 'SEASON OPEN',
        endId: 'seasonEnd',
        endLabel: 'SEASON CLOSE',
        pickerType: 'date',
        lowOpacityDependsOn: true,
        dependsOn: { season: { exclusion: [true] } },
      },
    ],
  },
};

export const checkInOut: SectionConfig = {
  id: 'checkInOut',
  summary: {
    title: 'Check In & Check Out',
    placeholder: 'Help campers better plan arrivals and departures with check-in and checkout times.',
    content: [
      { label: 'Check In Time', accessor: ({ checkInTime }) => toHour(checkInTime) },
      { label: 'Checkout Time', accessor: ({ checkOutTime }) => toHour(checkOutTime) },
    ],
  },
  formConfig: {
    name: 'checkInOutGroup',
    type: 'group',
    label: 'Check In & Check Out',
    children: [
      {
        name: 'checkInOutRange',
        type: 'dateTimeRange',
        startId: 'checkInTime',
        startLabel: 'CHECK-IN TIME',
        endId: 'checkOutTime',
        endLabel: 'CHECKOUT TIME',
        pickerType: 'time',
      },
    ],
  },
};
