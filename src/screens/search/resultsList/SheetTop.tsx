import { type ComponentType, createContext, useContext } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ScaledStyleSheet, View } from '@/components';
import { BottomSheetListHeader, type BottomSheetListHeaderProps } from './BottomSheetListHeader';

interface SheetTopContent extends BottomSheetListHeaderProps {
  ListOpenFixedHeaderComponent?: ComponentType;
  onLayout?(event: LayoutChangeEvent): void;
}

/** The sheet takes a component for its handle, not a view: what that shows comes through here. */
export const SheetTopContext = createContext<SheetTopContent>({});

/** The grabber and the header: what can be pulled. */
export function SheetTop() {
  const { ListOpenFixedHeaderComponent, onLayout, ...header } = useContext(SheetTopContext);
  return (
    <View>
      <View style={styles.grabber}>
        <View.Handle />
      </View>
      <View onLayout={onLayout}>
        <BottomSheetListHeader {...header} />
        {ListOpenFixedHeaderComponent && <ListOpenFixedHeaderComponent />}
      </View>
    </View>
  );
}

const styles = ScaledStyleSheet.create({ grabber: { alignItems: 'center', paddingVertical: '@small' } });
