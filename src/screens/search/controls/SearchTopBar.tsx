import type { RefObject } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacingStandards, View, verticalScale } from '@/components';
import type { SheetHandle } from '../resultsList/BottomSheetList';
import { SplitAutoCompleteDatesInput } from './SplitAutoCompleteDatesInput';

/** The white bar above the map. */
export function SearchTopBar({ searchListRef }: { searchListRef: RefObject<SheetHandle | null> }) {
  const { top } = useSafeAreaInsets();
  return (
    <View.Column
      backgroundColor="$colors-baseWhite"
      justifyContent="flex-end"
      paddingHorizontal="medium"
      paddingBottom="small"
      style={{ height: top + verticalScale(spacingStandards.xLarge) }}
    >
      <SplitAutoCompleteDatesInput id="search" searchListRef={searchListRef} />
    </View.Column>
  );
}
