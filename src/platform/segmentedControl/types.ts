import type { ViewStyle } from 'react-native';

export interface SegmentedControlProps {
  segments: string[];
  selectedIndex: number;
  onChange(index: number): void;
  accessibilityLabel?: string;
  testID?: string;
  fontStyle?: { color?: string; fontFamily?: string; fontSize?: number; fontWeight?: '500' };
  style?: ViewStyle;
}
