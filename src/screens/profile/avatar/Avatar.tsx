import { EventedTouchableOpacity, Image, useIsHorizontalTablet, View } from '@/components';
import { inMeTabs } from '@/navigation/mePages';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { AvatarPicture, type AvatarPictureProps, getDiameter } from './AvatarPicture';

/** The way to a person's profile; one's own is in the Me tab. */
function useOpenProfile(userId?: string) {
  const navigation = useSafeNavigation();
  const isOwn = useIsCurrentUser(userId);
  return () => {
    if (isOwn) navigation.navigate('Root', inMeTabs({ screen: 'Me' }));
    else if (userId) navigation.push('Profile', { userId });
  };
}

const sizes = {
  lightPill: { width: 35, height: 20 },
  lightPillSmall: { width: 26, height: 17 },
  lightPillXSmall: { width: 23, height: 13 },
};

type OrvoPillType = keyof typeof sizes;

/** The mark of a member. */
const OrvoPill = ({ type }: { type: OrvoPillType }) => (
  <Image uri="orvo_pill" {...sizes[type]} resizeMode="contain" accessibilityLabel="ORVO member" />
);

export interface AvatarProps extends AvatarPictureProps {
  /** Who it shows. */
  userId?: string;
  name?: string | null;
  isOrvo?: boolean | null;
  orvoPillType?: OrvoPillType;
  disabled?: boolean;
}

/** A person's round picture, which leads to the profile. */
export function Avatar({
  uri,
  size,
  userId,
  name,
  isOrvo,
  orvoPillType = 'lightPillSmall',
  disabled = false,
  ...layout
}: AvatarProps) {
  const openProfile = useOpenProfile(userId);
  const isHorizontalTablet = useIsHorizontalTablet();
  const picture = <AvatarPicture uri={uri} size={size} {...(!isOrvo && layout)} />;
  const pressable = disabled ? (
    picture
  ) : (
    <EventedTouchableOpacity
      eventID="avatar"
      eventData={{ userId: userId ?? 'anonymous' }}
      accessibilityLabel={name ? `Profile of ${name}` : 'Profile'}
      onPress={openProfile}
    >
      {picture}
    </EventedTouchableOpacity>
  );
  if (!isOrvo) return pressable;
  const pillTop = getDiameter(size) * (isHorizontalTablet ? 0.85 : 0.8);
  return (
    <View.Column alignItems="center" {...layout}>
      {pressable}
      <View style={{ position: 'absolute', top: pillTop, pointerEvents: 'none' }}>
        <OrvoPill type={orvoPillType} />
      </View>
    </View.Column>
  );
}
