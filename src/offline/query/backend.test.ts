/*
 * Compares the offline answers with those of a running test server. Both sides are built from the
 * same sample, so a difference comes from how they query or format it. Randomly drawn searches
 * must find the same campgrounds on both sides, except for the listed kinds of search, whose
 * differences have a test of their own. A last test compares one campground with its reviews and
 * their authors.
 */
import { createTestStore, setReachable, type TestStore } from '@/actions/testing/createTestStore';
import { type Backend, startBackend } from '@/actions/testing/startBackend';
import { get } from '@/api/requests';
import { toListedPlace } from '@/map/search/listedPlace';
import type { ModelsById } from '@/store/models/types';
import { createRandom } from '../../../backend/random';
import { filterDefinitions } from '../../../backend/search/filterConfig';
import { Database } from '../Database';
import { placeSampleDatabase } from '../testing/placeSampleDatabase';
import { offlineQueries } from './offlineQueries';

type Search = Record<string, string>;

/**
 * One fixed moment for both sides, so that dates derived from it agree.
 */
const sample = { places: 600, now: new Date() };
let backend: Backend;
let store: TestStore;

beforeAll(async () => {
  backend = await startBackend(sample);
  await placeSampleDatabase(sample);
  store = createTestStore();
  setReachable(store, true);
});
afterAll(async () => {
  await Database.close();
  await backend.close();
});

const PATH = 'locations/search-results';
/**
 * Asks for more than the sample's 600 places, so that the end of a page does not pass for a
 * difference.
 */
const paramsOf = (search: Search) => ({ filter: { search }, page: { size: 1000 } });

const namesOf = (data: unknown) =>
  (data as { data: object[] }).data
    .map(toListedPlace)
    // The database holds no water and dump stations.
    .filter(({ locationType }) => locationType === 'campground')
    .map(({ locationId, name }) => `${locationId} ${name}`)
    .sort();

const findOnline = async (search: Search) =>
  namesOf((await store.dispatch(get(PATH, paramsOf(search))))?.data);
const findOffline = async (search: Search) =>
  namesOf((await store.dispatch(offlineQueries(PATH, paramsOf(search))))?.data);

/** Where the two answers differ by design. Offline more is found, or less. */
const exceptions: { why: string; isOne: (search: Search) => unknown; example: Search; isLess?: true }[] = [
  {
    why: 'every filter by kind adds places, while online some narrow the others',
    // Two of these keys are enough: offline their conditions are joined by OR, so each further one
    // can only add places.
    isOne: (search) =>
      ['categories_v_2', 'free_camping_locations', 'advanced_dispersed', 'booking_method'].filter(
        (key) => search[key],
      ).length > 1,
    example: { categories_v_2: 'private', booking_method: 'instant' },
  },
  {
    why: 'one detail of dispersed camping is enough',
    // Offline a place fits as soon as its types include one of the listed values; a single value
    // leaves no room for a difference.
    isOne: ({ advanced_dispersed: details }) => details?.includes(','),
    example: { advanced_dispersed: 'car_accessible_dispersed,no_permit_required' },
  },
  {
    why: 'an excluded feature is an alternative to those before it',
    // Looks for a minus after a comma, since the first element has no joiner before it. The
    // example becomes: showers set OR wifi not set.
    isOne: ({ features }) => features?.includes(',-'),
    example: { features: 'showers,-wifi' },
  },
  {
    why: 'drive times need the route service',
    // The offline conditions have no entry for this key, so it narrows nothing.
    isOne: ({ drive_time: time }) => time,
    example: { drive_time: '-121.3,44.06,1h' },
  },
  {
    why: 'the surroundings of a point are a square',
    isOne: ({ around }) => around,
    example: { around: '-122.1,43.46' },
  },
  {
    why: 'an origin reaches as far as the surroundings of a place',
    isOne: ({ origin }) => origin,
    example: { origin: '-121.3,44.06' },
    isLess: true,
  },
];

/**
 * All draws share this generator, so adding or reordering one changes the searches that follow.
 */
const random = createRandom(18);
const optionsOf = (id: string) =>
  filterDefinitions.find((filter) => filter.id === id)?.options.map(({ value }) => value) ?? [];
const several = (id: string) => random.sample(optionsOf(id), random.int(1, 2));
const withExclusions = (id: string) =>
  several(id)
    .map((value) => (random.chance(0.25) ? `-${value}` : value))
    .join(',');

/**
 * The keys are the server's names of the filters. A filter added here takes part in the
 * comparison; one that differs by design also needs an entry among the exceptions.
 */
const draws: Record<string, () => string> = {
  // West, south, east, north, the order in which the offline filter reads them. East is at most
  // -65 and north at most 54.
  bbox: () => {
    const [west, south] = [random.between(-124, -95), random.between(30, 42)];
    return [west, south, west + random.between(8, 30), south + random.between(5, 12)].join(',');
  },
  region: () => random.pick(['OR', 'CA', 'CO', 'UT', 'TX']),
  rating: () => random.pick(optionsOf('rating')),
  max_vehicle_length: () => random.pick(optionsOf('max_vehicle_length')),
  accommodations: () => withExclusions('accommodations'),
  access: () => withExclusions('access'),
  features: () => withExclusions('features'),
  rv_features: () => withExclusions('rv_features'),
  categories_v_2: () => several('categories_v_2').join(','),
  free_camping_locations: () => several('free_camping_locations').join(','),
  advanced_dispersed: () => several('advanced_dispersed').join(','),
  booking_method: () => several('booking_method').join(','),
};

const drawSearch = (): Search =>
  Object.fromEntries(random.sample(Object.keys(draws), random.int(1, 4)).map((key) => [key, draws[key]()]));

test('fifty searches name the same places as the server does', async () => {
  const searches: Search[] = [];
  while (searches.length < 50) {
    const search = drawSearch();
    // Searches that differ by design are thrown away and drawn again, so fifty comparable ones
    // remain.
    if (!exceptions.some(({ isOne }) => isOne(search))) searches.push(search);
  }
  let found = 0;
  for (const search of searches) {
    const online = await findOnline(search);
    // The search is part of both compared objects, so a failure shows which one it was.
    expect({ search, places: await findOffline(search) }).toEqual({ search, places: online });
    if (online.length) found += 1;
  }
  // Two empty answers are equal too; this makes sure that more than 30 of the searches really
  // found something.
  expect(found).toBeGreaterThan(30);
});

test.each(exceptions)('$why', async ({ example, isOne, isLess }) => {
  expect(isOne(example)).toBeTruthy();
  const answers = [await findOnline(example), await findOffline(example)];
  // Normally the online answer is the smaller one; isLess swaps the two.
  const [less, more] = isLess ? answers.reverse() : answers;
  expect(more).toEqual(expect.arrayContaining(less));
  // Strictly more: once the two sides agree on an example, its exception has to go.
  expect(more.length).toBeGreaterThan(less.length);
});

test('a place, its reviews and their authors are those of the server', async () => {
  const read = async (path: string) => {
    const answers = await Promise.all([
      store.dispatch(get(path, { include: 'author', page: { size: 200 } })),
      store.dispatch(offlineQueries(path, {})),
    ]);
    // An answer without models becomes an empty object, so a missing one fails at the comparisons
    // below.
    return answers.map((answer) => (answer?.data as { models: ModelsById } | undefined)?.models ?? {});
  };
  const [place, offlinePlace] = await read('campgrounds/901');
  // Fields that the offline side must convert, such as flags, prices and the state's name, stand
  // beside plain columns.
  for (const field of [
    'name',
    'slug',
    'region',
    'regionName',
    'priceLow',
    'accessTypes',
    'showers',
    'rating',
  ])
    expect(offlinePlace.campgrounds[901][field]).toEqual(place.campgrounds[901][field]);

  const [online, offline] = await read('campgrounds/901/reviews');
  const bodies = ({ reviews }: ModelsById) => Object.values(reviews).map(({ id, body }) => [id, body]);
  // The server sends at most the 200 reviews asked for, so the offline answer may hold more but
  // must contain these.
  expect(bodies(offline)).toEqual(expect.arrayContaining(bodies(online)));
  const authors = ({ users }: ModelsById) => Object.values(users).map(({ id, name }) => [id, name]);
  expect(authors(offline)).toEqual(expect.arrayContaining(authors(online)));
});
