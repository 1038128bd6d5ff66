import mapValues from 'lodash/mapValues';
import { hasDriveTime } from '@/map/driveTime/driveTimeValue';
import type { FilterPanelConfig } from '@/map/filterPanels/buildChildren';
import { extractValue } from '@/map/filterPanels/filterValues';
import {
  combineAppliedFilters,
  hasBoundingFilter,
  type SearchFilters,
} from '@/map/search/combineAppliedFilters';

/** Area and dates are chosen elsewhere: clearing the filters leaves them. */
const keptKeys = ['bbox', 'tripRoute', 'tripSegment', 'available', 'startDate', 'endDate'];

const getPanelValues = (panel: FilterPanelConfig | undefined, filters?: SearchFilters) =>
  extractValue(panel, filters) as SearchFilters;

const toNulls = (keys: string[]): SearchFilters => Object.fromEntries(keys.map((key) => [key, null]));

/** What a filter form hands over: the area that the form added itself would put an end to a drive time. */
export function getSubmittedFilters({ bbox, ...filters }: SearchFilters): SearchFilters {
  return bbox === undefined || hasDriveTime(filters.drive_time) ? filters : { bbox, ...filters };
}

/**
 * The search that a press on the results button leads to. `addedBbox` is the visible area when nothing else
 * would limit the search any more; the form must take it over.
 */
export function getNextSearch(values: SearchFilters, applied?: SearchFilters, visibleArea?: string) {
  const submitted = getSubmittedFilters(values);
  const next = combineAppliedFilters(submitted, applied);
  const isLimited = hasBoundingFilter(next) || hasDriveTime(next.drive_time);
  if (isLimited || !visibleArea) return { filters: next };
  return {
    filters: combineAppliedFilters({ ...submitted, bbox: visibleArea }, applied),
    addedBbox: visibleArea,
  };
}

/** The form values that "Clear" sets. */
export function getClearedValues(
  panel: FilterPanelConfig | undefined,
  values: SearchFilters,
  applied: SearchFilters = {},
): SearchFilters {
  const defaults = getPanelValues(panel);
  const shown = getPanelValues(panel, applied);
  const hiddenKeys = Object.keys(applied).filter((key) => !keptKeys.includes(key) && !shown[key]);
  return { ...toNulls(hiddenKeys), ...mapValues(values, (_value, key) => defaults[key] ?? null) };
}

/** Prefilled fields take the place of all chosen filters. */
export const getPrefilledValues = (prefilledFields: SearchFilters, applied: SearchFilters = {}) => ({
  ...toNulls(Object.keys(applied).filter((key) => !keptKeys.includes(key))),
  ...prefilledFields,
});
