import { useCallback, useContext } from 'react';
import { ScrollView, standardsParser, Text } from '@/components';
import { FormHeaderTypes } from '@/components/form/header/FormHeaderTypes';
import type { AmenityQuestions } from '@/screens/campground/amenityQuestions/AmenityResponse';
import {
  type AmenityAnswers,
  AmenitySelection,
} from '@/screens/campground/amenityQuestions/AmenitySelection';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectAmenityQuestions } from '../reviewUISelectors';
import { setAmenitySelection } from '../reviewUISlice';
import { BottomActionContext } from './BottomActionContext';
import { useReviewHeader } from './useReviewHeader';

/** The fourth step: what the server would like to know of the campground. */
export function ReviewAmenitySelection({ addEditMode }: { addEditMode: boolean }) {
  const dispatch = useAppDispatch();
  const { onScroll } = useReviewHeader(addEditMode ? FormHeaderTypes.AddEdit : FormHeaderTypes.Wizard, true);
  const { height } = useContext(BottomActionContext).bottomActionDimensions;
  const questions = useAppSelector(selectAmenityQuestions);
  const keepAnswers = useCallback(
    (answers: AmenityAnswers) => void dispatch(setAmenitySelection(answers as Record<string, boolean>)),
    [dispatch],
  );
  return (
    <ScrollView
      isAnimated
      topInset="header"
      onScroll={onScroll}
      contentContainerStyle={{
        paddingHorizontal: standardsParser('mediumLarge'),
        paddingBottom: height + standardsParser('large', true),
      }}
    >
      <Text.SubHeader textAlign="left" accessibilityRole="header" marginTop="mediumLarge">
        Review Details
      </Text.SubHeader>
      <Text.Body textAlign="left" marginBottom="mediumLarge">
        You’re the expert! As our eyes on the ground, you have the chance to tell us first hand about this
        campground.
      </Text.Body>
      <AmenitySelection questions={questions as unknown as AmenityQuestions} onAmenityChange={keepAnswers} />
    </ScrollView>
  );
}
