import { StyleSheet, type ViewStyle } from 'react-native';

/** Browsers know "box-none" and "box-only" only from a registered style. */
export const pointerEventsStyles: Record<
  NonNullable<ViewStyle['pointerEvents']>,
  ViewStyle
> = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
});
