import { getBboxFilterFromCoords } from '@/map/geo/bounds';
import { between, type Clause, combineAndClauses, join } from './clauses';

/** The values of a search by the server's names of the filters. */
export type SearchValues = Record<string, unknown>;
type Condition = (value: string, columns: Set<string>) => Clause;

/** As far as the search around a place reaches. */
const RADIUS_MILES = 45;

/** The area of a "longitude,latitude" text. */
function getBoxAround(point: unknown): string | undefined {
  const [lon, lat] = String(point).split(',').map(Number);
  return lon && lat ? getBboxFilterFromCoords({ lon, lat }, RADIUS_MILES) : undefined;
}

/**
 * Flags that must be set or, after a "-", must not be. A column's name can't be bound, so only those that the table
 * has get into the statement; any other makes the query fail, which answers without places.
 */
const flags =
  (prefix = '', joinerOfExcluded = 'AND'): Condition =>
  (value, columns) => {
    const terms = value.split(',').map((element, index) => {
      const isExcluded = element.startsWith('-');
      const name = prefix + element.replace(/^-/, '').replace(/-in$/, '');
      const column = columns.has(name) ? `"${name}"` : 'unknown_column';
      const joiner = isExcluded ? joinerOfExcluded : 'AND';
      return `${index ? ` ${joiner} ` : ''}${column} ${isExcluded ? '<>' : '='} 't'`;
    });
    return { sql: terms.join(''), values: [] };
  };

const conditions: Record<string, Condition> = {
  bbox: (value) => {
    const [west, south, east, north] = value.split(',').map(Number);
    return join([between('latitude', south, north), between('longitude', west, east)], ' AND ');
  },
  accommodations: flags('accommodation_'),
  access: flags('access_'),
  features: flags('', 'OR'),
  rv_features: flags(),
  // The value may read "over40".
  max_vehicle_length: (value) => ({
    sql: 'max_vehicle_length_ft >= ?',
    values: [Number(value.match(/[^over]*$/)?.[0])],
  }),
  region: (value) => ({ sql: 'region = ?', values: [value] }),
  rating: (value) => ({ sql: 'rating >= ?', values: [Number(value)] }),
  id: (value) => ({ sql: 'id = ?', values: [value] }),
};

/** Kinds of place: one that fits any of them is found. */
const kindFilters = ['categories_v_2', 'free_camping_locations', 'advanced_dispersed', 'booking_method'];

function kindCondition(value: string): Clause {
  const kinds = value.split(',');
  const wanted = kinds.map(() => '?').join(', ');
  return {
    sql: `location_types IS NOT NULL AND EXISTS (SELECT 1 FROM json_each(location_types) WHERE value IN (${wanted}))`,
    values: kinds,
  };
}

const isFilter = (value: unknown) => value !== undefined && value !== null && value !== '' && value !== 'any';

/** The condition on campgrounds that a search's filters make. Filters that it does not know find everything. */
export function filterBuilder({ around, origin, ...search }: SearchValues, columns: Set<string>): Clause {
  const bbox = getBoxAround(origin) ?? getBoxAround(around) ?? search.bbox;
  const required: Clause[] = [];
  const kinds: Clause[] = [];
  for (const [key, value] of Object.entries({ ...search, bbox })) {
    if (!isFilter(value)) continue;
    if (kindFilters.includes(key)) kinds.push(kindCondition(value as string));
    else if (Object.hasOwn(conditions, key)) required.push(conditions[key](value as string, columns));
  }
  if (kinds.length) required.push(join(kinds, ' OR '));
  return combineAndClauses(required);
}
