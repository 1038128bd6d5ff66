import { createSelector } from 'reselect';
import type { LngLat } from '@/map/view/mapSlice';
import type { PackDescription, PackError, PackProgress } from '@/platform/offlineMaps/types';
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
  offlineProgressStatus?: PackProgress;
  /** Megabytes so far. */
  totalSize?: number;
  offlinePack?: PackDescription;
  /** The last failure; it stays after a retry, as does `tooLarge`. */
  error?: PackError;
  tooLarge?: boolean;
}

export type MapPackUpdate = Pick<MapPack, 'id'> & Partial<MapPack>;

export interface MapPacksState {
  mapPacks: MapPack[];
  geoJson: unknown[];
}

const initialMapPacksState: MapPacksState = { mapPacks: [], geoJson: [] };

const BYTES_PER_MEGABYTE = 1024 * 1024;

function updatePack(stored: MapPack, update: MapPackUpdate) {
  const { status, offlineProgressStatus: report, offlinePack, name, error, tooLarge } = update;
  if (status) stored.status = status;
  if (report) {
    // A resumed download begins to count at 0.
    const percentage = report.percentage || stored.offlineProgressStatus?.percentage || 0;
    stored.offlineProgressStatus = { ...report, percentage: Math.round(percentage) };
    stored.totalSize = Math.round((report.completedResourceSize || 0) / BYTES_PER_MEGABYTE);
  }
  if (offlinePack) stored.offlinePack = offlinePack;
  if (typeof name === 'string') stored.name = name;
  if (error) stored.error = error;
  if (tooLarge) stored.tooLarge = true;
}

export const mapPacksReducer = createSliceReducer(initialMapPacksState, {
  [ActionTypes.CREATE_MAP_PACK]: (state, { mapPack }: { mapPack: MapPack }) => {
    state.mapPacks.push(mapPack);
  },
  [ActionTypes.UPDATE_MAP_PACK]: (state, { mapPack }: { mapPack: MapPackUpdate }) => {
    for (const stored of state.mapPacks) if (stored.id === mapPack.id) updatePack(stored, mapPack);
  },
  [ActionTypes.DELETE_MAP_PACK]: (state, { id }: { id: string }) => {
    state.mapPacks = state.mapPacks.filter((mapPack) => mapPack.id !== id);
  },
});

export const createMapPack = (mapPack: MapPack) => ({
  type: ActionTypes.CREATE_MAP_PACK,
  payload: { mapPack },
});

export const updateMapPack = (mapPack: MapPackUpdate) => ({
  type: ActionTypes.UPDATE_MAP_PACK,
  payload: { mapPack },
});

/** Only the record. `deleteMapPack` of `maps/` also frees the space. */
export const deleteMapPack = ({ id }: { id: string }) => ({
  type: ActionTypes.DELETE_MAP_PACK,
  payload: { id },
});

const noMapPacks: MapPack[] = [];

export const selectMapPacks = (state: { mapPacks?: MapPacksState }) => state.mapPacks?.mapPacks ?? noMapPacks;
export const selectMapPack = (state: { mapPacks?: MapPacksState }, id: string) =>
  selectMapPacks(state).find((mapPack) => mapPack.id === id);
export const selectHasOfflineMaps = createSelector([selectMapPacks], (mapPacks) => mapPacks.length > 0);
/** In bytes. */
export const selectMapPacksTotalSize = createSelector([selectMapPacks], (mapPacks) =>
  mapPacks.reduce((sum, pack) => sum + (pack.offlineProgressStatus?.completedResourceSize || 0), 0),
);
