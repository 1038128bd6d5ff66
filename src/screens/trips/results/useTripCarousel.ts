/*
 * Links the carousel on the trip's map with the store in both directions. One hook reads the
 * results and the selection for the present mode, and the other writes back what was swiped to.
 */
import { useMemo } from 'react';
import { useCarouselResults } from '@/map/carousel';
import { useAppliedSearch, useDisplayedMapKey } from '@/map/contexts/SearchMapContext';
import type { ListedPlace } from '@/map/search/listedPlace';
import type { SelectedResult } from '@/map/search/types';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { selectTripUI } from '../state/tripUISelectors';
import { updateTripUI } from '../state/updateTripUI';
import { toTripResult, toTripSelection } from './tripResults';

/** What has a card on the trip's map in its present mode, and which card shows. */
export function useTripCarousel(searchResults: ListedPlace[]) {
  const ui = useAppSelector(selectTripUI);
  const stops = useAppSelector(selectWaypointsForDisplayedTrip);
  const { selectedResult } = useAppliedSearch();
  const found = useCarouselResults(searchResults);
  const stations = ui?.fuelStationResults;
  // An empty list of stations stays empty and shows no cards; only null or undefined brings the
  // stops back.
  const own = useMemo(() => (stations ?? stops).map(toTripResult), [stations, stops]);

  const isSearchMode = ui?.isSearchMode;
  const other = isSearchMode ? selectedResult : ui?.selectedFuelStationCarouselResult;
  // A selected stop takes precedence over the other selections, so it has to be null before a
  // station or a search result can show.
  const selected = ui?.selectedWaypointCarouselResult ?? other;
  const selection = useMemo(() => selected && toTripSelection(selected), [selected]);
  return { results: isSearchMode ? found : own, selection };
}

/** Selects what the user swiped to, and nothing else. */
export function useSelectTripResult() {
  const dispatch = useAppDispatch();
  const mapKey = useDisplayedMapKey();
  return (selection: SelectedResult) => {
    const isStop = selection.type === 'waypoints';
    if (!isStop && selection.type !== 'fuelStations') {
      dispatch(updateAppliedSearch({ selectedResult: selection }, mapKey));
      return;
    }
    // The three selections exclude each other. A stop left selected here would win over the
    // station just swiped to, so the one not chosen is set to null in the same update.
    dispatch(updateAppliedSearch({ selectedResult: null }, mapKey));
    dispatch(
      updateTripUI({
        selectedWaypointCarouselResult: isStop ? selection : null,
        selectedFuelStationCarouselResult: isStop ? null : selection,
      }),
    );
  };
}
