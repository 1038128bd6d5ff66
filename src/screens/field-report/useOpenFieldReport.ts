import { useCallback } from 'react';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';

/** Opens a field report about a campground, whose questions are those of the campground under review. */
export function useOpenFieldReport() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  return useCallback(
    (campgroundId: string) => {
      dispatch(updateUI({ displayedCampgroundToReviewId: campgroundId }));
      navigation.navigate('NativeStack', { screen: 'FieldReport', params: { campgroundId } });
    },
    [dispatch, navigation],
  );
}
