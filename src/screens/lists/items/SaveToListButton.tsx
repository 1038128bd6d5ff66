import { ActionButton } from '@/components';
import type { JoinedListItem } from '@/store/models/selectors';
import { isCampgroundInListItem } from '../savedItems';

type Change = (listItem: JoinedListItem, campgroundId: string) => void;

interface Props {
  listItem: JoinedListItem;
  campgroundId: string;
  addToList: Change;
  removeFromList: Change;
}

/** Takes a place out of its list, or puts it back. */
export function SaveToListButton({ listItem, campgroundId, addToList, removeFromList }: Props) {
  const isSaved = isCampgroundInListItem(listItem, campgroundId);
  const change = isSaved ? removeFromList : addToList;
  return (
    <ActionButton
      id="saveToList"
      testID="saveToList"
      eventID={isSaved ? 'list_item_remove' : 'list_item_add'}
      size="largeSmall"
      icon={isSaved ? 'heart' : 'heartActive'}
      tintColor={isSaved ? '$colors-interactionActive' : '$colors-baseBrown'}
      accessibilityLabel={isSaved ? 'Remove from List' : 'Save to List'}
      onPress={() => change(listItem, campgroundId)}
    />
  );
}
