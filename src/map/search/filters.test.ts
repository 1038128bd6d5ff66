import { serializeQueryParams } from '@/api/query';
import { ActionTypes } from '@/store/ActionTypes';
import { buildSearchParams } from './buildSearchParams';
import { combineAppliedFilters } from './combineAppliedFilters';
import { toListedPlace } from './listedPlace';
import {
  type AppliedSearch,
  addRecentSearch,
  clearSearchTabConfig,
  searchConfigReducer,
  updateNearbyCampgrounds,
  updateRecommendedCampgrounds,
  updateSearchConfig,
} from './searchConfigSlice';
import type { AutocompleteResult } from './types';

const bbox = '-105.5,39.5,-104.5,40.1';
const drive = '-105.123,39.739,1h';

test.each([
  [
    'an area replaces the old one',
    { region: 'CO', camperTypes: 'tent', drive_time: 'any' },
    { bbox },
    { camperTypes: 'tent', drive_time: 'any', bbox },
  ],
  [
    'a new drive time replaces the area',
    { bbox, drive_time: 'any' },
    { drive_time: drive, region: 'CO' },
    { drive_time: drive },
  ],
  [
    'the same drive time keeps a new area',
    { drive_time: drive },
    { drive_time: drive, bbox },
    { drive_time: drive, bbox },
  ],
  [
    'null removes',
    { camperTypes: 'tent,rv' },
    { camperTypes: null, startDate: '2024-06-01' },
    { startDate: '2024-06-01' },
  ],
  ['an empty area keeps its own value only', { region: 'UT', bbox }, { bbox: '' }, { bbox }],
  ['the first set is taken as it is', undefined, { rating: null }, { rating: null }],
])('%s', (_rule, stored, added, merged) => {
  const result = combineAppliedFilters(added, stored);
  expect(result).toEqual(merged);
  expect(Object.keys(result)).toEqual(Object.keys(merged));
});

test.each([
  [
    'a whole search',
    {
      endDate: '2024-06-03',
      startDate: '2024-06-01',
      bbox: '1,2',
      camperTypes: 'tent,rv',
      drive_time: 'any',
      rating: null,
    },
    'startDate=2024-06-01&endDate=2024-06-03&filter[search][bbox]=1,2&filter[search][camper_types]=tent,rv&filter[search][drive_time]=any&sort=recommended',
  ],
  [
    'lists and numbers',
    { bookable: ['instant', 'request'], rating: 0, maxLength25ft: false },
    'filter[search][bookable][]=instant&filter[search][bookable][]=request&filter[search][rating]=0&filter[search][max_length_25_ft]=false&sort=recommended',
  ],
  ['nothing to send', { startDate: '', rating: null }, 'sort=recommended'],
  ['no filters at all', undefined, 'sort=recommended'],
])('%s as a query', (_case, filters, query) => {
  const params = buildSearchParams(filters, 'recommended');
  expect(decodeURIComponent(serializeQueryParams('locations/search-results', params))).toBe(query);
});

const after = (...actions: { type: string; payload?: unknown }[]) =>
  actions.reduce(searchConfigReducer, searchConfigReducer(undefined, { type: 'start' }));
const search = (appliedSearchConfig: AppliedSearch, key = 'search_tab') => ({
  type: ActionTypes.UPDATE_APPLIED_SEARCH,
  payload: { key, appliedSearchConfig },
});
const selectedResult = { id: '1', origin: 'map', type: 'campgroundSearchResults' } as const;

test('a change of filters drops the selection, unless it brings one; a distance needs an area', () => {
  const applied = (...updates: AppliedSearch[]) =>
    after(...updates.map((update) => search(update))).appliedSearch.search_tab;
  const moved = { selectedResult, canSearchRegion: true };
  expect(applied(moved, { searchFilters: {} })).toMatchObject({
    selectedResult: null,
    canSearchRegion: false,
  });
  expect(applied(moved, { sort: 'distance', query: '' })).toEqual({ ...moved, sort: 'recommended' });
  expect(applied({ searchFilters: { bbox }, sort: 'distance', selectedResult })).toMatchObject({
    sort: 'distance',
    selectedResult,
  });
  expect(
    applied({ driveTime: { originName: 'Bend', shapes: [] } }, { driveTime: { shapes: null } }).driveTime,
  ).toEqual({ originName: 'Bend', shapes: null });
});

test('recent searches are the last five different ones and outlive the searches', () => {
  const pick = (id: string, type = 'place'): AutocompleteResult => ({ id, type, name: id });
  const picks = [pick('1'), pick('2'), pick('3'), pick('1', 'campground'), pick('4'), pick('1'), pick('5')];
  const state = after(
    ...picks.map(addRecentSearch),
    updateRecommendedCampgrounds([pick('6')]),
    updateRecommendedCampgrounds([]),
    search({ query: 'Bend' }),
    updateSearchConfig({ driveTime: { locationRequested: true } }),
    clearSearchTabConfig(),
  );
  expect(state.recentSearches.map(({ id, type }) => type[0] + id)).toEqual(['p5', 'p1', 'p4', 'c1', 'p3']);
  expect(state).toMatchObject({ appliedSearch: {}, driveTime: {}, recommendedCampgrounds: [{ id: '6' }] });
});

test('nearby campgrounds are listed once for each kind of camper they suit', () => {
  const campgrounds = [
    { id: '1', type: 'locationSearchResults', accommodationTypeNames: ['Tents', 'Dispersed'] },
    { id: '2', type: 'locationSearchResults', accommodationTypeNames: ['RVs', 'Treehouses'] },
    { id: '3', type: 'locationSearchResults' },
  ];
  const { nearbyCampgrounds } = after(updateNearbyCampgrounds(campgrounds.map(toListedPlace)));
  const ids = Object.entries(nearbyCampgrounds).map(([type, list]) => [
    type,
    list.map(({ id }) => id).sort(),
  ]);
  expect(Object.fromEntries(ids)).toEqual({
    tent: ['1'],
    trailer: ['1', '2'],
    backpacker: ['1'],
    rv: ['2'],
    other: ['2'],
  });
});
