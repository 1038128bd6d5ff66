import type { AppThunk, RootState } from './types';

// What the store sets off but cannot import, because it lies above the store. Handed in at start-up.

export interface ReconnectWork {
  refreshDb?(force?: boolean): AppThunk<unknown>;
  commitModelsPendingSave(): AppThunk<unknown>;
  uploadMediaPendingUpload(): AppThunk<unknown>;
  /** Somebody has signed in or out in another tab. */
  continueSession?(before: RootState): AppThunk<unknown>;
}

let reconnectWork: ReconnectWork | undefined;

export const registerReconnectWork = (work: ReconnectWork) => {
  reconnectWork = work;
};
export const getReconnectWork = () => reconnectWork;

let apiUrlListener: ((apiUrl: string) => void) | undefined;

/** Told at once when a developer picks another API address. */
export const registerApiUrlListener = (listener: (apiUrl: string) => void) => {
  apiUrlListener = listener;
};
export const announceApiUrl = (apiUrl: string) => apiUrlListener?.(apiUrl);
