import { EventedTouchableOpacity, readableColumn, View } from '@/components';
import { SegmentedDisplay } from '@/components/datePicker';

interface DatePickerHeaderProps {
  startDate?: string | null;
  endDate?: string | null;
  onPress(): void;
}

/** The dates of the stay, to change them. */
export function DatePickerHeader({ startDate, endDate, onPress }: DatePickerHeaderProps) {
  return (
    <EventedTouchableOpacity
      eventID="fullscreen_map_open"
      testID="reservation_dates"
      activeOpacity={1}
      onPress={onPress}
    >
      <View.Column paddingBottom="base" style={readableColumn}>
        <SegmentedDisplay startDate={startDate} endDate={endDate} />
      </View.Column>
    </EventedTouchableOpacity>
  );
}
