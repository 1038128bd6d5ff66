import { GeoJSONVT } from '@maplibre/geojson-vt';
import { fromGeojsonVt } from '@maplibre/vt-pbf';
import type { Feature } from 'geojson';
import {
  buildBlm,
  buildCoverage,
  buildForests,
  buildGreatLakes,
  buildNationalParks,
  buildRivers,
  buildStateParks,
  buildWater,
} from './areas';
import { buildAreaLabels, buildPeaks, buildStateLabels, buildTownLabels } from './labels';
import { borders, landAreas } from './land';
import { buildStreets, buildTrails } from './localRoads';
import { buildInterstates, buildRoads } from './roads';
import { MAX_TILE_ZOOM, type TileAddress } from './tileAddress';

const buildParks = () => [...buildStateParks(), ...buildNationalParks()];

/** What each source layer holds, and from which zoom on. */
const layers: Record<string, { minZoom?: number; build(): Feature[] }> = {
  land: { build: () => landAreas },
  great_lakes: { build: buildGreatLakes },
  water: { minZoom: 3, build: buildWater },
  rivers: { minZoom: 3, build: buildRivers },
  borders: { build: () => borders },
  interstates: { minZoom: 4, build: buildInterstates },
  roads: { minZoom: 6, build: buildRoads },
  trails: { minZoom: 10, build: buildTrails },
  streets: { minZoom: 12, build: buildStreets },
  parks: { minZoom: 4, build: buildParks },
  park_labels: { minZoom: 5, build: () => buildAreaLabels(buildParks()) },
  water_labels: { minZoom: 3, build: () => buildAreaLabels([...buildWater(), ...buildGreatLakes()]) },
  states: { build: buildStateLabels },
  towns: { minZoom: 3, build: buildTownLabels },
  peaks: { minZoom: 6, build: buildPeaks },
  BLM: { build: () => [buildBlm()] },
  USFS: { build: () => [buildForests()] },
  NPS: { build: buildNationalParks },
  tmobile: { build: () => [buildCoverage(0.92, 11)] },
  verizon: { build: () => [buildCoverage(1.2, 47)] },
  att: { build: () => [buildCoverage(1.05, 83)] },
};

const indexes = new Map<string, GeoJSONVT>();

function indexOf(name: string): GeoJSONVT {
  const known = indexes.get(name);
  if (known) return known;
  const features = layers[name]?.build() ?? [];
  const index = new GeoJSONVT(
    { type: 'FeatureCollection', features },
    { maxZoom: MAX_TILE_ZOOM, buffer: 96 },
  );
  indexes.set(name, index);
  return index;
}

export const cutTile = (layer: string, [zoom, x, y]: TileAddress) => indexOf(layer).getTile(zoom, x, y);

export function vectorTile(address: TileAddress): Uint8Array {
  const cut = Object.entries(layers)
    .filter(([, { minZoom = 0 }]) => address[0] >= minZoom)
    .map(([name]) => [name, cutTile(name, address)] as const)
    .filter(([, tile]) => tile);
  return fromGeojsonVt(Object.fromEntries(cut) as Parameters<typeof fromGeojsonVt>[0], {
    version: 2,
    extent: 4096,
  });
}
