import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ListScreenProvider, useList } from '../ListScreenContext';
import { ListPage } from './ListPage';

/** A saved list: its places as rows and on a map. */
export function ListScreen() {
  const { listId = '', userId } = useRouteParams<'List'>();
  // Links name the list alone; its author is known once it is loaded.
  const { authorId } = useList();
  return (
    <ListScreenProvider id={getCurrentId(listId)} userId={authorId ?? userId}>
      <ListPage />
    </ListScreenProvider>
  );
}
