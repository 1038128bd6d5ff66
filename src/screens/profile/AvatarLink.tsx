import { EventedTouchableOpacity } from '@/components';
import type { SpacingName } from '@/components/theme';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useIsCurrentUser } from '../review/useIsCurrentUser';
import { Avatar } from './Avatar';

export interface AvatarLinkProps {
  size: number | SpacingName;
  uri?: string | null;
  name?: string | null;
  userId?: string;
}

/** A person's picture, which leads to the profile. */
export function AvatarLink({ size, uri, name, userId }: AvatarLinkProps) {
  const navigation = useSafeNavigation();
  const isOwn = useIsCurrentUser(userId);
  const openProfile = () =>
    isOwn ? navigation.navigate('Root', { screen: 'Me' }) : navigation.push('Profile', { userId });
  return (
    <EventedTouchableOpacity
      eventID="avatar"
      eventData={{ userId: userId ?? 'anonymous' }}
      accessibilityLabel={name ? `Profile of ${name}` : 'Profile'}
      onPress={userId ? openProfile : undefined}
    >
      <Avatar size={size} uri={uri} />
    </EventedTouchableOpacity>
  );
}
