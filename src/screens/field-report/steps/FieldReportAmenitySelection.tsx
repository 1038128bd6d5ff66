import { useCallback } from 'react';
import { asFetch } from '@/actions/asFetch';
import { pathSegment } from '@/api/paths';
import { View } from '@/components';
import type { AmenityQuestions } from '@/screens/campground/amenityQuestions/AmenityResponse';
import {
  type AmenityAnswers,
  AmenitySelection,
} from '@/screens/campground/amenityQuestions/AmenitySelection';
import { LoadedQuestions } from '@/screens/campground/amenityQuestions/LoadedQuestions';
import { getAmenityQuestionsForReview } from '@/screens/review/reviewCommands';
import { selectAmenityQuestions } from '@/screens/review/reviewUISelectors';
import { setAmenitySelection } from '@/screens/review/reviewUISlice';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { useFieldReport } from '../useFieldReport';
import { StepButtons } from './StepButtons';
import { StepBody, StepHeading } from './StepTexts';

const getQuestions = (campgroundId: string) =>
  asFetch((dispatch) => dispatch(getAmenityQuestionsForReview()).catch(() => undefined), {
    request: `campgrounds/${pathSegment(campgroundId)}/amenities-questions`,
  });

export function FieldReportAmenitySelection() {
  const dispatch = useAppDispatch();
  const questions = useAppSelector(selectAmenityQuestions) as unknown as AmenityQuestions;
  const { campgroundId } = useFieldReport();
  const keepAnswers = useCallback(
    (answers: AmenityAnswers) => void dispatch(setAmenitySelection(answers as Record<string, boolean>)),
    [dispatch],
  );
  return (
    <>
      <StepHeading>You're the expert.</StepHeading>
      <StepBody>
        As our eyes on the ground, you have the chance to tell us first hand about this campground.
      </StepBody>
      <View.Column marginTop="base">
        <LoadedQuestions questions={questions} fetch={getQuestions(campgroundId)}>
          <AmenitySelection questions={questions} onAmenityChange={keepAnswers} />
        </LoadedQuestions>
      </View.Column>
    </>
  );
}

export function FieldReportAmenitySelectionFooter() {
  const { next, postAmenitySelection } = useFieldReport();
  const saveAndGoOn = () => {
    postAmenitySelection();
    next();
  };
  return (
    <StepButtons primary={{ label: 'Next', eventID: 'field_report_amenity_next', onPress: saveAndGoOn }} />
  );
}
