import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

/** [longitude, latitude] */
export type LngLat = [number, number];

/** The last camera of one map. */
export interface MapState {
  zoomLevel?: number;
  /** [north-east, south-west] */
  visibleBounds?: [LngLat, LngLat];
  coordinates?: LngLat;
}

export type MapStates = Record<string, MapState>;

const initialMapStates: MapStates = {};

/** Cameras last only while the app runs. */
export const cleanMapState = (_state?: unknown): MapStates => ({});

export const mapReducer = createSliceReducer(initialMapStates, {
  [ActionTypes.ON_MAP_UPDATE]: (state, { key, mapUpdate }: { key: string; mapUpdate: MapState }) => {
    const { zoomLevel, visibleBounds, coordinates } = mapUpdate;
    const entry = state[key] ?? {};
    if (zoomLevel !== undefined) entry.zoomLevel = zoomLevel;
    if (visibleBounds) entry.visibleBounds = visibleBounds;
    if (coordinates) entry.coordinates = coordinates;
    state[key] = entry;
  },
  [ActionTypes.ON_MAP_RESET]: (state, { key }: { key: string }) => {
    const entry = state[key];
    if (!entry) return;
    delete entry.visibleBounds;
    delete entry.coordinates;
  },
  [ActionTypes.RESET_MAP_STATE]: () => cleanMapState(),
});

export const resetMapState = () => ({ type: ActionTypes.RESET_MAP_STATE });
