import { EventedTouchableOpacity, useIsHorizontalTablet, View } from '@/components';
import { AvatarPicture, type AvatarPictureProps, getDiameter } from './AvatarPicture';
import { OrvoPill, type OrvoPillType } from './OrvoPill';
import { useOpenProfile } from './useOpenProfile';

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
