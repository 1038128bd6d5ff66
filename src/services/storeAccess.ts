import type { AppAction, AppDispatch, RootState } from '@/store/types';

interface ConnectedStore {
  getState(): RootState;
  dispatch: AppDispatch;
}

// Services lie below the store, yet a few of them read it. Before the store exists they get undefined.
let connected: ConnectedStore | undefined;

export const connectStore = (store: ConnectedStore) => {
  connected = store;
};
export const getState = (): RootState | undefined => connected?.getState();
export const dispatch = ((action: AppAction) => connected?.dispatch(action)) as AppDispatch;
