import type { Point } from '../geo';
import { type Query, queryText } from '../jsonApi';

/** The search of a request: filter values by their id in snake case, dates and sort key. */
export interface Criteria {
  filters: Record<string, string>;
  startDate?: string;
  endDate?: string;
  sort?: string;
}

export function readCriteria(query: Query): Criteria {
  const filters: Record<string, string> = {};
  for (const key of Object.keys(query)) {
    const name = /^filter\[search\]\[([^\]]+)\](\[\])?$/.exec(key)?.[1];
    const value = queryText(query, key);
    if (name && value && value !== 'any') filters[name] = value;
  }
  return {
    filters,
    startDate: queryText(query, 'startDate'),
    endDate: queryText(query, 'endDate'),
    sort: queryText(query, 'sort'),
  };
}

export const numbers = (text: string | undefined): number[] => (text ?? '').split(',').map(Number);

export const pointFrom = (text: string | undefined): Point | null => {
  const [longitude, latitude] = numbers(text);
  return longitude && latitude ? [longitude, latitude] : null;
};

/** What distances are measured from: the named origin, else the middle of the area. */
export function centreOf({ filters }: Criteria): Point | null {
  const named = pointFrom(
    filters.origin ?? filters.around ?? filters.near ?? filters.at ?? filters.drive_time,
  );
  if (named || !filters.bbox) return named;
  const [west = 0, south = 0, east = 0, north = 0] = numbers(filters.bbox);
  return [(west + east) / 2, (south + north) / 2];
}
