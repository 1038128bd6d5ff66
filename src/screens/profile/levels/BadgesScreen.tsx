import { ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { selectCurrentUserBadges } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { useUserBadges } from '../useUser';
import { Badge } from './Badge';

/** Every badge of a user. */
export function BadgesScreen() {
  const { isCurrentUser } = useRouteParams<'Badges'>();
  const ownBadges = useAppSelector(selectCurrentUserBadges);
  const userBadges = useUserBadges();
  const badges = isCurrentUser ? ownBadges : userBadges;
  const [onScroll, , onTitleLayout] = useAnimatedHeader({ title: 'Badges', leftBack: true });
  return (
    <ScrollView
      isAnimated
      onScroll={onScroll}
      topInset="header"
      bottomInset="bottom"
      topColor="$colors-baseNeutral"
      bottomColor="$colors-baseNeutral"
    >
      <View.Column alignItems="center" paddingHorizontal="mediumLarge">
        <Text.SubHeader marginVertical="mediumLarge" accessibilityRole="header" onLayout={onTitleLayout}>
          Badges
        </Text.SubHeader>
        {badges?.map((badge) => (
          <Badge key={badge.id} badge={badge} />
        ))}
      </View.Column>
    </ScrollView>
  );
}
