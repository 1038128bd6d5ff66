/*
 * Shows one user's lists as cards, with a title that scrolls along and ties into the header. What
 * is shown comes from the route or the store, while a fetch started on focus refreshes it, so
 * lists already known appear without waiting. Pressing a card opens that list along with its
 * author.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useMemo } from 'react';
import { getUserLists } from '@/actions/fetch';
import { ScaledStyleSheet, Text, useFetched, View } from '@/components';
import { PagedList } from '@/components/list';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { makeSelectUserLists, selectCurrentUser, selectCurrentUserLists } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { getFirstNameFromName } from '@/utils/getFirstNameFromName';
import { ListCard } from '../profile/page/lists/ListCard';
import { NoLists } from './NoLists';

/** All lists of a user: the own ones as they are, another's as their profile handed them over. */
export function ListsScreen() {
  // With neither lists nor a user id in the route, the screen is taken to be the user's own. An
  // empty array still counts as handed over, so `userLists: []` gives another user's screen unless
  // `forCurrentUser` says otherwise.
  const { userLists, userId, userName, forCurrentUser = !userLists && !userId } = useRouteParams<'Lists'>();
  const navigation = useSafeNavigation();
  const ownLists = useAppSelector(selectCurrentUserLists);
  const user = useAppSelector(selectCurrentUser);
  // The profile may have been left before it had any to hand over.
  const storedLists = useAppSelector(useMemo(() => makeSelectUserLists(userId), [userId]));
  // The length decides, not mere presence: an empty array falls back to the store, and a store
  // without an entry gives an empty list, so `lists.length` below can be read for others' lists.
  // The selector is memoized by user id, so a render doesn't build a new one each time.
  const othersLists = userLists?.length ? userLists : (storedLists ?? []);
  const lists = forCurrentUser ? ownLists : othersLists;
  const title = forCurrentUser ? 'My Lists' : `${getFirstNameFromName(userName)}'s Lists`;
  const [onScroll, , onTitleLayout] = useAnimatedHeader({ title, leftBack: true });

  const fetchedId = user?.listsCount ? user.id : userId;
  const fetched = useFetched(fetchedId ? getUserLists(fetchedId) : null);
  // Runs whenever the screen gains focus, so coming back from a list loads again and not just the
  // first visit.
  useFocusEffect(fetched.load);

  // The title sits inside the scrolling list, and its measured layout goes to the header hook
  // along with the scroll position. With no cards the list has no side padding of its own, so the
  // title takes the wider 'mediumLarge'.
  return (
    <View style={{ flex: 1 }}>
      <PagedList
        testID="lists"
        topInset="header"
        bottomInset="bottom"
        hasCards
        contentContainerStyle={lists.length > 0 && styles.cards}
        data={lists}
        fetched={fetched}
        failureText="The lists couldn’t be loaded."
        empty={<NoLists />}
        onScroll={onScroll}
        onEndReachedThreshold={0.25}
        renderItem={({ item }) => (
          <View.Column paddingHorizontal="base" paddingBottom="medium">
            <ListCard
              list={item}
              gutter="base"
              viewList={() =>
                navigation.navigate('List', { listId: item.id, userId: item.authorId ?? undefined })
              }
            />
          </View.Column>
        )}
        ListHeaderComponent={
          <View.Column
            paddingHorizontal={lists.length > 0 ? 'base' : 'mediumLarge'}
            paddingVertical="mediumLarge"
            onLayout={onTitleLayout}
          >
            <Text.SubHeader textAlign="left">{title}</Text.SubHeader>
          </View.Column>
        }
      />
      <YourOfflineIndicator />
    </View>
  );
}

// The rest of a page's gutter is left free by the cards themselves.
const styles = ScaledStyleSheet.create({ cards: { paddingHorizontal: '@medium' } });
