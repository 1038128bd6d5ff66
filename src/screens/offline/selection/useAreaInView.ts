import { type RefObject, useRef, useState } from 'react';
import { getBoundingBox } from '@/map/geo/bounds';
import type { RegionFeature } from '@/map/geo/camera';
import type { Bounds } from '@/map/geo/types';
import { onMapUpdate } from '@/map/view/mapCommands';
import type { MapPoint, MapViewHandle } from '@/platform/map';
import { useAppDispatch } from '@/store/react';
import { isWithinDownloadBounds } from './isWithinDownloadBounds';

/** Up to here whole states are in view. */
const NO_PINS_ZOOM = 6;
const MARGIN = 10;

const roundOutwards = ([[east, north], [west, south]]: Bounds): Bounds => [
  [Math.ceil(east * 10) / 10, Math.ceil(north * 10) / 10],
  [Math.floor(west * 10) / 10, Math.floor(south * 10) / 10],
];

async function readBox(map: MapViewHandle, width: number, height: number) {
  const [left, top, right, bottom] = [MARGIN, MARGIN, width - MARGIN, height - MARGIN];
  const corners: MapPoint[] = [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
  const positions = await Promise.all(corners.map((corner) => map.getCoordinateFromView(corner)));
  return roundOutwards(getBoundingBox(positions.map(([longitude, latitude]) => ({ longitude, latitude }))));
}

interface Options {
  map?: RefObject<MapViewHandle | null>;
  size: { width: number; height: number };
  initialBounds?: Bounds;
  onMoved(box: Bounds): void;
}

/** Follows the map under the frame: is the area small enough, and which campgrounds does it want? */
export function useAreaInView({ map, size, initialBounds, onMoved }: Options) {
  const dispatch = useAppDispatch();
  const [withinBounds, setWithinBounds] = useState(() => isWithinDownloadBounds(initialBounds));
  const lastMove = useRef<object>(undefined);

  const onRegionIsChanging = async ({ properties }: RegionFeature) => {
    const { zoomLevel, isUserInteraction } = properties;
    if (!isUserInteraction) return dispatch(onMapUpdate({ zoomLevel }));
    lastMove.current = properties;
    try {
      const box = map?.current && (await readBox(map.current, size.width, size.height));
      if (!box || lastMove.current !== properties) return;
      if (zoomLevel > NO_PINS_ZOOM) onMoved(box);
      setWithinBounds(isWithinDownloadBounds(box, zoomLevel));
    } catch {
      // The next step of the movement asks again.
    }
  };

  /** Until the user moves the map nobody knows what it shows. */
  const checkArea = (bounds: Bounds) => {
    const isWithin = isWithinDownloadBounds(bounds);
    setWithinBounds(isWithin);
    return isWithin;
  };
  return { withinBounds, checkArea, onRegionIsChanging };
}
