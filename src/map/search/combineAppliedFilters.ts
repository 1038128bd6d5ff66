export type SearchFilters = Record<string, unknown>;

/** The filters that name the area of a search. */
export const BOUNDING_SEARCH_FILTER_KEYS = [
  'region',
  'near',
  'adminArea',
  'around',
  'bbox',
  'origin',
  'tripRoute',
  'tripSegment',
];

export const isBoundingFilter = (key: string) => BOUNDING_SEARCH_FILTER_KEYS.includes(key);

const hasValue = (value: unknown) => value !== undefined && value !== null;

export const hasBoundingFilter = (filters?: SearchFilters): boolean =>
  Object.entries(filters ?? {}).some(([key, value]) => hasValue(value) && isBoundingFilter(key));

/** Adds new filters to the stored ones; null removes one, and a new area replaces the old one. */
export function combineAppliedFilters(added: SearchFilters, stored?: SearchFilters): SearchFilters {
  if (!stored) return added;
  const driveTime = added.drive_time;
  const hasNewDriveTime = driveTime && driveTime !== 'any' && driveTime !== stored.drive_time;
  const hasNewArea = hasBoundingFilter(added);
  const result: SearchFilters = {};
  for (const key of Object.keys({ ...stored, ...added })) {
    const value = added[key];
    const isKept = value === undefined;
    if (value === null || (isKept && !hasValue(stored[key]))) continue;
    if (hasNewDriveTime && (key === 'bbox' || key === 'region')) continue;
    if (isKept && hasNewArea && isBoundingFilter(key)) continue;
    result[key] = value || stored[key];
  }
  return result;
}
