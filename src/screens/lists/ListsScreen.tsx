import { useFocusEffect } from '@react-navigation/native';
import { getUserLists } from '@/actions/fetch';
import { Text, useFetched, View } from '@/components';
import { PagedList } from '@/components/list';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { selectCurrentUser, selectCurrentUserLists } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { getFirstNameFromName } from '../profile/getFirstNameFromName';
import { ListCard } from '../profile/page/lists/ListCard';
import { NoLists } from './NoLists';

/** All lists of a user: the own ones as they are, another's as their profile handed them over. */
export function ListsScreen() {
  const { userLists, userId, userName, forCurrentUser = !userLists && !userId } = useRouteParams<'Lists'>();
  const navigation = useSafeNavigation();
  const ownLists = useAppSelector(selectCurrentUserLists);
  const user = useAppSelector(selectCurrentUser);
  const lists = forCurrentUser ? ownLists : (userLists ?? []);
  const title = forCurrentUser ? 'My Lists' : `${getFirstNameFromName(userName)}'s Lists`;
  const [onScroll, , onTitleLayout] = useAnimatedHeader({ title, leftBack: true });

  const fetchedId = user?.listsCount ? user.id : userId;
  const fetched = useFetched(fetchedId ? getUserLists(fetchedId) : null);
  useFocusEffect(fetched.load);

  return (
    <View style={{ flex: 1 }}>
      <PagedList
        testID="lists"
        topInset="header"
        bottomInset="bottom"
        hasCards
        data={lists}
        fetched={fetched}
        failureText="The lists couldn’t be loaded."
        empty={<NoLists />}
        onScroll={onScroll}
        onEndReachedThreshold={0.25}
        renderItem={({ item }) => (
          <View.Column paddingHorizontal="mediumLarge" paddingBottom="medium">
            <ListCard
              list={item}
              viewList={() =>
                navigation.navigate('List', { listId: item.id, userId: item.authorId ?? undefined })
              }
            />
          </View.Column>
        )}
        ListHeaderComponent={
          <View.Column padding="mediumLarge" onLayout={onTitleLayout}>
            <Text.SubHeader textAlign="left">{title}</Text.SubHeader>
          </View.Column>
        }
      />
      <YourOfflineIndicator />
    </View>
  );
}
