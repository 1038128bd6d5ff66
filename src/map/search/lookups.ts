import { get } from '@/api/requests';
import type { AppThunk } from '@/store/types';
import { buildSearchParams } from './buildSearchParams';
import { type ListedPlace, type PlaceSource, toListedPlace } from './listedPlace';

const getResults =
  (params: Record<string, unknown>): AppThunk<Promise<ListedPlace[] | undefined>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(get<{ data?: PlaceSource[] }>('locations/search-results', params));
      return answer?.data?.data?.map(toListedPlace);
    } catch {
      return undefined;
    }
  };

/** The campground that one stands on. */
export const getAtCampground =
  (longitude: number, latitude: number): AppThunk<Promise<ListedPlace | undefined>> =>
  async (dispatch) => {
    const results = await dispatch(getResults({ filter: { search: { at: `${longitude},${latitude}` } } }));
    return results?.[0];
  };

/** Campgrounds whose free sites can be watched, nearest first. */
export const getQuarvelAlertsCampgrounds = ({
  longitude,
  latitude,
}: {
  longitude: number;
  latitude: number;
}) =>
  getResults(
    buildSearchParams({ origin: `${longitude},${latitude}`, quarvel_alerts: 'supported' }, 'distance'),
  );

/** The rows as the server sends them; nothing when it does not answer. */
export const getAutocompleteResults =
  (params: Record<string, unknown>, endpoint = 'unified'): AppThunk<Promise<unknown[] | undefined>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(get<unknown[]>(`autocomplete/${endpoint}`, params));
      return answer?.data;
    } catch {
      return undefined;
    }
  };
