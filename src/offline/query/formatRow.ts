/*
 * Turns database rows into records for the app. Values are cleaned first, then the state's name is
 * added and last the keys become camel case; the coordinates are a separate step for callers that
 * want them.
 */
import type { SqlRow, SqlValue } from '@/platform/sqlite';
import { camelKeys } from '@/utils/keyCase';
import { statesById } from '@/utils/usStates';

/** A row under the app's field names. */
export type DatabaseRecord = Record<string, unknown>;

const plainValues = new Map<SqlValue, boolean | null>([
  ...['TRUE', 't', 'true'].map((text) => [text, true] as const),
  ...['FALSE', 'f', 'false'].map((text) => [text, false] as const),
  ['', null],
]);

function cleanupValue(column: string, value: SqlValue) {
  // The app's ids are texts.
  if (/^id$|_id$|.Id$/.test(column)) return value === null ? null : String(value);
  // Asks with has, because null is itself a result: with a fallback on null, an empty text would
  // stay as it is.
  return plainValues.has(value) ? plainValues.get(value) : value;
}

export const cleanupRowTypes = (row: SqlRow): DatabaseRecord =>
  Object.fromEntries(Object.entries(row).map(([column, value]) => [column, cleanupValue(column, value)]));

export function updateRowRegion(row: DatabaseRecord): DatabaseRecord {
  // An unknown or missing region leaves the row without a regionName.
  const state = statesById[String(row.region)];
  return state ? { ...row, regionName: state.name } : row;
}

export const formatRow = (row: SqlRow): DatabaseRecord => camelKeys(updateRowRegion(cleanupRowTypes(row)));

const isSet = (value: unknown) => value !== undefined && value !== null;

/**
 * A coordinate of 0 counts as set; if either is null, the record gets no coordinates at all.
 */
export const addShorthandObjectCoordinates = (record: DatabaseRecord): DatabaseRecord =>
  isSet(record.latitude) && isSet(record.longitude)
    ? { ...record, coordinates: { lat: Number(record.latitude), lon: Number(record.longitude) } }
    : record;
