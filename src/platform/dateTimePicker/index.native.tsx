import DatePicker from 'react-native-date-picker';
import type { PlatformDateTimePickerProps } from './types';

/** The system's wheels, drawn in place. */
export function PlatformDateTimePicker({ minimumDate, maximumDate, ...props }: PlatformDateTimePickerProps) {
  // In time mode the system would turn a time of another year into the bound itself.
  const bounds = props.mode === 'date' && { minimumDate, maximumDate };
  return <DatePicker theme="light" {...props} {...bounds} />;
}

export type { PlatformDateTimePickerProps } from './types';
