import { FlatList, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { isWeb } from '@/utils/platform';
import { ScaledStyleSheet } from '../theme';
import { View } from '../view';
import type { DraggableFlatListProps } from './types';
import type { DrawerGestures } from './useDrawerGestures';

interface Props<Item> extends Omit<DraggableFlatListProps<Item>, 'snapPointsFromTop' | 'listRef'> {
  gestures: DrawerGestures;
  firstPoint: number;
}

/** An item's own id, or its place in the list. */
const getKey = (item: unknown, index: number) => String((item as { id?: unknown })?.id ?? index);

/**
 * In a browser the page decides who gets a touch: at the top point the list scrolls, except that a pull down from
 * its beginning moves the drawer.
 */
function browserTouchAction({ isAtFirstPoint, isListAtTop }: DrawerGestures): ViewStyle {
  const touchAction = isAtFirstPoint ? (isListAtTop ? 'pan-down' : 'pan-y') : 'none';
  return { touchAction } as ViewStyle;
}

export function ListArea<Item>({
  gestures,
  firstPoint,
  data,
  renderItem,
  keyExtractor = getKey,
  getItemLayout,
  initialNumToRender,
  numColumns,
  contentContainerStyle,
  ListEmptyComponent,
}: Props<Item>) {
  const list = (
    <FlatList
      data={data}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      getItemLayout={getItemLayout}
      initialNumToRender={initialNumToRender}
      numColumns={numColumns}
      contentContainerStyle={contentContainerStyle}
      ListEmptyComponent={ListEmptyComponent}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      scrollEnabled={gestures.canScroll}
      scrollEventThrottle={16}
      onScroll={gestures.onScroll}
      style={[{ marginBottom: firstPoint }, isWeb && browserTouchAction(gestures)]}
    />
  );
  return (
    <GestureDetector gesture={gestures.listPan} touchAction="auto">
      <View style={styles.area}>
        {isWeb ? list : <GestureDetector gesture={gestures.listScroll}>{list}</GestureDetector>}
      </View>
    </GestureDetector>
  );
}

const styles = ScaledStyleSheet.create({ area: { flex: 1 } });
