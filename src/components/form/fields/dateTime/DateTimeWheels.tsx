import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import type { PlatformDateTimePickerProps } from '@/platform/dateTimePicker';
import { WHEEL_ROW_HEIGHT, Wheel } from './Wheel';
import { getWheelColumns } from './wheelColumns';

/** The picker for browsers: one wheel for each part of the date or time. */
export function DateTimeWheels({ onDateChange, ...options }: PlatformDateTimePickerProps) {
  return (
    <View.Row justifyContent="center" style={styles.wheels}>
      <View style={styles.band} />
      {getWheelColumns(options).map(({ choose, ...column }) => (
        <Wheel key={column.name} {...column} onSelect={(index) => onDateChange(choose(index))} />
      ))}
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({
  wheels: { width: 310, maxWidth: '100%' },
  /** Marks the chosen row. */
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 2 * WHEEL_ROW_HEIGHT,
    height: WHEEL_ROW_HEIGHT,
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-baseNeutral',
  },
});
