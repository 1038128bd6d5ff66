import { useSyncExternalStore } from 'react';
import type { JoinedList } from '@/store/models/selectors';
import { listItemInList } from './savedItems';

type Saves = ReadonlyMap<string, boolean>;

let saves: Saves = new Map();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const getKey = (listId: string, campgroundId: string) => `${listId}/${campgroundId}`;

function replace(change: (next: Map<string, boolean>) => void) {
  const next = new Map(saves);
  change(next);
  saves = next;
  for (const listener of listeners) listener();
}

/** Shows a campground as saved in a list, or not, for as long as the write of it runs. */
export async function whileSaving(
  listId: string,
  campgroundId: string,
  isSaved: boolean,
  write: () => Promise<unknown>,
) {
  const key = getKey(listId, campgroundId);
  replace((next) => next.set(key, isSaved));
  try {
    await write();
  } finally {
    replace((next) => next.delete(key));
  }
}

export const isSaving = (listId: string, campgroundId: string) => saves.has(getKey(listId, campgroundId));

/** What is under way, for `isSavedInList`. */
export const usePendingSaves = () => useSyncExternalStore(subscribe, () => saves);

export const isSavedInList = (
  list: Pick<JoinedList, 'id' | 'meta'>,
  campgroundId?: string,
  pending?: Saves,
) =>
  Boolean(campgroundId) &&
  (pending?.get(getKey(list.id, String(campgroundId))) ?? Boolean(listItemInList(list, campgroundId)));
