export type { ListProps, ListRef } from './List';
export { List } from './List';
