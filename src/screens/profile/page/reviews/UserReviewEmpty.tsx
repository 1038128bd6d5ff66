import { Rating, Text } from '@/components';
import { NothingYet } from '../NothingYet';
import { PressableCard } from '../PressableCard';

interface Props {
  isCurrentUser: boolean;
  name?: string | null;
  onAddReview(): void;
}

export function UserReviewEmpty({ isCurrentUser, name, onAddReview }: Props) {
  if (!isCurrentUser) return <NothingYet>{`${name || 'User'} has not reviewed any campgrounds`}</NothingYet>;
  return (
    <PressableCard eventID="review_add" onPress={onAddReview}>
      <Rating size="medium" />
      <Text.BodyBold textAlign="left">Your First Review</Text.BodyBold>
      <Text.BodySmall textAlign="left">Tap to Get Started</Text.BodySmall>
    </PressableCard>
  );
}
