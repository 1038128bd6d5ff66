// Turning an answer of 20,000 pins into what the map draws, against JSON.parse of its text.
import { createServer } from '../backend/server';
import { normalizeSearchResponse } from '../src/api/jsonApi/normalizeSearchResponse';
import { pinsOfGeoJson } from '../src/map/layers/pinFeatures';
import { clipPins } from '../src/map/search/clipPins';
import type { PinCollection } from '../src/map/search/getCampgroundGeoJSON';
import type { IsochroneShape } from '../src/map/search/types';

const COUNT = 20_000;
const ROUNDS = 60;
const LIMIT = 4;

/** One place in eight is a station, which the map shows only on demand. */
async function getAnswer(): Promise<string> {
  const server = await createServer({ places: Math.ceil((COUNT / 7) * 8) });
  const { body } = await server.inject('/api/locations.geojson');
  await server.close();
  return body;
}

const outline: IsochroneShape = {
  type: 'LineString',
  coordinates: Array.from({ length: 73 }, (_, step) => {
    const angle = (step / 72) * 2 * Math.PI;
    return [-105 + 12 * Math.cos(angle), 39 + 8 * Math.sin(angle)];
  }),
};

const read = (text: string) => normalizeSearchResponse(JSON.parse(text)) as PinCollection;
const draw = (pins: PinCollection) => pinsOfGeoJson(pins, { selectedResult: { id: '7' } });

const cases = {
  'to the drawn source': (text: string) => draw(read(text)),
  'cut to a drive time': (text: string) => draw(clipPins(read(text), outline)),
};

function time(run: () => unknown): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

const medianOf = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

async function run() {
  const text = await getAnswer();
  const count = read(text).features.length;
  const parseTimes: number[] = [];
  const ownTimes = Object.values(cases).map((): number[] => []);
  for (let round = 0; round < ROUNDS; round++) {
    parseTimes.push(time(() => JSON.parse(text)));
    Object.values(cases).forEach((toSource, index) => {
      ownTimes[index].push(time(() => toSource(text)));
    });
  }
  const parse = medianOf(parseTimes);
  console.log(`${count} pins, ${Math.round(text.length / 1024)} kB: JSON.parse ${parse.toFixed(1)} ms`);
  Object.keys(cases).forEach((label, index) => {
    const own = medianOf(ownTimes[index]);
    const ratio = own / parse;
    if (ratio > LIMIT) process.exitCode = 1;
    console.log(`  ${label}: ${own.toFixed(1)} ms, ${ratio.toFixed(1)} times (at most ${LIMIT})`);
  });
  if (count < COUNT) throw new Error(`Only ${count} pins were measured`);
}

run();
