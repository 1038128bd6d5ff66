import { get } from '@/api/requests';
import {
  selectCurrentUser,
  selectCurrentUserCamperTypes,
  selectCurrentUserState,
} from '@/store/models/selectors';
import type { AppThunk, RootState } from '@/store/types';
import { RECOMMENDED_CAMPGROUND_COUNT } from '@/utils/counts';
import { camelKeys } from '@/utils/keyCase';
import { statesById } from '@/utils/usStates';
import { hasValidCoords } from '../geo/positions';
import { selectGeolocation } from '../geolocation/geolocationSlice';
import { buildSearchParams } from './buildSearchParams';
import type { SearchFilters } from './combineAppliedFilters';
import { type ListedPlace, type PlaceSource, toListedPlace } from './listedPlace';
import {
  updateBookableCampgrounds,
  updateNearbyCampgrounds,
  updatePublicCampgrounds,
  updateRecommendedCampgrounds,
} from './searchConfigSlice';
import type { AutocompleteResult } from './types';

interface Position {
  longitude?: number;
  latitude?: number;
}

const centreOf = (stateId?: string | null): Position | undefined => {
  const [longitude, latitude] = statesById[stateId ?? '']?.geometry.coordinates ?? [];
  return longitude && latitude ? { longitude, latitude } : undefined;
};

const toOrigin = ({ longitude, latitude }: Position) => `${longitude},${latitude}`;

const selectDevicePosition = (state: RootState): Position | undefined => {
  const { coords } = selectGeolocation(state).position;
  return hasValidCoords(coords) ? coords : undefined;
};

const selectRoughPosition = (state: RootState): Position | undefined => {
  const { geoIPPosition } = selectGeolocation(state);
  return selectDevicePosition(state) ?? (hasValidCoords(geoIPPosition) ? geoIPPosition : undefined);
};

const getRecords =
  (filters: SearchFilters, size: number): AppThunk<Promise<ListedPlace[]>> =>
  async (dispatch) => {
    try {
      const params = { ...buildSearchParams(filters), page: { size, number: 1 } };
      const answer = await dispatch(get<{ data?: PlaceSource[] }>('locations/search-results', params));
      return (answer?.data?.data ?? []).map(toListedPlace);
    } catch {
      return [];
    }
  };

/** Campgrounds to suggest near a position: the given one, else the best known. */
export const getRecommendedCampgrounds =
  ({ longitude, latitude }: Position = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const position =
      longitude && latitude
        ? { longitude, latitude }
        : (selectDevicePosition(getState()) ?? centreOf(selectCurrentUser(getState())?.region));
    try {
      const answer = await dispatch(
        get('autocomplete/campgrounds', {
          recommended: 1,
          ...(position && { lon: position.longitude, lat: position.latitude }),
        }),
      );
      dispatch(updateRecommendedCampgrounds(camelKeys<AutocompleteResult[]>(answer?.data)));
    } catch {
      // The earlier list stays.
    }
  };

export const getBookableCampgrounds = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const position = selectRoughPosition(getState());
  if (!position) return;
  const filters = { origin: toOrigin(position), recommended: 1, bookable: ['instant', 'request'] };
  dispatch(updateBookableCampgrounds(await dispatch(getRecords(filters, 5))));
};

export const getPublicCampgrounds = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const position = selectRoughPosition(getState());
  if (!position) return;
  // "ridb" is the reservation system of the public lands.
  const filters = { origin: toOrigin(position), recommended: 1, bookable: 'ridb' };
  dispatch(updatePublicCampgrounds(await dispatch(getRecords(filters, 10))));
};

/** Well-rated campgrounds that suit the user's kinds of camping. */
export const getNearbyCampgrounds = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const position = selectDevicePosition(getState()) ?? centreOf(selectCurrentUserState(getState())?.id);
  if (!position) return;
  const camperTypes = selectCurrentUserCamperTypes(getState());
  const filters = { origin: toOrigin(position), rating: 3, camperTypes: camperTypes.join(',') };
  const size = RECOMMENDED_CAMPGROUND_COUNT * camperTypes.length;
  dispatch(updateNearbyCampgrounds(await dispatch(getRecords(filters, size))));
};
