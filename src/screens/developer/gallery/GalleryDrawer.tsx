import { type Ref, useMemo, useState } from 'react';
import { DraggableFlatList, type DraggableListRef, Text, View } from '@/components';

const rows = Array.from({ length: 40 }, (_, index) => ({ id: index, name: `Campsite ${index + 1}` }));

export function GalleryDrawer({ listRef, height }: { listRef: Ref<DraggableListRef>; height: number }) {
  const [headerHeight, setHeaderHeight] = useState(0);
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
        <View.Column paddingHorizontal="mediumLarge" paddingVertical="mediumSmall">
          <Text.Body>{item.name}</Text.Body>
        </View.Column>
      )}
    />
  );
}
