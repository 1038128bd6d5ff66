import { useLayoutEffect } from 'react';
import { hasValidCoords } from '@/map/geo/positions';
import { selectGeolocation } from '@/map/geolocation/geolocationSlice';
import { NEAR_ME } from '@/map/search/searchAround';
import { makeSelectAppliedSearch } from '@/map/search/searchConfigSelectors';
import { useSearchAround } from '@/map/search/useSearch';
import { useAppSelector, useAppStore } from '@/store/react';

const selectSearch = makeSelectAppliedSearch('search_tab');

/** A new user sees places at once, around the point that their network address tells. */
export function useFirstSearch() {
  const { getState } = useAppStore();
  const { geoIPPosition } = useAppSelector(selectGeolocation);
  const searchAround = useSearchAround();
  useLayoutEffect(() => {
    const { selectedResult, query, searchFilters } = selectSearch(getState()) ?? {};
    if (!hasValidCoords(geoIPPosition) || selectedResult || query || Object.keys(searchFilters ?? {}).length)
      return;
    searchAround({ lon: geoIPPosition.longitude, lat: geoIPPosition.latitude }, NEAR_ME);
  }, [getState, geoIPPosition, searchAround]);
}
