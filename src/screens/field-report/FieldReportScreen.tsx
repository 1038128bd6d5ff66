import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { getCampground } from '@/actions/fetch';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectDisplayedCampgroundToReviewId } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import { FieldReportWizard } from './FieldReportWizard';
import { useFieldReport } from './useFieldReport';

/** Loads what the steps show, when the flow opens and when the user comes back to it from another campground. */
function useFieldReportStart(isFirstStep: boolean) {
  const dispatch = useAppDispatch();
  const { campgroundId, setAmenityQuestions } = useFieldReport();
  const isFocused = useIsFocused();
  const isUnderReview = useAppSelector(selectDisplayedCampgroundToReviewId) === campgroundId;
  const hasStarted = useRef(false);
  useEffect(() => {
    if (!isFirstStep || !campgroundId || !isFocused || (hasStarted.current && isUnderReview)) return;
    if (!isUnderReview) dispatch(updateUI({ displayedCampgroundToReviewId: campgroundId }));
    if (!hasStarted.current) dispatch(getCampground(campgroundId));
    hasStarted.current = true;
    setAmenityQuestions();
  }, [dispatch, isFirstStep, campgroundId, isFocused, isUnderReview, setAmenityQuestions]);
}

export function FieldReportScreen() {
  const { stepIndex = 0 } = useRouteParams<'FieldReport'>();
  useFieldReportStart(stepIndex === 0);
  return <FieldReportWizard stepIndex={stepIndex} />;
}
