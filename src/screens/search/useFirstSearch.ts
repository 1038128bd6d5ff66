import { useLayoutEffect } from 'react';
import { hasValidCoords } from '@/map/geo/positions';
import { type GeolocationState, selectGeolocation } from '@/map/geolocation/geolocationSlice';
import { NEAR_ME } from '@/map/search/searchAround';
import { makeSelectAppliedSearch } from '@/map/search/searchConfigSelectors';
import { useSearchAround } from '@/map/search/useSearch';
import { useAppSelector, useAppStore } from '@/store/react';

const selectSearch = makeSelectAppliedSearch('search_tab');

/** Without a connection nobody tells where the network address is, but the device may know where it is itself. */
const getStart = ({ geoIPPosition, position }: GeolocationState) =>
  [geoIPPosition, position.coords].find(hasValidCoords);

/** A new user sees places at once, around the point that their network address tells. */
export function useFirstSearch() {
  const { getState } = useAppStore();
  const { geoIPPosition } = useAppSelector(selectGeolocation);
  // Each later fix is no reason to search again.
  const hasStart = useAppSelector((state) => Boolean(getStart(selectGeolocation(state))));
  const searchAround = useSearchAround();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a more exact address is another start
  useLayoutEffect(() => {
    const start = getStart(selectGeolocation(getState()));
    const { selectedResult, query, searchFilters } = selectSearch(getState()) ?? {};
    if (!start || selectedResult || query || Object.keys(searchFilters ?? {}).length) return;
    searchAround({ lon: start.longitude, lat: start.latitude }, NEAR_ME);
  }, [getState, geoIPPosition, hasStart, searchAround]);
}
