import { useSafeNavigation } from '@/navigation/useSafeNavigation';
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
  };
}
