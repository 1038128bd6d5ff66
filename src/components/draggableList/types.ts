import type { ReactNode, Ref } from 'react';
import type { FlatListProps, LayoutChangeEvent } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface DraggableListRef {
  /** Moves the drawer to a point; with `force` also to the one it rests at. */
  snapToPoint(index: number, force?: boolean): void;
  snapToTop(): void;
  snapToBottom(): void;
  readonly currentSnapIndex: number;
}

type ListProps<Item> = Pick<
  FlatListProps<Item>,
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'getItemLayout'
  | 'initialNumToRender'
  | 'numColumns'
  | 'contentContainerStyle'
  | 'ListEmptyComponent'
>;

export interface DrawerProps {
  /** Distances from the top of the container, the topmost first. */
  snapPointsFromTop: number[];
  /** Default: the last point. */
  initialSnapIndex?: number;
  onSnappedToPoint?(index: number): void;
  listRef?: Ref<DraggableListRef>;
  /** Kept equal to the drawer's offset from the top. */
  translateY?: SharedValue<number>;
}

export interface DraggableFlatListProps<Item>
  extends ListProps<Item>,
    Omit<DrawerProps, 'snapPointsFromTop'> {
  /** Until they are known the drawer is not drawn, only its header is measured. */
  snapPointsFromTop?: number[];
  renderHeader?(): ReactNode;
  onListHeaderLayout?(event: LayoutChangeEvent): void;
  /** Dims the screen behind while the drawer rests at its top point. */
  showUnderlay?: boolean;
  testID?: string;
}
