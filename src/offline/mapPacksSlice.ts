import { createSelector } from 'reselect';
import type { LngLat } from '@/map/view/mapSlice';
import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

export interface MapPack {
  id: string;
  name: string;
  /** [north-east, south-west] */
  bounds: [LngLat, LngLat];
  status: 'inProgress' | 'paused' | 'pausedDueToConnectivity' | 'complete' | 'error';
  /** A date while the app runs, its ISO text after a restart. */
  createdAt: Date | string;
}

export interface MapPacksState {
  mapPacks: MapPack[];
  geoJson: unknown[];
}

const initialMapPacksState: MapPacksState = { mapPacks: [], geoJson: [] };

export const mapPacksReducer = createSliceReducer(initialMapPacksState, {
  [ActionTypes.CREATE_MAP_PACK]: (state, { mapPack }: { mapPack: MapPack }) => {
    state.mapPacks.push(mapPack);
  },
  [ActionTypes.UPDATE_MAP_PACK]: (state, { mapPack }: { mapPack: Partial<MapPack> }) => {
    const stored = state.mapPacks.find(({ id }) => id === mapPack.id);
    if (stored) Object.assign(stored, mapPack);
  },
  [ActionTypes.DELETE_MAP_PACK]: (state, { id }: { id: string }) => {
    state.mapPacks = state.mapPacks.filter((mapPack) => mapPack.id !== id);
  },
});

export const deleteMapPack = ({ id }: { id: string }) => ({
  type: ActionTypes.DELETE_MAP_PACK,
  payload: { id },
});

const noMapPacks: MapPack[] = [];

export const selectMapPacks = (state: { mapPacks?: MapPacksState }) => state.mapPacks?.mapPacks ?? noMapPacks;
export const selectHasOfflineMaps = createSelector([selectMapPacks], (mapPacks) => mapPacks.length > 0);
