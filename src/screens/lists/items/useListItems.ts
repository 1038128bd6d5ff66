import { useReducer, useState } from 'react';
import type { JoinedListItem } from '@/store/models/selectors';
import { listItemsReducer } from './listItemsReducer';

/** The list's items with what has been done to them on this screen. */
export function useListItems(listItems: JoinedListItem[]) {
  const [reducer] = useState(() => listItemsReducer(listItems));
  const [rows, change] = useReducer(reducer, listItems);
  const [known, setKnown] = useState(listItems);
  if (known !== listItems) {
    setKnown(listItems);
    change({ type: 'SYNC', payload: { listItems } });
  }
  return [rows, change] as const;
}
