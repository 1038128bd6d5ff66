import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { ActionTypes } from '@/store/ActionTypes';
import type { MediaItem, Review } from '@/store/models/resources';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';

interface NewReview {
  campgroundId?: string;
  locationCategory?: string;
  referralScreen?: string;
}

/** The way into the review wizard. */
export function useNavToEditReview() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  return {
    navToAddReview({ campgroundId, referralScreen }: NewReview = {}) {
      dispatch(updateUI({ displayedCampgroundToReviewId: campgroundId }));
      navigation.navigate('EditReview', { referralScreen });
    },
    navToEditReview(campgroundId: string | undefined, review: Review, mediaItems: MediaItem[]) {
      dispatch(updateUI({ displayedCampgroundToReviewId: campgroundId }));
      dispatch({ type: ActionTypes.RESET_REVIEW_UI, payload: {} });
      dispatch({ type: ActionTypes.ADD_MEDIA_FOR_REVIEW_UI, payload: { media: mediaItems } });
      dispatch({ type: ActionTypes.UPDATE_REVIEW_UI, payload: { ...review } });
      navigation.navigate('EditReview');
    },
  };
}
