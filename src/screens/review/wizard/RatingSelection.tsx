import { useContext } from 'react';
import { Image, Rating, ScrollView, standardsParser, Text, useIsLow } from '@/components';
import { FormHeaderTypes } from '@/components/form/header/FormHeaderTypes';
import { useAppSelector } from '@/store/react';
import { selectReviewRating } from '../reviewUISelectors';
import { BottomActionContext } from './BottomActionContext';
import { useReviewedCampground } from './useReviewedCampground';
import { useReviewHeader } from './useReviewHeader';

interface RatingSelectionProps {
  addEditMode: boolean;
  /** A star that is not in the draft yet. */
  pendingRating?: number;
  onRate(rating: number): void;
}

/** The first step: one to five stars. */
export function RatingSelection({ addEditMode, pendingRating, onRate }: RatingSelectionProps) {
  const { onScroll } = useReviewHeader(addEditMode ? FormHeaderTypes.AddEdit : FormHeaderTypes.Default);
  const { height } = useContext(BottomActionContext).bottomActionDimensions;
  const rating = useAppSelector(selectReviewRating);
  const campground = useReviewedCampground();
  const fullEdge = addEditMode ? 244 : 275;
  // The stars must be in sight: nothing else on this step tells what to do.
  const edge = useIsLow() ? 90 : fullEdge;
  return (
    <ScrollView
      isAnimated
      topInset="header"
      onScroll={onScroll}
      contentContainerStyle={{ alignItems: 'center', paddingBottom: height + standardsParser('base', true) }}
    >
      <Image uri="add_review" width={edge} height={edge} scaleVertically />
      {addEditMode ? (
        <Text.Title accessibilityRole="header" marginVertical="medium">
          Rate this location
        </Text.Title>
      ) : (
        <Text.SubHeader accessibilityRole="header" marginVertical="medium">
          What do you think?
        </Text.SubHeader>
      )}
      <Rating
        size="largeXLarge"
        testID="ReviewRating"
        rating={pendingRating ?? rating}
        updateRating={({ rating: stars }) => onRate(stars)}
      />
      {addEditMode && (
        <Text.Body marginTop="mediumLarge" marginHorizontal="mediumLarge">
          {`Thank you for adding ${campground?.name ?? 'this location'}! Now earn points and prizes by leaving a review.`}
        </Text.Body>
      )}
    </ScrollView>
  );
}
