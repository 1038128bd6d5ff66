/*
 * Gives the steps their shared state and the actions that move through the flow, leave it or write
 * to the server. The step and the campground come from the route, while the test's results come
 * from the context, so they outlast a single step. Each move pushes another 'FieldReport' screen
 * with the same campground and a new `stepIndex`.
 */
import { StackActions } from '@react-navigation/native';
import { useContext } from 'react';
import { getWriteResult, postNetworkReport as postReport } from '@/actions/write';
import { useGuardedCallback } from '@/components/hooks';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { getAmenityQuestionsForReview } from '@/screens/review/reviewCommands';
import { setAmenitySelection } from '@/screens/review/reviewUISlice';
import { ActionTypes } from '@/store/ActionTypes';
import { useAppStore } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { buildNetworkReport } from './buildNetworkReport';
import { FieldReportContext } from './FieldReportContext';
import { SpeedTestState, setHasStoredNetworkDetails } from './fieldReportState';
import { postAmenityAnswers } from './postAmenityAnswers';

/** The `stepIndex` of each. The last is for members only. */
export const FieldReportStep = {
  invitation: 0,
  place: 1,
  speedTest: 2,
  speed: 3,
  amenities: 4,
  thanks: 5,
  memberThanks: 6,
} as const;

/** How each step moves on, leaves the flow and writes to the server. */
export function useFieldReport() {
  const { dispatch, getState } = useAppStore();
  const navigation = useSafeNavigation();
  const { stepIndex = 0, campgroundId = '' } = useRouteParams<'FieldReport'>();
  const { fieldReportState, fieldReportDispatch } = useContext(FieldReportContext);
  const { computedSpeed, hasStoredNetworkDetails, testState } = fieldReportState;

  const goTo = (step: number) => navigation.push('FieldReport', { stepIndex: step, campgroundId });
  const next = () => goTo(stepIndex + 1);

  const postNetworkReport = useGuardedCallback(
    (speed?: number) => {
      // `??` lets a measured speed of 0 stand: with 0 passed and 12 in the state, the report says
      // 0.
      const report = buildNetworkReport(getState(), { campgroundId, computedSpeed: speed ?? computedSpeed });
      dispatch(getWriteResult(postReport(report)));
      // Set without waiting for the write to finish, so that `exit` and the thanks step don't send
      // the report again.
      fieldReportDispatch(setHasStoredNetworkDetails(true));
    },
    [dispatch, getState, campgroundId, computedSpeed, fieldReportDispatch],
  );

  const postAmenitySelection = useGuardedCallback(
    () => dispatch(postAmenityAnswers(campgroundId)),
    [dispatch, campgroundId],
  );

  const setAmenityQuestions = useGuardedCallback(() => {
    // Answers held from another campground would be written to this one.
    dispatch({ type: ActionTypes.ADD_AMENITY_QUESTIONS, payload: {} });
    // Both are emptied before the request goes out. If it fails, the error is swallowed and the
    // old answers are gone all the same.
    dispatch(setAmenitySelection({}));
    dispatch(getAmenityQuestionsForReview()).catch(() => undefined);
  }, [dispatch]);

  /** With a continuation the flow stays open, at its first step. */
  const exit = (continuation?: () => void) => {
    // A finished test is not lost when the camper leaves early. This holds for guests too, for
    // whom the test itself posted nothing.
    if (!hasStoredNetworkDetails && testState === SpeedTestState.COMPLETE) postNetworkReport();
    // Pushed steps are dropped first, so that the `goBack` below leaves the flow instead of
    // showing the step before.
    if (stepIndex > 0) navigation.dispatch(StackActions.popToTop());
    dispatch(updateUI({ displayedCampgroundToReviewId: null }));
    if (continuation) continuation();
    else navigation.goBack();
  };

  return {
    campgroundId,
    next,
    goTo,
    exit,
    postNetworkReport,
    postAmenitySelection,
    setAmenityQuestions,
    fieldReportState,
    fieldReportDispatch,
  };
}
