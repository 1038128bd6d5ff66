/*
 * Shows the user's badges in a row that scrolls sideways, under a heading that links to the full
 * list. The badges come from a hook of their own; the user passed in only serves to tell whether
 * the profile is one's own, which the full list is told as well.
 */
import { ScrollView } from 'react-native';
import { moderateScale, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { Badge } from '@/store/models/resources';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import Avatar from '../avatar';
import { TimesCircle } from '../levels/TimesCircle';
import { UserSectionHeader } from '../UserSectionHeader';
import { useUserBadges } from '../useUser';
import { ProfileSection } from './ProfileSection';
import type { SectionProps } from './User';

/** A badge in small; pale while it is not earned. */
function BadgeAvatar({ badge: { imageUrl, level, title } }: { badge: Badge }) {
  // Level 0 gives a pale badge without a circle, level 1 a full one without a circle, level 3 a
  // full one marked "3x".
  return (
    <View.Column alignItems="center" style={{ opacity: level === 0 ? 0.3 : 1 }}>
      <View>
        <Avatar disabled uri={imageUrl} size="largeXLarge" />
        <TimesCircle level={level ?? 0} diameter={moderateScale(17, 0.3)} />
      </View>
      {title && (
        <Text.BodyXSmall marginTop="small" textAlign="center">
          {title}
        </Text.BodyXSmall>
      )}
    </View.Column>
  );
}

export function UserBadges({ user }: SectionProps) {
  const badges = useUserBadges();
  const isCurrentUser = useIsCurrentUser(user.id);
  const navigation = useSafeNavigation();
  // Undefined and empty are treated alike: the section goes as a whole, heading included.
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
