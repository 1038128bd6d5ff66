import { useCallback } from 'react';
import { useAdProtectedFeature } from '@/marketing/ads/useAdProtectedFeature';
import { selectTripActiveMode } from '@/screens/trips/tripUISlice';
import { useAppStore } from '@/store/react';
import type { RootState } from '@/store/types';
import { selectWaypointsForDisplayedTrip } from '@/store/ui/joinedSelectors';
import { standardizedCampgroundId } from '@/utils/campgrounds';
import { useDisplayedMapKey } from '../contexts/SearchMapContext';
import { hasMedia } from './hasMedia';

/** Any record that stands for a place. */
export interface PlaceRecord {
  id?: string | number;
  type?: string;
  locationId?: string | number;
  locationType?: string;
  [field: string]: unknown;
}

const stationTypes: Record<string, string | undefined> = {
  dumpStations: 'dump_station',
  waterStations: 'water_station',
};

const getLocationType = ({ type = '', locationType }: PlaceRecord) =>
  type === 'locationSearchResults' ? locationType : (stationTypes[type] ?? 'campground');

/** What the page of a place offers to do with the displayed trip. */
function getTripAction(state: RootState, campgroundId?: string) {
  if (selectTripActiveMode(state) === 'replaceStop') return 'replace';
  const isStop = selectWaypointsForDisplayedTrip(state).some(
    ({ subjectId }) => String(subjectId) === campgroundId,
  );
  return isStop ? 'remove' : 'add';
}

/** Opens the page of a place. */
export function useViewCampground() {
  const { getState } = useAppStore();
  const { navigateWithAd } = useAdProtectedFeature();
  const isTripMap = useDisplayedMapKey()?.includes('trip_');
  return useCallback(
    (result: PlaceRecord, fromSearch?: boolean, method: 'navigate' | 'push' = 'navigate') => {
      const campgroundId = standardizedCampgroundId(result as Parameters<typeof standardizedCampgroundId>[0]);
      const routeParams = {
        hasMedia: hasMedia(result),
        campgroundId,
        locationType: getLocationType(result),
        fromSearch,
        ...(isTripMap && { tripAction: getTripAction(getState(), campgroundId && String(campgroundId)) }),
      };
      return navigateWithAd({ routeName: 'MainCampgroundDetails', routeParams, method });
    },
    [getState, navigateWithAd, isTripMap],
  );
}
