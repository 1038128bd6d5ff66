import { Button, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { useAuthProtectedCallback } from '../auth/gates/useAuthProtectedCallback';

/** Invites to save campgrounds, which begins with a search. */
export function NoLists() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const navigation = useSafeNavigation();
  const findCampgrounds = useAuthProtectedCallback(() => navigation.navigate('Search'), {
    resumeAfterAuth: true,
    screenModeOverride: 'screen',
    resetAfterRun: true,
  });
  return (
    <View.Column gap="medium">
      <View.Column gap="small">
        <Text.BodySemiBold textAlign="left">Save your favorite campgrounds</Text.BodySemiBold>
        <Text.BodySmall textAlign="left">
          Keep track of where you want to go. When you search, use the heart icon to save the campgrounds you
          like!
        </Text.BodySmall>
      </View.Column>
      <Button.Primary eventID="lists_find_campground" onPress={() => findCampgrounds()}>
        <Text.CtaButton fontColor="$colors-baseWhite">
          {isAuthenticated ? 'Find Campgrounds' : 'Join or Sign In'}
        </Text.CtaButton>
      </Button.Primary>
    </View.Column>
  );
}
