import { ScaledStyleSheet } from '../theme';
import { outOfReach, View } from '../view';
import { DraggableListHeader } from './DraggableListHeader';
import { Drawer } from './Drawer';
import type { DraggableFlatListProps } from './types';

/** A drawer over the screen that holds a header and a list and rests at a few distances from the top. */
export function DraggableFlatList<Item>({ snapPointsFromTop, ...props }: DraggableFlatListProps<Item>) {
  const { renderHeader, onListHeaderLayout } = props;
  return (
    <>
      {/* Tells the caller the header's height, from which the snap points are made. */}
      <View {...outOfReach} pointerEvents="none" style={styles.measured}>
        <DraggableListHeader renderHeader={renderHeader} onListHeaderLayout={onListHeaderLayout} />
      </View>
      {snapPointsFromTop && <Drawer {...props} snapPointsFromTop={snapPointsFromTop} />}
    </>
  );
}

const styles = ScaledStyleSheet.create({
  measured: { position: 'absolute', top: 2000, left: 0, right: 0 },
});
