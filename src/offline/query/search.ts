import type { Feature, Point } from 'geojson';
import type { SearchConfigState } from '@/map/search/searchConfigSlice';
import type { SqlRow } from '@/platform/sqlite';
import { checkVersion } from '@/services/checkVersion';
import { Database } from '../Database';
import { addCommonCampgroundAttributes } from './campgroundAttributes';
import { sortBuilder } from './clauses';
import { filterBuilder, type SearchValues } from './filterBuilder';
import { formatRow } from './formatRow';

export interface SearchParams {
  filter?: { search?: SearchValues };
  sort?: string;
  page?: { size?: number | string };
}

const MOST_ROWS = 1000;

const rowColumns = [
  ...['id', 'latitude', 'longitude', 'price_high_cents', 'price_low_cents', 'rating', 'booking_method'],
  ...['claimed', 'name', 'photo_url', 'reviews_count', 'region', 'slug', 'partner'],
  ...['accommodation_cabin', 'accommodation_dispersed', 'accommodation_group', 'accommodation_horse'],
  ...['accommodation_rv', 'accommodation_standard', 'accommodation_tent', 'accommodation_tent_cabin'],
  'accommodation_yurt',
].join(', ');

async function getCondition({ filter }: SearchParams) {
  const [columns] = await Database.exec('SELECT * FROM campgrounds LIMIT 1', Object.keys);
  return filterBuilder(filter?.search ?? {}, new Set(columns));
}

const formatSearchRow = (row: SqlRow) =>
  addCommonCampgroundAttributes({
    ...formatRow(row),
    type: 'campgroundSearchResults',
    locationType: 'campground',
  });

export async function getCampgroundSearchResults(params: SearchParams) {
  const { sql, values } = await getCondition(params);
  const limit = Math.min(Number(params.page?.size) || MOST_ROWS, MOST_ROWS);
  const [data, [meta]] = await Promise.all([
    Database.exec(
      `SELECT ${rowColumns} FROM campgrounds ${sql} ${sortBuilder(params.sort)} LIMIT ?`,
      formatSearchRow,
      [...values, limit],
    ),
    Database.exec(
      `SELECT COUNT(id) AS count FROM campgrounds ${sql}`,
      ({ count }) => ({ recordCount: count }),
      values,
    ),
  ]);
  return { data: { data, ...(meta && { meta }) } };
}

function toFeature(row: SqlRow): Feature<Point> {
  const { id, latitude, longitude, rating, booking_method, detailed_pin_type } = row;
  return {
    ...formatRow(row),
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [Number(longitude), Number(latitude)] },
    properties: {
      id,
      rating: Math.round(Number(rating)),
      bookingMethod: booking_method,
      pinType: detailed_pin_type,
      location_type: 'campground',
    },
  };
}

const hasPoint = ({ latitude, longitude }: SqlRow) =>
  [latitude, longitude].every((value) => value !== null && value !== '');

export async function getCampgroundGeoJSON(params: SearchParams) {
  const { sql, values } = await getCondition(params);
  const rows = await Database.exec(
    `SELECT id, latitude, longitude, rating, booking_method, detailed_pin_type
     FROM campgrounds ${sql} ${sortBuilder(params.sort)} LIMIT ?`,
    (row) => (hasPoint(row) ? [toFeature(row)] : []),
    [...values, MOST_ROWS],
  );
  return { data: { type: 'FeatureCollection', features: rows.flat() } };
}

/** The filters with the values of the request, as far as the database of this app's version knows them. */
export function getSearchFilters(
  { filter, sort }: SearchParams,
  definitions: NonNullable<SearchConfigState['searchFilters']>,
  sortMeta: NonNullable<SearchConfigState['sort']>,
) {
  const values = filter?.search ?? {};
  const data = definitions.map((definition) => {
    const isKnown = checkVersion(definition.filterMeta?.minAvailableOfflineVersion);
    const { id } = definition;
    return {
      ...definition,
      active: isKnown && Object.hasOwn(values, id),
      value: (isKnown && Object.hasOwn(values, id) && values[id]) || null,
    };
  });
  return { data: { data, meta: sort ? { ...sortMeta, sort } : sortMeta } };
}
