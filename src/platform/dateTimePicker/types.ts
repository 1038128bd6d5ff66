export interface PlatformDateTimePickerProps {
  date: Date;
  mode: 'date' | 'time';
  minimumDate: Date;
  maximumDate: Date;
  minuteInterval: 15;
  onDateChange(date: Date): void;
}
