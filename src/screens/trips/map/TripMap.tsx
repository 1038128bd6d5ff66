import { useCallback, useContext, useEffect, useMemo, useRef } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scaleParser, standardsParser, useInsets } from '@/components';
import { MapContext } from '@/map/contexts/MapContext';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import type { Bounds } from '@/map/geo/types';
import { useHandleOnRegionDidChange } from '@/map/search/useHandleOnRegionDidChange';
import { CenteredLoadingDots, Map, Route } from '@/map/view';
import type { CameraPadding } from '@/platform/map';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectIsLoadingCampgroundSearchResults } from '@/store/requests/requestsSelectors';
import { selectDisplayedTrip, selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { selectFuelSearch, selectTripUI } from '../state/tripUISelectors';
import { updateTripUI } from '../state/updateTripUI';
import { FuelStationShapeSource } from './FuelStationShapeSource';
import { getStopBounds } from './getStopBounds';
import { TripSearchPins } from './TripSearchPins';
import { useSeedTripSearch } from './useSeedTripSearch';
import { useSelectTripPin } from './useSelectTripPin';
import { WaypointShapeSource } from './WaypointShapeSource';

const FRAME_MS = 250;

/** A search begins and ends with the whole area in view, wherever the user has moved the map. */
function useFrameOnSearch(isSearching: boolean, bounds: Bounds | undefined, padding: CameraPadding) {
  const { camera } = useContext(MapContext);
  const wasSearching = useRef(isSearching);
  useEffect(() => {
    if (wasSearching.current === isSearching) return;
    wasSearching.current = isSearching;
    const { paddingTop = 0, paddingRight = 0, paddingBottom = 0, paddingLeft = 0 } = padding;
    const sides = [paddingTop, paddingRight, paddingBottom, paddingLeft];
    if (bounds?.[0]?.length) camera?.current?.fitBounds(bounds[0], bounds[1], sides, FRAME_MS);
  }, [camera, isSearching, bounds, padding]);
}

/** A pin stands on its place, so the northernmost one needs room above it. */
const PIN_HEIGHT = scaleParser('40@vs');

/** What lies over the map must not hide a stop. */
function usePadding(isSearchMode?: boolean, paddingBottom = 0) {
  const { header } = useInsets();
  return useMemo(() => {
    const side = scaleParser('40@vs') + standardsParser('mediumLarge');
    return {
      paddingTop: header + PIN_HEIGHT + (isSearchMode ? scaleParser('40@vs') : 0),
      paddingLeft: side,
      paddingRight: side,
      paddingBottom,
    };
  }, [header, isSearchMode, paddingBottom]);
}

/** The route with its stops, and what can become one. */
export function TripMap() {
  const dispatch = useAppDispatch();
  const trip = useAppSelector(selectDisplayedTrip);
  const stops = useAppSelector(selectWaypointsForDisplayedTrip);
  const ui = useAppSelector(selectTripUI);
  const isSearching = useAppSelector(selectIsLoadingCampgroundSearchResults);
  const isLoading = useAppSelector(selectFuelSearch) === 'loading' || isSearching;
  const { searchBounds } = useAppliedSearch();
  const { height } = useSafeAreaFrame();
  const padding = usePadding(ui?.isSearchMode, ui?.draggableHeaderHeight);
  const stopBounds = useMemo(() => getStopBounds(stops), [stops]);
  useSeedTripSearch(trip, stopBounds);

  const selectedStop = ui?.selectedWaypointCarouselResult;
  const selectedStation = ui?.selectedFuelStationCarouselResult;
  const selectStop = useSelectTripPin(selectedStop);
  const selectStation = useSelectTripPin(selectedStation);
  const clearSelection = useCallback(
    () => dispatch(updateTripUI({ selectedWaypointCarouselResult: null })),
    [dispatch],
  );
  const storeCamera = useHandleOnRegionDidChange();
  const attributionPosition = useMemo(
    () => ({ bottom: padding.paddingBottom, right: standardsParser('medium') }),
    [padding],
  );
  const followsSearch = ui?.activeMode === 'replaceStop' || ui?.activeMode === 'addFuel';
  const cameraBounds = followsSearch ? searchBounds : stopBounds;
  useFrameOnSearch(Boolean(ui?.isSearchMode), cameraBounds, padding);
  return (
    <>
      <Map
        id="trip"
        cameraBounds={cameraBounds}
        padding={padding}
        attributionPosition={attributionPosition}
        compassViewMarginsY={height / 3}
        onPress={clearSelection}
        onRegionDidChange={storeCamera}
      >
        <Route route={trip?.route} />
        <WaypointShapeSource
          waypoints={stops}
          selectedCarouselResult={selectedStop}
          onShapeSelected={selectStop}
        />
        {ui?.fuelStationResults && !ui.isSearchMode && (
          <FuelStationShapeSource
            fuelStations={ui.fuelStationResults}
            selectedResult={selectedStation}
            onPress={selectStation}
          />
        )}
        {ui?.isSearchMode && <TripSearchPins />}
      </Map>
      {isLoading && <CenteredLoadingDots />}
    </>
  );
}
