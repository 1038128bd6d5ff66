import { ScrollView } from 'react-native';
import { View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { UserSectionHeader } from '../UserSectionHeader';
import { useUserBadges } from '../useUser';
import { BadgeAvatar } from './BadgeAvatar';
import { ProfileSection } from './ProfileSection';
import type { SectionProps } from './User';

export function UserBadges({ user }: SectionProps) {
  const badges = useUserBadges();
  const isCurrentUser = useIsCurrentUser(user.id);
  const navigation = useSafeNavigation();
  if (!badges?.length) return null;
  return (
    <ProfileSection>
      <UserSectionHeader
        heading="Badges"
        actionText="See All"
        action={() => navigation.navigate('Badges', { isCurrentUser })}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View.Row gap="medium">
          {badges.map((badge) => (
            <BadgeAvatar key={badge.id} badge={badge} />
          ))}
        </View.Row>
      </ScrollView>
    </ProfileSection>
  );
}
