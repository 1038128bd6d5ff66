import { useCallback } from 'react';
import { startFetch } from '@/actions/startFetch';
import { useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import { hasMedia } from '@/map/search/hasMedia';
import { type ListedPlace, type PlaceSource, toListedPlace } from '@/map/search/listedPlace';
import { useAdProtectedFeature } from '@/marketing/ads/useAdProtectedFeature';
import { findCampgroundStop } from '@/screens/trips/helpers/findCampgroundStop';
import { selectWaypointsForDisplayedTrip } from '@/screens/trips/state/displayedTrip';
import { selectTripActiveMode } from '@/screens/trips/state/tripUISelectors';
import { useAppStore } from '@/store/react';
import type { RootState } from '@/store/types';
import { getPlace } from './details/getPlace';

/** What the page of a place offers to do with the displayed trip. */
function getTripAction(state: RootState, place: ListedPlace) {
  if (selectTripActiveMode(state) === 'replaceStop') return 'replace';
  return findCampgroundStop(selectWaypointsForDisplayedTrip(state), place) ? 'remove' : 'add';
}

/** Opens the page of the place that a record stands for. */
export function useViewCampground() {
  const { dispatch, getState } = useAppStore();
  const { navigateWithAd } = useAdProtectedFeature();
  const isTripMap = useDisplayedMapKey()?.includes('trip_');
  return useCallback(
    (record: PlaceSource, fromSearch?: boolean, method: 'navigate' | 'push' = 'navigate') => {
      const place = toListedPlace(record);
      const { locationId: campgroundId, locationType } = place;
      const routeParams = {
        hasMedia: hasMedia(record),
        campgroundId,
        locationType,
        fromSearch,
        ...(isTripMap && { tripAction: getTripAction(getState(), place) }),
      };
      // Sent before the page takes the thread to draw itself, the request is answered meanwhile.
      dispatch(startFetch(getPlace(campgroundId, locationType)));
      return navigateWithAd({ routeName: 'MainCampgroundDetails', routeParams, method });
    },
    [dispatch, getState, navigateWithAd, isTripMap],
  );
}
