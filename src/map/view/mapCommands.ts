import { ActionTypes } from '@/store/ActionTypes';
import type { AppThunk } from '@/store/types';
import { selectDisplayedMapKey } from '@/store/ui/uiSelectors';
import type { MapState } from './mapSlice';

/** Remembers the camera of the given map, or of the displayed one. */
export const onMapUpdate =
  (mapUpdate: MapState, mapKey?: string): AppThunk =>
  (dispatch, getState) => {
    const key = mapKey ?? selectDisplayedMapKey(getState());
    dispatch({ type: ActionTypes.ON_MAP_UPDATE, payload: { key, mapUpdate } });
  };

/** Forgets where the camera of the given map, or of the displayed one, stood. */
export const onMapReset =
  (mapKey?: string): AppThunk =>
  (dispatch, getState) => {
    const key = mapKey ?? selectDisplayedMapKey(getState());
    dispatch({ type: ActionTypes.ON_MAP_RESET, payload: { key } });
  };
