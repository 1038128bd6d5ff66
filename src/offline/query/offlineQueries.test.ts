/*
 * Runs the offline queries against a small SQLite database built in memory and written where the
 * app keeps its own. Each request goes through the store as in the app, so the tests cover paths,
 * parameters, SQL and the form of the answers together. The store is shared and never reset: what
 * one test puts into it is still there for those after it, so their order matters.
 */
import 'fake-indexeddb/auto';
import initSqlJs from 'sql.js/dist/sql-wasm-inline.js';
import { createTestStore } from '@/actions/testing/createTestStore';
import { updateGeolocationStatus } from '@/map/geolocation/geolocationSlice';
import { updateSearchConfig } from '@/map/search/searchConfigSlice';
import { makeDirectory, writeContent } from '@/platform/files/contents';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { DeviceService } from '@/services/DeviceService';
import { DOWNLOAD_DIR, LOCAL_DB_PATH } from '@/services/paths';
import { updateModelsById } from '@/store/models/modelActions';
import { Database } from '../Database';
import { offlineQueries } from './offlineQueries';

type Row = Record<string, string | number | null>;

const flags = [
  ...'cabin dispersed group horse rv standard tent tent_cabin yurt'
    .split(' ')
    .map((name) => `accommodation_${name}`),
  ...'boat drive hike walk'.split(' ').map((name) => `access_${name}`),
  ...['water', 'pets', 'showers', 'indoor_pool', 'claimed', 'partner'],
];
/**
 * Gives every campground all columns: the table is created from the keys of the first row, and a
 * key missing from a later one could not be bound. Flags are off unless a row sets them.
 */
const base: Row = {
  ...{ id: 0, name: '', slug: 'a', latitude: 40, longitude: -105, region: 'CO', rating: 0, reviews_count: 0 },
  ...{
    price_low_cents: null,
    price_high_cents: null,
    booking_method: null,
    photo_url: '',
    detailed_pin_type: null,
  },
  ...{ location_types: null, max_vehicle_length_ft: null },
  ...Object.fromEntries(flags.map((name) => [name, 'f'])),
};
/**
 * Each row is there for certain cases. Row 3 has an accommodation flag and a rating of null, row 4
 * quotes and brackets in its name, row 5 no coordinates, and row 6 alone lies at longitude -110
 * instead of -105.
 */
const campgrounds: Row[] = [
  {
    id: 1,
    name: 'Pine Lake',
    water: 't',
    accommodation_tent: 't',
    accommodation_tent_cabin: 't',
    rating: 3.5,
  },
  {
    id: 2,
    name: 'Lake of the Pines',
    showers: 't',
    access_hike: 't',
    access_walk: 't',
    price_low_cents: 1500,
  },
  { id: 3, name: 'Camp NOT Far', pets: 't', accommodation_tent: 't', accommodation_rv: null, rating: null },
  {
    id: 4,
    name: 'Moss "Rock" (North)',
    region: 'UT',
    location_types: '["lake","rv_park"]',
    max_vehicle_length_ft: 40,
  },
  {
    id: 5,
    name: 'Nowhere',
    latitude: null,
    longitude: null,
    location_types: '[]',
    indoor_pool: 't',
    rating: 4.6,
  },
  {
    id: 6,
    name: 'Far Dunes',
    longitude: -110,
    location_types: '["dispersed"]',
    reviews_count: 40,
    rating: 4,
  },
];
/**
 * The rows of the other tables have no base, so each must name the same columns as the first of
 * its table.
 */
const tables: Record<string, Row[]> = {
  campgrounds: campgrounds.map((row) => ({ ...base, ...row })),
  places: [
    { id: 1, name: 'Pinedale', latitude: 42.8, longitude: -109.8, type: 'city', region: 'WY' },
    { id: 2, name: 'Pine County', latitude: 46, longitude: -92, type: 'admin_area', region: 'MN' },
  ],
  reviews: [
    { id: 9, subject_id: 1, author_id: 7, body: 'Quiet' },
    { id: 10, subject_id: 1, author_id: 7, body: 'Again' },
    { id: 11, subject_id: 1, author_id: 8, body: 'Loud' },
    { id: 12, subject_id: 2, author_id: 8, body: 'Wet' },
  ],
  users: [
    { id: 7, name: '', first_name: 'Ann', last_name: 'Lee' },
    { id: 8, name: 'Annie', first_name: 'Ann', last_name: 'Lee' },
  ],
};

const store = createTestStore();
const ask = (path: string, params = {}) => store.dispatch(offlineQueries(path, params));
// biome-ignore lint/suspicious/noExplicitAny: answers of every form
const read = async (path: string, params = {}) => (await ask(path, params))?.data as any;
/**
 * The ids are sorted as texts, which is enough for the single digits used here.
 */
const find = async (search: object): Promise<number[]> => {
  const { data } = await read('locations/search-results', { filter: { search }, sort: 'name-raw' });
  return data.map(({ id }: { id: string }) => Number(id)).sort();
};

beforeAll(async () => {
  const SQL = await initSqlJs();
  const sql = new SQL.Database();
  for (const [table, rows] of Object.entries(tables)) {
    const columns = Object.keys(rows[0]);
    // Ids need the INTEGER type: SQLite then converts a bound text such as '6' before comparing.
    // In a column without a type, the number 6 and the text '6' are not equal.
    sql.run(
      `CREATE TABLE ${table} (${columns.map((name) => (/^id$|_id$/.test(name) ? `${name} INTEGER` : name)).join(', ')})`,
    );
    for (const row of rows) {
      const marks = columns.map(() => '?').join(', ');
      sql.run(
        `INSERT INTO ${table} VALUES (${marks})`,
        columns.map((name) => row[name]),
      );
    }
  }
  // The name search joins on these second tables, so they are filled after the tables they copy,
  // with the same ids.
  for (const table of ['campgrounds', 'places']) {
    sql.run(`CREATE VIRTUAL TABLE ${table}_fts USING fts4(id, name, notindexed=id)`);
    sql.run(`INSERT INTO ${table}_fts SELECT id, name FROM ${table}`);
  }
  await makeDirectory(DOWNLOAD_DIR);
  // The slice copies the bytes into a buffer of exactly their size; the buffer behind a view may
  // be larger. The file must be in place before the first query.
  await writeContent(LOCAL_DB_PATH, { bytes: sql.export().slice().buffer, mimeType: '' });
});
beforeEach(() => {
  // Forgets the calls of the test before, so each test judges just its own.
  jest.spyOn(AnalyticsService, 'exception').mockReset();
});
afterAll(() => Database.close());

const all = [1, 2, 3, 4, 5, 6];
// Bounds of a box may come in either order and include their edges: "-100,45,-105,40" finds the
// places at exactly 40, -105. An origin wins over the box, while an unreadable point falls back to
// it. In "water,-pets,showers" AND binds tighter than OR: water, or no pets with showers, which
// gives 1 and 2. Null satisfies no comparison, so "-rv" leaves out row 3. The two kinds "lake" and
// "dispersed" add up to 4 and 6, and the region then narrows them to 6.
test.each<[object, number[]]>([
  [{}, all],
  [{ drive_time: '30m', trip_route: '4' }, all],
  [{ rating: 'any', accommodations: 'any', free_camping_locations: 'any', region: '' }, all],
  [{ rating: 4 }, [5, 6]],
  [{ categories_v_2: 'lake' }, [4]],
  [{ categories_v_2: 'lake', free_camping_locations: 'dispersed' }, [4, 6]],
  [{ categories_v_2: 'lake', free_camping_locations: 'dispersed', region: 'CO' }, [6]],
  [{ accommodations: 'tent,-rv' }, [1]],
  [{ access: 'hike-in' }, [2]],
  [{ access: '-walk-in' }, [1, 3, 4, 5, 6]],
  [{ features: 'water,-pets,showers' }, [1, 2]],
  [{ features: '-indoor_pool' }, [1, 2, 3, 4, 6]],
  [{ max_vehicle_length: 'over40' }, [4]],
  [{ max_vehicle_length: '45' }, []],
  [{ bbox: '-100,45,-105,40' }, [1, 2, 3, 4]],
  [{ bbox: '-111,39,-109,41' }, [6]],
  [{ bbox: '-111,39,-109,41', origin: '-105.2,40.2' }, [1, 2, 3, 4]],
  [{ bbox: '-111,39,-109,41', around: 'undefined,undefined' }, [6]],
  [{ id: '6' }, [6]],
  [{ region: "CO' OR '1'='1" }, []],
])('search %j', async (search, expected) => {
  expect(await find(search)).toEqual(expected);
  // A failed statement also answers without places, so the cases that expect none would pass for
  // the wrong reason without this.
  expect(AnalyticsService.exception).not.toHaveBeenCalled();
});

// Each text is taken whole as the name of a column. None is in the table, so the statement names
// unknown_column instead and fails.
test.each(['sauna', "water = 't' OR 1 = 1 --", '"id" IS NOT NULL OR "id'])(
  'a feature without a column finds nothing: %s',
  async (features) => {
    const params = { filter: { search: { features } } };
    expect(await read('locations/search-results', params)).toEqual({ data: [] });
    expect(await read('locations.geojson', params)).toEqual({ type: 'FeatureCollection', features: [] });
    // Tells the failed statement from one that ran and matched nothing.
    expect(AnalyticsService.exception).toHaveBeenCalledWith('db_exec_error', expect.anything(), {}, 'debug');
  },
);

test('results have the fields of the server, as many as are asked for', async () => {
  // By name the third page of two would hold Nowhere and Pine Lake. The first two names are
  // expected instead: the size counts here, the number does not.
  const { data, meta } = await read('locations/search-results', {
    page: { size: 2, number: 3 },
    sort: 'name-raw',
  });
  expect(data.map(({ name }: Row) => name)).toEqual(['Camp NOT Far', 'Far Dunes']);
  // The count is of all matches, not of the two returned.
  expect(meta).toEqual({ recordCount: 6 });
  const first = await read('locations/search-results', { filter: { search: { id: '1' } } });
  // Shows the cleaning of values: the id 1 becomes a text, the empty photo_url null and the "f" of
  // claimed false.
  expect(first.data[0]).toMatchObject({
    ...{ id: '1', type: 'campgroundSearchResults', locationType: 'campground', regionName: 'Colorado' },
    ...{ accommodationTypeNames: ['tent', 'tentcabin'], priceLow: null, photoUrl: null, claimed: false },
  });
  const { features } = await read('locations.geojson');
  const ratings = features.map(({ properties }: { properties: Row }) => [properties.id, properties.rating]);
  // Ratings on the map are whole numbers: 3.5 becomes 4 and null becomes 0. Campground 5 is
  // absent, having no coordinates.
  expect(Object.fromEntries(ratings)).toEqual({ 1: 4, 2: 0, 3: 0, 4: 0, 6: 4 });
});

test('filters that a later version brings are off', async () => {
  jest.spyOn(DeviceService, 'getVersion').mockReturnValue('4.2.0');
  // Asked before the definitions are in the store, so there is nothing to answer with.
  expect(await ask('locations/filters')).toBeUndefined();
  const versions = ['4.1.9', '4.2', '4.2.0.1', undefined, '4.3', '4.10'];
  const definitions = versions.map((minAvailableOfflineVersion, index) => ({
    ...{ id: `f${index}`, controlType: 'radio', filterMeta: { minAvailableOfflineVersion } },
  }));
  const sort = { sort: 'recommended', availableSortOptions: {} };
  store.dispatch(updateSearchConfig({ searchFilters: definitions, sort }));
  // f4 and f5 have values here but are not yet available, so they must come back inactive and with
  // null.
  const search = { f0: 'a', f1: null, f3: 'b', f4: 'c', f5: 'd' };
  const answer = await read('locations/filters', { filter: { search }, sort: 'name-raw' });
  expect(answer.data.map(({ active, value }: Row) => [active, value])).toEqual([
    ...[
      [true, 'a'],
      [true, null],
      [false, null],
      [true, 'b'],
    ],
    ...[
      [false, null],
      [false, null],
    ],
  ]);
  // The sort asked for replaces the stored "recommended"; the rest of the stored sort settings
  // stays.
  expect(answer.meta).toEqual({ ...sort, sort: 'name-raw' });
});

test('places, reviews and people come as models; what the store knows of them stays', async () => {
  // The database calls this campground Pine Lake, so "Edited" in the answer can only come from the
  // store.
  store.dispatch(updateModelsById({ campgrounds: { 1: { id: '1', type: 'campgrounds', name: 'Edited' } } }));
  const [own, other] = [await read('campgrounds/1?include=operator'), await read('campgrounds/2')];
  expect(own.models.campgrounds[1]).toMatchObject({
    name: 'Edited',
    accommodationTypes: ['tent', 'tentcabin'],
  });
  // A full record has its coordinates as a GeoJSON point, longitude first, and its price as text:
  // 1500 cents read "15.00".
  expect(other.models.campgrounds[2]).toMatchObject({
    ...{ accessTypes: ['hike-in', 'walk-in'], priceLow: '15.00', priceHigh: null },
    coordinates: { type: 'Point', coordinates: [-105, 40] },
  });
  const { reviews, users } = (await read('campgrounds/1/reviews')).models;
  expect(Object.keys(reviews)).toEqual(['9', '10', '11']);
  expect(reviews[9]).toMatchObject({
    subjectId: '1',
    authorId: '7',
    subjectType: 'Campground',
    body: 'Quiet',
  });
  // User 7 has an empty name, so the first and last names are put together; user 8 keeps the given
  // one.
  expect([users[7].name, users[8].name]).toEqual(['Ann Lee', 'Annie']);
});

// Expected are the ids by type; undefined stands for no answer or one without models. List 4 is in
// the store but has no items, which gives an empty set, while list 5 is not, which gives no answer
// although an item points to it. Of the trip's two waypoints just the campground counts. The
// current user is asked for with the number 1; the text '1' is not accepted.
test.each<[string, object, Record<string, string[]> | undefined]>([
  ['reviews/9', {}, { reviews: ['9'] }],
  ['reviews/12/subject', {}, { campgrounds: ['2'] }],
  ['reviews/99/subject', {}, {}],
  ['reviews/12/author', {}, { users: ['8'] }],
  ['users/8', {}, { users: ['8'] }],
  ['users/8/reviews', {}, { reviews: ['11', '12'], campgrounds: ['1', '2'] }],
  ['users', { filter: { current: 1, id: '7' } }, { users: ['7'] }],
  ['users', { filter: { current: '1', id: '7' } }, undefined],
  ['users', {}, undefined],
  ['lists/3/items', {}, { campgrounds: ['1', '4'] }],
  ['lists/4/items', {}, { campgrounds: [] }],
  ['lists/5/items', {}, undefined],
  ['trips/6/waypoints', {}, { campgrounds: ['2'] }],
  ['trips/6/waypoints/x', {}, undefined],
  ['campgrounds/1/media-items', {}, undefined],
  ['users/8/lists', {}, undefined],
  ['locations/filters?sort=x', {}, undefined],
  ['autocomplete/addresses', {}, undefined],
])('%s %j', async (path, params, expected) => {
  // Numbers the models from 1 by their position and stores each under that id.
  const modelsOf = (type: string, models: object[]) =>
    Object.fromEntries(models.map((model, index) => [index + 1, { id: String(index + 1), type, ...model }]));
  store.dispatch(
    updateModelsById({
      lists: { 3: { id: '3', type: 'lists' }, 4: { id: '4', type: 'lists' } },
      listItems: modelsOf('listItems', [
        { listId: '3', campgroundId: '1' },
        { listId: '3', campgroundId: '4' },
        { listId: '5', campgroundId: '2' },
      ]),
      trips: { 6: { id: '6', type: 'trips' } },
      waypoints: modelsOf('waypoints', [
        { tripId: '6', waypointType: 'campground', subjectId: '2' },
        { tripId: '6', waypointType: 'place', subjectId: '1' },
      ]),
    }),
  );
  const models = (await read(path, params))?.models;
  const ids = models && Object.entries(models).map(([type, byId]) => [type, Object.keys(byId as object)]);
  expect(ids && Object.fromEntries(ids)).toEqual(expected);
});

const suggest = async (kind: string, params: object) =>
  (await read(`autocomplete/${kind}`, params)).map(({ name, score }: Row) => [name, score]);

// The store's "Edited" plays no part here, as suggestions take their names from the database.
// "pine" starts Pine Lake: 5 points and 4 for the rounded 3.5 make 9. In Lake of the Pines it
// comes at position 12, too late for points. "LAKE pin" is in neither name as one text, so both
// get 6 for the name, and the rating lifts Pine Lake to 10.
test.each<[string, object, unknown[]]>([
  [
    'campgrounds',
    { q: 'pine' },
    [
      ['Pine Lake', 9],
      ['Lake of the Pines', 0],
    ],
  ],
  [
    'campgrounds',
    { q: 'LAKE pin' },
    [
      ['Pine Lake', 10],
      ['Lake of the Pines', 6],
    ],
  ],
  ['campgrounds', { q: 'camp not f' }, [['Camp NOT Far', 5]]],
  ['campgrounds', { q: '"rock" (nor' }, [['Moss "Rock" (North)', 0]]],
  ['campgrounds', { q: '(" *' }, []],
  ['campgrounds', { lat: 40, lon: -110.1 }, [['Far Dunes', 14]]],
  [
    'places',
    { q: 'pine' },
    [
      ['Pinedale', 10],
      ['Pine County', 10],
    ],
  ],
  ['cities', { q: 'pine' }, [['Pinedale', 10]]],
  ['admin_areas', {}, [['Pine County', 11]]],
  ['unified', { q: 'ct' }, [['Connecticut', 0]]],
  [
    'unified',
    { q: 'far' },
    [
      ['Far Dunes', 14],
      ['Camp NOT Far', 0],
    ],
  ],
])('suggestions of %s for %j', async (kind, params, expected) => {
  expect(await suggest(kind, params)).toEqual(expected);
  expect(AnalyticsService.exception).not.toHaveBeenCalled();
});

// Has to run after the suggestions above: the position stays in the store and would raise their
// scores.
test('campgrounds near the device come first; states lead the unified list', async () => {
  // At latitude 40 this is about 25 km west of Far Dunes, worth 50 points on top of its 14.
  const coords = { latitude: 40, longitude: -110.2935 };
  store.dispatch(updateGeolocationStatus({ coords, timestamp: 1 } as never));
  expect((await suggest('campgrounds', { q: 'far' }))[0]).toEqual(['Far Dunes', 64]);
  const unified = await suggest('unified', {});
  expect(unified[0]).toEqual(['Alabama', 0]);
  // The last eight entries are the six campgrounds and two places, ranked together. Without text
  // each place has 11 points, just behind the 12 of Pine Lake: 5 for the name, 4 for the rating
  // and 3 for some 450 km.
  expect(unified.slice(-8, -6)).toEqual([
    ['Far Dunes', 64],
    ['Pine Lake', 12],
  ]);
});
