import { Card, EventedTouchableOpacity, Rating, Text, View, Written } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { JoinedReview } from '@/store/models/selectors';
import { useReviewDateLabel } from '../../../review/useReviewDateLabel';

interface Props {
  review: JoinedReview;
  isLast: boolean;
}

export function UserReviewItem({ review, isLast }: Props) {
  const { id: reviewId, title, rating, subjectId, meta } = review;
  const navigation = useSafeNavigation();
  const campgroundId = meta.campground?.id ?? subjectId ?? undefined;
  return (
    <EventedTouchableOpacity
      eventID="review_open"
      eventData={{ reviewId }}
      onPress={() => navigation.navigate('Review', { reviewId, campgroundId })}
    >
      <Card border marginBottom={isLast ? 'none' : 'medium'}>
        <View.Column padding="medium" gap="small">
          <Text.BodyBold textAlign="left" numberOfLines={1}>
            {meta.campground?.name}
          </Text.BodyBold>
          <Rating
            id={`review-${reviewId}-rating`}
            rating={rating}
            size="medium"
            label={useReviewDateLabel(review)}
          />
          <Text.BodySmall textAlign="left" numberOfLines={1}>
            <Written text={title} />
          </Text.BodySmall>
        </View.Column>
      </Card>
    </EventedTouchableOpacity>
  );
}
