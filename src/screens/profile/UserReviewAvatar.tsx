import { EventedTouchableOpacity, Rating, Text, View } from '@/components';
import { AvatarLink, type AvatarLinkProps } from './AvatarLink';

interface Props extends Omit<AvatarLinkProps, 'size'> {
  onStartReview(): void;
}

/** Asks the signed-in user for a review. */
export function UserReviewAvatar({ onStartReview, ...person }: Props) {
  return (
    <View.Row gap="base">
      <AvatarLink size="largeXLarge" {...person} />
      <View.Column alignItems="flex-start">
        <Text.Body textAlign="left">{person.name}</Text.Body>
        <EventedTouchableOpacity eventID="campground_review_start" onPress={onStartReview}>
          <View.Column paddingVertical="base">
            <Text.BodySmallBold fontColor="$colors-interactionPrimary" marginVertical="small">
              Start Your Review
            </Text.BodySmallBold>
          </View.Column>
          <Rating size="mediumLarge" />
        </EventedTouchableOpacity>
      </View.Column>
    </View.Row>
  );
}
