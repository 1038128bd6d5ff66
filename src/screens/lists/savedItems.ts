import type { JoinedList } from '@/store/models/selectors';

export const isCampgroundInListItem = (item: { campgroundId?: string | null }, campgroundId?: string) =>
  item.campgroundId === campgroundId;

/** The list's first item for the campground. */
export const listItemInList = (list: Pick<JoinedList, 'meta'>, campgroundId?: string) =>
  campgroundId ? list.meta.listItems.find((item) => isCampgroundInListItem(item, campgroundId)) : undefined;
