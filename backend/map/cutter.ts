import { GeoJSONVT } from '@maplibre/geojson-vt';
import type { Feature } from 'geojson';
import once from 'lodash/once';
import { type Box, boxOf, MAX_TILE_ZOOM, type TileAddress } from './tileAddress';

const makeIndex = (features: Feature[]) =>
  new GeoJSONVT({ type: 'FeatureCollection', features }, { maxZoom: MAX_TILE_ZOOM, buffer: 96 });

export type Cutter = (address: TileAddress) => ReturnType<GeoJSONVT['getTile']>;

/** Cuts tiles from features that are built with the first tile. */
export function makeCutter(build: () => Feature[]): Cutter {
  const getIndex = once(() => makeIndex(build()));
  return (address) => getIndex().getTile(...address);
}

/** For details of the near zooms: builds only what lies in and around a tile. */
export const makeLocalCutter =
  (build: (box: Box) => Feature[]): Cutter =>
  (address) =>
    makeIndex(build(boxOf(address))).getTile(...address);
