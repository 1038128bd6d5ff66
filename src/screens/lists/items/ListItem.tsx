import { memo, useContext, useMemo } from 'react';
import { View } from '@/components';
import { toListedPlace } from '@/map/search/listedPlace';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { SearchListCard } from '@/screens/search/listingCard';
import type { JoinedListItem } from '@/store/models/selectors';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { ListScreenContext, useListUser } from '../ListScreenContext';
import { AddEditItemNote } from '../note/AddEditItemNote';
import { SaveToListButton } from './SaveToListButton';
import { type ListItemHandlers, useListItemActions } from './useListItemActions';

interface Props extends ListItemHandlers {
  listItem: JoinedListItem;
}

/** A saved place in its list: its card, and the owner's note. */
export const ListItem = memo(function ListItem({ listItem, ...handlers }: Props) {
  const { id, campgroundId, note, meta } = listItem;
  const { id: listId, userId } = useContext(ListScreenContext);
  const { avatarUrl } = useListUser();
  const isOwner = useIsCurrentUser(userId);
  const navigation = useSafeNavigation();
  const actions = useListItemActions(id, handlers);
  const savedId = meta.campground?.id;
  const place = useMemo(
    () => toListedPlace(meta.campground ?? { id: campgroundId ?? '', type: 'campgrounds' }),
    [meta.campground, campgroundId],
  );
  const editNote = () =>
    navigation.navigate('NativeStack', {
      screen: 'EditListNote',
      params: { listId, userId, listItem: { id, note } },
    });
  return (
    <>
      <SearchListCard target={place}>
        {isOwner && savedId && <SaveToListButton listItem={listItem} campgroundId={savedId} {...actions} />}
      </SearchListCard>
      <View.Column marginHorizontal="mediumLarge" marginVertical="medium">
        <AddEditItemNote
          avatarUrl={avatarUrl}
          note={note}
          subjectType="listItems"
          subjectId={id}
          allowEdit={isOwner}
          onEditNote={editNote}
        />
      </View.Column>
    </>
  );
});
