import { getUserLists } from '@/actions/fetch';
import { ListSection, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { UserSectionHeader } from '../../UserSectionHeader';
import { useUserLists } from '../../useUser';
import { NothingYet } from '../NothingYet';
import { PressableCard } from '../PressableCard';
import { ProfileSection } from '../ProfileSection';
import type { SectionProps } from '../User';
import { useSectionLoad } from '../useSectionLoad';
import { ListCard } from './ListCard';
import { useOpenLists } from './useOpenLists';

const SHOWN = 3;

function FirstList() {
  const navigation = useSafeNavigation();
  return (
    <PressableCard
      eventID="list_create"
      stripColor="$colors-interactionActive"
      onPress={() => navigation.navigate('NativeStack', { screen: 'AddToList' })}
    >
      <Text.BodyBold textAlign="left">Your First List</Text.BodyBold>
      <Text.BodySmall textAlign="left">Tap to Get Started</Text.BodySmall>
    </PressableCard>
  );
}

export function UserLists({ user }: SectionProps) {
  const { id, name, listsCount } = user;
  const isOwn = useIsCurrentUser(id);
  const lists = useUserLists();
  const fetched = useSectionLoad(id && listsCount !== 0 ? getUserLists(id) : null, listsCount);
  const { openList, openLists } = useOpenLists(user);
  return (
    <ProfileSection>
      <UserSectionHeader
        heading={isOwn ? 'My Lists' : 'Lists'}
        {...(Number(listsCount) > SHOWN && {
          actionText: `See All ${listsCount}`,
          action: () => openLists(lists),
        })}
      />
      <View.Column gap="medium">
        <ListSection
          data={lists}
          max={SHOWN}
          fetched={fetched}
          failureText="The lists couldn’t be loaded."
          empty={
            isOwn ? (
              <FirstList />
            ) : (
              <NothingYet>{`${name || 'User'} has not created any lists yet`}</NothingYet>
            )
          }
          renderItem={(list) => <ListCard list={list} viewList={() => openList(list)} />}
        />
      </View.Column>
    </ProfileSection>
  );
}
