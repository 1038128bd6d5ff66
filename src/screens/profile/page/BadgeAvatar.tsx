/*
 * Draws a badge's picture with its count on the corner and, if there is one, its title below.
 */
import { moderateScale, Text, View } from '@/components';
import type { Badge } from '@/store/models/resources';
import Avatar from '../avatar';
import { TimesCircle } from '../levels/TimesCircle';

/** A badge in small; pale while it is not earned. */
export function BadgeAvatar({ badge: { imageUrl, level, title } }: { badge: Badge }) {
  // Only a level of exactly 0 fades the badge. A missing one keeps full opacity, yet gets no
  // circle.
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
