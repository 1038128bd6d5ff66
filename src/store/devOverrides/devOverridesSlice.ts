import { buildSettings } from '@/utils/buildSettings';
import { ActionTypes } from '../ActionTypes';
import { createSliceReducer } from '../createSliceReducer';
import { announceApiUrl } from '../hooks';

export interface DevOverridesState {
  apiUrlOverride: string;
  apiHostOverride: string;
  appearOffline: boolean;
  showManualNetworkToggle: boolean;
  showMapDebugOverlay: boolean;
  useCellular: boolean;
}

export const initialDevOverridesState: DevOverridesState = {
  apiUrlOverride: '',
  apiHostOverride: '',
  appearOffline: false,
  showManualNetworkToggle: false,
  showMapDebugOverlay: false,
  useCellular: false,
};

export const isProduction = () => buildSettings.ENV === 'prod';

export const devOverridesReducer = createSliceReducer(initialDevOverridesState, {
  [ActionTypes.SET_DEV_OVERRIDE]: (state, payload: Partial<DevOverridesState>) => {
    // The clients must have switched before whatever runs right after this dispatch sends a request.
    if (payload.apiUrlOverride && !isProduction()) announceApiUrl(payload.apiUrlOverride);
    for (const [key, value] of Object.entries(payload)) {
      if (value !== undefined) Object.assign(state, { [key]: value });
    }
  },
});

export const setDevOverrides = (payload: Partial<DevOverridesState>) => ({
  type: ActionTypes.SET_DEV_OVERRIDE,
  payload,
});
