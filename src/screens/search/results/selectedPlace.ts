import type { SearchResult, SelectedResult } from '@/map/search/types';
import { standardizedCampgroundId } from '@/utils/campgrounds';

const CAMPGROUND = 'campground';

const isPlace = (row: SearchResult, id: unknown, locationType = CAMPGROUND) =>
  String(standardizedCampgroundId(row)) === String(id) && (row.locationType ?? CAMPGROUND) === locationType;

/** Only campgrounds are recognised by the server's rows; any other place is looked up by its id. */
export const isInSearch = (rows: SearchResult[], { id }: SelectedResult) =>
  rows.some((row) => String(row.locationId) === String(id) && row.locationType === CAMPGROUND);

/** Appends the selected place from a lookup by id, unless a row shows it already. */
export function addSelectedPlace(rows: SearchResult[], found: SearchResult[], selected: SelectedResult) {
  const { id, locationType } = selected;
  if (rows.some((row) => isPlace(row, id, locationType))) return rows;
  return [...rows, ...found.filter((row) => isPlace(row, id, locationType))];
}
