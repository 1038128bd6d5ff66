import { useContext, useEffect } from 'react';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scaleParser, standardsParser } from '@/components';
import type { MapPoint, MapViewHandle } from '@/platform/map';
import { MapContext } from '../contexts/MapContext';
import { getPositionAlongTheLine, isPointInsidePolygon } from '../geo';
import type { LngLat } from '../geo/types';
import type { SelectedResult } from '../search/types';
import { CAMPGROUND_CARD_HEIGHT, CAMPGROUND_SPRITE_WIDTH } from './constants';

const ANIMATION_MS = 250;
/** The part of the way to the pin that the camera goes. */
const FOLLOWED_PART = 0.6;

interface VisibleArea {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

async function isInArea(map: MapViewHandle, at: LngLat, { left, right, top, bottom }: VisibleArea) {
  const corners: MapPoint[] = [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
  return isPointInsidePolygon(
    at,
    await Promise.all(corners.map((corner) => map.getCoordinateFromView(corner))),
  );
}

/** Where the camera has to go for the pin to be seen; nothing when it may stay. */
async function getCentre(
  map: MapViewHandle,
  pin: LngLat,
  area: VisibleArea,
  origin: SelectedResult['origin'],
): Promise<LngLat | undefined> {
  if (origin !== 'map' && (await isInArea(map, pin, area))) return undefined;
  if (origin === 'autocomplete') return pin;
  return getPositionAlongTheLine(await map.getCenter(), pin, FOLLOWED_PART);
}

/** Moves the camera to a new selection that lies under the cards or off the screen. */
export function usePanMapSearchIconToView(
  topOffset: number,
  bottomOffset: number,
  viewportHeight: number,
  selectedResult?: SelectedResult | null,
) {
  const { map, camera } = useContext(MapContext);
  const { width } = useSafeAreaFrame();
  const { id, origin, coordinates } = selectedResult ?? {};
  const [longitude, latitude] = coordinates ?? [];

  useEffect(() => {
    if (!id || !origin || longitude === undefined || latitude === undefined) return;
    if (!map?.current || !topOffset) return;
    const coveredHeight =
      scaleParser(CAMPGROUND_CARD_HEIGHT) + bottomOffset + standardsParser('mediumLarge', true);
    const area = {
      left: CAMPGROUND_SPRITE_WIDTH / 2,
      right: width - CAMPGROUND_SPRITE_WIDTH / 2,
      top: topOffset + CAMPGROUND_SPRITE_WIDTH,
      bottom: viewportHeight - coveredHeight,
    };
    let isNewest = true;
    getCentre(map.current, [longitude, latitude], area, origin)
      .then((centerCoordinate) => {
        if (!isNewest || !centerCoordinate) return;
        camera?.current?.setCamera({ centerCoordinate, animationDuration: ANIMATION_MS });
      })
      // Without an answer from the map the camera stays.
      .catch(() => undefined);
    return () => {
      isNewest = false;
    };
  }, [map, camera, width, topOffset, bottomOffset, viewportHeight, id, origin, longitude, latitude]);
}
