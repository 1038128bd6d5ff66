/*
 * Holds the chosen map style and the layer switches, with actions to merge changes and to restore
 * the defaults.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

export interface MapConfigState {
  style: 'search' | 'satellite';
  BLM: boolean;
  USFS: boolean;
  NPS: boolean;
  att: boolean;
  tmobile: boolean;
  verizon: boolean;
  /** Outlines of the downloaded areas on the search map. */
  offline: boolean;
}

export const initialMapConfigState: MapConfigState = {
  style: 'search',
  BLM: false,
  USFS: false,
  NPS: false,
  att: false,
  tmobile: false,
  verizon: false,
  offline: true,
};

export const mapConfigReducer = createSliceReducer(initialMapConfigState, {
  [ActionTypes.UPDATE_MAP_CONFIGURATION]: (state, { updates }: { updates: Partial<MapConfigState> }) => {
    // Only the keys in `updates` change: `{ att: true }` leaves the style and the other layers as
    // they were.
    Object.assign(state, updates);
  },
  // Replaces the whole state, so the offline outlines are on again afterwards.
  [ActionTypes.RESET_MAP_CONFIGURATION]: () => initialMapConfigState,
});

export const updateMapConfig = (updates: Partial<MapConfigState>) => ({
  type: ActionTypes.UPDATE_MAP_CONFIGURATION,
  payload: { updates },
});
export const resetMapConfig = () => ({ type: ActionTypes.RESET_MAP_CONFIGURATION });
