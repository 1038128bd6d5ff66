import { useCallback, useEffect, useLayoutEffect } from 'react';
import { useHasChanged } from '@/components';
import { hasValidCoords } from '@/map/geo/positions';
import { getGeoIPLocation } from '@/map/geolocation';
import { type GeolocationState, selectGeolocation } from '@/map/geolocation/geolocationSlice';
import { GEO_IP_URL } from '@/map/geolocation/getGeoIPLocation';
import { NEAR_ME } from '@/map/search/searchAround';
import { makeSelectAppliedSearch } from '@/map/search/searchConfigSelectors';
import { useSearchAround } from '@/map/search/useSearch';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector, useAppStore } from '@/store/react';
import {
  selectGETRequests,
  selectIsLoadingCampgroundSearchResults,
} from '@/store/requests/requestsSelectors';
import type { RootState } from '@/store/types';

const selectSearch = makeSelectAppliedSearch('search_tab');

/** Without a connection nobody tells where the network address is, but the device may know where it is itself. */
const getStart = ({ geoIPPosition, position }: GeolocationState) =>
  [geoIPPosition, position.coords].find(hasValidCoords);

function selectHasSearched(state: RootState) {
  const { selectedResult, query, searchFilters } = selectSearch(state) ?? {};
  return Boolean(selectedResult || query || Object.keys(searchFilters ?? {}).length);
}

/** How the question stands that the first search waits for. */
const selectWait = (state: RootState) =>
  getStart(selectGeolocation(state)) || selectHasSearched(state)
    ? undefined
    : selectGETRequests(state)[GEO_IP_URL]?.state;

export const selectIsSearching = (state: RootState) =>
  selectIsLoadingCampgroundSearchResults(state) || selectWait(state) === 'inFlight';

/**
 * A new user sees places at once, around the point that their network address tells. Gives a way to ask again when
 * nobody told.
 */
export function useFirstSearch() {
  const { dispatch, getState } = useAppStore();
  const { geoIPPosition } = useAppSelector(selectGeolocation);
  // Each later fix is no reason to search again.
  const hasStart = useAppSelector((state) => Boolean(getStart(selectGeolocation(state))));
  const searchAround = useSearchAround();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a more exact address is another start
  useLayoutEffect(() => {
    const start = getStart(selectGeolocation(getState()));
    if (start && !selectHasSearched(getState()))
      searchAround({ lon: start.longitude, lat: start.latitude }, NEAR_ME);
  }, [getState, geoIPPosition, hasStart, searchAround]);

  const hasFailed = useAppSelector(selectWait) === 'rejected';
  const askAgain = useCallback(() => void dispatch(getGeoIPLocation()), [dispatch]);
  const isOffline = useAppSelector(selectIsOffline);
  const isBackOnline = useHasChanged(isOffline) && !isOffline;
  useEffect(() => {
    if (isBackOnline && hasFailed) askAgain();
  }, [isBackOnline, hasFailed, askAgain]);
  return hasFailed ? askAgain : undefined;
}
