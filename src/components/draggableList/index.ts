export { DraggableFlatList } from './DraggableFlatList';
export type { DraggableListRef } from './types';
