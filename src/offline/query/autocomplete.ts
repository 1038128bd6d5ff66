/*
 * Answers autocomplete requests from the device's database and, for states, from a list in the
 * code. The typed text and an optional point become one SQL statement in a shared search, whose
 * caller passes the function that turns a row into a scored suggestion. Campgrounds and places are
 * scored by different rules, yet the unified answer ranks them together, behind the states.
 */
import orderBy from 'lodash/orderBy';
import snakeCase from 'lodash/snakeCase';
import { getBoundingBox } from '@/map/geo/bounds';
import { distance } from '@/map/geo/geometry';
import { hasValidCoords } from '@/map/geo/positions';
import type { SqlRow } from '@/platform/sqlite';
import { states } from '@/utils/usStates';
import { Database } from '../Database';
import { returnApiResponse } from './answers';
import { between, type Clause, combineAndClauses } from './clauses';
import { addShorthandObjectCoordinates, type DatabaseRecord, formatRow } from './formatRow';
import { getNamePattern } from './getNamePattern';

export interface AutocompleteQuery {
  q: string;
  lat?: number | string;
  lon?: number | string;
}
export interface Position {
  latitude: number;
  longitude: number;
}
type Suggestion = DatabaseRecord & { score: number };

const MOST_HITS = 500;
const MOST_SUGGESTIONS = 30;
const RADIUS_MILES = 25;

const rank = (suggestions: Suggestion[]) => orderBy(suggestions, 'score', 'desc').slice(0, MOST_SUGGESTIONS);

/**
 * Without both coordinates no area is required. The box comes as its north-east and south-west
 * corners, longitude first.
 */
function getArea({ lat, lon }: AutocompleteQuery): Clause[] {
  if (lat === undefined || lon === undefined) return [];
  const [[east, north], [west, south]] = getBoundingBox({ lat, lon }, RADIUS_MILES);
  return [between('latitude', south, north), between('longitude', west, east)];
}

async function search(
  table: 'campgrounds' | 'places',
  columns: string,
  query: AutocompleteQuery,
  format: (row: SqlRow) => Suggestion,
  kind: Clause[] = [],
): Promise<Suggestion[]> {
  const pattern = getNamePattern(query.q);
  // Text of punctuation alone gives no pattern and finds nothing, whereas empty text drops the
  // name condition and lists what area and kind allow.
  if (query.q && !pattern) return [];
  const where = combineAndClauses([...kind, ...getArea(query)]);
  // The subquery hands out just the id, renamed, so that the unqualified id and name in the
  // columns stay unambiguous. Its limit applies before the other conditions, which thus narrow at
  // most 500 name matches.
  const hits = `JOIN (SELECT id AS hit FROM ${table}_fts WHERE name MATCH ? LIMIT ${MOST_HITS}) ON hit = id`;
  // The pattern must be bound first, because the JOIN with its placeholder stands before the
  // WHERE.
  const rows = await Database.exec(
    `SELECT ${columns} FROM ${table} ${pattern && hits} ${where.sql} LIMIT ${MOST_HITS}`,
    format,
    [...(pattern ? [pattern] : []), ...where.values],
  );
  return rank(rows);
}

const findIn = (name: unknown, q: string) => (name as string).toLowerCase().indexOf(q.toLowerCase());

/**
 * Falls with the distance: 25 km give 50 points, 50 km give 25 and 500 km still 3. An unknown or
 * invalid position adds nothing, so the other points decide.
 */
function getNearness({ latitude, longitude }: DatabaseRecord, position?: Position): number {
  if (!position || !hasValidCoords(position)) return 0;
  const from: [number, number] = [position.longitude, position.latitude];
  const km = distance(from, [Number(longitude), Number(latitude)]);
  return km && Math.round(50 / (km / 25));
}

const findCampgrounds = (query: AutocompleteQuery, position?: Position) =>
  search(
    'campgrounds',
    'id, name, slug, latitude, longitude, region, rating, reviews_count',
    query,
    (row) => {
      const record = formatRow(row);
      // For "far", Far Dunes with 40 reviews and a rating of 4 gets 5 for the match at the start,
      // 5 for the capped reviews and 4 for the rating: 14 without a position. A missing rating
      // counts as 0.
      const score =
        getNearness(record, position) +
        Math.max(0, 5 - findIn(record.name, query.q)) +
        Math.min(5, Number(record.reviewsCount)) +
        Math.round(Number(record.rating));
      return { ...addShorthandObjectCoordinates(record), score, type: 'campground' };
    },
  );

const findPlaces = (query: AutocompleteQuery, type?: string) =>
  search(
    'places',
    'id, name, latitude, longitude, type, region',
    query,
    (row) => {
      const record = formatRow(row);
      // Without text the -1 gives each place 11 points; a match at the start of the name gives 10,
      // and one from the tenth character on 1 or none.
      const at = query.q ? findIn(record.name, query.q) : -1;
      const score = Math.max(0, 10 - at);
      return { ...addShorthandObjectCoordinates(record), score, placeType: record.type, type: 'place' };
    },
    type ? [{ sql: 'type = ?', values: [type] }] : [],
  );

export function getAutocompleteStates({ q }: AutocompleteQuery): Suggestion[] {
  // Empty text matches every state. An abbreviation must be typed in full: "ct" finds Connecticut
  // by its id.
  const typed = q.toLowerCase();
  return states
    .filter(({ id, name }) => name.toLowerCase().startsWith(typed) || id.toLowerCase() === typed)
    .map(({ id, name, geometry }) => ({
      type: 'place',
      placeType: 'state',
      coordinates: { lon: geometry.coordinates[0], lat: geometry.coordinates[1] },
      name,
      regionName: name,
      region: id,
      slug: name.toLowerCase(),
      score: 0,
      id,
      regionSlug: snakeCase(name),
      photosCount: null,
      reviewsCount: null,
      videosCount: null,
    }));
}

export const getAutocompleteCampgrounds = async (query: AutocompleteQuery, position?: Position) =>
  returnApiResponse(await findCampgrounds(query, position));
export const getAutocompletePlaces = async (query: AutocompleteQuery) =>
  returnApiResponse(await findPlaces(query));
export const getAutocompleteCities = async (query: AutocompleteQuery) =>
  returnApiResponse(await findPlaces(query, 'city'));
export const getAutocompleteAdminAreas = async (query: AutocompleteQuery) =>
  returnApiResponse(await findPlaces(query, 'admin_area'));

export async function getAutocompleteUnified(query: AutocompleteQuery, position?: Position) {
  // Both lists are already cut to 30 and are cut to 30 again together; the states come on top of
  // that number. The sort is stable, so at equal scores places stay before campgrounds.
  const [campgrounds, places] = await Promise.all([findCampgrounds(query, position), findPlaces(query)]);
  return returnApiResponse([...getAutocompleteStates(query), ...rank([...places, ...campgrounds])]);
}
