import { configureStore } from '@reduxjs/toolkit';
import { connectStore } from '@/services/storeAccess';
import { getReconnectWork } from './hooks';
import { networkMiddleware } from './networkMiddleware';
import { createPersistor } from './persistence/createPersistor';
import { rootReducer } from './rootReducer';
import type { AppThunk } from './types';

export type { AppThunk as Command };

/** The one store of the app. Loading this file starts the restore of the saved slices. */
export const store = configureStore({
  reducer: rootReducer,
  // Commands first: they never reach the network middleware, only the actions they dispatch do.
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({
      immutableCheck: false,
      serializableCheck: false,
      actionCreatorCheck: false,
    }).concat(networkMiddleware),
  enhancers: (getDefaultEnhancers) => getDefaultEnhancers({ autoBatch: false }),
});

connectStore(store);

export const persistor = createPersistor(store, (before) => {
  const work = getReconnectWork();
  if (work?.continueSession) store.dispatch(work.continueSession(before));
});
