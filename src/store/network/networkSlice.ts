import { ActionTypes } from '../ActionTypes';
import { createSliceReducer } from '../createSliceReducer';

export interface NetworkStatus {
  /** The platform's connection type, or "ping" after a successful reachability ping. */
  type?: string;
  isConnected?: boolean | null;
  /** null while the platform has not determined it. */
  isInternetReachable?: boolean | null;
  details?: Record<string, unknown> | null;
}

export interface NetworkState {
  status: NetworkStatus;
  hasCellular: boolean;
}

export const initialNetworkState: NetworkState = { status: {}, hasCellular: false };

export const networkReducer = createSliceReducer(initialNetworkState, {
  [ActionTypes.UPDATE_NETWORK_STATUS]: (state, status: NetworkStatus) => {
    if (status.type === 'cellular') state.hasCellular = true;
    state.status = status;
  },
});
