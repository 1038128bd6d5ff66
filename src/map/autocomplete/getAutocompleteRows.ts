/*
 * Decides what stands below the search field, as a pure function of the text, the answer and the
 * stored lists. Hidden results win over all else, then the mode for a new listing; otherwise
 * matches replace the recent and recommended places.
 */
import type { AutocompleteResult } from '../search/types';
import type { AutocompleteEndpoint, AutocompleteListRow } from './types';

interface RowsInput {
  text: string;
  results: AutocompleteResult[];
  /** Why there are no results. */
  notice?: string;
  recentSearches: AutocompleteResult[];
  recommendedCampgrounds: AutocompleteResult[];
  endpoint?: AutocompleteEndpoint;
  /** The screen that the search serves. */
  fromScreen?: string;
  showNearMe?: boolean;
  addListingMode?: boolean;
  hideResults?: boolean;
}

/**
 * An empty list gets no heading either.
 */
const section = (label: string, rows: AutocompleteListRow[]): AutocompleteListRow[] =>
  rows.length ? [{ type: 'heading', label }, ...rows] : [];

/**
 * The second heading is added directly, so unlike a `section` it stays while there are no results.
 */
function getListingRows({ text, results }: RowsInput): AutocompleteListRow[] {
  if (!text) return [];
  return [
    ...section('Add New Listing', [{ type: 'inputValue', value: text }]),
    { type: 'heading', label: 'Already listed' },
    ...results,
  ];
}

function getRowsWithoutMatches({
  text,
  notice,
  recentSearches,
  recommendedCampgrounds,
  endpoint = 'unified',
  fromScreen = '',
  showNearMe,
}: RowsInput): AutocompleteListRow[] {
  // Only "unified" keeps both types; "campgrounds" keeps campgrounds, and the other endpoints keep
  // places.
  const recentType = endpoint === 'campgrounds' ? 'campground' : 'place';
  const recent = recentSearches.filter(({ type }) => endpoint === 'unified' || type === recentType);
  const recommends = ['unified', 'campgrounds'].includes(endpoint) && !fromScreen.includes('Trip');
  // The text is checked as well, because a notice can outlive a field that was just cleared.
  return [
    ...(text && notice ? [{ type: 'notice', text: notice } as const] : []),
    ...(showNearMe ? [{ type: 'nearMe' } as const] : []),
    ...section('RECENT', recent),
    ...section('RECOMMENDED', recommends ? recommendedCampgrounds : []),
  ];
}

/** The rows below the search field. */
export function getAutocompleteRows(input: RowsInput): AutocompleteListRow[] {
  const { text, results, fromScreen, addListingMode, hideResults } = input;
  if (hideResults) return [];
  if (addListingMode) return getListingRows(input);
  // Results can outlive the text in the same way, so an empty field shows the stored lists even if
  // "co" had matches.
  const rows = text && results.length ? results : getRowsWithoutMatches(input);
  // A drive cannot start from a whole state.
  if (fromScreen !== 'DriveTime') return rows;
  return rows.filter((row) => !('placeType' in row) || row.placeType !== 'state');
}
