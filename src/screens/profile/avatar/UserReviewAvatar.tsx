import { EventedTouchableOpacity, Rating, Text, View } from '@/components';
import { Avatar, type AvatarProps } from './Avatar';

interface Props extends AvatarProps {
  /** Where the stars stand: below the link, or beside it. */
  orientation?: 'horizontal' | 'vertical';
  rating?: number;
  onStartReview(): void;
}

/** Asks the signed-in user for a review. */
export function UserReviewAvatar({ orientation, rating, onStartReview, ...person }: Props) {
  const { name } = person;
  const isHorizontal = orientation === 'horizontal';
  const justifyContent = name ? 'flex-start' : 'center';
  const stars = <Rating size="mediumLarge" rating={rating} />;
  return (
    <View.Row>
      <Avatar size="largeXLarge" marginRight="base" {...person} />
      <View.Column alignItems="flex-start" justifyContent={justifyContent}>
        {name && <Text.Body textAlign="left">{name}</Text.Body>}
        <EventedTouchableOpacity eventID="campground_review_start" onPress={onStartReview}>
          <View.Column marginVertical="base">
            <Text.BodySmallBold fontColor="$colors-interactionPrimary" marginVertical="small">
              Start Your Review
            </Text.BodySmallBold>
          </View.Column>
          {!isHorizontal && stars}
        </EventedTouchableOpacity>
      </View.Column>
      {isHorizontal && (
        <View.Column marginLeft="medium" justifyContent={justifyContent}>
          {stars}
        </View.Column>
      )}
    </View.Row>
  );
}
