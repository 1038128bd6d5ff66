import { buildSettings } from '@/utils/buildSettings';
import type { RootState } from '../types';
import { initialDevOverridesState, isProduction } from './devOverridesSlice';

const selectDevOverrides = (state: RootState) => state.devOverrides ?? initialDevOverridesState;

export const selectAppearOffline = (state: RootState) =>
  !isProduction() && selectDevOverrides(state).appearOffline;
export const selectShowManualNetworkToggle = (state: RootState) =>
  !isProduction() && selectDevOverrides(state).showManualNetworkToggle;
export const selectShowMapDebugOverlay = (state: RootState) => selectDevOverrides(state).showMapDebugOverlay;
export const selectUseCellular = (_state: RootState) => false;
export const selectApiUrlOverride = (state: RootState) =>
  isProduction() ? buildSettings.API_URL : selectDevOverrides(state).apiUrlOverride;
export const selectApiHostOverride = (state: RootState) =>
  isProduction() ? buildSettings.API_HOST : selectDevOverrides(state).apiHostOverride;
