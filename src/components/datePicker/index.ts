export { CalendarMonth } from './CalendarMonth';
export { DATE_FORMAT, END_DATE_ID, START_DATE_ID } from './constants';
export { DatePicker } from './DatePicker';
export { DatePickerHeader } from './DatePickerHeader';
export { getDayMark } from './dayMarks';
export { SegmentedDisplay } from './SegmentedDisplay';
export { useDatePicker } from './useDatePicker';
export { useMaxDrawerHeight } from './useMaxDrawerHeight';
