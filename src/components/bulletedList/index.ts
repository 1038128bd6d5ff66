export type { UnorderedListProps } from './UnorderedList';
export { UnorderedList } from './UnorderedList';
