/*
 * Checks the pure functions for ranges, statuses, weeks and sizes first, then the whole picker
 * inside a form by tapping days. The last test freezes the clock, since the first day that can be
 * chosen depends on the current date.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Form } from '@/components/form/Form';
import { FormContext } from '@/components/form/FormContext';
import { renderKit } from '@/components/testing/renderKit';
import { getWeeks } from './CalendarMonth';
import { DatePicker } from './DatePicker';
import { getNextRange } from './getNextRange';
import { selectedStatus } from './selection';
import { getCalendarSizes } from './useDatePicker';

// In order: a tap inside a full stay starts a new one, a later day completes an open stay, the
// same day starts over, an earlier day becomes the start, and an end without a start is dropped.
test.each([
  ['2027-06-10', '2027-06-14', '2027-06-12', '2027-06-12', ''],
  ['2027-06-10', '', '2027-07-01', '2027-06-10', '2027-07-01'],
  ['2027-06-10', null, '2027-06-10', '2027-06-10', ''],
  ['2027-06-10', undefined, '2027-06-08', '2027-06-08', ''],
  [null, '2027-06-14', '2027-06-20', '2027-06-20', ''],
])('from %s to %s, a tap on %s gives %s to %j', (start, end, tapped, startDate, endDate) => {
  expect(getNextRange({ startDate: start, endDate: end }, tapped)).toEqual({ startDate, endDate });
});

const june = (day: string) => `2027-06-${day}`;

// Days missing from the expected object must have no status. In a stay that starts and ends on the
// 10th, the start is checked first and wins.
test.each([
  ['10', '14', { '10': 'selectedStart', '12': 'selectedBetween', '14': 'selectedEnd' }],
  ['10', '10', { '10': 'selectedStart' }],
  ['10', '', { '10': 'selected' }],
  ['', '', {}],
])('a stay from %s to %s shows as one piece', (start, end, expected) => {
  const stay = { startDate: start && june(start), endDate: end && june(end) };
  const days = ['09', '10', '12', '14', '15'].map((day) => [
    day,
    selectedStatus({ dateString: june(day), ...stay }),
  ]);
  expect(Object.fromEntries(days.filter(([, status]) => status))).toEqual(expected);
});

test('a month is whole, also where the clocks change', () => {
  // Months count from 0, so this is March, when clocks change in many zones.
  const weeks = getWeeks(new Date(2027, 2, 1));
  expect(weeks[0]).toEqual([null, ...[1, 2, 3, 4, 5, 6].map((day) => `2027-03-0${day}`)]);
  expect(weeks.flat().filter(Boolean)).toHaveLength(31);
  expect(weeks.every((week) => week.length === 7)).toBe(true);
});

test('a calendar is never wider than it can use', () => {
  // 390 - 2 * 24 = 342; a side of 4 leaves 334, and (334 - 30) / 7 = 43.4 is rounded to 43.
  expect(getCalendarSizes(390, 24)).toEqual({ side: 4, calendarWidth: 334, cellWidth: 43 });
  expect(getCalendarSizes(1024, 24).calendarWidth).toBe(450);
});

test('taps write the dates of the form, from tomorrow on, and spare full days', () => {
  // Half an hour before midnight, a date taken in UTC would already be June 9 west of Greenwich.
  // The first free day must still be June 9, not June 10.
  jest.useFakeTimers({ now: new Date(2027, 5, 8, 23, 30), doNotFake: ['queueMicrotask'] });
  let values = {};
  renderKit(
    <Form disableHeader>
      <DatePicker blockedDates={['2027-06-10', '2027-06-20']} />
      <FormContext.Consumer>
        {(form) => {
          // Copied out at each render, so the checks below see what the last tap wrote.
          values = form.values ?? {};
          return null;
        }}
      </FormContext.Consumer>
    </Form>,
  );
  act(() => jest.runOnlyPendingTimers());
  const tap = (name: string) => fireEvent.click(screen.getByLabelText(name));
  // Today is before the first day that can be chosen, so this tap writes nothing.
  tap('Tuesday, June 8');
  expect(values).toEqual({});
  tap('Wednesday, June 9');
  // Blocked and outside the stay: June 9 remains an open start, which June 11 then completes.
  tap('Sunday, June 20');
  tap('Friday, June 11');
  expect(values).toEqual({ startDate: '2027-06-09', endDate: '2027-06-11' });
  expect(screen.getByText('06/11/27')).toBeTruthy();
  // A full day inside the stay belongs to it.
  tap('Thursday, June 10');
  // The tap went through because the day was part of the stay. As that stay was complete, a new
  // one begins.
  expect(values).toEqual({ startDate: '2027-06-10', endDate: '' });
  jest.useRealTimers();
});
