import { useCallback } from 'react';
import { startFetch } from '@/actions/startFetch';
import { useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import { hasMedia } from '@/map/search/hasMedia';
import { type PlaceSource, toListedPlace } from '@/map/search/listedPlace';
import { useAdProtectedFeature } from '@/marketing/ads/useAdProtectedFeature';
import { selectWaypointsForDisplayedTrip } from '@/screens/trips/displayedTrip';
import { selectTripActiveMode } from '@/screens/trips/tripUISlice';
import { useAppStore } from '@/store/react';
import type { RootState } from '@/store/types';
import { getPlace } from './details/getPlace';

/** What the page of a place offers to do with the displayed trip. */
function getTripAction(state: RootState, campgroundId: string) {
  if (selectTripActiveMode(state) === 'replaceStop') return 'replace';
  const isStop = selectWaypointsForDisplayedTrip(state).some(
    ({ subjectId }) => String(subjectId) === campgroundId,
  );
  return isStop ? 'remove' : 'add';
}

/** Opens the page of the place that a record stands for. */
export function useViewCampground() {
  const { dispatch, getState } = useAppStore();
  const { navigateWithAd } = useAdProtectedFeature();
  const isTripMap = useDisplayedMapKey()?.includes('trip_');
  return useCallback(
    (record: PlaceSource, fromSearch?: boolean, method: 'navigate' | 'push' = 'navigate') => {
      const { locationId: campgroundId, locationType } = toListedPlace(record);
      const routeParams = {
        hasMedia: hasMedia(record),
        campgroundId,
        locationType,
        fromSearch,
        ...(isTripMap && { tripAction: getTripAction(getState(), campgroundId) }),
      };
      // Sent before the page takes the thread to draw itself, the request is answered meanwhile.
      dispatch(startFetch(getPlace(campgroundId, locationType)));
      return navigateWithAd({ routeName: 'MainCampgroundDetails', routeParams, method });
    },
    [dispatch, getState, navigateWithAd, isTripMap],
  );
}
