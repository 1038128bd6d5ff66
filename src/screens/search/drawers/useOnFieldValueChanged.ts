import { useCallback } from 'react';
import type { FilterPanelConfig } from '@/map/filterPanels/buildChildren';
import { reportFilterAnalyticsOnChange } from '@/map/filterPanels/reportFilterAnalyticsOnChange';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';

/** Reports what the user changes in a form of filters. */
export const useOnFieldValueChanged = (panel?: FilterPanelConfig) =>
  useCallback(
    (changed: SearchFilters, changeset: SearchFilters) =>
      reportFilterAnalyticsOnChange(panel, changed, changeset),
    [panel],
  );
