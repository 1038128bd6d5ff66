export { Calendar } from './Calendar';
export { CalendarDay } from './CalendarDay';
export { DATE_FORMAT, END_DATE_ID, START_DATE_ID } from './constants';
export { DatePicker } from './DatePicker';
export { DatePickerHeader } from './DatePickerHeader';
export { SegmentedDisplay } from './SegmentedDisplay';
export { selectedStatus, selectedStyle } from './selection';
export { useDatePicker } from './useDatePicker';
export { useMaxDrawerHeight } from './useMaxDrawerHeight';
