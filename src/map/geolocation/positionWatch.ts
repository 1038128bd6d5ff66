import { type GeoPosition, geolocation } from '@/platform/geolocation';
import type { AppThunk } from '@/store/types';
import { METERS_PER_MILE } from '../geo/bounds';
import { hasValidCoords } from '../geo/positions';
import { checkPermission } from '../permissions';
import { getRecommendedCampgrounds } from '../search/campgroundLists';
import { updateGeolocationStatus } from './geolocationSlice';

export interface PositionWatch {
  watchId?: number;
}

const DISTANCE_FILTER_METERS = 5 * METERS_PER_MILE;
const INTERVAL_MS = 30 * 60 * 1000;

/** The one watch of the app, which runs until the app ends. */
const watch: PositionWatch = {};
let hasStarted = false;

export const handlePosition =
  (position: GeoPosition): AppThunk =>
  (dispatch) => {
    if (!hasValidCoords(position)) return;
    dispatch(updateGeolocationStatus(position));
    dispatch(getRecommendedCampgrounds(position.coords));
  };

/** Starts the watch, unless it runs or the user has not allowed it yet. */
export const startPositionWatch = (): AppThunk<Promise<PositionWatch>> => async (dispatch) => {
  if (hasStarted) return watch;
  const isAllowed = await checkPermission('location');
  // Another caller may have been first in the meantime.
  if (!isAllowed || hasStarted) return watch;
  hasStarted = true;
  watch.watchId = geolocation.watchPosition((position) => dispatch(handlePosition(position)), {
    distanceFilterMeters: DISTANCE_FILTER_METERS,
    enableHighAccuracy: true,
    intervalMs: INTERVAL_MS,
  });
  return watch;
};
