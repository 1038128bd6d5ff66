import { createSelector } from 'reselect';
import { OFFLINE_ENABLED } from '@/offline/databaseSlice';
import { selectCurrentUser, selectVehicles } from '../models/selectors';
import { selectCurrentUserId } from '../session/sessionSelectors';
import type { RootState } from '../types';
import type { OrvoState } from './orvoSlice';

const noSettings: Partial<OrvoState> = {};
const selectOrvo = (state: RootState): Partial<OrvoState> => state.orvo ?? noSettings;

export const selectCanDownloadOverCellular = (state: RootState) =>
  Boolean(selectOrvo(state).allowDownloadOverCellular);
export const selectSavedVehicleId = (state: RootState) => selectOrvo(state).savedVehicleId;
export const selectShouldHideCustomStopInfo = (state: RootState) =>
  selectOrvo(state).hideCustomStopInfoPrompt;
export const selectMapLayersTourState = (state: RootState) => selectOrvo(state).mapLayersTourState;
export const selectMapLayersContentViewed = (state: RootState) =>
  selectOrvo(state).mapLayersContentViewed ?? false;

/** The setting outlives sign-out, and another user can't use the vehicle. */
export const selectSavedVehicle = createSelector(
  [selectSavedVehicleId, selectVehicles, selectCurrentUserId],
  (id, vehicles, userId) => {
    const vehicle = id ? vehicles?.[id] : undefined;
    return vehicle?.userId && vehicle.userId !== userId ? undefined : vehicle;
  },
);

/** The user's half of offline mode. */
export const selectIsOfflineEnabledForCurrentUser = createSelector([selectCurrentUser], (user) =>
  Array.isArray(user?.capabilities) ? user.capabilities.includes(OFFLINE_ENABLED) : false,
);
