import { registerSessionHandlers } from '@/actions/handlers';
import { endSession } from '@/actions/session/logout';
import { createTestStore } from '@/actions/testing/createTestStore';
import { ActionTypes } from '@/store/ActionTypes';
import { clearOfflineData } from './clearOfflineData';
import { databaseStatus, selectHasDatabase, updateDatabase } from './databaseSlice';
import { selectHasOfflineMaps } from './mapPacksSlice';

test('signing out takes the offline database and maps along', async () => {
  registerSessionHandlers({ clearOfflineData });
  const store = createTestStore();
  store.dispatch(updateDatabase({ path: '/db', bytes: 1, downloadedAt: 1, version: '2', createdAt: 1 }));
  store.dispatch(databaseStatus({ status: 'ok' }));
  for (const id of ['1', '2']) {
    store.dispatch({ type: ActionTypes.CREATE_MAP_PACK, payload: { mapPack: { id } } });
  }
  const getOffline = () => [selectHasDatabase(store.getState()), selectHasOfflineMaps(store.getState())];
  expect(getOffline()).toEqual([true, true]);
  await store.dispatch(endSession());
  expect(getOffline()).toEqual([false, false]);
});
