import { useEffect } from 'react';
import { getCampground, getContests } from '@/actions/fetch';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { campgroundReviewStartEvent } from '@/services/analytics/eventNames';
import { useAmplitudeEventParams } from '@/services/analytics/tracking/useAmplitudeEventParams';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import { isClientId } from '@/utils/clientIds';
import { getAmenityQuestionsForReview } from '../reviewCommands';
import { useWizard } from './ReviewWizardContext';
import { useReviewContest, useReviewedCampground } from './useReviewedCampground';
import { ReviewStep } from './useReviewWizard';

/** Loads what a new review needs, and reports its start, when the first step opens. */
export function useReviewStart(stepIndex: number) {
  const { dispatch, getState } = useAppStore();
  const { draft } = useWizard();
  const campground = useReviewedCampground();
  const contest = useReviewContest();
  const { buildCampgroundEventParams } = useAmplitudeEventParams(campground);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opened step
  useEffect(() => {
    if (stepIndex !== ReviewStep.rating || draft.get().review.id) return;
    const { campgroundId } = draft;
    const isOnServer = campgroundId !== undefined && !isClientId(campgroundId);
    // Without questions the amenity step is left out.
    if (isOnServer) dispatch(getAmenityQuestionsForReview()).catch(() => undefined);
    const user = selectCurrentUser(getState());
    AnalyticsService.iterableEvent({
      eventName: 'reviewStarted',
      email: user?.email ?? undefined,
      userId: user?.id,
      params: { campgroundId: campgroundId ?? campground?.id },
    });
    AnalyticsService.event(campgroundReviewStartEvent, buildCampgroundEventParams());
    if (!contest) dispatch(getContests());
    if (isOnServer && !campground) dispatch(getCampground(campgroundId));
  }, []);
}
