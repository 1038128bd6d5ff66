import { PlatformDateTimePicker, type PlatformDateTimePickerProps } from '@/platform/dateTimePicker';
import { DateTimeWheels } from './DateTimeWheels';

/** An inline picker for a date or a time of day. */
export const DateTimePicker = (props: PlatformDateTimePickerProps) =>
  PlatformDateTimePicker ? <PlatformDateTimePicker {...props} /> : <DateTimeWheels {...props} />;
