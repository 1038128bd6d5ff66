import type { SearchFilters } from './combineAppliedFilters';
import { SEARCH_FILTER_OPTION_KEYS } from './constants';

const countChoices = (key: string, value: unknown): number => {
  if (!value || value === 'any') return 0;
  if (typeof value !== 'string' || key === SEARCH_FILTER_OPTION_KEYS.DRIVE_TIME) return 1;
  return value.split(',').length;
};

/** How many choices of a panel's filters are applied. */
export const countFilters = (panelKeys?: string[], filters?: SearchFilters): number =>
  filters && panelKeys ? panelKeys.reduce((count, key) => count + countChoices(key, filters[key]), 0) : 0;
