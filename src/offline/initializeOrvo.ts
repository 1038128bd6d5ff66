import {
  getCampground,
  getTripWaypoints,
  getUserLists,
  getUserReviews,
  getUserTrips,
  getVehicle,
} from '@/actions/fetch';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import { selectTrips } from '@/store/models/selectors';
import { selectIsOfflineEnabledForCurrentUser, selectSavedVehicleId } from '@/store/orvo/orvoSelectors';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';
import { isClientId } from '@/utils/clientIds';
import { refreshDb } from './download/refreshDb';
import { loadOfflineQueries } from './query/loadOfflineQueries';

const loadTripsWithWaypoints =
  (userId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(getUserTrips(userId));
    for (const trip of Object.values(selectTrips(getState()) ?? {})) {
      if (trip?.userId === userId) dispatch(getTripWaypoints(trip.id));
    }
  };

/** Brings what a user with offline use wants at hand. What waits to be sent goes out with every user's data. */
export const initializeOrvo = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const userId = selectCurrentUserId(state);
  if (!userId || !selectIsOfflineEnabledForCurrentUser(state)) return;
  const vehicleId = selectSavedVehicleId(state);
  loadOfflineQueries().catch(() => undefined);
  dispatch(getUserLists(userId));
  if (vehicleId) dispatch(getVehicle(vehicleId));
  dispatch(getUserReviews(userId));
  dispatch(loadTripsWithWaypoints(userId)).catch((error) =>
    AnalyticsService.exception('get_user_trips_waypoints_failed_initialize_orvo', error, { userId }),
  );
  dispatch(refreshDb(true));
};

/** Pending changes are shown with their campgrounds, which are not saved between runs. */
export const loadCampgroundsForPendingModels = (): AppThunk => (dispatch, getState) => {
  const ids = selectModelsPendingSave(getState()).map((model) =>
    model.type === 'listItems' ? model.campgroundId : model.subjectId,
  );
  for (const id of new Set(ids)) {
    if (typeof id === 'string' && id && !isClientId(id)) dispatch(getCampground(id));
  }
};
