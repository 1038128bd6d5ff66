import { getClientInstanceType, getModelPath, getTypeFromPath } from './paths';
import { serializeQueryParams } from './query';

test.each([
  ['availability-scans', 'quarvelAlertsInstance'],
  ['availability-scans/42', 'quarvelAlertsInstance'],
  ['availability-scans/42/x', 'basicInstance'],
  ['oauth/token', 'authInstance'],
  ['oauth/token/info', 'authInstance'],
  ['locations/search-results', 'searchInstance'],
  ['locations/7', 'quarvelModelInstance'],
  ['dump-stations/3', 'quarvelModelInstance'],
  ['users/5/lists', 'quarvelModelInstance'],
  ['obsolete-filters', 'genericInstance'],
  ['https://other.example/users/5', 'basicInstance'],
])('%s is served by %s', (path, instance) => {
  expect(getClientInstanceType(path)).toBe(instance);
});

test.each([
  ['list-items/5', 'listItems'],
  ['photos/5', 'mediaItems'],
  ['videos', 'mediaItems'],
])('%s names the type %s', (path, type) => {
  expect(getTypeFromPath(path)).toBe(type);
});

test.each([
  [
    'reviews',
    { page: { size: 20, number: 2 }, include: 'author,media-items' },
    'page[size]=20&page[number]=2&include=author,media-items',
  ],
  ['lists', { filter: { campgroundId: '5' } }, 'filter[campground-id]=5'],
  ['lists', { 'filter[campgroundId]': '5' }, 'filter[campground-id]=5'],
  [
    'locations.geojson',
    { search_raw: 1, bookable: ['instant', 'request'] },
    'search_raw=1&bookable[]=instant&bookable[]=request',
  ],
  ['isolines', { ids: [1, 2] }, 'ids[]=1&ids[]=2'],
  ['isolines', { 'ids[]': [1, 2] }, 'ids[]=1&ids[]=2'],
  ['isolines', { objs: [{ a: 1 }, null] }, 'objs[0][a]=1&objs[1]=null'],
  [
    'isolines',
    [
      { name: 'a[]', value: 'x' },
      { name: 'a[]', value: 'y' },
    ],
    'a[]=x&a[]=y',
  ],
  ['isolines', { a: undefined }, ''],
  ['isolines', { a: null, b: false }, 'a=null&b=false'],
])('the query of %s with %j', (path, params, query) => {
  const text = serializeQueryParams(path, params);
  expect(decodeURIComponent(text)).toBe(query);
  expect(text).not.toMatch(/[[\],]/);
});

test.each([
  [{ type: 'listItems', id: '5' }, 'list-items/5'],
  [{ type: 'mediaItems', mediaType: 'Photo', id: '5' }, 'photos/5'],
  [{ type: 'mediaItems', id: '5' }, 'videos/5'],
  // Ids come from links too: no write may land on another record.
  [{ type: 'lists', id: '../users/5' }, 'lists/..%2Fusers%2F5'],
  [{ type: 'lists', id: '..' }, 'lists/%252E%252E'],
])('%j is written at %s', (model, path) => {
  expect(getModelPath(model)).toBe(path);
});
