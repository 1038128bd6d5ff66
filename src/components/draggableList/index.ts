export { DraggableFlatList } from './DraggableFlatList';
export type { DraggableFlatListProps, DraggableListRef } from './types';
