import pluralize from 'pluralize';
import type { LayoutChangeEvent } from 'react-native';
import { Button, Rating, ScaledStyleSheet, Text, View } from '@/components';
import { useNavToEditReview } from '@/screens/review/useNavToEditReview';
import { hasCampgroundRatings } from '@/utils/campgrounds';
import { useNavToAllReviews } from '../reviews/useNavToAllReviews';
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

interface Props {
  onNameLayout(event: LayoutChangeEvent): void;
  /** What one can do with the place follows when its name is there. */
  hasActions: boolean;
}

/** The place's name and rating, and what one can do with it. */
export function DetailsHeading({ onNameLayout, hasActions }: Props) {
  const { id, name } = useCampground();
  const { isStation } = usePlaceType();
  const { navToAddReview } = useNavToEditReview();
  const addReview = () => navToAddReview({ campgroundId: id, referralScreen: 'CampgroundDetails' });
  return (
    <>
      <View.Column marginTop="mediumSmall" onLayout={onNameLayout}>
        <Text.HeaderSmall textAlign="left" accessibilityRole="header">
          {name}
        </Text.HeaderSmall>
      </View.Column>
      {!isStation && <RatingButton onAddReview={addReview} />}
      {hasActions && <DetailsActions onAddReview={addReview} />}
    </>
  );
}

const styles = ScaledStyleSheet.create({
  rating: { alignItems: 'flex-start' },
  ratingLabel: { fontSize: 14 },
});
