import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { selectDisplayedMapKey } from '@/store/ui/uiSelectors';
import { ANY_DRIVE_TIME, extractDriveTimeDuration } from '../driveTime/driveTimeValue';
import { convertBboxToFilter, getBboxFilterFromCoords, getBoundingBox } from '../geo/bounds';
import type { Bounds } from '../geo/types';
import { hasBoundingFilter } from './combineAppliedFilters';
import { makeSelectAppliedSearch } from './searchConfigSelectors';
import type { AppliedSearch } from './searchConfigSlice';
import type { SelectedResult } from './types';
import { updateAppliedSearch } from './updateAppliedSearch';

export const CURRENT_LOCATION = 'Current Location';
export const NEAR_ME = 'Near Me';
export const MAP_AREA = 'Map Area';

const SEARCH_RADIUS_MILES = 45;
const SHOWN_RADIUS_MILES = 25;

/**
 * Changes a search as its map's own controls do. Drive times need the network: offline, a search for one
 * becomes a search of the area in view.
 */
export const changeSearch =
  (config: AppliedSearch = {}, mapKey?: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const key = mapKey ?? selectDisplayedMapKey(state);
    const applied = makeSelectAppliedSearch(key)(state)?.searchFilters;
    if (!selectIsOffline(state) || extractDriveTimeDuration(applied?.drive_time) === ANY_DRIVE_TIME) {
      dispatch(updateAppliedSearch(config, key));
      return;
    }
    const visibleBounds = state.map?.[key]?.visibleBounds as Bounds | undefined;
    const hasArea = hasBoundingFilter(applied) || hasBoundingFilter(config.searchFilters);
    const searchFilters = {
      ...config.searchFilters,
      drive_time: ANY_DRIVE_TIME,
      ...(!hasArea && visibleBounds && { bbox: convertBboxToFilter(visibleBounds) }),
    };
    dispatch(updateAppliedSearch({ ...config, searchFilters }, key));
  };

export interface SearchPoint {
  lat: number | string;
  lon: number | string;
}

/** Searches around a point: as far as the drive time reaches, if there is one, else in a box. */
export const searchAround =
  ({ lat, lon }: SearchPoint, query: string, selectedResult?: SelectedResult, mapKey?: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const key = mapKey ?? selectDisplayedMapKey(state);
    const filters = makeSelectAppliedSearch(key)(state)?.searchFilters;
    const duration = extractDriveTimeDuration(filters?.drive_time);
    const area: AppliedSearch =
      !selectIsOffline(state) && duration !== ANY_DRIVE_TIME
        ? {
            searchFilters: { drive_time: `${lon},${lat},${duration}` },
            driveTime: {
              origin: { longitude: Number(lon), latitude: Number(lat) },
              originName: query === NEAR_ME ? CURRENT_LOCATION : query,
            },
          }
        : {
            searchFilters: { bbox: getBboxFilterFromCoords({ lat, lon }, SEARCH_RADIUS_MILES) },
            searchBounds: getBoundingBox({ lat, lon }, SHOWN_RADIUS_MILES),
          };
    dispatch(changeSearch({ ...area, query, selectedResult }, key));
  };
