import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { WHEEL_ROW_HEIGHT, Wheel } from './Wheel';
import { getWheelColumns, type WheelOptions } from './wheelColumns';

interface DateTimeWheelsProps extends WheelOptions {
  onDateChange(date: Date): void;
}

/** An inline picker for a date or a time of day: one wheel for each part. */
export function DateTimeWheels({ onDateChange, ...options }: DateTimeWheelsProps) {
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
