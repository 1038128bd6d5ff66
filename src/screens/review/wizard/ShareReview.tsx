import { useContext } from 'react';
import { ActionButton, ScrollView, standardsParser, Text, View } from '@/components';
import { FormHeaderTypes } from '@/components/form/header/FormHeaderTypes';
import { useAppDispatch } from '@/store/react';
import { shareReview } from '../reviewCommands';
import { BottomActionContext } from './BottomActionContext';
import { ContestPointsCard } from './ContestPointsCard';
import { useReviewedCampground } from './useReviewedCampground';
import { useReviewHeader } from './useReviewHeader';
import { useShareReview } from './useShareReview';

function ShareButtons({ id, title }: { id: string; title: string | null }) {
  const dispatch = useAppDispatch();
  const campground = useReviewedCampground() ?? {};
  const share = useShareReview({
    review: { id, title },
    campground,
    onShared: (record) => void dispatch(shareReview(record)),
  });
  return (
    <>
      <Text.Body textAlign="left" marginBottom="medium">
        {'Earn '}
        <Text.BodySemiBold>+5 points</Text.BodySemiBold>
        {' when you share your review on each of these platforms:'}
      </Text.Body>
      <View.Column rowGap="medium" alignItems="flex-start">
        <ActionButton
          id="facebook"
          label="Share on Facebook"
          icon="facebook"
          eventID="share_review_facebook"
          onPress={() => share('facebook')}
        />
        <ActionButton
          id="twitter"
          label="Share on Twitter"
          icon="twitter"
          eventID="share_review_twitter"
          onPress={() => share('twitter')}
        />
      </View.Column>
    </>
  );
}

/** The fifth step: the review is saved, and can be shared once the server has it. */
export function ShareReview({ addEditMode }: { addEditMode: boolean }) {
  const { review, onScroll } = useReviewHeader(
    addEditMode ? FormHeaderTypes.AddEdit : FormHeaderTypes.Trapped,
  );
  const { height } = useContext(BottomActionContext).bottomActionDimensions;
  return (
    <ScrollView
      isAnimated
      topInset="header"
      onScroll={onScroll}
      style={{ marginBottom: height }}
      contentContainerStyle={{ paddingHorizontal: standardsParser('mediumLarge') }}
    >
      <ContestPointsCard />
      <Text.SubHeader textAlign="left" accessibilityRole="header" marginTop="mediumLarge">
        Review Saved
      </Text.SubHeader>
      {review.id && <ShareButtons id={review.id} title={review.title ?? null} />}
    </ScrollView>
  );
}
