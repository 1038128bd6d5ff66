import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ScaledStyleSheet, View } from '@/components';

export interface BottomSheetListHeaderProps {
  renderHeader?(): ReactNode;
  onListHeaderLayout?(event: LayoutChangeEvent): void;
}

/** What stays visible of a list when its sheet is collapsed. */
export function BottomSheetListHeader({ renderHeader, onListHeaderLayout }: BottomSheetListHeaderProps) {
  return (
    <View onLayout={onListHeaderLayout}>
      <View.Column
        backgroundColor="$colors-baseWhite"
        alignItems="center"
        justifyContent="center"
        paddingBottom="small"
        style={styles.box}
      >
        {renderHeader?.()}
      </View.Column>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  box: { borderTopLeftRadius: '@borderRadiusMedium', borderTopRightRadius: '@borderRadiusMedium' },
});
