export type TileAddress = [zoom: number, x: number, y: number];

/** Deeper tiles are cut from these by the map itself. */
export const MAX_TILE_ZOOM = 12;
