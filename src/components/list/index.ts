export type { ListRef } from './List';
export { List } from './List';
export type { PagedListProps } from './PagedList';
export { PagedList } from './PagedList';
