import { ActionTypes } from '../ActionTypes';
import { createSliceReducer } from '../createSliceReducer';

export interface OrvoState {
  allowDownloadOverCellular: boolean;
  savedVehicleId: string | null;
  hideCustomStopInfoPrompt: boolean;
  mapLayersTourState: string;
  mapLayersContentViewed: boolean;
}

export const initialOrvoState: OrvoState = {
  allowDownloadOverCellular: true,
  savedVehicleId: null,
  hideCustomStopInfoPrompt: false,
  mapLayersTourState: 'NOT_VIEWED',
  mapLayersContentViewed: false,
};

interface SettingUpdate<K extends keyof OrvoState = keyof OrvoState> {
  key: K;
  value: OrvoState[K];
}

export const orvoReducer = createSliceReducer(initialOrvoState, {
  [ActionTypes.UPDATE_ORVO_SETTINGS]: (state, { key, value }: SettingUpdate) => {
    Object.assign(state, { [key]: value });
  },
  [ActionTypes.FORGET_ACCOUNT]: (state) => {
    state.savedVehicleId = null;
  },
  [ActionTypes.UPDATE_MAP_LAYERS_TOUR_STATE]: (state, tourState: string) => {
    state.mapLayersTourState = tourState;
  },
  [ActionTypes.UPDATE_MAP_LAYERS_CONTENT_VIEWED]: (state, viewed: boolean) => {
    state.mapLayersContentViewed = viewed;
  },
});

export const updateOrvoSettings = <K extends keyof OrvoState>({ key, value }: SettingUpdate<K>) => ({
  type: ActionTypes.UPDATE_ORVO_SETTINGS,
  payload: { key, value },
});
export const updateMapLayersTourState = (state: string) => ({
  type: ActionTypes.UPDATE_MAP_LAYERS_TOUR_STATE,
  payload: state,
});
export const updateMapLayersContentViewed = (viewed: boolean) => ({
  type: ActionTypes.UPDATE_MAP_LAYERS_CONTENT_VIEWED,
  payload: viewed,
});
