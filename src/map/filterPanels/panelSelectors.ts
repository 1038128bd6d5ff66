/*
 * Derives what the filter screens show from two parts of the search state: the layout, which says
 * what stands in a panel, and the filter definitions. A panel selector indexes the definitions by
 * id and hands them to buildChildren with the panel's prefix and analytics source. Reselect keeps
 * the result until an input changes, so consumers get the same object between unrelated updates.
 */
import keyBy from 'lodash/keyBy';
import { createSelector } from 'reselect';
import { getCampgroundInfo } from '@/utils/campgrounds';
import { selectSearchFilterConfig, selectSearchFilters } from '../search/searchConfigSelectors';
import type { SearchFilterConfig } from '../search/types';
import { buildChildren, extractPanelKeys } from './buildChildren';

/**
 * Gives undefined until both inputs have arrived, so callers must allow for a panel that isn't
 * there yet.
 */
const makeSelectPanel = (panel: keyof SearchFilterConfig, prefix: string, panelSource: string) =>
  createSelector([selectSearchFilterConfig, selectSearchFilters], (layout, definitions) =>
    layout && definitions
      ? buildChildren(layout[panel], keyBy(definitions, 'id'), prefix, panelSource)
      : undefined,
  );

// The prefixes are the form ids of the drawers.
export const selectFilterPanelConfig = makeSelectPanel('filtersPanel', '', 'Filters Screen');
export const selectFreeCampingDrawerFiltersPanelConfig = makeSelectPanel(
  'freeCampingDrawerFiltersPanel',
  'free_camping_drawer_',
  'Free Camping Drawer',
);
export const selectDriveTimeFiltersPanelConfig = makeSelectPanel(
  'driveTimeDrawerFiltersPanel',
  'drive_time_drawer_',
  'Drive Time Drawer',
);

/** The filter ids of the filters screen. */
export const selectFilterPanelDefaults = createSelector(
  [selectSearchFilterConfig],
  (layout) => layout?.filtersPanel && extractPanelKeys(layout.filtersPanel),
);

export const selectCampgroundInfoConfig = createSelector(
  [selectSearchFilterConfig, selectSearchFilters],
  (layout, definitions) =>
    layout && definitions ? getCampgroundInfo(layout.filtersPanel, definitions) : undefined,
);
