/*
 * Checks that the search counted while the form is open is the one the store holds after the
 * submit. Each case runs the values through getNextSearch, then sends the same values through
 * getSubmittedFilters and the real reducer, and expects equal filters. A last test covers which
 * keys clearing resets, nulls or leaves out.
 */
import type { FilterPanelConfig } from '@/map/filterPanels/buildChildren';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { initialSearchConfigState, searchConfigReducer } from '@/map/search/searchConfigSlice';
import { getClearedValues, getNextSearch, getSubmittedFilters } from './filterChanges';

const panelSource = 'Filters Screen';
const panel: FilterPanelConfig = {
  name: 'filter',
  type: 'group',
  panelSource,
  children: [
    { name: 'rating', type: 'radio', value: 'any', panelSource },
    { name: 'features', type: 'multiSelect', panelSource },
  ],
};
/**
 * Stands for what the map shows; it turns up in an expected result just where nothing else limits
 * the search.
 */
const visibleArea = '-110,38,-109,39';
const drive = '-105.1,39.7,2h';

/** What the store holds once the form is submitted. */
function submit(values: SearchFilters, applied?: SearchFilters) {
  // A shallow copy, so that setting appliedSearch doesn't leak from one case into the next through
  // the shared initial state.
  const state = { ...initialSearchConfigState };
  if (applied) state.appliedSearch = { map: { searchFilters: applied } };
  const appliedSearchConfig = { searchFilters: getSubmittedFilters(values) };
  const action = { type: 'UPDATE_APPLIED_SEARCH', payload: { key: 'map', appliedSearchConfig } };
  return searchConfigReducer(state, action).appliedSearch.map.searchFilters;
}

// Columns: case name, form values, filters applied before, and the search expected from both
// paths.
test.each<[string, SearchFilters, SearchFilters | undefined, SearchFilters]>([
  [
    'an area ends the region',
    { rating: '4', bbox: '1,2,3,4' },
    { region: 'UT', tripRoute: 'abc' },
    { rating: '4', bbox: '1,2,3,4' },
  ],
  [
    'a drive time ends the area',
    { drive_time: drive, bbox: '1,2,3,4' },
    { bbox: '5,6,7,8' },
    { drive_time: drive },
  ],
  [
    'an unchanged drive time keeps it',
    { drive_time: drive, rating: '4', bbox: '1,2,3,4' },
    { drive_time: drive, bbox: '5,6,7,8' },
    { drive_time: drive, rating: '4', bbox: '5,6,7,8' },
  ],
  [
    'no drive time any more: what is visible',
    { drive_time: 'any', bbox: null },
    { drive_time: drive },
    { drive_time: 'any', bbox: visibleArea },
  ],
  [
    'a trip cleared of its route: what is visible',
    { rating: 'any', tripRoute: null, bbox: null },
    { tripRoute: 'abc' },
    { rating: 'any', bbox: visibleArea },
  ],
  ['the first filters', { rating: '4' }, undefined, { rating: '4', bbox: visibleArea }],
])('%s', (_name, values, applied, expected) => {
  // When getNextSearch adds an area, the form has to take it over before the submit. With rating
  // '4' and nothing applied, addedBbox is '-110,38,-109,39', and the submit matches only with that
  // bbox among the values.
  const { filters, addedBbox } = getNextSearch(values, applied, visibleArea);
  expect(filters).toEqual(expected);
  const completedForm = addedBbox ? { ...values, bbox: addedBbox } : values;
  expect(submit(completedForm, applied)).toEqual(filters);
});

// The values rating and features get their panel default or null. The applied pioneer isn't in the
// panel, so it is nulled to remove it, while bbox, tripRoute and startDate are missing from the
// result and thus stay applied.
test('clearing resets what the form shows and removes what it does not, but neither area, route nor dates', () => {
  const applied = {
    features: 'wifi',
    pioneer: '1',
    bbox: '1,2,3,4',
    tripRoute: 'abc',
    startDate: '2027-06-10',
  };
  expect(getClearedValues(panel, { rating: '4', features: 'wifi' }, applied)).toEqual({
    rating: 'any',
    features: null,
    pioneer: null,
  });
});
