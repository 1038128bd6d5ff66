/** The form of every date that the pickers read and write. */
export const DATE_FORMAT = 'yyyy-MM-dd';
export const START_DATE_ID = 'startDate';
export const END_DATE_ID = 'endDate';

/** From Sunday on. */
export const WEEKDAY_NAMES = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];
