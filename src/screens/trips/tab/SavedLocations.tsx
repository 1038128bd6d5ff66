import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getUserLists } from '@/actions/fetch';
import { FetchPlaceholder, Text, useFetched, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';
import { selectCurrentUser, selectCurrentUserLists } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { Carousel } from './Carousel';
import { OutlinedAction } from './OutlinedAction';
import { reportRoadTripClick } from './reportRoadTripClick';
import { SectionHeading } from './SectionHeading';

/** The way to fill the first list. */
function SaveCampgrounds() {
  const navigation = useSafeNavigation();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const signIn = useAuthProtectedCallback(() => navigation.navigate('TripsTab', { screen: 'Trips' }), {
    screenModeOverride: 'screen',
    resumeAfterAuth: true,
    resetAfterRun: true,
  });
  const label = isSignedIn ? 'Find and Save Campgrounds' : 'Join or Sign In';
  const onPress = () => {
    reportRoadTripClick(label, label, 'Trips Screen');
    if (isSignedIn) navigation.navigate('Search', { screen: 'Search' });
    else signIn();
  };
  return (
    <View.Column gap="medium">
      <Text.Body textAlign="left">
        {isSignedIn ? 'Save your favorite campgrounds.' : 'Join to save your favorite campgrounds.'}
      </Text.Body>
      <OutlinedAction label={label} eventID="orvo_find_and_save_campgrounds" onPress={onPress} />
    </View.Column>
  );
}

/** The user's saved lists. */
export function SavedLocations() {
  const navigation = useSafeNavigation();
  const { userId } = useRouteParams<'Trips'>();
  const user = useAppSelector(selectCurrentUser);
  const lists = useAppSelector(selectCurrentUserLists);
  const ownerId = user && user.listsCount !== 0 ? user.id : userId;
  const fetched = useFetched(ownerId ? getUserLists(ownerId) : null);
  const { refresh } = fetched;
  useFocusEffect(useCallback(() => void refresh(), [refresh]));

  const hasSaves = lists.length > 1 || (lists.length === 1 && lists[0].itemsCount !== 0);
  const seeAll = () => {
    reportRoadTripClick('Saved Arrow Right');
    navigation.navigate('Lists', { forCurrentUser: true });
  };
  return (
    <View.Column gap="medium">
      <SectionHeading
        icon="heart"
        iconColor="$colors-interactionActive"
        title="Saved"
        seeAll={hasSaves ? { label: 'All lists', onPress: seeAll } : undefined}
      />
      {hasSaves ? (
        <Carousel
          data={lists}
          type="lists"
          generateImageUrl={({ photoUrl }) => photoUrl}
          onItemPress={({ id, authorId }) => {
            reportRoadTripClick('Saved Carousel Card');
            navigation.navigate('List', { listId: id, userId: authorId ?? undefined });
          }}
        />
      ) : (
        <View.Column paddingHorizontal="mediumLarge">
          {lists.length > 0 ? (
            <SaveCampgrounds />
          ) : (
            <FetchPlaceholder
              isInline
              fetched={fetched}
              failureText="Your lists couldn’t be loaded."
              empty={<SaveCampgrounds />}
            />
          )}
        </View.Column>
      )}
    </View.Column>
  );
}
