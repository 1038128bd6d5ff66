/*
 * Fills a draggable list with forty numbered rows and marks the one chosen last. The header
 * reports its height on layout, and that height feeds the snap points, so the first render has
 * none.
 */
import { type Ref, useMemo, useState } from 'react';
import { EventedTouchableOpacity, Text } from '@/components';
import { DraggableFlatList, type DraggableListRef } from '@/components/draggableList';

const rows = Array.from({ length: 40 }, (_, index) => ({ id: String(index + 1) }));

export function GalleryDrawer({ listRef, height }: { listRef: Ref<DraggableListRef>; height: number }) {
  const [chosen, setChosen] = useState<string>();
  const [headerHeight, setHeaderHeight] = useState(0);
  // Distances from the top, undefined while either height is still 0. A height of 800 with a
  // header of 50 gives 240, 700 and 800. The memo keeps the same array until one of the heights
  // changes.
  const points = useMemo(
    () => (height && headerHeight ? [height * 0.3, height - headerHeight * 2, height] : undefined),
    [height, headerHeight],
  );
  return (
    <DraggableFlatList
      testID="gallery_drawer"
      listRef={listRef}
      snapPointsFromTop={points}
      showUnderlay
      onListHeaderLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
      renderHeader={() => <Text.BodySemiBold marginTop="base">Places nearby</Text.BodySemiBold>}
      data={rows}
      renderItem={({ item }) => (
        <EventedTouchableOpacity id={item.id} onPress={setChosen} style={{ padding: 16 }}>
          <Text.Body>
            Campsite {item.id}
            {item.id === chosen ? ', chosen' : ''}
          </Text.Body>
        </EventedTouchableOpacity>
      )}
    />
  );
}
