import PlatformSegmentedControl from '@react-native-segmented-control/segmented-control';
import { useWindowDimensions } from 'react-native';
import { isAndroid } from '@/utils/platform';
import type { SegmentedControlProps } from './types';

export function SegmentedControl({ segments, onChange, fontStyle, ...props }: SegmentedControlProps) {
  const { fontScale } = useWindowDimensions();
  // Android's texts would grow with the phone's and not fit; those of iPhones don't.
  const fontSize = fontStyle?.fontSize && fontStyle.fontSize / (isAndroid ? fontScale : 1);
  // Android's screen reader says these in place of the texts.
  const names = { testIDS: segments };
  return (
    <PlatformSegmentedControl
      {...props}
      {...names}
      fontStyle={{ ...fontStyle, fontSize }}
      values={segments}
      appearance="light"
      onChange={({ nativeEvent }) => onChange(nativeEvent.selectedSegmentIndex)}
    />
  );
}
