import { isSamePlace, type ListedPlace } from '@/map/search/listedPlace';
import type { SelectedResult } from '@/map/search/types';

/** Only campgrounds are recognised by the server's rows; any other place is looked up by its id. */
export const isInSearch = (rows: ListedPlace[], { id }: SelectedResult) =>
  rows.some((row) => isSamePlace(row, { id }));

/** Appends the selected place from a lookup by id, unless a row shows it already. */
export function addSelectedPlace(rows: ListedPlace[], found: ListedPlace[], selected: SelectedResult) {
  if (rows.some((row) => isSamePlace(row, selected))) return rows;
  return [...rows, ...found.filter((row) => isSamePlace(row, selected))];
}
