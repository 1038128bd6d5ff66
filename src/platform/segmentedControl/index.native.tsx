import PlatformSegmentedControl from '@react-native-segmented-control/segmented-control';
import type { SegmentedControlProps } from './types';

export function SegmentedControl({ segments, onChange, ...props }: SegmentedControlProps) {
  // Android's screen reader says these in place of the texts.
  const names = { testIDS: segments };
  return (
    <PlatformSegmentedControl
      {...props}
      {...names}
      values={segments}
      appearance="light"
      onChange={({ nativeEvent }) => onChange(nativeEvent.selectedSegmentIndex)}
    />
  );
}
