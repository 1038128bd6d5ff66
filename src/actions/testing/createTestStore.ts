import { configureStore } from '@reduxjs/toolkit';
import { quarvelModelInstance } from '@/api/clients';
import { updateModelsById } from '@/store/models/modelActions';
import { setSession } from '@/store/session/sessionSlice';
import { slicesReducer } from '@/store/slicesReducer';
import type { RootState } from '@/store/types';
import { FakeApi } from './FakeApi';

export const session = {
  authToken: 'a',
  refreshToken: 'r',
  userId: '1',
  slug: 'ann',
  email: 'ann@example.com',
};

/** The app's store without its saved copy, with user 1 signed in. */
export function createTestStore(preloadedState?: Partial<RootState>) {
  const store = configureStore({
    reducer: slicesReducer,
    preloadedState,
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  if (!preloadedState) {
    store.dispatch(setSession(session));
    store.dispatch(updateModelsById({ users: { 1: { id: '1', type: 'users', name: 'Ann' } } }));
  }
  return store;
}

export type TestStore = ReturnType<typeof createTestStore>;

/** A signed-in store with a connection to a server in the test's hands. */
export function connectFakeApi() {
  const api = new FakeApi();
  quarvelModelInstance.defaults.adapter = api.adapter;
  const store = createTestStore();
  setReachable(store, true);
  return { api, store };
}

export const setReachable = (store: TestStore, isInternetReachable: boolean) =>
  store.dispatch({
    type: 'UPDATE_NETWORK_STATUS',
    payload: { type: 'wifi', isConnected: isInternetReachable, isInternetReachable, details: null },
  });
