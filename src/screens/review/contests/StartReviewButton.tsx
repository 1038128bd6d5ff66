import { Button, Text } from '@/components';
import { useNavToAutoComplete } from '@/screens/campground/useNavToAutoComplete';
import { useNavToEditReview } from '../useNavToEditReview';

/** Begins a review of the campground that the camper came from, or of one to be found first. */
export function StartReviewButton({ campgroundId }: { campgroundId?: string }) {
  const { navToAddReview } = useNavToEditReview();
  const { navToAutoCompleteForReview } = useNavToAutoComplete();
  const start = () => (campgroundId ? navToAddReview({ campgroundId }) : navToAutoCompleteForReview());
  return (
    <Button.Primary id="contests_start_review" eventID="contest_review_start" fullWidth onPress={start}>
      <Text.CtaButton fontColor="$colors-baseWhite">Start a Review</Text.CtaButton>
    </Button.Primary>
  );
}
