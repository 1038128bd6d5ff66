import type { MapPoint, MapPosition, MapViewHandle } from '@/platform/map';

/** The position that a point of the map view shows at this moment; nothing while the map can't tell. */
export async function getPositionUnder(
  map: MapViewHandle | null | undefined,
  point: MapPoint,
): Promise<MapPosition | undefined> {
  try {
    // The map's own centre leaves out what its padding covers.
    return (await map?.getCoordinateFromView(point)) ?? (await map?.getCenter());
  } catch {
    return undefined;
  }
}
