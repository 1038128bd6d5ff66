/**
 * Turns tile addresses into degrees by the Web Mercator scheme, with x counted from the west and y
 * from the north.
 */
export type TileAddress = [zoom: number, x: number, y: number];

/** Deeper tiles are cut from these by the map itself. */
export const MAX_TILE_ZOOM = 12;

export interface Box {
  west: number;
  south: number;
  east: number;
  north: number;
}

export function latitudeAt(zoom: number, y: number) {
  // At zoom 0, y = 0 gives about 85.05 degrees north.
  const n = Math.PI - (2 * Math.PI * y) / 2 ** zoom;
  return (180 / Math.PI) * Math.atan(Math.sinh(n));
}

export const boxOf = ([zoom, x, y]: TileAddress): Box => ({
  west: (x / 2 ** zoom) * 360 - 180,
  east: ((x + 1) / 2 ** zoom) * 360 - 180,
  south: latitudeAt(zoom, y + 1),
  north: latitudeAt(zoom, y),
});
