/*
 * Checks which rows appear, and in what order, for each kind of search. Each case lays a few
 * overrides over the shared `lists` and compares the rows as one line of names.
 */
import type { AutocompleteResult } from '../search/types';
import { getAutocompleteRows } from './getAutocompleteRows';
import { isNotice } from './types';

/**
 * The name doubles as the id, since only names are compared.
 */
const place = (name: string, placeType = 'city'): AutocompleteResult => ({
  id: name,
  type: 'place',
  placeType,
  name,
});
const camp = (name: string): AutocompleteResult => ({ id: name, type: 'campground', name });

/**
 * The recent searches mix places with a campground, so that a filter by endpoint shows in the
 * outcome.
 */
const lists = {
  text: '',
  results: [],
  recentSearches: [place('Moab'), place('Utah', 'state'), camp('Devils Garden')],
  recommendedCampgrounds: [camp('Goose Island')],
};
/**
 * One state and one city, so that a drive drops the first and keeps the second.
 */
const found = [place('Colorado', 'state'), place('Cody')];

// Each case holds a title, the overrides and the expected rows. Spaces separate rows, so a space
// inside a name is written as an underscore: "Goose Island" becomes "Goose_Island".
test.each([
  ['nothing typed', { showNearMe: true }, 'nearMe RECENT Moab Utah Devils_Garden RECOMMENDED Goose_Island'],
  ['campgrounds', { endpoint: 'campgrounds' }, 'RECENT Devils_Garden RECOMMENDED Goose_Island'],
  ['cities', { endpoint: 'cities' }, 'RECENT Moab Utah'],
  ['a trip', { fromScreen: 'TripWizard' }, 'RECENT Moab Utah Devils_Garden'],
  ['no lists', { recentSearches: [], recommendedCampgrounds: [] }, ''],
  ['matches', { text: 'co', results: found, showNearMe: true }, 'Colorado Cody'],
  ['a cleared field', { text: '', results: found, endpoint: 'cities' }, 'RECENT Moab Utah'],
  ['no answer yet', { text: 'zz', endpoint: 'cities' }, 'RECENT Moab Utah'],
  [
    'no match',
    { text: 'zz', notice: 'None', showNearMe: true, endpoint: 'places' },
    'None nearMe RECENT Moab Utah',
  ],
  ['a field cleared after it', { notice: 'None', endpoint: 'cities' }, 'RECENT Moab Utah'],
  ['a drive', { text: 'co', results: found, fromScreen: 'DriveTime' }, 'Cody'],
  [
    'a drive, nothing typed',
    { fromScreen: 'DriveTime', recentSearches: [place('Utah', 'state')] },
    'RECENT RECOMMENDED Goose_Island',
  ],
  ['a new listing, nothing typed', { addListingMode: true }, ''],
  [
    'a new listing',
    { addListingMode: true, text: 'Cody', results: [place('Cody')] },
    'Add_New_Listing inputValue Already_listed Cody',
  ],
  ['hidden results', { text: 'co', results: found, hideResults: true }, ''],
] as const)('%s', (_, input, expected) => {
  const rows = getAutocompleteRows({ ...lists, ...input } as never);
  // Notices show their text, headings their label and places their name. Rows with none of these
  // show their type, so typed text appears as "inputValue".
  const names = rows.map((row) => {
    if (isNotice(row)) return row.text;
    return 'label' in row ? row.label : 'name' in row ? row.name : row.type;
  });
  expect(names.map((name) => String(name).replaceAll(' ', '_')).join(' ')).toBe(expected);
});
