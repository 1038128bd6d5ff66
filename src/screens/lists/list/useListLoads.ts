import { useEffect, useState } from 'react';
import { getList, getListItemsForList, getUser } from '@/actions/fetch';
import { useFetched } from '@/components';
import { isClientId } from '@/utils/clientIds';
import { useList, useListUser } from '../ListScreenContext';

/** Loads the list when the store lacks it, and its items at each visit. What only this device knows needs neither. */
export function useListLoads(listId: string | undefined, isStored: boolean) {
  const id = listId && !isClientId(listId) ? listId : undefined;
  const list = useFetched(id ? getList(id) : null);
  const items = useFetched(id ? getListItemsForList(id) : null);
  // One that goes missing later was deleted.
  const [isNew] = useState(!isStored);

  const { load: loadList } = list;
  useEffect(() => {
    if (isNew) loadList();
  }, [isNew, loadList]);
  const { load: loadItems } = items;
  useEffect(loadItems, [loadItems]);

  // Who comes by a link has not seen the author yet, whose picture stands beside the notes.
  const { authorId } = useList();
  const { id: knownAuthorId } = useListUser();
  const { load: loadAuthor } = useFetched(authorId && !knownAuthorId ? getUser(authorId) : null);
  useEffect(loadAuthor, [loadAuthor]);

  // One press tries both again.
  const load = () => {
    loadList();
    if (items.state === 'failed') loadItems();
  };
  return { list: { ...list, load }, items };
}
