import { getBoundingBox } from '@/map/geo/bounds';
import { onMapUpdate } from '@/map/view/mapCommands';
import type { PinPosition } from './pinPosition';

export const ADD_CAMPGROUND_MAP = 'add_campground';

/** Leaves the point of the new campground where the screens of its flow find it. */
export const storePinnedPoint = ({ position, zoomLevel }: PinPosition) => {
  const [longitude, latitude] = position;
  const visibleBounds = getBoundingBox({ longitude, latitude });
  return onMapUpdate({ coordinates: position, visibleBounds, zoomLevel }, ADD_CAMPGROUND_MAP);
};
