import { useCallback, useRef } from 'react';
import { useAppDispatch } from '@/store/react';
import type { AppThunk } from '@/store/types';
import { selectDisplayedMapKey } from '@/store/ui/uiSelectors';
import { useDisplayedMapKey } from '../contexts/SearchMapContext';
import { compareVisibleBounds } from '../geo/bounds';
import type { RegionFeature } from '../geo/camera';
import type { Bounds, LngLat } from '../geo/types';
import { onMapUpdate } from '../view/mapCommands';
import { CLUSTER_MAX_ZOOM_LEVEL } from './constants';
import { makeSelectAppliedSearch } from './searchConfigSelectors';
import { updateAppliedSearch } from './updateAppliedSearch';

/** A move by the user offers a search of the new area, and leaves the selection behind when it goes far out. */
const handleMove =
  ({ geometry, properties }: RegionFeature, mapKey?: string): AppThunk =>
  (dispatch, getState) => {
    const key = mapKey ?? selectDisplayedMapKey(getState());
    const { canSearchRegion, selectedResult } = makeSelectAppliedSearch(key)(getState()) ?? {};
    const { isUserInteraction, zoomLevel, visibleBounds } = properties;
    const update = {
      ...(!canSearchRegion && { canSearchRegion: true }),
      ...(selectedResult && zoomLevel <= CLUSTER_MAX_ZOOM_LEVEL + 1 && { selectedResult: null }),
    };
    if (isUserInteraction && Object.keys(update).length) dispatch(updateAppliedSearch(update, key));
    dispatch(onMapUpdate({ zoomLevel, visibleBounds, coordinates: geometry.coordinates as LngLat }, key));
  };

/** Takes the camera of each settled move into the store. */
export function useHandleOnRegionDidChange() {
  const dispatch = useAppDispatch();
  const mapKey = useDisplayedMapKey();
  const lastBounds = useRef<Bounds>(undefined);
  return useCallback(
    (region: RegionFeature) => {
      const { zoomLevel, visibleBounds } = region.properties;
      if (!(zoomLevel > 0) || compareVisibleBounds(visibleBounds, lastBounds.current)) return;
      lastBounds.current = visibleBounds;
      dispatch(handleMove(region, mapKey));
    },
    [dispatch, mapKey],
  );
}
