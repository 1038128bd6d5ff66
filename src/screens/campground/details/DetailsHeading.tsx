import pluralize from 'pluralize';
import type { LayoutChangeEvent } from 'react-native';
import { Button, Rating, ScaledStyleSheet, Text, View } from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useNavToEditReview } from '@/screens/review/useNavToEditReview';
import { selectIsDisplayedTripCurrentUsers } from '@/screens/trips/displayedTrip';
import { useAppSelector } from '@/store/react';
import { hasCampgroundRatings } from '@/utils/campgrounds';
import { CampgroundCTAs } from '../features/CampgroundCTAs';
import { useNavToAllReviews } from '../reviews/useNavToAllReviews';
import { TripActions } from '../trip/TripActions';
import { DetailsActions } from './DetailsActions';
import { useCampground } from './useCampground';
import { usePlaceType } from './usePlaceType';

function RatingButton({ onAddReview }: { onAddReview(): void }) {
  const { id, rating, reviewsCount } = useCampground();
  const { navigateToAllReviews } = useNavToAllReviews({ campgroundId: id, reviewsCount });
  const hasRatings = hasCampgroundRatings(rating);
  return (
    <Button.Unstyled
      eventID="move_campground_rating"
      testID="campground_rating"
      onPress={hasRatings ? navigateToAllReviews : onAddReview}
      style={styles.rating}
    >
      <Rating
        rating={rating}
        size="mediumLarge"
        label={hasRatings ? pluralize('review', reviewsCount ?? 0, true) : 'Be the first to review!'}
        labelStyle={styles.ratingLabel}
      />
    </Button.Unstyled>
  );
}

/** The place's name and rating, and what one can do with it. */
export function DetailsHeading({ onNameLayout }: { onNameLayout(event: LayoutChangeEvent): void }) {
  const campground = useCampground();
  const { isStation } = usePlaceType();
  const { tripAction } = useRouteParams<'CampgroundDetails'>();
  const isOwnTrip = useAppSelector(selectIsDisplayedTripCurrentUsers);
  const { navToAddReview } = useNavToEditReview();
  const addReview = () =>
    navToAddReview({ campgroundId: campground.id, referralScreen: 'CampgroundDetails' });
  const hasTripAction = isOwnTrip && Boolean(tripAction);
  return (
    <>
      <View.Column marginTop="mediumSmall" onLayout={onNameLayout}>
        <Text.HeaderSmall textAlign="left" accessibilityRole="header">
          {campground.name}
        </Text.HeaderSmall>
      </View.Column>
      {!isStation && <RatingButton onAddReview={addReview} />}
      {!isStation && !hasTripAction && <CampgroundCTAs campground={campground} onAddReview={addReview} />}
      {hasTripAction && <TripActions tripAction={tripAction} campground={campground} />}
      {!isStation && <DetailsActions />}
    </>
  );
}

const styles = ScaledStyleSheet.create({
  rating: { alignItems: 'flex-start' },
  ratingLabel: { fontSize: 14 },
});
