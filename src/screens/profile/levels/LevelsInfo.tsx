/*
 * Lists the levels passed in the route, followed by a note on profile pictures and a button that
 * goes back. It fetches nothing itself: what it shows is what the calling screen had at the time
 * of the press.
 */
import type { LayoutChangeEvent } from 'react-native';
import { Button, ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { LevelInfoItem } from './LevelInfoItem';

export const LevelsInfoHeader = ({ onLayout }: { onLayout?(event: LayoutChangeEvent): void }) => (
  <View.Column padding="mediumLarge" onLayout={onLayout}>
    <Text.SubHeader accessibilityRole="header">Contribute to The Quarvel. Become a Legend!</Text.SubHeader>
  </View.Column>
);

/** Every level that there is. */
export function LevelsInfo() {
  // Without levels in the route the heading, the note and the button still appear, just with no
  // items between them.
  const { levels = [] } = useRouteParams<'LevelsInfo'>();
  const navigation = useSafeNavigation();
  // The two handlers belong together: one reports how far the page has scrolled, the other the
  // layout of the heading on it. The unused second value is skipped.
  const [onScroll, , onTitleLayout] = useAnimatedHeader({ title: 'Become a Legend', leftBack: true });
  return (
    <ScrollView isAnimated onScroll={onScroll} topInset="header" bottomInset="bottom">
      <LevelsInfoHeader onLayout={onTitleLayout} />
      <View.Column alignItems="center" paddingHorizontal="mediumLarge" paddingBottom="mediumLarge">
        {levels.map((level, index) => (
          <LevelInfoItem key={level.id ?? index} levelItem={level} />
        ))}
        <Text.BodySmall textAlign="center" marginBottom="medium">
          Users who have reached Guide, Ranger, or Legend status get their highest level displayed on their
          profile picture. This helps other campers quickly identify the most trustworthy and prolific
          reviewers.
        </Text.BodySmall>
        <Button.Unstyled eventID="levels_info_close" onPress={() => navigation.goBack()}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">Got it!</Text.CtaButton>
        </Button.Unstyled>
      </View.Column>
    </ScrollView>
  );
}
