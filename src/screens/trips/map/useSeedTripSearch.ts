import { useEffect } from 'react';
import { useAppliedSearch, useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import type { Bounds } from '@/map/geo/types';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import type { Trip } from '@/store/models/resources';
import { useAppDispatch } from '@/store/react';

/** The first search of a trip's map runs along the route, with the filters that were chosen for the trip. */
export function useSeedTripSearch(trip: Trip | undefined, stopBounds: Bounds | undefined) {
  const dispatch = useAppDispatch();
  const mapKey = useDisplayedMapKey();
  const hasBounds = Boolean(useAppliedSearch().searchBounds?.[0]?.length);
  useEffect(() => {
    if (!trip || !stopBounds || hasBounds) return;
    const searchFilters = { ...trip.filterParams, tripRoute: trip.id };
    dispatch(updateAppliedSearch({ searchFilters, searchBounds: stopBounds }, mapKey));
  }, [dispatch, mapKey, trip, stopBounds, hasBounds]);
}
