import type { Middleware } from '@reduxjs/toolkit';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { addNetworkBreadcrumb } from '@/services/analytics/outlets/sentry/breadcrumbs';
import { RemoteConfigService, RemoteConfigStates } from '@/services/remoteConfig/RemoteConfigService';
import { ActionTypes } from './ActionTypes';
import { getReconnectWork } from './hooks';
import { selectIsOffline } from './network/networkSelectors';
import type { NetworkStatus } from './network/networkSlice';
import type { AppAction, AppDispatch, RootState } from './types';

/** Does what waited for the connection as soon as it is back. */
export const networkMiddleware: Middleware<object, RootState, AppDispatch> =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    if (!action) {
      AnalyticsService.event('network_middleware_error');
      return undefined;
    }
    const { type, payload } = action as AppAction;
    if (type !== ActionTypes.UPDATE_NETWORK_STATUS) return next(action);

    const status = payload as NetworkStatus;
    const isReachable = status.isInternetReachable === true;
    const wasOffline = selectIsOffline(getState());
    addNetworkBreadcrumb(isReachable, status.type);
    const result = next(action);
    if (wasOffline && isReachable) startReconnectWork(dispatch);
    return result;
  };

function startReconnectWork(dispatch: AppDispatch) {
  const work = getReconnectWork();
  if (work) {
    if (work.refreshDb) dispatch(work.refreshDb(true));
    dispatch(work.commitModelsPendingSave());
    dispatch(work.uploadMediaPendingUpload());
  }
  if (RemoteConfigService.isRemoteConfigActivated === RemoteConfigStates.false) {
    RemoteConfigService.initialize().catch(() => undefined);
  }
}
