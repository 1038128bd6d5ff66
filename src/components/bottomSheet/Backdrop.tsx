import { BottomSheetBackdrop } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { View } from '../view';

/** A press beside the sheet closes it. The keyboard has Escape for that and doesn't stop here. */
export const Backdrop = (props: ComponentProps<typeof BottomSheetBackdrop>) => (
  <BottomSheetBackdrop
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    {...props}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
  >
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel="Close"
      tabIndex={-1}
      style={StyleSheet.absoluteFill}
    />
  </BottomSheetBackdrop>
);
