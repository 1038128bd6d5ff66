import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { MediaItem, Review } from '@/store/models/resources';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { toMonthId } from '@/utils/months';
import { addMediaForReviewUI, startReviewDraft, updateReviewUI } from './reviewUISlice';

interface NewReview {
  campgroundId?: string;
  locationCategory?: string;
  referralScreen?: string;
}

/** The way into the review wizard. Each entry opens a new one, even from above another, with an empty draft. */
export function useNavToEditReview() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  return {
    setCampgroundToReview(campgroundId?: string) {
      dispatch(updateUI({ displayedCampgroundToReviewId: campgroundId }));
    },

    navToAddReview({ campgroundId, locationCategory, referralScreen }: NewReview = {}) {
      dispatch(startReviewDraft(campgroundId));
      const stepIndex = 0;
      if (referralScreen === 'AlreadyListed') navigation.replace('EditReview', { stepIndex });
      else if (referralScreen === 'AddDetails')
        navigation.replace('EditReview', { stepIndex, addEditMode: true, locationCategory });
      else if (referralScreen === 'CampgroundDetails')
        navigation.push('EditReview', {
          stepIndex,
          addEditMode: false,
          locationCategory,
          referralScreen,
        });
      else navigation.push('EditReview', { stepIndex });
    },

    navToEditReview(campgroundId: string | undefined, review: Review, mediaItems: MediaItem[]) {
      dispatch(startReviewDraft(campgroundId));
      dispatch(addMediaForReviewUI(mediaItems));
      dispatch(updateReviewUI({ ...review, month: toMonthId(review.month) }));
      navigation.push('EditReview', { stepIndex: 0 });
    },
  };
}
