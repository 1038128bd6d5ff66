import { useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import { convertBboxToFilter, getBoundingBox } from '@/map/geo/bounds';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { useAppDispatch } from '@/store/react';
import type { TripUIUpdate } from '../state/tripUISlice';
import { updateTripUI } from '../state/updateTripUI';
import type { TripStop } from '../types';

const SEARCH_RADIUS_MILES = 25;

export const getMapBoundsForWaypoint = ({ latitude, longitude }: Pick<TripStop, 'latitude' | 'longitude'>) =>
  getBoundingBox({ latitude: latitude ?? undefined, longitude: longitude ?? undefined }, SEARCH_RADIUS_MILES);

function useSearchAroundStop() {
  const dispatch = useAppDispatch();
  const mapKey = useDisplayedMapKey();
  return (stop: TripStop, mode: TripUIUpdate) => {
    const searchBounds = getMapBoundsForWaypoint(stop);
    dispatch(updateTripUI(mode));
    dispatch(
      updateAppliedSearch(
        { searchFilters: { bbox: convertBboxToFilter(searchBounds) }, searchBounds },
        mapKey,
      ),
    );
  };
}

/** Offers the campgrounds around a stop as further stops. */
export function useAddWaypointNearTarget() {
  const search = useSearchAroundStop();
  return (target: TripStop) => search(target, { activeMode: 'addStop' });
}

/** Offers the campgrounds around a stop in its place. */
export function useMarkWaypointToReplace() {
  const search = useSearchAroundStop();
  return (stop: TripStop) => search(stop, { activeMode: 'replaceStop', waypointToReplace: stop });
}
