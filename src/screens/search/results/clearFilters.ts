import type { FilterPanelConfig } from '@/map/filterPanels/buildChildren';
import { extractValue } from '@/map/filterPanels/filterValues';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';

const searchKeys = ['bbox', 'available', 'startDate', 'endDate'];

/** The update that takes back what the filters screen can choose. Filters that it does not know stay. */
export function getFilterClearance(panel: FilterPanelConfig | undefined, applied: SearchFilters = {}) {
  const defaults = extractValue(panel) as SearchFilters;
  const chosen = extractValue(panel, applied) as SearchFilters;
  const cleared = Object.keys(applied).filter((key) => searchKeys.includes(key) || key in chosen);
  return { ...Object.fromEntries(cleared.map((key) => [key, null])), ...defaults };
}
