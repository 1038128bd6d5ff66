import { useState } from 'react';
import { useMap } from '@/map/contexts/SearchMapContext';
import type { FilterPanelConfig } from '@/map/filterPanels/buildChildren';
import { extractValue } from '@/map/filterPanels/filterValues';
import { addPaddingToGeoBounds, convertBboxToFilter } from '@/map/geo/bounds';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { MAP_SEARCH_BOUNDS_PADDING, MIN_SEARCH_ZOOM_LEVEL } from '@/map/search/constants';

const DEFAULT_ZOOM_LEVEL = 7;

/** The values that a filter form starts with; taken once, so draw the form when the panel is there. */
export function useSearchFiltersWithBbox(
  panel: FilterPanelConfig | undefined,
  applied: SearchFilters | undefined,
): SearchFilters {
  const { visibleBounds, zoomLevel = DEFAULT_ZOOM_LEVEL } = useMap();
  const [initialValues] = useState(() => {
    const values = extractValue(panel, applied) as SearchFilters;
    if (!visibleBounds || zoomLevel <= MIN_SEARCH_ZOOM_LEVEL || applied?.bbox) return values;
    // A search along a trip's route ends with any other area.
    if (applied?.tripRoute || applied?.tripSegment) return values;
    const bounds = addPaddingToGeoBounds(visibleBounds, MAP_SEARCH_BOUNDS_PADDING);
    return { ...values, bbox: convertBboxToFilter(bounds) };
  });
  return initialValues;
}
