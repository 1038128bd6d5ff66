import { useCallback, useContext } from 'react';
import { useAppDispatch } from '@/store/react';
import { MapContext } from '../contexts/MapContext';
import { useDisplayedMapKey } from '../contexts/SearchMapContext';
import { addPaddingToGeoBounds, convertBboxToFilter } from '../geo/bounds';
import { hasValidCoords } from '../geo/positions';
import type { Bounds, LngLat } from '../geo/types';
import { MAP_SEARCH_BOUNDS_PADDING } from './constants';
import { changeSearch, MAP_AREA, NEAR_ME, type SearchPoint, searchAround } from './searchAround';
import type { AppliedSearch } from './searchConfigSlice';
import type { SelectedResult } from './types';

const FLIGHT_MS = 250;

// All of these change the search of the map they were made for, even when another map is in front by then.

export function useUpdateAppliedSearch() {
  const dispatch = useAppDispatch();
  const mapKey = useDisplayedMapKey();
  return useCallback(
    (config?: AppliedSearch) => {
      dispatch(changeSearch(config, mapKey));
    },
    [dispatch, mapKey],
  );
}

export function useSearchAround() {
  const dispatch = useAppDispatch();
  const mapKey = useDisplayedMapKey();
  return useCallback(
    (point: SearchPoint, query: string, selectedResult?: SelectedResult) => {
      dispatch(searchAround(point, query, selectedResult, mapKey));
    },
    [dispatch, mapKey],
  );
}

export function useSearchNearMe() {
  const searchAroundPoint = useSearchAround();
  const { camera } = useContext(MapContext);
  return useCallback(
    (position?: { coords: { latitude: number; longitude: number } }) => {
      if (!position || !hasValidCoords(position)) return;
      const { longitude, latitude } = position.coords;
      const centre: LngLat = [longitude, latitude];
      camera?.current?.flyTo(centre, FLIGHT_MS);
      searchAroundPoint({ lon: longitude, lat: latitude }, NEAR_ME);
    },
    [searchAroundPoint, camera],
  );
}

export function useUpdateSearchWithVisibleBounds() {
  const update = useUpdateAppliedSearch();
  return useCallback(
    (visibleBounds: Bounds) => {
      const bounds = addPaddingToGeoBounds(visibleBounds, MAP_SEARCH_BOUNDS_PADDING);
      update({ searchFilters: { bbox: convertBboxToFilter(bounds) }, query: MAP_AREA });
    },
    [update],
  );
}
