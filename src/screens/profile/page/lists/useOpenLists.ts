import { useRoute } from '@react-navigation/native';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { User } from '@/store/models/resources';
import type { JoinedList } from '@/store/models/selectors';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';

/** The ways from a profile to the user's lists. The Me tab has no screens for them: it opens a profile stack. */
export function useOpenLists({ id: userId, name }: Partial<User>) {
  const navigation = useSafeNavigation();
  const isOwn = useIsCurrentUser(userId);
  const isInProfileStack = useRoute().name === 'Profile';
  return {
    openList({ id: listId, authorId }: JoinedList) {
      const params = { listId, userId: authorId ?? undefined };
      if (isOwn && !isInProfileStack) navigation.navigate('Profile', { screen: 'List', params });
      else navigation.navigate('List', params);
    },
    openLists(userLists: JoinedList[]) {
      const own = { forCurrentUser: true };
      if (!isOwn)
        navigation.navigate('Lists', {
          userLists,
          userId,
          userName: name ?? undefined,
          forCurrentUser: false,
        });
      else if (isInProfileStack) navigation.navigate('Lists', own);
      else navigation.navigate('Profile', { screen: 'Lists', params: own });
    },
  };
}
