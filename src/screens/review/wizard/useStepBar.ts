import type { BottomActionProps } from '@/components/form/BottomAction';
import { useViewCampground } from '@/screens/campground/useViewCampground';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { campgroundReviewCompleteEvent } from '@/services/analytics/eventNames';
import { useAppSelector } from '@/store/react';
import { getCampgroundEventParams } from '@/utils/campgrounds';
import { selectAmenityQuestions, selectReviewState } from '../reviewUISelectors';
import { useWizard } from './ReviewWizardContext';
import { useReviewedCampground } from './useReviewedCampground';
import type { useReviewSaves } from './useReviewSaves';
import { ReviewStep, useReviewWizard } from './useReviewWizard';
import type { useStarInput } from './useStarInput';

type Bar = Pick<
  BottomActionProps,
  'text' | 'action' | 'leftText' | 'leftAction' | 'rightText' | 'rightAction' | 'rightDisabled'
>;

interface Step {
  stepIndex: number;
  addEditMode: boolean;
  saves: ReturnType<typeof useReviewSaves>;
  stars: ReturnType<typeof useStarInput>;
}

/** The buttons below a step; nothing where it has none, or draws its own. */
export function useStepBar({ stepIndex, addEditMode, saves, stars }: Step): Bar | undefined {
  const { draft, isPreparing } = useWizard();
  const { next, goBack, exit } = useReviewWizard();
  const { id } = useAppSelector(selectReviewState);
  const hasQuestions = Object.keys(useAppSelector(selectAmenityQuestions)).length > 0;
  const campground = useReviewedCampground();
  const viewCampground = useViewCampground();
  const showPlace = () => campground && viewCampground(campground, false, 'navigate');
  const back = { leftText: 'Back', leftAction: goBack };
  /** Saves the media too, so it waits until all that were picked are there. */
  const toSave = (rightText: string, rightAction: () => unknown) => ({
    ...back,
    rightText,
    rightAction,
    rightDisabled: isPreparing,
  });

  switch (stepIndex) {
    case ReviewStep.rating: {
      const saveRating = () => {
        stars.settle();
        saves.patchReview({ rating: draft.get().review.rating }, next);
      };
      if (id) return { text: 'Save', action: saveRating };
      const leave = () => {
        exit();
        showPlace();
      };
      return addEditMode ? { text: 'Go to Location Listing', action: leave } : undefined;
    }
    case ReviewStep.photos:
      if (id) return toSave('Save and Exit', saves.saveEdit);
      if (hasQuestions) return { ...back, rightText: 'Next', rightAction: next };
      return toSave('Save Review', saves.saveNewReview);
    case ReviewStep.amenities:
      return toSave('Save Review', saves.saveWithAmenities);
    case ReviewStep.sharing:
      return { text: 'Continue', action: next };
    case ReviewStep.thanks: {
      const finish = () => {
        AnalyticsService.event(campgroundReviewCompleteEvent, getCampgroundEventParams(campground));
        if (addEditMode && campground) showPlace();
        else exit();
      };
      return { text: 'Done', action: finish };
    }
    default:
      return undefined;
  }
}
