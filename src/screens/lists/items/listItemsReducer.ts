import type { JoinedListItem } from '@/store/models/selectors';

export type ListItemsAction =
  | { type: 'CREATE'; payload: { draftListItemId: string; newListItemId: string; campgroundId: string } }
  | { type: 'DELETE'; payload: { campgroundId: string } }
  | { type: 'UPDATE'; payload: { draftListItemId: string; note: string | null } }
  /** The list as the store has it now. */
  | { type: 'SYNC'; payload: { listItems: JoinedListItem[] } };

export const isRemoved = (item: { campgroundId?: string | null }) => !item.campgroundId;

const getCampgroundId = ({ campgroundId, meta }: JoinedListItem) => campgroundId || meta.campground?.id;

/**
 * Takes over what is new in the list, changed or gone. A removed item stays hidden at its place, since it can come back.
 * An item of a campground whose own one is gone takes its place: it was put back, or has got its id from the server.
 */
function takeOver(rows: JoinedListItem[], listItems: JoinedListItem[]): JoinedListItem[] {
  const byId = new Map(listItems.map((item) => [item.id, item]));
  const added = new Map(listItems.map((item) => [item.id, item]));
  for (const { id } of rows) added.delete(id);

  const kept = rows.flatMap((row) => {
    const current = byId.get(row.id);
    if (current && !isRemoved(row)) return [current];
    const successor = [...added.values()].find((item) => getCampgroundId(item) === getCampgroundId(row));
    if (successor) {
      added.delete(successor.id);
      return [successor];
    }
    return isRemoved(row) ? [row] : [];
  });

  for (const [index, item] of listItems.entries()) {
    if (!added.has(item.id)) continue;
    const before = kept.findIndex(({ id }) => id === listItems[index - 1]?.id);
    kept.splice(before + 1, 0, item);
  }
  return kept;
}

/** The items as a list screen shows them. A removed one is without its campground's id. */
export const listItemsReducer =
  (initialItems: JoinedListItem[]) =>
  (state: JoinedListItem[] = initialItems, { type, payload }: ListItemsAction): JoinedListItem[] => {
    switch (type) {
      case 'CREATE': {
        const { draftListItemId, newListItemId: id, campgroundId } = payload;
        return state.map((item) => (item.id === draftListItemId ? { ...item, id, campgroundId } : item));
      }
      case 'DELETE':
        return state.map((item) =>
          item.campgroundId === payload.campgroundId ? { ...item, campgroundId: '' } : item,
        );
      case 'UPDATE': {
        const edited = state.find(({ id }) => id === payload.draftListItemId);
        return state.map((item) => (item === edited ? { ...item, note: payload.note } : item));
      }
      case 'SYNC':
        return takeOver(state, payload.listItems);
      default:
        return state;
    }
  };
