import { useFocusEffect } from '@react-navigation/native';
import { Fragment } from 'react';
import { Button, FetchPlaceholder, Image, Text, View } from '@/components';
import { AdBetweenReviews } from '@/marketing/ads/AdBetweenReviews';
import { UserReviewAvatar } from '@/screens/profile/avatar';
import { RatingBreakdown } from '@/screens/review/RatingBreakdown';
import { ReviewBlock } from '@/screens/review/ReviewBlock';
import { useNavToEditReview } from '@/screens/review/useNavToEditReview';
import { useReviews } from '@/screens/review/useReviews';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { buildSettings } from '@/utils/buildSettings';
import { CAMPGROUND_REVIEW_PREVIEW_COUNT } from '@/utils/counts';
import { useCampground } from '../details/useCampground';
import { GiveawayBox } from './GiveawayBox';
import { useNavToAllReviews } from './useNavToAllReviews';

const BADGE = `${buildSettings.AWS_PROD_PHOTOS_URL}/badges/explorer.png`;

/** Invites the first review of a place. */
function NoReviews({ name }: { name?: string }) {
  return (
    <>
      <Text.Body textAlign="left">{`There are no reviews of ${name}`}</Text.Body>
      <View.Row alignItems="center" gap="medium" marginTop="mediumLarge">
        <Image uri={BADGE} width="largeXLarge" height="largeXLarge" scaleVertically resizeMode="contain" />
        <View.Column flex={1} gap="small">
          <Text.TitleSmall textAlign="left">Earn an Explorer Badge!</Text.TitleSmall>
          <Text.Body textAlign="left">Be the first person to review this campground!</Text.Body>
        </View.Column>
      </View.Row>
      <View.Divider marginVertical="mediumLarge" />
    </>
  );
}

function StartReview({ campgroundId }: { campgroundId?: string }) {
  const user = useAppSelector(selectCurrentUser);
  const { navToAddReview } = useNavToEditReview();
  if (!user) return null;
  return (
    <>
      <UserReviewAvatar
        name={user.name}
        uri={user.avatarUrl}
        userId={user.id}
        onStartReview={() => navToAddReview({ campgroundId })}
      />
      <View.Divider marginVertical="mediumLarge" />
    </>
  );
}

/** What campers say of a place: the newest reviews, and the way to all of them. */
export function CampgroundReviews() {
  const campground = useCampground();
  const { id: campgroundId, name, reviewsCount } = campground;
  const { reviews, fetched } = useReviews('campgrounds');
  useFocusEffect(fetched.load);
  const { navigateToAllReviews } = useNavToAllReviews({ campgroundId, reviewsCount });
  // After a failed load the list is empty too.
  const hasNone = reviews.length === 0 && !reviewsCount;
  return (
    <View.Column marginHorizontal="mediumLarge" marginVertical="largeSmall">
      <Text.SubHeader textAlign="left" accessibilityRole="header" marginBottom="medium">
        Reviews
      </Text.SubHeader>
      {!hasNone && (
        <>
          <Text.BodySemiBold
            textAlign="left"
            fontColor="$colors-interactionPrimary"
            marginBottom="mediumLarge"
            eventID="campground_reviews_open"
            onPress={navigateToAllReviews}
          >
            {`${reviewsCount ?? reviews.length} ${reviewsCount === 1 ? 'review' : 'reviews'}`}
            <Text.Body>{` of ${name}`}</Text.Body>
          </Text.BodySemiBold>
          <RatingBreakdown campground={campground} />
          <GiveawayBox />
          <View.Divider marginVertical="mediumLarge" />
        </>
      )}
      {reviews.slice(0, CAMPGROUND_REVIEW_PREVIEW_COUNT).map((review, index) => (
        <Fragment key={review.id}>
          <AdBetweenReviews index={index} />
          <ReviewBlock review={review} renderingRelationship="campgrounds" />
          <View.Divider marginVertical="mediumLarge" />
        </Fragment>
      ))}
      {reviews.length === 0 && (
        <View.Column marginBottom={hasNone ? 'none' : 'medium'}>
          <FetchPlaceholder
            fetched={fetched}
            isInline
            whileLoading={hasNone ? null : undefined}
            failureText="The reviews couldn’t be loaded."
            empty={hasNone && <NoReviews name={name} />}
          />
        </View.Column>
      )}
      <StartReview campgroundId={campgroundId} />
      {Number(reviewsCount) > CAMPGROUND_REVIEW_PREVIEW_COUNT && (
        <Button.Outline eventID="campground_review_view_all" fullWidth onPress={navigateToAllReviews}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">View All Reviews</Text.CtaButton>
        </Button.Outline>
      )}
    </View.Column>
  );
}
