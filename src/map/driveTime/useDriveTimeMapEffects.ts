import { useContext, useEffect } from 'react';
import { useAppDispatch } from '@/store/react';
import type { AppThunk } from '@/store/types';
import { MapContext } from '../contexts/MapContext';
import { useAppliedSearch, useDisplayedMapKey } from '../contexts/SearchMapContext';
import { polylineBounds } from '../geo/bounds';
import type { Bounds } from '../geo/types';
import { makeSelectAppliedSearch } from '../search/searchConfigSelectors';
import { updateAppliedSearch } from '../search/updateAppliedSearch';
import { clearIsolines, loadIsolines } from './driveTimeCommands';
import { hasDriveTime, parseDriveTime } from './driveTimeValue';
import { useDriveTimeFilter } from './useDriveTimeState';

const PADDING = 15;
const ANIMATION_MS = 1000;

/** Loads the outlines of a drive time and gives their bounds, unless another one was applied meanwhile. */
const updateIsochrone =
  (driveTime: string, mapKey: string): AppThunk<Promise<Bounds | undefined>> =>
  async (dispatch, getState) => {
    const reach = parseDriveTime(driveTime);
    const shapes = reach && (await dispatch(loadIsolines(reach)));
    const applied = makeSelectAppliedSearch(mapKey)(getState())?.searchFilters?.drive_time;
    if (!shapes || applied !== driveTime) return undefined;
    const bounds = polylineBounds(shapes);
    if (!bounds.every((corner) => corner.length)) return undefined;
    dispatch(updateAppliedSearch({ driveTime: { shapes, shapesFor: driveTime } }, mapKey));
    return bounds;
  };

/** Keeps the outlines in step with the drive time, and the camera on them. */
export function useUpdateDriveTimeIsochrone(mapKey: string) {
  const dispatch = useAppDispatch();
  const driveTime = useDriveTimeFilter();
  const { camera } = useContext(MapContext);
  useEffect(() => {
    if (!hasDriveTime(driveTime)) return;
    dispatch(updateIsochrone(driveTime, mapKey)).then((bounds) => {
      if (bounds) camera?.current?.fitBounds(...bounds, PADDING, ANIMATION_MS);
    });
  }, [dispatch, driveTime, mapKey, camera]);
}

export function useClearIsolines(mapKey: string) {
  const dispatch = useAppDispatch();
  const { driveTime, searchFilters } = useAppliedSearch();
  const isLeftOver = Boolean(driveTime?.shapes) && !hasDriveTime(searchFilters?.drive_time);
  useEffect(() => {
    if (isLeftOver) dispatch(clearIsolines(mapKey));
  }, [dispatch, isLeftOver, mapKey]);
}

/** For the maps that one searches on: others only draw what is there. */
export function useDriveTimeMapEffects(key?: string) {
  const ownKey = useDisplayedMapKey();
  const mapKey = key ?? ownKey ?? 'search_tab';
  useClearIsolines(mapKey);
  useUpdateDriveTimeIsochrone(mapKey);
}
