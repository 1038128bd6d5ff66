import { fromGeojsonVt } from '@maplibre/vt-pbf';
import once from 'lodash/once';
import {
  buildBlm,
  buildForests,
  buildGreatLakes,
  buildNationalParks,
  buildRivers,
  buildStateParks,
  buildWater,
} from './areas';
import { buildCoverage } from './coverage';
import { type Cutter, makeCutter, makeLocalCutter } from './cutter';
import { buildAreaLabels, buildPeaks, buildStateLabels, buildTownLabels } from './labels';
import { borders, landAreas, seaAround } from './land';
import { buildStreets, buildTrails } from './localRoads';
import { buildInterstates, buildMainRoads, buildMinorRoads, buildPrimaryRoads } from './roads';
import type { TileAddress } from './tileAddress';

const buildParks = () => [...buildStateParks(), ...buildNationalParks()];

const cutPrimaryRoads = makeCutter(buildPrimaryRoads);
const cutMainRoads = makeCutter(buildMainRoads);
/** The smaller ones take long to build, and are not drawn from afar. */
const cutRoads: Cutter = (address) => (address[0] < 8 ? cutPrimaryRoads : cutMainRoads)(address);

const water = once(buildWater);

/** What each source layer holds, and from which zoom on. */
const layers: Record<string, { minZoom?: number; cut: Cutter }> = {
  sea: { cut: makeCutter(() => [seaAround]) },
  land: { cut: makeCutter(() => landAreas) },
  great_lakes: { cut: makeCutter(buildGreatLakes) },
  water: { minZoom: 3, cut: makeCutter(water) },
  rivers: { minZoom: 3, cut: makeCutter(buildRivers) },
  borders: { cut: makeCutter(() => borders) },
  interstates: { minZoom: 4, cut: makeCutter(buildInterstates) },
  roads: { minZoom: 6, cut: cutRoads },
  minor_roads: { minZoom: 10, cut: makeLocalCutter(buildMinorRoads) },
  trails: { minZoom: 10, cut: makeLocalCutter(buildTrails) },
  streets: { minZoom: 12, cut: makeLocalCutter(buildStreets) },
  parks: { minZoom: 4, cut: makeCutter(buildParks) },
  park_labels: { minZoom: 5, cut: makeCutter(() => buildAreaLabels(buildParks())) },
  water_labels: {
    minZoom: 3,
    cut: makeCutter(() => buildAreaLabels([...water(), ...buildGreatLakes()])),
  },
  states: { cut: makeCutter(buildStateLabels) },
  towns: { minZoom: 3, cut: makeCutter(buildTownLabels) },
  peaks: { minZoom: 6, cut: makeCutter(buildPeaks) },
  BLM: { cut: makeCutter(() => [buildBlm()]) },
  USFS: { cut: makeCutter(() => [buildForests()]) },
  NPS: { cut: makeCutter(buildNationalParks) },
  tmobile: { cut: makeCutter(() => [buildCoverage(0.92, 11)]) },
  verizon: { cut: makeCutter(() => [buildCoverage(1.2, 47)]) },
  att: { cut: makeCutter(() => [buildCoverage(1.05, 83)]) },
};

export function vectorTile(address: TileAddress): Uint8Array {
  const cut = Object.entries(layers)
    .filter(([, { minZoom = 0 }]) => address[0] >= minZoom)
    .map(([name, layer]) => [name, layer.cut(address)] as const)
    .filter(([, tile]) => tile);
  return fromGeojsonVt(Object.fromEntries(cut) as Parameters<typeof fromGeojsonVt>[0], {
    version: 2,
    extent: 4096,
  });
}
