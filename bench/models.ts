// Turning an answer of 1,000 models, with as many included, into store state, against JSON.parse of its text.
import { normalizeJSONApiResponse } from '../src/api/jsonApi/normalizeJSONApiResponse';
import { type ModelsAnswer, normalizeModels } from '../src/api/jsonApi/normalizeModels';
import { initialModelsState, modelsReducer, updateModelsById } from '../src/store/models/modelsSlice';
import type { ModelsState } from '../src/store/models/types';

const COUNT = 1000;
const ROUNDS = 60;
const LIMIT = 5;

const list = (makeAttributes: (index: number) => object, type: string) =>
  Array.from({ length: COUNT }, (_, index) => ({
    id: String(10_000 + index * 7),
    type,
    attributes: makeAttributes(index),
  }));

const review = (index: number) => ({
  rating: 1 + (index % 5),
  title: `A quiet night by the creek ${index}`,
  body: 'Level sites, clean water and a sky full of stars. The road in is rough after rain. '.repeat(3),
  month: 'July',
  site: `B${index % 40}`,
  'created-at': new Date(1.7e12 + index * 1e7).toISOString(),
  'author-id': 10_000 + index * 7,
  'subject-id': 500 + index,
  'subject-type': 'Campground',
  'media-items-count': index % 4,
});

const user = (index: number) => ({
  name: `Camper ${index}`,
  slug: `camper-${index}`,
  'created-at': new Date(1.6e12 + index * 1e7).toISOString(),
  'avatar-url': `https://photos.example/avatars/${index}.jpg`,
  'cover-url': null,
  city: 'Bend',
  region: 'OR',
  'region-name': 'Oregon',
  'camper-type': ['tent', 'rv'],
  'user-level-images': { small: `/levels/${index % 9}/s.png`, medium: `/levels/${index % 9}/m.png` },
  'reviews-count': index % 30,
  'lists-count': index % 6,
  'photos-count': index % 90,
});

const campground = (index: number) => ({
  name: `Juniper Flat ${index}`,
  slug: `juniper-flat-${index}`,
  category: 'established',
  latitude: 44.05 + index / 1000,
  longitude: -121.31 - index / 1000,
  coordinates: { type: 'Point', coordinates: [-121.31 - index / 1000, 44.05 + index / 1000] },
  city: 'Bend',
  region: 'OR',
  'region-name': 'Oregon',
  'operator-id': 10_000 + index * 7,
  rating: 4.2,
  'reviews-count': 37,
  'photos-count': 120,
  'photo-url': `https://photos.example/places/${index}.jpg`,
  description: 'Sites among junipers with a view of the mountains, a short walk from the river. '.repeat(4),
  'price-low': '18.00',
  'price-high': '32.00',
  bookable: true,
  'booking-method': 'instant',
  'access-types': ['drive-in', 'walk-in'],
  'accommodation-types': ['tent', 'rv', 'cabin'],
  'max-vehicle-length-ft': 35,
  'season-start': '--05-01',
  'season-end': '--10-15',
  'eligible-for-availability': true,
  ...Object.fromEntries(
    [
      'pets-allowed',
      'fires-allowed',
      'drinking-water',
      'picnic-table',
      'sewer-hookups',
      'wifi',
      'showers',
      'toilets',
    ].map((name, place) => [name, (index + place) % 3 === 0]),
  ),
});

const cases = {
  'reviews with their authors': { data: list(review, 'reviews'), included: list(user, 'users') },
  'campgrounds with their operators': {
    data: list(campground, 'campgrounds'),
    included: list((index) => ({ name: `Operator ${index}` }), 'operators'),
  },
};

function store(text: string, state: ModelsState): ModelsState {
  const { models } = normalizeModels(normalizeJSONApiResponse(JSON.parse(text))) as ModelsAnswer;
  return modelsReducer(state, updateModelsById(models));
}

function medianMs(times: number[]): number {
  return times.sort((a, b) => a - b)[Math.floor(times.length / 2)];
}

function time(run: () => unknown): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

let isTooSlow = false;
for (const [name, document] of Object.entries(cases)) {
  const text = JSON.stringify({ ...document, meta: { 'page-count': 1 } });
  const filled = store(text, initialModelsState);
  const times = { parse: [] as number[], first: [] as number[], again: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    times.parse.push(time(() => JSON.parse(text)));
    times.first.push(time(() => store(text, initialModelsState)));
    times.again.push(time(() => store(text, filled)));
  }
  const parse = medianMs(times.parse);
  console.log(`${name}, ${Math.round(text.length / 1024)} kB: JSON.parse ${parse.toFixed(1)} ms`);
  for (const [label, own] of [
    ['into an empty store', medianMs(times.first)],
    ['over the same models', medianMs(times.again)],
  ] as const) {
    const ratio = own / parse;
    isTooSlow ||= ratio > LIMIT;
    console.log(`  ${label}: ${own.toFixed(1)} ms, ${ratio.toFixed(1)} times (at most ${LIMIT})`);
  }
}
if (isTooSlow) process.exitCode = 1;
